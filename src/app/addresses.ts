// The browser's address bar: each screen has a path, and none of what it was opened with.
import type { NavigationState, PartialState } from '@react-navigation/native';
import type { RouteName } from '@/core/navigation';
import { routeTable } from './routeTable';

/** "Order Details" and "OrderDetails" → "/order-details"; the first screen is "/". */
export function pathOf(name: string): string {
  return name === 'Home' ? '/' : `/${name.replace(/(?<=[a-z])(?=[A-Z])| /g, '-').toLowerCase()}`;
}

/** What a page opened or reloaded at a path starts with: that screen above the first one, if it can stand alone. */
export function stateAt(path: string | undefined, first: RouteName): PartialState<NavigationState> {
  const name = (Object.keys(routeTable) as RouteName[]).find((route) => pathOf(route) === path);
  const routes: { name: RouteName }[] = [{ name: first }];
  if (name && name !== first && !routeTable[name].reloadsToHome) routes.push({ name });
  return { routes: [{ name: 'Home1', state: { routes } }] };
}

/** How many screens Back can leave before it leaves the app. */
export function stepsBack(state: NavigationState | PartialState<NavigationState>): number {
  const index = state.index ?? state.routes.length - 1;
  const below = state.routes[index]?.state;
  return index + (below ? stepsBack(below) : 0);
}
