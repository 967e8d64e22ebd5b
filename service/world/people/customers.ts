import { randomUUID } from 'node:crypto';
import type { ConsumerAddress, PartnerInfo } from '../../../src/core/records/address.ts';
import type { UserTokenResult } from '../../../src/core/records/session.ts';
import { remembered } from '../memory.ts';
import { homeIn, homeOnRoad, pointOf } from '../places/addresses.ts';
import { areas, type Partner, partnerAt, societies } from '../places/places.ts';
import { type Person, people } from './people.ts';

/** A person with an account, as it stands now. */
export interface Customer extends Omit<Person, 'address' | 'partner'> {
  /** The consumer id; orders, carts and ledgers go by it. */
  id: number;
  userId: number;
  /** Signed up, and hasn't finished the first sign-in yet. */
  isNew: boolean;
  /** None until a place was chosen. */
  address?: ConsumerAddress;
  /** Orders to this address are refused until it is changed. */
  addressRefused: boolean;
  /** Who delivers to the address. None: nobody does, or nobody was assigned yet. */
  partner?: Partner;
  /** Orders are refused until a partner is assigned again, though one is named. */
  partnerLeft: boolean;
}

/** What goes into `pricing_zone_id`: prices are the same within a city. */
export const pricingZoneOf = (customer: Customer | undefined): number => customer?.partner?.zoneId ?? 1;

/** An order needs the flat as well as the place. */
export const addressIsComplete = ({ address }: Customer): boolean => Boolean(address?.flat_no);

const customers = remembered(() => people.map(settle));
const sessions = remembered(() => new Map<string, Customer>());

export const allCustomers = (): readonly Customer[] => customers.now;

export function customerOfPhone(phone: string): Customer | undefined {
  return customers.now.find((customer) => customer.phone === phone);
}

/** Nobody, when the token has ended or never was one. */
export function customerOfToken(token: string): Customer | undefined {
  return sessions.now.get(token);
}

/** A new account for a phone that nobody has signed in with. */
export function signUp(phone: string): Customer {
  const person: Person = {
    phone,
    name: '',
    shows: '',
    isNew: true,
    referralFlow: true,
    orders: 0,
    address: 'none',
  };
  const customer = settle(person, customers.now.length);
  customers.now.push(customer);
  return customer;
}

/** Opens a session. The record tells whether this is the first one ever; from then on the customer isn't new. */
export function signIn(customer: Customer): UserTokenResult {
  const token = randomUUID();
  sessions.now.set(token, customer);
  const { id, userId, name, phone, partner, isNew, referralFlow } = customer;
  customer.isNew = false;
  return {
    access_token: token,
    user_id: userId,
    name,
    phone: [phone],
    zone_polygon_id: partner?.zonePolygonId,
    is_new: isNew,
    referral_flow: isNew && Boolean(referralFlow),
    future_consumer_id: id,
    user_context: { user_id: userId, consumer_id: id, agent_id: partner?.id ?? 0, name },
    partner_assign_info: partner ? { success: true, partner_info: partnerInfo(partner) } : { success: false },
  };
}

export function signOut(token: string): void {
  sessions.now.delete(token);
}

/** Ends every session of a customer, on whichever phone. */
export function signOutEverywhere(customer: Customer): void {
  for (const [token, owner] of sessions.now) if (owner === customer) sessions.now.delete(token);
}

/** The address may lie where nobody delivers: it is kept all the same. */
export function moveTo(customer: Customer, address: ConsumerAddress): void {
  customer.address = address;
  customer.addressRefused = false;
  assignPartner(customer);
}

/** Whoever delivers to the address now. */
export function assignPartner(customer: Customer): void {
  customer.partner = customer.address && partnerAt(pointOf(customer.address));
  customer.partnerLeft = false;
}

function settle(person: Person, index: number): Customer {
  const { address: wanted, partner: reach, ...rest } = person;
  const customer: Customer = {
    ...rest,
    id: 410_001 + index,
    userId: 810_001 + index,
    isNew: person.isNew ?? false,
    addressRefused: wanted === 'refusedAtOrder',
    partnerLeft: reach === 'assignable',
  };
  if (wanted === 'none') return customer;
  customer.address =
    reach === 'none'
      ? homeOnRoad(areas.find((area) => !area.partner)!)
      : person.correctionDue
        ? homeOnRoad(areas[0]!)
        : homeIn(societies[index % societies.length]!, index);
  if (wanted === 'incomplete') customer.address.flat_no = '';
  if (wanted === 'refusedAtOrder') {
    // 60 metres beside the society's own point, and in words that no map has: to choose either again is a change.
    customer.address.latitude = Number(customer.address.latitude) + 0.00054;
    customer.address.description = 'Behind the old water tower';
  }
  if (reach !== 'unassigned') customer.partner = partnerAt(pointOf(customer.address));
  return customer;
}

/** A partner as the answers name one. */
export function partnerInfo({ shopName, latitude, longitude, zonePolygonId }: Partner): PartnerInfo {
  return { shop_name: shopName, latitude, longitude, zone_polygon_id: zonePolygonId };
}
