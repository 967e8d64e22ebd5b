// Turns a link into a screen. Home takes the links in and says who is there; a link that can't be read opens Home.
import { openAddress } from '@/platform/opener';
import { currentRouteName, navigationRef, type RouteName } from '../navigation';
import type { Cart } from '../records/product';
import { type BranchLinkData, DeepLinkScreens } from './DeepLinkScreens';
import { shownAddress } from './ownLinks';

/** As things stand when the link is opened, not when it came. */
interface LinkContext {
  /** Without one the customer is a guest. */
  accessToken?: string | null;
  cart?: Pick<Cart, 'cartValue'> | null;
}

/** A link to the web site. */
export function NavLinking(address: string, context: LinkContext): void {
  const [, query] = /\?(.*)/.exec(address) ?? [];
  if (query === undefined) {
    NavigateToScreen('Home');
    return;
  }
  const pairs = query.split('&');
  const asTheyAre = { value: pairs };
  const screen = screenFor(getValueFromKey(address, 'ScreenName'), context, 'web');
  const outcome = screen?.web ? screen.web(pairs) : asTheyAre;
  if (outcome === 'stay') return;
  if (!screen || outcome === 'home') NavigateToScreen('Home', asTheyAre);
  else if (outcome === 'orders') NavigateToScreen('Orders');
  else NavigateToScreen(screen.route, outcome, address);
}

/** A link of the Branch service, which hands over named fields. */
export function BranchLinking(data: BranchLinkData, context: LinkContext): void {
  const screen = screenFor(data.ScreenName, context, 'branch');
  const outcome = screen?.branch?.(data);
  if (outcome === 'stay') return;
  if (outcome === 'browser') openAddress(data.link ?? '');
  else if (!screen || outcome === 'home') NavigateToScreen('Home');
  else if (outcome === 'orders') NavigateToScreen('Orders');
  else NavigateToScreen(screen.route, outcome, data['~referring_link']);
}

/** Of the first pair with this key, as it stands there. */
function getValueFromKey(address: string, key: string): string | undefined {
  const pairs = address
    .split('?')[1]
    ?.split('&')
    .map((pair) => pair.split('='));
  return pairs?.find(([name]) => name === key)?.[1];
}

function screenFor(key: string | undefined, { accessToken, cart }: LinkContext, kind: 'web' | 'branch') {
  const screen = key && Object.hasOwn(DeepLinkScreens, key) ? DeepLinkScreens[key] : undefined;
  if (!screen) return undefined;
  const isForCustomers = screen.forCustomers === true || screen.forCustomers === kind;
  if (isForCustomers && !accessToken) return undefined;
  return screen.needsCart && !cart?.cartValue ? undefined : screen;
}

/** `link`: for a browser's address bar. */
function NavigateToScreen(name: RouteName, params?: object, link = ''): void {
  if (!navigationRef.isReady()) return;
  // Home would send a guest straight back there.
  if (name === 'Home' && currentRouteName() === 'NewLogin') return;
  navigationRef.dispatch({
    type: 'NAVIGATE',
    payload: { name, params, path: shownAddress(link), pop: true },
  });
}
