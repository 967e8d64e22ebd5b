/*
 * Answers the city picker with the id and name of every served city, and with the areas and
 * localities of one chosen city.
 */
import type { ServiceAreas } from '../../src/core/records/address.ts';
import type { Handlers } from '../api.ts';
import { servedCities } from '../world/places/places.ts';

export const handlers: Handlers = {
  'GET users/picker/city/v1/': ({ query, customer }) => {
    // A missing city_id turns into NaN, which like 0 falls through to the customer's zone; an id
    // that matches no city ends at the first one.
    const wanted = Number(query.city_id) || customer?.partner?.zoneId;
    const { name, areas } = servedCities.find(({ id }) => id === wanted) ?? servedCities[0]!;
    return {
      city_list: servedCities.map((city) => ({ id: city.id, name: city.name })),
      city_detail: {
        name,
        areas: areas.map((area) => ({
          name: area.name,
          locality_list: area.localities.map((locality) => ({ name: locality })),
        })),
      },
    } satisfies ServiceAreas;
  },
};
