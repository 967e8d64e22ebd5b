// Stands in for the map vendors' web services, over the same small gazetteer as the rest of the demo world.
import { type Incoming, json, notFound, type Reply } from '../server.ts';
import { type Area, areas, distance, type Point, societiesNear } from '../world/places/places.ts';

/**
 * Areas, societies and localities all take this one shape. The area is the one the place belongs
 * to, and the place of an area itself carries the same name as its area, which is how whereabouts
 * and googleResult keep from naming it twice.
 */
interface Place extends Point {
  id: string;
  name: string;
  area: Area;
}

/** Nobody knows where exactly these lie: spread around the middle, some 800 metres from it. */
const localitiesOf = (area: Area) =>
  area.localities.map((name, i) => ({ ...around(area, i, area.localities.length), name, area }));

/** What can be found by its name: areas, the societies in them, and their localities. */
const places: Place[] = areas
  .flatMap((area): Omit<Place, 'id'>[] => [
    { ...pointOf(area), name: area.name, area },
    ...area.societies.map((society) => ({ ...pointOf(society), name: society.name, area })),
    ...localitiesOf(area),
  ])
  .map((place, i) => ({ ...place, id: `place-${i + 1}` }));

/**
 * addressAt picks from these by a remainder, so a change of their order or number moves existing
 * points to other roads.
 */
const ROADS = ['Main Road', '2nd Cross Road', 'Temple Road', 'Park Street', 'Station Road', 'Market Road'];
/** A point farther than this from every area still lies near its city, and then in the middle of nowhere. */
const NEAR_AREA = 5000;
/**
 * In metres, and measured to the nearest area rather than to a city centre.
 */
const NEAR_CITY = 40_000;
const MOST_FOUND = 10;

/**
 * Coordinates missing from the query become NaN here. That is no error yet: search then leaves out
 * the sorting by distance, and addressAt gives no address.
 */
export function mapsPlace({ path, query }: Incoming): Reply {
  const point = { latitude: Number(query.latitude), longitude: Number(query.longitude) };
  switch (path) {
    case '/maps/api/geocode/json': {
      // Without latlng the list holds a single 0 and the longitude takes its default, so the point
      // is 0, 0. Text that is no number stays NaN, because defaults replace only undefined, and
      // such a point yields no results.
      const [latitude = 0, longitude = 0] = (query.latlng ?? '').split(',').map(Number);
      const place = places.find(({ id }) => id === query.place_id);
      // A known place_id wins over latlng, and the result then bears the name of the place instead
      // of a made-up road.
      const found = place ? [googleResult(place, place.name)] : geocoded({ latitude, longitude });
      return json({
        status: found.length ? 'OK' : 'ZERO_RESULTS',
        results: query.place_id && !place ? [] : found,
      });
    }
    case '/maps/api/place/autocomplete/json': {
      // No point is handed over, so the matches keep the order of the gazetteer: areas one after
      // another, each followed by its societies and localities.
      const predictions = search(query.input ?? '').map((place) => ({
        place_id: place.id,
        description: `${place.name}, ${whereabouts(place)}`,
        structured_formatting: { main_text: place.name, secondary_text: whereabouts(place) },
      }));
      return json({ status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions });
    }
    case '/maps/mapmyindia/place': {
      // The pin is the id that autosuggest handed out, and the answer holds only the coordinates.
      const place = places.find(({ id }) => id === query.mapplsPin);
      return place ? json(pointOf(place)) : notFound;
    }
    case '/maps/mapmyindia/reverse':
      return json({ results: mapmyIndiaResults(point) });
    case '/maps/mapmyindia/autosuggest': {
      const suggestedLocations = search(query.query ?? '', point).map((place) => ({
        mapplsPin: place.id,
        placeName: place.name,
        placeAddress: whereabouts(place),
        latitude: place.latitude,
        longitude: place.longitude,
      }));
      return json({ suggestedLocations });
    }
    default:
      return notFound;
  }
}

/**
 * Copies the two coordinates alone, so that spreading the result brings no other fields of an area
 * or society into a place or a reply.
 */
function pointOf({ latitude, longitude }: Point): Point {
  return { latitude, longitude };
}

/**
 * Sets the points on a ring, evenly by angle. With a count of 4, index 0 lies 0.007 degrees north
 * of the centre and index 1 lies 0.008 degrees east of it. The same index and count give the same
 * point each time.
 */
function around(centre: Point, index: number, count: number): Point {
  const angle = (2 * Math.PI * index) / count;
  return {
    latitude: Number((centre.latitude + 0.007 * Math.cos(angle)).toFixed(6)),
    longitude: Number((centre.longitude + 0.008 * Math.sin(angle)).toFixed(6)),
  };
}

function whereabouts({ name, area }: Place): string {
  const { city } = area;
  return [area.name === name ? '' : area.name, city.name, city.state, 'India'].filter(Boolean).join(', ');
}

/** Places in which every typed word begins a word; the nearest first when a point is given. */
function search(typed: string, near?: Point): Place[] {
  const words = typed
    .toLowerCase()
    .split(/[\s,]+/)
    .filter(Boolean);
  // Needed because every() is true for an empty list: blank input would otherwise match all
  // places.
  if (words.length === 0) return [];
  const found = places.filter((place) => {
    // The space in front lets a search for a space and the word hit beginnings only: "park" finds
    // "Park Street" but not "Carpark". The pincode can be found by its first digits too.
    const known = ` ${place.name} ${whereabouts(place)} ${place.area.pincode}`.toLowerCase();
    return words.every((word) => known.includes(` ${word}`));
  });
  const isNear = near && Number.isFinite(near.latitude) && Number.isFinite(near.longitude);
  // Sorting in place is fine here, as filter has made a new array. The cut below must come after
  // it, or near places could be lost.
  if (isNear) found.sort((one, other) => distance(one, near) - distance(other, near));
  return found.slice(0, MOST_FOUND);
}

/**
 * Sorts a copy, since the list is shared and readonly. An empty list gives undefined.
 */
function nearest<Spot extends Point>(spots: readonly Spot[], point: Point): Spot | undefined {
  return [...spots].sort((one, other) => distance(one, point) - distance(other, point))[0];
}

/**
 * The area is left out for points beyond NEAR_AREA, and both names of the city are empty beyond
 * NEAR_CITY.
 */
interface Address {
  road: string;
  locality: string;
  area?: Area;
  city: Pick<Area['city'], 'name' | 'state'>;
}

/** Far from every city that the gazetteer knows. */
const NOWHERE = { name: '', state: '' };

/** The address of any point: the app can be tried from anywhere. */
function addressAt(point: Point): Address | undefined {
  const area = nearest(areas, point)!;
  const metres = distance(area, point);
  // NaN fails both comparisons below, so without this line such a point would pass as an address
  // inside an area, with no road.
  if (Number.isNaN(metres)) return undefined;
  const city = metres <= NEAR_CITY ? area.city : NOWHERE;
  // A number for every 100 metres or so, so that the address moves with the pin, and is the same on the next day.
  const cell = Math.abs(Math.round(point.latitude * 1000) * 7 + Math.round(point.longitude * 1000) * 13);
  // For 12.934, 77.610 the cell is 12934 * 7 + 77610 * 13 = 1099468, which leaves 4 when divided
  // by 6: Station Road. The absolute value above keeps the index from being negative.
  const road = ROADS[cell % ROADS.length]!;
  // At 6 km the locality is the city's outskirts, at 50 km it is the countryside with an empty
  // city. Neither has an area, and so no pincode.
  if (metres > NEAR_AREA) {
    return { road, locality: city.name ? `${city.name} Outskirts` : 'Countryside', city };
  }
  // Close to a society its name takes the place of the road.
  const society = societiesNear(point).find((near) => distance(near, point) < 200);
  return {
    road: society?.name ?? road,
    locality: nearest(localitiesOf(area), point)?.name ?? area.name,
    area,
    city,
  };
}

function geocoded(point: Point) {
  const address = addressAt(point);
  if (!address) return [];
  const { road, locality, area, city } = address;
  return [resultOf(point, [road, locality], area, city)];
}

function googleResult(place: Place, name: string) {
  const { area } = place;
  // The place_id stands after the spread to replace the one that resultOf makes from the
  // coordinates. An area passes no names, so it appears once, as the larger sublocality.
  return { ...resultOf(place, name === area.name ? [] : [name], area, area.city), place_id: place.id };
}

function resultOf(point: Point, [road, locality]: string[], area: Area | undefined, city: Address['city']) {
  // Gives a list of one or none, so that spreading it drops a missing part altogether.
  const part = (long_name: string | undefined, ...types: string[]) =>
    long_name ? [{ long_name, short_name: long_name, types }] : [];
  // The order here is also the order of the formatted address.
  const address_components = [
    ...part(road, 'route'),
    ...part(locality, 'political', 'sublocality', 'sublocality_level_2'),
    ...part(area?.name, 'political', 'sublocality', 'sublocality_level_1'),
    ...part(city.name, 'locality', 'political'),
    ...part(city.state, 'administrative_area_level_1', 'political'),
    ...part(city.state && 'India', 'country', 'political'),
    ...part(area?.pincode, 'postal_code'),
  ];
  return {
    address_components,
    formatted_address: address_components.map((component) => component.long_name).join(', '),
    geometry: { location: { lat: point.latitude, lng: point.longitude } },
    place_id: `point-${point.latitude}-${point.longitude}`,
  };
}

function mapmyIndiaResults(point: Point) {
  const address = addressAt(point);
  if (!address) return [];
  const { road, locality, area, city } = address;
  // Without an area the locality fills the larger field too and counts as the village.
  return [
    {
      subLocality: locality,
      locality: area?.name ?? locality,
      subDistrict: city.name,
      village: area ? '' : locality,
      district: city.name,
      city: city.name,
      state: city.state,
      pincode: area?.pincode ?? '',
      formatted_address: [road, locality, area?.name, city.name, city.state, area?.pincode]
        .filter(Boolean)
        .join(', '),
    },
  ];
}
