// Where the map leads when it is left.
import { navigate, openHome } from '@/core/navigation';
import type { MapVisit } from './MapVisit';

type Opener = 'Cart' | 'Subscription' | 'MySubscription';

/** The screen that completes the address itself. */
export function returnTo({ params }: Pick<MapVisit, 'params'>): Opener | undefined {
  if (params.fromCart) return 'Cart';
  if (params.fromSubs) return 'Subscription';
  return params.isFromMySubs ? 'MySubscription' : undefined;
}

/** Back without a place. */
export function goBackTo(opener: Opener, { params }: Pick<MapVisit, 'params'>): void {
  navigate(opener, { fromAddress: false, ...(opener !== 'Cart' && { prodId: params.prodId }) });
}

export function showHome({ params, navigation }: MapVisit): void {
  if (params.isFromProfileScreen) navigate('Profile');
  // Somebody who looks around before signing in hasn't seen Home yet: nothing shall lead back to the map.
  else if (navigation.getState().routes.some(({ name }) => name === 'Home')) navigate('Home');
  else openHome();
}
