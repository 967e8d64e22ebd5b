import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import {
  Overlays,
  ProgressBarComponent,
  StickyToastComponent,
  SubscriptionToastComponent,
  showDialog,
  ToastComponent,
  ToastComponentWithIcon,
} from '@/components/overlays';
import { drawAlertsWith } from '@/core/alert';
import { startNetworkLog } from '@/core/networkLog';
import { startEarly } from '@/home';
import { useFontsReady } from '@/platform/fonts';
import { frame } from '@/platform/frame';
import { StatusBarView } from '@/platform/StatusBar';
import { configureStore, PersistenceGate } from '@/store';
import { ErrorBoundary } from './ErrorBoundary';
import { Navigator } from './Navigator';
import { startUp } from './startUp';

startNetworkLog();
drawAlertsWith((message) => showDialog({ message }));
const { store, persistor } = configureStore();
persistor.subscribe(() => startEarly(store));

// A browser doesn't know its own at the start, and would draw nothing until it has measured.
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...frame },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export function App() {
  useEffect(startUp, []);
  const hasFonts = useFontsReady();
  if (!hasFonts) return null;

  return (
    <Provider store={store}>
      <PersistenceGate persistor={persistor}>
        <SafeAreaProvider initialMetrics={metrics}>
          <StatusBarView />
          <BelowStatusBar>
            <ErrorBoundary store={store}>
              <Overlays>
                <Navigator />
              </Overlays>
              <ProgressBarComponent />
              <Messages />
            </ErrorBoundary>
          </BelowStatusBar>
        </SafeAreaProvider>
      </PersistenceGate>
    </Provider>
  );
}

/** Each one lies above those before it, and all of them above the phone's own bar. */
function Messages() {
  const { bottom } = useSafeAreaInsets();
  return (
    <View pointerEvents="box-none" style={[StyleSheet.absoluteFill, { bottom }]}>
      <ToastComponent />
      <ToastComponentWithIcon />
      <SubscriptionToastComponent />
      <StickyToastComponent />
    </View>
  );
}

/** Screens begin under the status bar, so they must not keep clear of it a second time. */
function BelowStatusBar({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  return (
    <SafeAreaInsetsContext.Provider value={{ ...insets, top: 0 }}>
      <View style={styles.screens}>{children}</View>
    </SafeAreaInsetsContext.Provider>
  );
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
