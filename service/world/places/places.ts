// A small gazetteer: where the service delivers, where it doesn't yet, and the societies there.

export interface Point {
  /**
   * Both numbers are decimal degrees. The functions below turn them into radians only to take a
   * cosine.
   */
  latitude: number;
  longitude: number;
}

/** Who delivers in an area, from a shop there. */
export interface Partner extends Point {
  id: number;
  shopName: string;
  /** Keeps a WhatsApp group for the neighbours. */
  hasGroup: boolean;
  /** Takes tomorrow off. */
  isAway: boolean;
  /**
   * The id of the city, shared by the partners of that city.
   */
  zoneId: number;
  /**
   * The number of the area, which areaOf also builds the partner's own id from: 101 here goes with
   * id 7101.
   */
  zonePolygonId: number;
}

export interface Society extends Point {
  id: string;
  name: string;
  description: string;
  /**
   * Corners in order around the society. The first is not repeated at the end, since holds joins
   * the last corner to it.
   */
  outline: Point[];
  /** None: the customer types the tower or house by hand. */
  towers: string[];
  /**
   * Leads back to the area that lists this society. The two refer to each other, so JSON.stringify
   * throws on a society as it stands.
   */
  area: Area;
}

export interface Area extends Point {
  name: string;
  pincode: string;
  /**
   * The object from cities, even when the area was reached through servedCities. Its areas
   * therefore still include those without a partner.
   */
  city: City;
  localities: string[];
  societies: Society[];
  /** None: nobody delivers here yet. */
  partner?: Partner;
  /** Partners are found, and will begin soon. */
  isOpening: boolean;
}

interface City {
  id: number;
  name: string;
  state: string;
  areas: Area[];
}

interface AreaRow extends Point {
  name: string;
  pincode: string;
  /** None: nobody delivers here yet. */
  shop?: string;
  /**
   * Put in the negative so that a shop's row without it has a group; areaOf turns it round into
   * hasGroup.
   */
  noGroup?: boolean;
  away?: boolean;
  opening?: boolean;
  localities: string[];
  societies?: [name: string, towers: string[]][];
}

const numbered = (word: string, count: number) => Array.from({ length: count }, (_, i) => `${word} ${i + 1}`);
/**
 * Counts up from "A", so lettered('Wing', 4) gives Wing A to Wing D. A count above 26 would run
 * past Z into signs such as "[".
 */
const lettered = (word: string, count: number) =>
  Array.from({ length: count }, (_, i) => `${word} ${String.fromCharCode(65 + i)}`);

/**
 * Positions matter here. The ids of cities, partners and societies are counted from the place of a
 * row in its list, so a row put in the middle changes the ids of those after it. New rows at the
 * end leave the others as they are.
 */
const cityRows: [name: string, state: string, areas: AreaRow[]][] = [
  [
    'Gurugram',
    'Haryana',
    [
      {
        name: 'Wazirabad',
        pincode: '122011',
        latitude: 28.423,
        longitude: 77.101,
        shop: 'Hari Fresh Point',
        localities: ['Sector 54', 'Sector 55', 'Sector 56', 'Sector 57'],
        societies: [
          ['Neem Grove', numbered('Tower', 14)],
          ['Amaltas Residency', lettered('Block', 8)],
          ['Shanti Kunj Apartments', lettered('Wing', 4)],
        ],
      },
      {
        name: 'Kanhai',
        pincode: '122009',
        latitude: 28.456,
        longitude: 77.087,
        shop: 'Green Basket Corner',
        noGroup: true,
        away: true,
        localities: ['Sector 42', 'Sector 43', 'Sector 44'],
        societies: [
          ['Kadamba Court', numbered('Tower', 6)],
          ['Gulmohar Enclave', []],
        ],
      },
      {
        name: 'Sohna Road',
        pincode: '122018',
        latitude: 28.413,
        longitude: 77.042,
        shop: 'Sohna Sabzi Ghar',
        localities: ['Sector 47', 'Sector 48', 'Sector 49', 'Tikri'],
        societies: [['Parijat Heights', lettered('Tower', 10)]],
      },
      {
        name: 'Manesar',
        pincode: '122051',
        latitude: 28.354,
        longitude: 76.939,
        localities: ['Sector 1', 'Sector 8', 'Kasan'],
      },
    ],
  ],
  [
    'Noida',
    'Uttar Pradesh',
    [
      {
        name: 'Barola',
        pincode: '201301',
        latitude: 28.571,
        longitude: 77.368,
        shop: 'Yamuna Fresh Stop',
        localities: ['Sector 47', 'Sector 49', 'Sector 50', 'Sector 51'],
        societies: [
          ['Champa Vihar', lettered('Block', 6)],
          ['Saraswati Greens', numbered('Tower', 9)],
        ],
      },
      {
        name: 'Noida Expressway',
        pincode: '201305',
        latitude: 28.508,
        longitude: 77.408,
        shop: 'Expressway Fruit Hub',
        localities: ['Sector 135', 'Sector 137', 'Sector 142'],
        societies: [['Kamal Sarovar', numbered('Tower', 18)]],
      },
      {
        name: 'Dadri',
        pincode: '203207',
        latitude: 28.553,
        longitude: 77.554,
        opening: true,
        localities: ['Dadri Town', 'Bishada'],
      },
    ],
  ],
  [
    'Bengaluru',
    'Karnataka',
    [
      {
        name: 'Indiranagar',
        pincode: '560038',
        latitude: 12.9784,
        longitude: 77.6408,
        shop: 'Lakshmi Fresh Corner',
        localities: ['Defence Colony', 'Domlur', 'HAL 2nd Stage', 'New Thippasandra'],
        societies: [
          ['Sampige Residency', lettered('Block', 5)],
          ['Mallige Court', numbered('Tower', 3)],
        ],
      },
      {
        name: 'Koramangala',
        pincode: '560034',
        latitude: 12.9352,
        longitude: 77.6245,
        shop: 'Anand Daily Greens',
        localities: ['1st Block', '3rd Block', '5th Block', '8th Block', 'Ejipura'],
        societies: [
          ['Honge Apartments', numbered('Tower', 7)],
          ['Tulasi Layout', []],
        ],
      },
      {
        name: 'Whitefield',
        pincode: '560066',
        latitude: 12.9698,
        longitude: 77.75,
        shop: 'Whitefield Farm Door',
        localities: ['Hagadur', 'Immadihalli', 'Kadugodi', 'Varthur Road'],
        societies: [['Nandi Lakeside', numbered('Tower', 22)]],
      },
      {
        name: 'Yelahanka',
        pincode: '560064',
        latitude: 13.1005,
        longitude: 77.5963,
        localities: ['New Town', 'Old Town', 'Attur'],
      },
    ],
  ],
  [
    'Pune',
    'Maharashtra',
    [
      {
        name: 'Baner',
        pincode: '411045',
        latitude: 18.559,
        longitude: 73.7868,
        shop: 'Sahyadri Fresh Katta',
        localities: ['Balewadi', 'Baner Gaon', 'Pashan'],
        societies: [
          ['Bakul Park', lettered('Wing', 6)],
          ['Tikona View', numbered('Tower', 5)],
        ],
      },
      {
        name: 'Kothrud',
        pincode: '411038',
        latitude: 18.5074,
        longitude: 73.8077,
        shop: 'Deshpande Bhaji Mandai',
        localities: ['Bavdhan', 'Dahanukar Colony', 'Karve Nagar', 'Mayur Colony'],
        societies: [['Prajakta Sahanivas', lettered('Building', 4)]],
      },
      {
        name: 'Hinjawadi',
        pincode: '411057',
        latitude: 18.5913,
        longitude: 73.7189,
        localities: ['Phase 1', 'Phase 2', 'Maan'],
      },
    ],
  ],
  [
    'Jaipur',
    'Rajasthan',
    [
      {
        name: 'Malviya Nagar',
        pincode: '302017',
        latitude: 26.8543,
        longitude: 75.8054,
        localities: ['Jagatpura', 'Sector 9'],
      },
    ],
  ],
];

/** How far an area reaches from its middle, and how far a society counts as near. */
const AREA_METRES = 3500;
/**
 * Measured to the centre of a society, not to its outline.
 */
const NEARBY_METRES = 3000;

/** A metre, in degrees of latitude. */
const METRE = 1 / 111_320;

export const cities: readonly City[] = cityRows.map(([name, state, rows], cityIndex) => {
  // The city exists before its areas because each area keeps a reference to it; the empty list is
  // replaced on the next line.
  const city: City = { id: cityIndex + 1, name, state, areas: [] };
  // City and area make one number: Wazirabad, first in the first city, is 101, and Whitefield,
  // third in the third, is 303. Numbers stay distinct while a city has at most 100 areas; the
  // 101st of city 1 would be 201, which belongs to city 2.
  city.areas = rows.map((row, areaIndex) => areaOf(city, row, (cityIndex + 1) * 100 + areaIndex + 1));
  return city;
});

/** Only what somebody delivers to. */
export const servedCities: readonly City[] = cities
  .map((city) => ({ ...city, areas: city.areas.filter(({ partner }) => partner) }))
  .filter(({ areas }) => areas.length > 0);

/**
 * Areas without a partner are in here too, so a lookup can tell a known place without delivery
 * from an unknown one.
 */
export const areas: readonly Area[] = cities.flatMap((city) => city.areas);
export const societies: readonly Society[] = areas.flatMap((area) => area.societies);
/**
 * The empty list stands for a missing partner, and flatMap drops it.
 */
export const partners: readonly Partner[] = areas.flatMap((area) => area.partner ?? []);

function areaOf(city: City, row: AreaRow, number: number): Area {
  // What is taken out by name needs a change before it fits an Area; place keeps the fields that
  // go over unchanged.
  const { shop, noGroup, away = false, opening = false, societies: known = [], ...place } = row;
  const { name, pincode, latitude, longitude, localities } = place;
  // Made with no societies at first, because each society points to this very object and takes its
  // position from it.
  const area: Area = { ...place, city, societies: [], isOpening: opening };
  // Without a shop the partner stays undefined, which is what servedCities filters on.
  if (shop) {
    area.partner = {
      id: 7000 + number,
      shopName: shop,
      hasGroup: !noGroup,
      isAway: away,
      latitude,
      longitude,
      zoneId: city.id,
      zonePolygonId: number,
    };
  }
  // Steps north and east grow with the index. The first society lies 250 metres south and 600 west
  // of the middle, the second 200 north, the third 650 north and 600 east.
  area.societies = known.map(([societyName, towers], index) => {
    // Around the middle of the area, some 600 metres apart.
    const centre = moved(area, 450 * (index - 1) + 200, 600 * (index - 1));
    // The id is 24 hex digits with the number at the end: area 101, index 0 gives 1616, which is
    // "650" in hex, and the padding fills the front. Ids are distinct while an area has at most 16
    // societies. The description goes round the localities again when there are more societies
    // than localities, so the list must not be empty.
    return {
      ...centre,
      id: (number * 16 + index).toString(16).padStart(24, '65f0c1'),
      name: societyName,
      description: `${localities[index % localities.length]}, ${name}, ${city.name}, ${city.state} ${pincode}`,
      outline: [
        moved(centre, 130, -150),
        moved(centre, 160, 90),
        moved(centre, 40, 170),
        moved(centre, -140, 140),
        moved(centre, -120, -130),
      ],
      towers,
      area,
    };
  });
  return area;
}

/**
 * Shifts a point by metres; negative values go south and west. A degree of longitude shrinks with
 * the cosine of the latitude, so the eastward part is divided by it: at 28.423 degrees, 600 metres
 * east is about 0.0061 degrees instead of 0.0054.
 */
function moved(from: Point, north: number, east: number): Point {
  const latitude = from.latitude + north * METRE;
  const longitude = from.longitude + (east * METRE) / Math.cos((from.latitude * Math.PI) / 180);
  // Six decimals are about a tenth of a metre. toFixed returns text, hence Number.
  return { latitude: Number(latitude.toFixed(6)), longitude: Number(longitude.toFixed(6)) };
}

/** Metres between two points; flat earth is close enough within a city. */
export function distance(a: Point, b: Point): number {
  const north = a.latitude - b.latitude;
  // Scaled by the cosine at a, so that both differences are in degrees of latitude and one
  // division by METRE gives metres.
  const east = (a.longitude - b.longitude) * Math.cos((a.latitude * Math.PI) / 180);
  return Math.hypot(north, east) / METRE;
}

/**
 * Entries within the limit, the limit included, with the closest first. filter makes a new array,
 * so the sort leaves the shared list in its order.
 */
function nearest<T extends Point>(list: readonly T[], point: Point, within: number): T[] {
  return list
    .filter((entry) => distance(entry, point) <= within)
    .sort((a, b) => distance(a, point) - distance(b, point));
}

export const areaAt = (point: Point): Area | undefined => nearest(areas, point, AREA_METRES)[0];
/**
 * Goes by the closest area alone. If nobody delivers there the answer is undefined, even when a
 * neighbouring area with a partner is also in reach.
 */
export const partnerAt = (point: Point): Partner | undefined => areaAt(point)?.partner;
export const societiesNear = (point: Point): Society[] => nearest(societies, point, NEARBY_METRES);
/**
 * Compares strictly, so an id has to be the same text in lower case.
 */
export const societyOf = (id: unknown): Society | undefined => societies.find((society) => society.id === id);

/** Whether a society's outline holds the point. */
export function holds({ outline }: Society, point: Point): boolean {
  // Follows a line from the point to the east and flips at each side it crosses; an odd number of
  // crossings means inside. For the centre of an outline made by areaOf, the side between the
  // third and fourth corners is crossed some 163 metres east, and the one from the fifth to the
  // first lies to the west: one flip, so inside.
  let inside = false;
  outline.forEach((a, index) => {
    const b = outline[(index + 1) % outline.length]!;
    // Both ends on the same side of the point's latitude: no crossing. This also skips level
    // sides, which would divide by zero below.
    if (a.latitude > point.latitude === b.latitude > point.latitude) return;
    const crossing =
      a.longitude + ((point.latitude - a.latitude) / (b.latitude - a.latitude)) * (b.longitude - a.longitude);
    if (point.longitude < crossing) inside = !inside;
  });
  return inside;
}
