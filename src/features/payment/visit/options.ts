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
import type { PaymentPartners } from '@/platform/pay';
import { IOS_UPI_APPS } from '@/platform/payApps';
import { selectAccessToken } from '@/store';
import { partnersFor } from '../gateways/partners';
import type { PaymentVisit } from './PaymentVisit';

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

/** A phone lists them by package, an iPhone by name. */
export async function checkInstalledAppPayU({
  intentApps,
}: Pick<PaymentPartners, 'intentApps'>): Promise<InstalledUpiApp[]> {
  const apps = (await intentApps()) ?? [];
  return apps.flatMap((app) => {
    if (typeof app === 'object') return { package: app.value, showName: app.title, title: app.title };
    return IOS_UPI_APPS.some((name) => name === app) ? { package: app, showName: app, title: app } : [];
  });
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
