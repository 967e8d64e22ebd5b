// Rarer states of the world, for tests: `service.set({ deals: 'over' })`. They last until the next reset.
import type { RemoteConstants } from '../../src/core/records/config.ts';
import type { LoginData } from '../../src/core/records/session.ts';
import { remembered } from './memory.ts';

export interface Scenario {
  // Configuration: what differs from the usual.
  remoteConfig?: Record<string, unknown>;
  remoteConstants?: Partial<RemoteConstants>;
  loginData?: Partial<LoginData>;
  forcedUpdate?: boolean;
  mapmyIndia?: boolean;

  /** "ended": the clock has run out, the cards still stand. "exhausted": the customer has had today's share. */
  deals?: 'soldOut' | 'ended' | 'over' | 'exhausted';
  /** How many pages the home feed has. */
  feedPages?: number;

  /** Rupees that every product costs more than the app has shown. */
  priceRise?: number;
  /** Packs of one product that an order may hold. */
  quantityLimit?: number;
  ordersClosed?: boolean;
  /** The customer is asked this once more before ordering. */
  confirmOrder?: string;
  /** Once: the cart's delivery has left. */
  slotChanged?: boolean;
  /** The delivery partner takes a day off. */
  partnerAway?: boolean;
  /** Tomorrow's subscriptions lie in their bags already. */
  packed?: boolean;
  /** A film under the placed order, in place of a picture. */
  orderFilm?: boolean;
  ratingOnOneCard?: boolean;

  /** How many offers a recharge has. */
  rechargeOffers?: number;
  /** "silently": without a message. */
  paymentFails?: 'silently';
  supportOpen?: boolean;
}

export const scenario = remembered<Scenario>(() => ({}));
