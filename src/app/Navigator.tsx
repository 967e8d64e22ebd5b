import { DefaultTheme, type NavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useLater } from '@/components/pages/useLater';
import { IS_TEST_MODE_ON } from '@/core/config/AppUrls';
import { writeLogsNew } from '@/core/logs/debugLog';
import { Colors } from '@/core/look/Colors';
import {
  currentRouteName,
  navigationRef,
  type Route,
  type RouteName,
  type RouteParams,
} from '@/core/navigation';
import { onBack, showAddress, takeStartAddress } from '@/platform/back';
import { createStack } from '@/platform/createStack';
import { NavigationContainer } from '@/platform/NavigationContainer';
import { useAppStore } from '@/store';
import { loadOperations } from '@/store/RequestWorkers';
import { pathOf, startWith, stateAt, stepsBack } from './addresses';
import { createDrawer, type DrawerContentProps } from './Drawer';
import { routeTable } from './routeTable';
import { loadAhead, Screen } from './screens';

const Drawer = createDrawer();
const Stack = createStack<RouteParams>();

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: Colors.white, card: Colors.white },
};

const ROUTES = Object.keys(routeTable) as RouteName[];
const WALLET_ROUTES: RouteName[] = [
  'Payment',
  'CashWalletHistory',
  'CashWallet',
  'RewardWallet',
  'RewardWalletHistory',
];

/**
 * What most customers open next; fetched once the first screen is at rest. An order whose connection breaks off has to
 * be seen all the same.
 */
const LIKELY_NEXT: RouteName[] = [
  'NewLogin',
  'CategoryDetail',
  'ProductDetail',
  'Cart',
  'RateUs',
  'Search',
  'Payment',
];
const AT_REST_MS = 3000;

const loadHeader = async () => (await import('./Header')).Header;
const loadMenu = async () => (await import('./DrawerScreen')).DrawerScreen;

// The navigation library listens to the phone's Back by itself, but not to the browser's.
onBack(() => {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
});

export function Navigator() {
  const { getState } = useAppStore();
  const [initialState] = useState(() =>
    IS_TEST_MODE_ON && !getState().appReducer.baseUrlDev
      ? startWith([{ name: 'ConfigPickerScreen' }])
      : stateAt(takeStartAddress()),
  );

  useEffect(() => {
    const timer = setTimeout(() => {
      // What most taps ask for; then the menu: it is small, and without it a tap brings an empty panel.
      loadOperations()
        .then(loadMenu)
        .catch(() => {})
        .then(() => loadAhead(LIKELY_NEXT));
    }, AT_REST_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      initialState={initialState}
      // The menu, and what a wallet opens, belong to the main stack.
      navigationInChildEnabled
      documentTitle={{ enabled: false }}
      onReady={() => showRoute(navigationRef.getRootState())}
      onStateChange={(state) => {
        writeLogsNew({ 'Navigated to': currentRouteName() });
        showRoute(state);
      }}
    >
      <Drawer.Navigator drawerContent={Menu}>
        <Drawer.Screen name="Home1" component={MainStackNavigator} />
        <Drawer.Screen name="Wallet" component={WalletStack} />
      </Drawer.Navigator>
    </NavigationContainer>
  );
}

/** Its code comes when it's first opened. */
function Menu(props: DrawerContentProps) {
  const DrawerScreen = useLater(props.isOpen, loadMenu);
  return DrawerScreen ? <DrawerScreen {...props} /> : null;
}

function showRoute(state: NavigationState | undefined): void {
  const route = navigationRef.getCurrentRoute();
  if (!state || !route) return;
  const name = route.name as RouteName;
  // A screen that says nothing without the link that opened it keeps it, so that a reload opens it again.
  const link = routeTable[name].reloadsToHome && route.path;
  showAddress(link || pathOf(name), stepsBack(state));
}

function MainStackNavigator() {
  return <Stack.Navigator screenOptions={screenOptions}>{ROUTES.map(screen)}</Stack.Navigator>;
}

function WalletStack() {
  return <Stack.Navigator screenOptions={screenOptions}>{WALLET_ROUTES.map(screen)}</Stack.Navigator>;
}

const screenOptions = { headerShown: false, gestureEnabled: false };

/** Hardly anybody sees it. */
function LateHeader() {
  const Header = useLater(true, loadHeader);
  return Header && <Header />;
}

const ownHeader = { headerShown: true, header: () => <LateHeader /> };

function screen(name: RouteName) {
  const { options, getId } = routeTable[name] as Route<RouteName>;
  return (
    <Stack.Screen
      key={name}
      name={name}
      component={Screen}
      options={name === 'PopUp' ? ownHeader : options}
      getId={getId && (({ params }) => (params ? getId(params)?.toString() : undefined))}
    />
  );
}
