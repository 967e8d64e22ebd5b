// A navigator with a menu at the side. It opens on request only, never by a swipe, and so does without the
// packages that gestures would cost.
import {
  createNavigatorFactory,
  type DrawerActionHelpers,
  type DrawerNavigationState,
  DrawerRouter,
  type DrawerRouterOptions,
  type ParamListBase,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ComponentType, type ReactNode, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { screenWidth } from '@/core/look/sizes';
import * as Animated from '@/platform/animated';
import { Behind } from '@/platform/Behind';
import { onBackOrEscape } from '@/platform/back';
import { takeFocus } from '@/platform/focus';

const WIDTH = 0.88 * screenWidth;
const MOVE_MS = 240;

export interface DrawerContentProps {
  /** `closeDrawer()` and the like; screens are opened with `navigate` of `core/navigation`, which closes it too. */
  navigation: DrawerActionHelpers<ParamListBase>;
  isOpen: boolean;
}

interface Props {
  children: ReactNode;
  drawerContent: ComponentType<DrawerContentProps>;
}

function DrawerNavigator({ children, drawerContent: Content }: Props) {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder<
    DrawerNavigationState<ParamListBase>,
    DrawerRouterOptions,
    DrawerActionHelpers<ParamListBase>,
    object,
    Record<string, never>
  >(DrawerRouter, { children });

  const isOpen = state.history.some((entry) => entry.type === 'drawer');
  const shown = state.routes[state.index]?.key;
  const [visited, setVisited] = useState([shown]);
  if (!visited.includes(shown)) setVisited([...visited, shown]);

  return (
    <NavigationContent>
      <Behind covered={isOpen}>
        {state.routes.map(({ key }) =>
          visited.includes(key) ? (
            <View key={key} style={[StyleSheet.absoluteFill, key !== shown && styles.hidden]}>
              {descriptors[key]?.render()}
            </View>
          ) : null,
        )}
      </Behind>
      <Panel isOpen={isOpen} close={navigation.closeDrawer}>
        <Content navigation={navigation} isOpen={isOpen} />
      </Panel>
    </NavigationContent>
  );
}

function Panel({ isOpen, close, children }: { isOpen: boolean; close: () => void; children: ReactNode }) {
  const [place] = useState(() => new Animated.Value(0));
  // The menu is drawn when it's first wanted, and keeps its state from then on.
  const [wasOpened, setOpened] = useState(isOpen);
  if (isOpen && !wasOpened) setOpened(true);
  // Hidden once it has moved out, so that nothing of it can be reached or costs time.
  const [isHidden, setHidden] = useState(true);
  if (isOpen && isHidden) setHidden(false);

  useEffect(() => {
    const motion = Animated.timing(place, { toValue: isOpen ? 1 : 0, duration: MOVE_MS });
    motion.start(({ finished }) => {
      if (finished && !isOpen) setHidden(true);
    });
    return () => motion.stop();
  }, [isOpen, place]);

  const menu = useRef<View>(null);
  useEffect(() => {
    if (isOpen) takeFocus(menu.current);
  }, [isOpen]);

  useEffect(() => {
    if (!isOpen) return;
    return onBackOrEscape(() => {
      close();
      return true;
    });
  }, [isOpen, close]);

  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [-WIDTH, 0] });
  return (
    <View style={[StyleSheet.absoluteFill, isHidden && styles.hidden]}>
      <Behind covered={!isOpen}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.dim, { opacity: place }]}>
          <Pressable
            role="button"
            accessibilityLabel="Close the menu"
            style={StyleSheet.absoluteFill}
            onPress={close}
          />
        </Animated.View>
        <Animated.View
          ref={menu}
          role="navigation"
          accessibilityLabel="Menu"
          tabIndex={-1}
          style={[styles.panel, { transform: [{ translateX }] }]}
        >
          {wasOpened && children}
        </Animated.View>
      </Behind>
    </View>
  );
}

export const createDrawer = createNavigatorFactory(DrawerNavigator);

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  dim: { backgroundColor: Colors.transparentColor },
  panel: { width: WIDTH, height: '100%', backgroundColor: Colors.cadmiumGreen },
});
