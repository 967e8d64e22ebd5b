// The same stack for a browser. The library's own one brings title bars, buttons and colours that no screen uses.
import {
  createNavigatorFactory,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigationProp,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Behind } from './Behind';

function Stack({ children, screenOptions }: NativeStackNavigatorProps) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, { children, screenOptions });

  const front = useRef<View>(null);
  const shown = state.routes[state.index]?.key;
  useEffect(() => {
    const timer = setTimeout(() => shown && wake(front.current), WAKE_MS);
    return () => clearTimeout(timer);
  }, [shown]);

  return (
    <NavigationContent>
      {state.routes.map((route, index) => {
        const { options, navigation, render } = descriptors[route.key];
        return (
          <Behind key={route.key} covered={index !== state.index}>
            <View
              ref={index === state.index ? front : undefined}
              style={[StyleSheet.absoluteFill, index !== state.index && styles.hidden]}
            >
              {options.headerShown &&
                options.header?.({
                  options,
                  route,
                  navigation: navigation as NativeStackNavigationProp<ParamListBase>,
                })}
              <View style={styles.screen}>{render()}</View>
            </View>
          </Behind>
        );
      })}
    </NavigationContent>
  );
}

const WAKE_MS = 100;

/**
 * Chromium sometimes goes on hiding a screen that has come back, whatever its styles say. It looks again once the place
 * around it was away.
 */
function wake(view: View | null): void {
  const screen = view as unknown as HTMLElement | null;
  const place = screen?.parentElement;
  if (!place || getComputedStyle(screen).contentVisibility !== 'hidden') return;
  const { display } = place.style;
  place.style.display = 'none';
  // Before the next picture is drawn, so that nobody sees it.
  place.getBoundingClientRect();
  place.style.display = display;
}

export const createStack = createNavigatorFactory(Stack) as typeof createNativeStackNavigator;

const styles = StyleSheet.create({
  // Unlike `display: none`, it keeps the layout: nothing is measured anew when another screen opens, nor on the way back.
  hidden: { contentVisibility: 'hidden' } as ViewStyle,
  screen: { flex: 1 },
});
