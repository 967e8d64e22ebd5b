// The app's menu: who the customer is, what the service offers them, and the way out.
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Boundary } from '@/components/pages/Boundary';
import { TestersDoor } from '@/components/testers/TestersDoor';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getVersionName } from '@/core/api/headers';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { DrawerConstant } from '@/core/records/menu';
import { Icon } from '@/platform/Icon';
import { ActionCreators, selectAccessToken, useAppSelector, useAppStore } from '@/store';
import type { DrawerContentProps } from './Drawer';
import { MenuHeader } from './MenuHeader';
import { MenuPlaceholder } from './MenuPlaceholder';
import { MenuRow, MenuSection } from './MenuSection';
import { itemPressed, MENU_ROUTES } from './menuTaps';
import { loadAhead } from './screens';

export function DrawerScreen({ navigation, isOpen }: DrawerContentProps) {
  const store = useAppStore();
  const sections = useAppSelector((state) => state.appReducer.drawerData?.hamburger_data);
  const header = useAppSelector((state) => state.appReducer.drawerData?.header_data);
  const isSignedIn = Boolean(useAppSelector(selectAccessToken));
  const isLoading = !sections || !header;
  const { list, isAtRest } = useRestWhenClosed(isOpen);
  const tap = (id: number) => itemPressed(id, store, () => navigation.closeDrawer());

  useEffect(() => {
    if (isOpen) loadAhead(MENU_ROUTES);
  }, [isOpen]);

  // Home asks for the menu. When that answer was lost, this is where the customer would wait for it.
  useEffect(() => {
    if (!isOpen || !isLoading) return;
    store.dispatch(ActionCreators.drawerDataRequest(selectAccessToken(store.getState()) ?? null));
  }, [isOpen, isLoading, store]);

  return (
    <ScrollView
      ref={list}
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      style={styles.menu}
      contentContainerStyle={styles.content}
    >
      <MenuHeader header={header} isLoading={isLoading} isOpen={isOpen} tap={tap} />
      {isLoading
        ? PLACEHOLDERS.map((height) => (
            <View key={height} style={styles.placeholder}>
              <MenuPlaceholder height={height} />
            </View>
          ))
        : sections.map((section, index) => (
            <Boundary key={index} store={store} of={section}>
              <MenuSection section={section} plays={!isAtRest} tap={tap} />
            </Boundary>
          ))}
      {!isSignedIn && (
        <View style={styles.login}>
          <MenuRow title="Login" onPress={() => tap(DrawerConstant.LOGIN)}>
            <Icon name="user" color={Colors.cadmiumGreen} />
          </MenuRow>
        </View>
      )}
      <TestersDoor isLocked={!isSignedIn} onPress={() => tap(DrawerConstant.LOGOUT)} style={styles.version}>
        <Icon name="leaf" size={16} color={Colors.warmGrey} />
        <NoScaleText value={`Version ${getVersionName()}`} style={styles.versionText} />
      </TestersDoor>
    </ScrollView>
  );
}

const PLACEHOLDERS = [50, 150, 280, 80];
const REST_MS = 100;

/** Once the menu has closed it goes back to its top, and nothing in it moves any more. */
function useRestWhenClosed(isOpen: boolean) {
  const list = useRef<ScrollView>(null);
  const [isAtRest, setAtRest] = useState(true);
  if (isOpen && isAtRest) setAtRest(false);

  useEffect(() => {
    if (isOpen) return;
    const timer = setTimeout(() => {
      list.current?.scrollTo({ y: 0, animated: false });
      setAtRest(true);
    }, REST_MS);
    return () => clearTimeout(timer);
  }, [isOpen]);

  return { list, isAtRest };
}

const styles = StyleSheet.create({
  menu: { backgroundColor: Colors.whiteSix },
  content: { flexGrow: 1 },
  placeholder: { marginTop: 14, marginHorizontal: 14 },
  login: { marginTop: 14, marginHorizontal: 14, borderRadius: 14, backgroundColor: Colors.white },
  version: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 48,
    marginTop: 'auto',
  },
  versionText: text('regular', 'small', Colors.warmGrey),
});
