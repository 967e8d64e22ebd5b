// The ways to pay: the service's list, and the UPI apps of this phone in the order in which the service ranks them.
import { showError } from '@/components/overlays/showError';
import type { ApiResponse } from '@/core/api/types';
import { paymentOptionApiCall } from '@/core/api/wallet';
import {
  type InstalledUpiApp,
  PaymentMethodId,
  type PaymentOption,
  type PaymentOptionsAnswer,
  type UpiAppIcon,
} from '@/core/records/payment';
import { selectAccessToken } from '@/store';
import { partnersFor } from './gateways';
import type { PaymentVisit } from './PaymentVisit';
import { checkInstalledAppPayU } from './paymentCodes';

/** Equal ranks stay in the service's order. */
export function inRankOrder(options: readonly PaymentOption[]): PaymentOption[] {
  return [...options].sort((a, b) => (a.rank ?? 0) - (b.rank ?? 0));
}

interface Ranking {
  icons: readonly UpiAppIcon[];
  /** Package names, the best first. */
  order: readonly string[];
  /** The title of the app that comes before all. */
  prefered?: PaymentOption['prefered'];
}

/** Only apps that the service has an icon for can be shown. */
export function rankApps(installed: readonly InstalledUpiApp[], { icons, order, prefered }: Ranking) {
  const known = installed.filter((app) => icons.some(({ packageName }) => packageName === app.package));
  const placeOf = (app: InstalledUpiApp) => {
    if (app.title === prefered) return -1;
    const place = order.indexOf(app.package);
    return place < 0 ? order.length : place;
  };
  return known.sort((a, b) => placeOf(a) - placeOf(b));
}

export async function paymentMethodRanking(visit: PaymentVisit): Promise<void> {
  const { store, state } = visit;
  state.set({ optionsFailed: false });
  const [answer, installed]: [ApiResponse<PaymentOptionsAnswer>, InstalledUpiApp[]] = await Promise.all([
    paymentOptionApiCall(selectAccessToken(store.getState())),
    checkInstalledAppPayU(partnersFor(visit)),
  ]);
  if (!answer.success) {
    state.set({ optionsFailed: true });
    const message = answer.error?.message;
    if (message) showError(store, message);
    return;
  }
  const { data = [], upi_app_icons: icons = [], upi_app_ranking: order = [] } = answer;
  const upi = data.find(({ payment_method_id }) => payment_method_id === PaymentMethodId.UPI);
  state.set({
    paymentRanking: inRankOrder(data),
    upiAppIcon: icons,
    appsOnPhone: rankApps(installed, { icons, order, prefered: upi?.prefered }),
  });
}
