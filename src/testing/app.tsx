// What a component finds around it in the app.
import { act, type ComponentType, type ReactElement, useState } from 'react';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { Overlays } from '@/components/overlays';
import { navigationRef, type RouteName, type RouteParams, type ScreenProps } from '@/core/navigation';
import type { UserTokenResult } from '@/core/records/session';
import { createStack } from '@/platform/createStack';
import { NavigationContainer } from '@/platform/NavigationContainer';
import { ActionCreators, configureStore, type Store } from '@/store';
import { draw } from './draw';

const frame = { x: 0, y: 0, width: 360, height: 740 };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

/** The store of a fresh install, ready for use: of a guest, or of this customer. */
export async function newStore(user?: UserTokenResult): Promise<Store> {
  localStorage.clear();
  const { store, persistor } = configureStore();
  await new Promise<void>((done) => persistor.subscribe(done));
  if (user) store.dispatch(ActionCreators.setUserContext(user));
  return store;
}

/** Returns the page, with the sheets and messages that lie above the component. */
export function drawInApp(element: ReactElement, store: Store): Promise<HTMLElement> {
  return draw(
    <Provider store={store}>
      <SafeAreaFrameContext value={frame}>
        <SafeAreaInsetsContext value={insets}>
          <Overlays>{element}</Overlays>
        </SafeAreaInsetsContext>
      </SafeAreaFrameContext>
    </Provider>,
  );
}

const Stack = createStack<RouteParams>();

/** A screen in its place. `navigate('PopUp')` opens another one above it, and `goBack` closes that. */
export function inStack<Name extends RouteName>(
  name: Name,
  component: ComponentType<ScreenProps<Name>>,
  params?: object,
) {
  return (
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={name} component={component as ComponentType} initialParams={params} />
        <Stack.Screen name="PopUp" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const Nothing = () => null;

let show: (isShown: boolean) => void;

function AfterTap({ children }: { children: ReactElement }) {
  const [isShown, setShown] = useState(false);
  show = setShown;
  return isShown ? children : <div id="tapped" />;
}

/** Draws the component where somebody has just tapped. `takesNoTap` tells whether that place is closed to a hasty one. */
export async function drawUnderFinger(element: ReactElement, store: Store): Promise<void> {
  await drawInApp(<AfterTap>{element}</AfterTap>, store);
  const tapped = document.getElementById('tapped')!;
  act(() => void tapped.dispatchEvent(new MouseEvent('mousedown', { bubbles: true, buttons: 1 })));
  await act(async () => show(true));
}

export const takesNoTap = () => document.querySelector('[style*="fixed"]') !== null;
