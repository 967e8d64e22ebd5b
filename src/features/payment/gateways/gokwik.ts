/*
 * Hands GoKwik the order and the chosen UPI app as one JSON text, then turns the end of its
 * checkout into the next step: a paid end is asked about by gokwik_oid, and one that is neither
 * paid nor left shows its message.
 */
import type { GokwikData, InstalledUpiApp } from '@/core/records/payment';
import { cancelled, type Gateway, tell } from './Gateway';

export const gokwik: Gateway<GokwikData> = {
  idOf: ({ gokwik_oid }) => gokwik_oid,

  async pay(data, { partners, app, amount }) {
    const end = await partners.openGokwik(gokwikRequest(data, amount, app));
    if (end.outcome === 'paid') return { ask: data.gokwik_oid };
    if (end.outcome === 'left') return cancelled;
    return tell('Error', end.message || 'Something went wrong, Please try again.');
  },
};

/** The keys' order is part of what GoKwik takes. */
export function gokwikRequest(data: GokwikData, total: string | number, app?: InstalledUpiApp): string {
  const { order_type, phone, mid, moid, gokwik_oid, request_id } = data;
  // JSON.stringify drops keys that are undefined, hence the null for a missing app.
  return JSON.stringify({
    order_type,
    phone,
    mid,
    moid,
    gokwik_oid,
    request_id,
    total,
    upi_app: app?.title === 'TEZ' ? 'tez' : (app?.title ?? null),
    upi_app_package: app?.package ?? null,
  });
}
