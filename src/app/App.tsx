/*
 * Puts the app together: the store, the error boundary, the navigator and what lies above it.
 * Nothing is drawn until the fonts are ready and the first page is prepared or has run out of
 * time. The update screen and the subscription toast are imported apart from the rest, when the
 * store's state calls for them.
 */
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import {
  Overlays,
  ProgressBarComponent,
  StickyToastComponent,
  showDialog,
  ToastComponent,
  ToastComponentWithIcon,
} from '@/components/overlays';
import { useLater } from '@/components/pages/useLater';
import { drawAlertsWith } from '@/core/alert';
import { FORCE_UPDATE, prepareHome } from '@/features/home';
import { useFontsReady } from '@/platform/fonts';
import { SafeArea } from '@/platform/SafeArea';
import { selectAccessToken, useAppSelector } from '@/store';
import { ErrorBoundary } from './ErrorBoundary';
import { Navigator } from './Navigator';
import { persistor, store } from './restore';
import { load } from './screens';
import { startUp } from './startUp';

// An alert that comes with a handler has to be answered, so that the handler isn't passed over;
// one without may be dismissed.
drawAlertsWith((message, onPress) =>
  showDialog({ message, buttons: [{ text: 'OK', onPress }], mustAnswer: onPress !== undefined }),
);

/** So long the splash waits for the shop's first page, which is then drawn in one go with the rest. */
const NEAR_MS = 100;
/**
 * Made when the module loads, not when App is drawn, so the wait is already running by then. The
 * persistor's first notice starts it, and the page or the timer ends it, whichever is first. A
 * promise settles once, so later calls of done change nothing.
 */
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
  // It stands below all the hooks, which have to run in the same order at every drawing.
  if (!hasFonts || isSplash) return null;

  return (
    <Provider store={store}>
      <SafeArea>
        <ErrorBoundary store={store}>
          {/* Each one lies above those before it. */}
          <Overlays>
            <Navigator />
          </Overlays>
          <ForcedUpdate />
          <ProgressBarComponent />
          <ToastComponent />
          <ToastComponentWithIcon />
          <SubscriptionToast />
          <StickyToastComponent />
        </ErrorBoundary>
      </SafeArea>
    </Provider>
  );
}

const fetchUpdate = async () => (await import('./AppUpdateComponent')).AppUpdateComponent;

/**
 * The component is asked for only when the flag is FORCE_UPDATE; any other update draws nothing
 * here. The flag is checked again beside the component, which needs updateInfo to be there.
 */
function ForcedUpdate() {
  const updateInfo = useAppSelector(({ apiReducer }) => apiReducer.appUpdate?.update_info);
  const isForced = updateInfo?.flag === FORCE_UPDATE;
  const AppUpdateComponent = useLater(isForced, fetchUpdate);
  return isForced && AppUpdateComponent && <AppUpdateComponent updateInfo={updateInfo} />;
}

const fetchToast = async () =>
  (await import('@/components/overlays/SubscriptionToastComponent')).SubscriptionToastComponent;

function SubscriptionToast() {
  const isRaised = useAppSelector(({ appReducer }) => Boolean(appReducer.subscriptionSnackBar));
  const SubscriptionToastComponent = useLater(isRaised, fetchToast);
  return SubscriptionToastComponent && <SubscriptionToastComponent />;
}
