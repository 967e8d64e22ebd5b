// Where to deliver: places, societies, the saved address, and who delivers there.
import type {
  AddressDetail,
  ConsumerAddress,
  GeohashAddress,
  GeohashAnswer,
  LocationResponse,
  NearbySocieties,
  TowerData,
} from '../../src/core/records/address.ts';
import { type Call, type Handlers, Refusal, signedIn } from '../api.ts';
import { checkSignature, GEOHASH_SALTS } from '../signature.ts';
import { remembered } from '../world/memory.ts';
import { stageOf } from '../world/orders/order.ts';
import { ordersOf } from '../world/orders/orders.ts';
import { savePreferences } from '../world/orders/preferences.ts';
import {
  addressIsComplete,
  assignPartner,
  type Customer,
  moveTo,
  partnerInfo,
} from '../world/people/customers.ts';
import { addressFrom, pointOf } from '../world/places/addresses.ts';
import { correctionFor, settleCorrection } from '../world/places/corrections.ts';
import { partnerCheck } from '../world/places/partnerCheck.ts';
import { holds, partnerAt, type Society, societiesNear, societyOf } from '../world/places/places.ts';

/** Addresses that phones have found out, by the point to some 100 metres. */
const geohashes = remembered(() => new Map<string, GeohashAddress>());

const notThere = {
  title: "We don't deliver there yet",
  text: 'We have saved your address, and will let you know as soon as we deliver there.',
};

export const handlers: Handlers = {
  'GET cons/registration/address/details/v1/': (call) => {
    const customer = signedIn(call);
    const { name, address, partner } = customer;
    if (!address) throw new Refusal({ message: 'Please choose your delivery location.', code: 4090 });
    const action = afterLogin(customer, address);
    return {
      name,
      address,
      can_update: !ordersOf(customer).some((order) => stageOf(order) === 'onTheWay'),
      address_change_header: 'Your order is on its way',
      address_change_text: 'You can change your address once it is delivered.',
      after_login_action: action,
      partner_info: partner && partnerInfo(partner),
      ...(action === 3 && {
        unservicable_msg: "We don't deliver to your address yet.",
        address_link_text: 'Change address',
        unserviceable_title_pop_up: notThere.title,
        unserviceable_msg_pop_up: notThere.text,
      }),
    } satisfies AddressDetail;
  },

  'POST cons/registration/save/address/v5/': (call) => {
    const customer = signedIn(call);
    const before = customer.partner;
    saveAddress(call);
    const { partner } = customer;
    if (!partner) {
      const { title, text } = notThere;
      throw new Refusal({ message: text }, { agent_id: 0, error_title: title, error_msg: text });
    }
    return {
      agent_id: partner.id,
      partner_info: partnerInfo(partner),
      // Another city has other prices.
      can_clear_cart: before !== undefined && before.zoneId !== partner.zoneId,
    } satisfies LocationResponse;
  },

  'PUT cons/registration/update/address/v5/': (call) => {
    if (!String(call.body.flat_no ?? '').trim()) {
      throw new Refusal({ message: 'Please enter your flat or house number.', code: 4000 });
    }
    saveAddress(call);
    return {};
  },

  'GET cons/registration/partner/assign/v2/': (call) => {
    const customer = signedIn(call);
    assignPartner(customer);
    if (!customer.partner) throw new Refusal({ message: notThere.title, code: 4004 });
    return {};
  },

  'GET cons/registration/probable/agent/info/v2': ({ query, customer }) => ({
    data: partnerCheck(customer, pointOf(query)),
  }),

  'GET cons/registration/geohash/v2/': (call) => {
    const found = geohashes.now.get(cellOf(call.query));
    return { results: found ? [found] : [] } satisfies GeohashAnswer;
  },

  'POST cons/registration/geohash/v2/': ({ body }) => {
    checkSignature(body.hash_salt, GEOHASH_SALTS, body.timestamp);
    const info = (body.address_info ?? {}) as Record<string, unknown>;
    const text = (name: string) => (typeof info[name] === 'string' ? info[name] : '');
    geohashes.now.set(cellOf(body), {
      lane: text('lane'),
      locality: text('area'),
      city: text('city'),
      state: text('state'),
      pincode: text('pincode'),
      google_address: text('google_address'),
      google_place_id: text('google_place_id'),
    });
    return {};
  },

  'GET cons/registration/nearby/society/v2/': (call) => {
    const point = pointOf(call.query);
    return {
      nearby_places: societiesNear(point).map((society) => ({
        _id: { $oid: society.id },
        name: society.name,
        description: society.description,
        point_in_society: holds(society, point),
        location: { coordinates: [pointOf(society)] },
        // One map provider reads degrees, the other one thousandths of a level.
        zoom_level: call.query.is_mmi === '1' ? 0.015 : 0.01,
        geometry: { coordinates: society.outline },
        polygon: geoJsonOf(society),
      })),
    } satisfies NearbySocieties;
  },

  'GET cons/registration/society/tower/v1/': ({ query }) =>
    ({
      tower_list: societyOf(query.society_id)?.towers ?? [],
      tower_header: 'Choose your tower',
      search_placeholder: 'Search for your tower',
      manually_txt: "Can't find your tower?",
      manually_txt2: 'Enter it',
      choose_tower: 'Is your tower in our list?',
      choose_tower2: 'Choose it',
    }) satisfies TowerData,

  'GET cons/registration/address/correction/v1/': (call) => ({ ...correctionFor(signedIn(call)) }),

  'POST cons/registration/address/correction/status/v1/': (call) => {
    settleCorrection(signedIn(call));
    return {};
  },
};

/** 0: nothing to do. 1: the flat is missing. 2: a partner can be assigned. 3: nobody delivers there. */
function afterLogin(customer: Customer, address: ConsumerAddress): number {
  if (customer.partner) return addressIsComplete(customer) ? 0 : 1;
  return partnerAt(pointOf(address)) ? 2 : 3;
}

function saveAddress(call: Call): void {
  const customer = signedIn(call);
  const address = addressFrom(call.body, customer.address);
  if (!pointOf(address).latitude) {
    throw new Refusal({ message: 'Please choose your location on the map.', code: 4000 });
  }
  moveTo(customer, address);
  for (const order of ordersOf(customer)) {
    if (customer.partner && stageOf(order) === 'pending') order.address = address;
  }
  if (call.body.slot_selection) {
    savePreferences(customer, { is_slot_modified: true, slot_selection: Number(call.body.slot_selection) });
  }
  if (typeof call.body.name === 'string' && call.body.name.trim()) customer.name = call.body.name.trim();
}

function cellOf(point: { latitude?: unknown; longitude?: unknown }): string {
  return [point.latitude, point.longitude].map((degrees) => Number(degrees).toFixed(3)).join();
}

function geoJsonOf({ outline }: Society) {
  const ring = [...outline, outline[0]!].map(({ latitude, longitude }): [number, number] => [
    longitude,
    latitude,
  ]);
  return {
    type: 'FeatureCollection' as const,
    features: [
      {
        type: 'Feature' as const,
        properties: {},
        geometry: { type: 'Polygon' as const, coordinates: [ring] },
      },
    ],
  };
}
