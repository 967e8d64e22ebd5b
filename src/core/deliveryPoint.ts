// Where the customer's orders go, and who brings them.
import type { Place } from './address';

type Maybe<T> = T | null | undefined;

export function getLatLong(location: Maybe<Place>) {
  return { latitude: location?.latitude || 0, longitude: location?.longitude || 0 };
}

/** The shop name of whoever delivers there, or null. The partner's own answer goes before the address's. */
export function isPartnerAvailable(
  agent: Maybe<{ agent_info?: { id?: number; shop_name?: string } }>,
  addressAnswer: Maybe<{ partner_info?: { shop_name?: string } }>,
): string | null {
  if (agent) return agent.agent_info?.id === 0 ? null : (agent.agent_info?.shop_name ?? null);
  return addressAnswer?.partner_info?.shop_name ?? null;
}
