// What an address is made of: the homes that the demo begins with, and those that customers save.
import type { ConsumerAddress } from '../../../src/core/records/address.ts';
import { type Area, distance, type Point, type Society } from './places.ts';

/** A flat and its tower stay when the point moves no farther than this. */
const SAME_HOUSE_METRES = 100;

export function homeIn(society: Society, index: number): ConsumerAddress {
  const tower = society.towers[index % society.towers.length] ?? `House ${10 + index}`;
  return {
    latitude: society.latitude,
    longitude: society.longitude,
    flat_no: `${(index % 9) + 1}0${(index % 4) + 1}`,
    block: tower,
    tower,
    society_name: society.name,
    society_obj_id: society.id,
    description: society.description,
  };
}

export function homeOnRoad({ latitude, longitude, name, city, pincode }: Area): ConsumerAddress {
  return {
    latitude,
    longitude,
    flat_no: '12',
    block: 'Near the post office',
    lane: 'Station Road',
    locality: name,
    city: city.name,
    state: city.state,
    pincode,
    google_address: `Station Road, ${name}, ${city.name}, ${city.state} ${pincode}, India`,
    google_place_id: '',
    accuracy: 20,
  };
}

export function pointOf({ latitude, longitude }: Pick<ConsumerAddress, 'latitude' | 'longitude'>): Point {
  return { latitude: Number(latitude) || 0, longitude: Number(longitude) || 0 };
}

/**
 * The address in the body of a save. Maps send the point and the place alone, forms the flat and the tower as well;
 * a body without a point completes the address of before.
 */
export function addressFrom(body: Record<string, unknown>, before: ConsumerAddress = {}): ConsumerAddress {
  const text = (name: string) => (/^(string|number)$/.test(typeof body[name]) ? String(body[name]) : '');
  const point = pointOf(body);
  if (!point.latitude || !point.longitude) {
    return { ...before, flat_no: text('flat_no'), block: text('block'), tower: text('tower') };
  }
  const sameHouse = distance(point, pointOf(before)) <= SAME_HOUSE_METRES;
  const kept = (name: 'flat_no' | 'block' | 'tower') =>
    body[name] == null && sameHouse ? (before[name] ?? '') : text(name);
  const home = { ...point, flat_no: kept('flat_no'), block: kept('block'), tower: kept('tower') };
  if (text('description')) {
    return {
      ...home,
      description: text('description'),
      society_name: text('societyName'),
      society_obj_id: text('societyObjId'),
    };
  }
  return {
    ...home,
    lane: text('lane'),
    locality: text('locality'),
    city: text('city'),
    state: text('state'),
    pincode: text('pincode'),
    google_address: text('google_address'),
    google_place_id: text('google_place_id'),
    accuracy: Number(body.accuracy) || 0,
  };
}
