import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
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
import { prepareHome } from '@/home';
import { useFontsReady } from '@/platform/fonts';
import { SafeArea } from '@/platform/SafeArea';
import { StatusBarView } from '@/platform/StatusBar';
import { selectAccessToken } from '@/store';
import { ErrorBoundary } from './ErrorBoundary';
import { Navigator } from './Navigator';
import { persistor, store } from './restore';
import { load } from './screens';
import { startUp } from './startUp';

drawAlertsWith((message) => showDialog({ message }));

/** So long the splash waits for the shop's first page, which is then drawn in one go with the rest. */
const NEAR_MS = 100;
const canBeDrawn = new Promise<void>((done) => {
  persistor.subscribe(() => {
    prepareHome(store).then(done);
    // Home sends a guest there at once.
    if (!selectAccessToken(store.getState())) load('NewLogin').catch(() => {});
    setTimeout(done, NEAR_MS);
  });
});

export function App() {
  useEffect(startUp, []);
  const hasFonts = useFontsReady();
  const [isSplash, setIsSplash] = useState(true);
  useEffect(() => {
    canBeDrawn.then(() => setIsSplash(false));
  }, []);
  if (!hasFonts || isSplash) return null;

  return (
    <Provider store={store}>
      <SafeArea>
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
      </SafeArea>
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
