// The browser's address bar: each screen has a path, and none of what it was opened with.
import type { NavigationState, PartialState } from '@react-navigation/native';
import type { RouteName } from '@/core/navigation';
import { routeTable } from './routeTable';

/** "Order Details" and "OrderDetails" → "/order-details"; the first screen is "/". */
export function pathOf(name: string): string {
  if (name === 'Home') return '/';
  const words = name.replace(/([a-z])([A-Z])/g, '$1 $2').replaceAll(' ', '-');
  return `/${words.toLowerCase()}`;
}

/** What a page opened or reloaded at a path starts with: Home, and that screen above it if it can stand alone. */
export function stateAt(path: string | undefined): PartialState<NavigationState> {
  const name = (Object.keys(routeTable) as RouteName[]).find((route) => pathOf(route) === path);
  const above = name && name !== 'Home' && !routeTable[name].reloadsToHome ? [{ name }] : [];
  return startWith([{ name: 'Home' }, ...above]);
}

/** The main stack with these screens. */
export function startWith(routes: { name: RouteName }[]): PartialState<NavigationState> {
  return { routes: [{ name: 'Home1', state: { routes } }] };
}

/** How many screens Back can leave before it leaves the app. */
export function stepsBack(state: NavigationState | PartialState<NavigationState>): number {
  const index = state.index ?? state.routes.length - 1;
  const below = state.routes[index]?.state;
  return index + (below ? stepsBack(below) : 0);
}
