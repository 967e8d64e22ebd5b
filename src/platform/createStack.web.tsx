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
import { StyleSheet, View, type ViewStyle } from 'react-native';

function Stack({ children, screenOptions }: NativeStackNavigatorProps) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, { children, screenOptions });

  return (
    <NavigationContent>
      {state.routes.map((route, index) => {
        const { options, navigation, render } = descriptors[route.key];
        return (
          <View key={route.key} style={[StyleSheet.absoluteFill, index === state.index ? shown : hidden]}>
            {options.headerShown &&
              options.header?.({
                options,
                route,
                navigation: navigation as NativeStackNavigationProp<ParamListBase>,
              })}
            <View style={styles.screen}>{render()}</View>
          </View>
        );
      })}
    </NavigationContent>
  );
}

export const createStack = createNavigatorFactory(Stack) as typeof createNativeStackNavigator;

// Unlike `display: none`, it keeps the layout: nothing is measured anew when another screen opens, nor on the way back.
// Not in the style sheet: Chromium may miss that such an element has lost a class, and Home would stay blank.
const hidden = { contentVisibility: 'hidden' } as ViewStyle;
const shown = { contentVisibility: 'visible' } as ViewStyle;

const styles = StyleSheet.create({ screen: { flex: 1 } });
