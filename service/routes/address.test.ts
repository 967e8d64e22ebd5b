/*
 * Follows an address through the service: saving a place, completing it with a flat, and asking
 * which partner delivers there. Societies, remembered points and the partner check are tested on
 * their own. The calls go through the same helper as in the app's other route tests, with a token
 * for a customer whose starting state suits the case. The world is reset before each test, and the
 * points come from its own areas and societies, so expectations follow the data.
 */
import { beforeEach, expect, test } from 'vitest';
import type {
  AddressDetail,
  AgentDetail,
  GeohashAnswer,
  LocationResponse,
  NearbySocieties,
  ProbableAgentInfo,
  TowerData,
} from '../../src/core/records/address.ts';
import { ask, sha256, tokenOf } from '../testing/ask.ts';
import { resetWorld } from '../world/memory.ts';
import { areas, societies } from '../world/places/places.ts';

// The tests save addresses and partners for the same few customers, so each must begin with the
// world as it was.
beforeEach(resetWorld);

const served = areas.find(({ city, partner }) => partner && city.name === 'Pune')!;
const unserved = areas.find(({ partner }) => !partner)!;
/**
 * Only the point differs between places. The text says Baner, Pune even for the area without a
 * partner, so a different outcome comes from the coordinates.
 */
const place = ({ latitude, longitude }: { latitude: number; longitude: number }) => ({
  latitude,
  longitude,
  lane: 'MG Road',
  locality: 'Baner',
  city: 'Pune',
  state: 'Maharashtra',
  pincode: '411045',
  google_address: 'MG Road, Baner, Pune',
  google_place_id: 'x1',
  accuracy: 12,
});

const save = (token: string, body: object) =>
  ask<LocationResponse>('POST cons/registration/save/address/v5/', { token, body });
const saved = (token: string) => ask<AddressDetail>('GET cons/registration/address/details/v1/', { token });
/**
 * Unwraps the partner record, which has the id 0 when the customer has none.
 */
const partner = async (token: string) =>
  (await ask<{ data: AgentDetail }>('GET cons/consumer/agent/info/v1/', { token })).data.agent_info;

test('what is saved is what comes back, first the place, then the flat', async () => {
  const token = await tokenOf('9000000031');
  // This customer starts without an address, which is an error with its own code and not an empty
  // record.
  expect((await saved(token)).error?.code).toBe(4090);
  const answer = await save(token, place(served));
  expect(answer).toMatchObject({ success: true, agent_id: served.partner!.id, can_clear_cart: false });
  // With the place known but no flat, the app is told to go on with step 1; once the flat is saved
  // below, the step becomes 0.
  expect(await saved(token)).toMatchObject({
    address: { ...place(served), flat_no: '' },
    after_login_action: 1,
  });
  expect(await partner(token)).toMatchObject({ id: served.partner!.id, shop_name: served.partner!.shopName });

  const home = { flat_no: '7', block: 'Opposite the temple' };
  const body = { ...place(served), ...home, name: 'Joe' };
  expect((await ask('PUT cons/registration/update/address/v5/', { token, body })).success).toBe(true);
  const complete = { address: { ...place(served), ...home }, name: 'Joe', after_login_action: 0 };
  expect(await saved(token)).toMatchObject(complete);
  // The same place again, as a map sends it: the flat stays.
  await save(token, place(served));
  // The second save carries no flat, block or name. If it replaced the whole address, these three
  // would be lost.
  expect(await saved(token)).toMatchObject(complete);
});

test('a place where nobody delivers is kept, and says so', async () => {
  const token = await tokenOf('9000000001');
  // The save reports failure, yet the address is stored: the next call reads the new latitude
  // back, with 3 as the action.
  expect(await save(token, place(unserved))).toMatchObject({
    success: false,
    agent_id: 0,
    error_title: "We don't deliver there yet",
  });
  expect(await saved(token)).toMatchObject({
    address: { latitude: unserved.latitude },
    after_login_action: 3,
  });
  // toEqual and not toMatchObject, so a shop name left over from the earlier partner would fail
  // the test.
  expect(await partner(token)).toEqual({ id: 0 });
  // Another city has other prices.
  expect(await save(token, place(served))).toMatchObject({ success: true });
});

test.each([
  ['no point', {}],
  ['a point in the sea of zeros', { latitude: 0, longitude: 0 }],
  ['no number', { latitude: 'here', longitude: {} }],
])('%s is no address for somebody without one', async (_, body) => {
  const token = await tokenOf('9000000031');
  expect((await save(token, body)).success).toBe(false);
  // Still the code for having no address, so the refused save has left nothing behind.
  expect((await saved(token)).error?.code).toBe(4090);
});

test('a society holds the points within its outline, and has its towers', async () => {
  const [society, other] = societies;
  const near = async (point: { latitude: number; longitude: number }) => {
    // Query values are strings, as they would be in a real address line.
    const query = { latitude: String(point.latitude), longitude: String(point.longitude), is_mmi: '0' };
    const answer = await ask<NearbySocieties>('GET cons/registration/nearby/society/v2/', { query });
    // The answer may also list societies that are merely near; only those whose outline holds the
    // point are kept.
    return answer
      .nearby_places!.filter(({ point_in_society }) => point_in_society)
      .map(({ _id }) => _id?.$oid);
  };
  expect(await near(society!)).toEqual([society!.id]);
  expect(await near(other!)).toEqual([other!.id]);
  // 0.002 degrees of latitude are about 220 metres, enough to leave the outline, and no other
  // society may claim the point either.
  expect(await near({ ...society!, latitude: society!.latitude + 0.002 })).toEqual([]);
  const query = { society_id: society!.id };
  const towers = await ask<TowerData>('GET cons/registration/society/tower/v1/', { query });
  expect(towers.tower_list).toEqual(society!.towers);
});

test('the address of a point is remembered when it is signed', async () => {
  const point = { latitude: 18.5591, longitude: 73.7869 };
  const query = { latitude: '18.5591', longitude: '73.7869', is_mmi: '0' };
  const read = async () => (await ask<GeohashAnswer>('GET cons/registration/geohash/v2/', { query })).results;
  // Signs the entry with a hash over the time and a salt joined by "_", so a change to either
  // gives another hash. A timestamp of 1 hashes a text that begins with "1_".
  const write = (timestamp: number, salt: string) => {
    const address_info = { ...point, lane: 'MG Road', area: 'Baner', city: 'Pune' };
    const body = { ...point, address_info, timestamp, hash_salt: sha256(`${timestamp}_${salt}`) };
    return ask('POST cons/registration/geohash/v2/', { body });
  };
  // The time is right but the salt is not, and that alone is enough for a refusal.
  expect((await write(Date.now(), 'guessed')).success).toBe(false);
  // Now the salt is right, but the timestamp lies just after the start of 1970. The error has a
  // code of its own, and the point still has no address.
  const late = await write(1, 'demo012345');
  expect([late.error?.code, await read()]).toEqual([5020, []]);
  // The error brought a timestamp along; signing again with that one succeeds, so a caller whose
  // clock is wrong can recover.
  expect((await write(late.error!.timestamp!, 'demo012345')).success).toBe(true);
  // What was sent as "area" comes back as "locality".
  expect(await read()).toMatchObject([{ lane: 'MG Road', locality: 'Baner', city: 'Pune' }]);
});

test('the partner check tells what a move means for an order that is still to come', async () => {
  const token = await tokenOf('9000000001');
  const check = async (point: { latitude: number; longitude: number }) => {
    const query = { latitude: String(point.latitude), longitude: String(point.longitude) };
    const call = 'GET cons/registration/probable/agent/info/v2';
    return (await ask<{ data: ProbableAgentInfo }>(call, { token, query })).data;
  };
  // The check only reports: it names the partner and says that flat and block would have to be
  // entered anew.
  expect(await check(served)).toMatchObject({
    is_servicable: true,
    agent_id: served.partner!.id,
    order_id: 0,
    clear_flat_block: true,
  });
  expect(await check(unserved)).toMatchObject({ is_servicable: false, agent_id: 0, new_agent_id: 0 });
  // Two partners will share it soon: the address form takes it.
  const opening = await check(areas.find(({ isOpening }) => isOpening)!);
  expect(opening.is_servicable).toBe(false);
  // Both ids are set although the place is not servicable yet, which tells it apart from a place
  // with no partner, where both are 0.
  expect([opening.agent_id, opening.new_agent_id]).not.toContain(0);
});

test('a partner is found for whoever has none', async () => {
  const token = await tokenOf('9000000033');
  // An address is there but no partner: the action is 2 and the partner's id 0.
  expect([(await saved(token)).after_login_action, (await partner(token))?.id]).toEqual([2, 0]);
  expect((await ask('GET cons/registration/partner/assign/v2/', { token })).success).toBe(true);
  // Assigning a partner has to end that state; which action follows is left open here.
  expect([(await saved(token)).after_login_action, (await partner(token))?.id]).not.toContain(2);
  expect((await partner(token))?.id).toBeGreaterThan(0);
});
