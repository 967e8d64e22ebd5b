// The pictures of the feeds: file below service/content/, size and what is on it.
// No prices: they change, and a picture would go on naming the old one.
import {
  banner,
  dealCard,
  heading,
  poster,
  productCard,
  type Shade,
  shades,
  tile,
  type Words,
} from './layouts.ts';
import type { Sheet } from './studio.ts';

const { leaf, mint, sun, mango, tomato, berry, grape, sky, cream, night, violet } = shades;

type Draw<T> = (width: number, height: number, what: T) => string;

/** Many pictures of one size: file name and what is on each. */
function series<T>(
  folder: string,
  size: [width: number, height: number],
  draw: Draw<T>,
  all: Record<string, T>,
) {
  const [width, height] = size;
  return Object.entries(all).map(([name, what]): [file: string, sheet: Sheet] => [
    `${folder}/${name}.webp`,
    { width, height, html: draw(width, height, what) },
  ]);
}

const words = (
  shade: Shade,
  title: string,
  note: string | undefined,
  produce: string[],
  button?: string,
): Words => ({ shade, title, note, produce, button });

const produceTile: Draw<[Shade, ...string[]]> = (width, height, [shade, ...produce]) =>
  tile(width, height, shade, produce);

const product: Draw<[Shade, name: string, from: string, picture: string]> = (
  width,
  height,
  [shade, ...card],
) => productCard(width, height, shade, ...card);

const FEED = 'images/product-feed-banners';

export const pictures: [file: string, sheet: Sheet][] = [
  // The carousel at the top.
  ...series('images/promotions', [300, 138.5], banner, {
    'fresh-from-the-field': words(
      leaf,
      'Fresh from\nthe field',
      'At your door by 8',
      ['brinjal', 'capsicum', 'carrot', 'tomato'],
      'Shop now',
    ),
    'fruit-basket': {
      ...words(
        mango,
        'The fruit\nbasket',
        'Sweet, ripe and ready',
        ['pineapple', 'pomegranate', 'apple', 'banana', 'orange'],
        'Shop fruits',
      ),
      hasLabel: true,
    },
    'more-in-the-wallet': words(
      night,
      'Add money,\nget more',
      'Reward money, at once',
      ['coin', 'basket', 'tomato'],
      'Recharge',
    ),
    'bring-a-neighbour': words(
      sky,
      'Bring a\nneighbour',
      'A gift for each of you',
      ['gift', 'apple', 'green-grapes'],
      'Invite',
    ),
    'morning-milk': words(
      cream,
      'Milk and eggs,\nevery morning',
      'Never run out again',
      ['milk', 'bread', 'egg'],
      'Subscribe',
    ),
    'exotic-week': words(
      berry,
      'Exotic week',
      'Avocado, kiwi, blueberries',
      ['kiwi', 'avocado', 'blueberries'],
      'Taste them',
    ),
    'tested-safe': words(
      mint,
      'Safe, and\nproven',
      '250 tests on each batch',
      ['microscope', 'spinach', 'apple'],
      'Read how',
    ),
    lumeno: words(
      violet,
      '1 kg free,\nevery day',
      'For Lumeno members',
      ['crown', 'apple', 'banana'],
      'Join',
    ),
  }),
  // The heads of the pages behind it. They have no button: their products follow.
  ...series('images/promotions', [340, 157], banner, {
    'head-field': words(leaf, 'Fresh from\nthe field', 'At your door by 8', [
      'brinjal',
      'capsicum',
      'carrot',
      'tomato',
    ]),
    'head-fruit': words(mango, 'The fruit\nbasket', 'Sweet, ripe and ready', [
      'pineapple',
      'pomegranate',
      'apple',
      'banana',
      'orange',
    ]),
    'head-exotic': words(berry, 'Exotic week', 'Avocado, kiwi, blueberries', [
      'kiwi',
      'avocado',
      'blueberries',
    ]),
    'head-salad': words(leaf, 'Salad bar', 'Crisp leaves,\nripe avocados', [
      'spinach',
      'red-capsicum',
      'cucumber',
      'avocado',
      'tomato',
    ]),
  }),
  ...series('images/promotions', [340, 128.5], banner, {
    'salad-bar-wide': words(
      leaf,
      'Salad bar',
      'Crisp leaves, ripe avocados,\nready in five minutes',
      ['lettuce', 'red-capsicum', 'cucumber', 'avocado', 'tomato'],
      'Shop salads',
    ),
  }),

  // Tiles with their names below.
  ...series(FEED, [100, 81], produceTile, {
    'cook-sambar': [tomato, 'onion', 'tomato', 'curry-leaves'],
    'cook-palak-paneer': [leaf, 'spinach', 'paneer'],
    'cook-bharta': [grape, 'round-brinjal', 'green-chilli'],
    'cook-halwa': [mango, 'red-carrot', 'milk'],
    'cook-pav-bhaji': [sun, 'potato', 'peas', 'capsicum'],
    'cook-salad': [mint, 'lettuce', 'cucumber', 'tomato'],
    'find-fruit': [mango, 'apple', 'banana', 'orange'],
    'find-exotic': [grape, 'avocado', 'broccoli'],
    'find-dairy': [sky, 'milk', 'butter'],
    'find-flowers': [berry, 'marigold', 'rose'],
  }),
  ...series(FEED, [156, 106.5], produceTile, {
    'corner-breakfast': [cream, 'bread', 'egg', 'honey'],
    'corner-juice': [mango, 'orange', 'beetroot', 'carrot'],
    'corner-salad': [leaf, 'lettuce', 'avocado', 'cucumber'],
    'corner-pooja': [berry, 'marigold', 'lotus', 'rose'],
  }),
  ...series(FEED, [144, 144], produceTile, {
    'region-himachal': [sky, 'apple', 'plum', 'mushroom'],
    'region-konkan': [mango, 'mango', 'coconut'],
    'region-nilgiris': [mint, 'broccoli', 'carrot', 'lettuce'],
    'region-punjab': [leaf, 'peas', 'red-carrot', 'greens'],
    'region-nashik': [grape, 'grapes', 'green-grapes'],
  }),

  // Tiles with words of their own.
  ...series(FEED, [100, 120], poster, {
    'under-30': words(sun, 'Under\n₹30', undefined, ['tomato', 'green-chilli', 'ginger']),
    'under-50': words(leaf, 'Under\n₹50', undefined, ['corn', 'brinjal', 'tomato']),
    'under-99': words(tomato, 'Under\n₹99', undefined, ['pineapple', 'papaya', 'watermelon']),
  }),
  ...series(FEED, [180, 161.7], poster, {
    'box-curry': words(tomato, 'Curry base', 'Onion, tomato, garlic', ['onion', 'tomato', 'garlic']),
    'box-greens': words(leaf, 'Greens', 'Spinach, coriander, mint', ['spinach', 'coriander', 'mint']),
    'box-exotics': words(grape, 'Exotics', 'Broccoli to avocado', ['broccoli', 'avocado', 'purple-cabbage']),
    'box-citrus': words(sun, 'Citrus', 'Orange, lemon, sweet lime', ['orange', 'lemon', 'sweet-lime']),
    'box-roots': words(mango, 'Roots', 'Carrot, beetroot, radish', ['carrot', 'beetroot', 'radish']),
    'box-berries': words(berry, 'Berries', 'Red, blue and sweet', ['strawberry', 'blueberries', 'cherries']),
  }),
  ...series(FEED, [360, 161.3], banner, {
    'box-fruits-wide': words(
      mango,
      'Sweet today',
      'Ripe fruit for now,\nfirm fruit for the week',
      ['papaya', 'apple', 'guava', 'orange', 'green-grapes'],
      'See all fruits',
    ),
    'box-breakfast-wide': words(
      cream,
      'Good morning!',
      'Milk, eggs, bread and fruit',
      ['milk', 'bread', 'banana', 'honey', 'egg'],
      'Set the table',
    ),
  }),
  ...series(FEED, [180, 323.4], poster, {
    'box-juice-tall': words(mango, 'Squeeze\nyour own', 'Five fruits, one glass', [
      'orange',
      'pomegranate',
      'carrot',
      'sweet-lime',
      'beetroot',
    ]),
    'box-smoothie-tall': words(mint, 'Green\nsmoothie', 'Blend, and go', [
      'spinach',
      'kiwi',
      'green-apple',
      'avocado',
      'cucumber',
    ]),
  }),

  // Banners that stand alone or slide.
  ...series(FEED, [328, 76.5], (width, height, what) => banner(width, height, { ...what, hasDots: true }), {
    'strip-coconut': words(mint, 'Fresh coconuts', 'Sweet water from Pollachi', ['coconut', 'coconut']),
    'strip-milk': words(sky, 'Milk every morning', 'Order once, pause anytime', ['milk', 'calendar']),
    'strip-halwa': words(tomato, 'Halwa season', 'Red carrots from Punjab', [
      'red-carrot',
      'milk',
      'red-carrot',
    ]),
  }),
  ...series(FEED, [284, 142], banner, {
    'slide-mango': words(mango, 'The first\nAlphonsos', 'From Ratnagiri', ['mango', 'mango'], 'Order now'),
    'slide-strawberry': words(
      berry,
      'Strawberries\nand cream',
      'From the hills',
      ['milk', 'strawberry', 'strawberry'],
      'Taste them',
    ),
    'slide-grapes': words(
      grape,
      'Grapes\nof Nashik',
      'In three colours',
      ['grapes', 'green-grapes', 'red-grapes'],
      'Pick a bunch',
    ),
    'slide-story': words(
      cream,
      '14 hours from\nthe field',
      'Follow a tomato',
      ['tractor', 'home', 'tomato'],
      'Read on',
    ),
    'slide-peas': words(leaf, 'Sweet peas,\nfull pods', 'From Punjab', ['peas', 'corn', 'peas'], 'Shop peas'),
  }),
  ...series(FEED, [300, 138.5], banner, {
    'wide-flowers': words(
      sun,
      'Flowers for\nthe pooja',
      'Marigold, jasmine, lotus',
      ['marigold', 'rose', 'lotus'],
      'Choose',
    ),
    'wide-weekly': words(
      leaf,
      'A week of\nvegetables',
      'For a family of four',
      ['basket', 'brinjal', 'capsicum', 'potato', 'tomato'],
      'Fill my basket',
    ),
    'wide-melons': words(
      tomato,
      'Cool as\na melon',
      'Sweet and juicy',
      ['watermelon', 'muskmelon', 'ice'],
      'Shop melons',
    ),
  }),
  ...series(FEED, [328, 328], poster, {
    'square-breakfast': words(mango, 'A Sunday breakfast', 'Eggs, bread, butter and fruit', [
      'milk',
      'bread',
      'egg',
      'honey',
      'banana',
      'butter',
    ]),
    'square-juice': words(sun, 'A glass of sunshine', 'Oranges, sweet limes, pomegranates', [
      'orange',
      'pomegranate',
      'sweet-lime',
      'carrot',
      'pineapple',
    ]),
  }),
  ...series(FEED, [360, 288], poster, {
    'whole-farmers': words(leaf, '600 farmers,\nall known by name', 'No cold store, no wax, no middlemen', [
      'tractor',
      'sun',
      'farmer',
      'tomato',
      'brinjal',
      'carrot',
    ]),
  }),
  ...series(FEED, [328, 164], banner, {
    'ride-home': words(sky, 'We ride,\nyou sleep', 'Order till midnight', ['scooter']),
    'lab-tested': words(
      mint,
      'Tested, batch\nby batch',
      'Read the reports',
      ['microscope', 'apple', 'spinach'],
      'See the lab',
    ),
  }),
  ...series(FEED, [360, 200], banner, {
    'header-salad': words(leaf, 'Salad bar', 'Crisp leaves,\nripe avocados', [
      'lettuce',
      'red-capsicum',
      'cucumber',
      'avocado',
      'tomato',
    ]),
    'header-breakfast': words(cream, 'Breakfast,\nsettled', 'The first hour\nof the day', [
      'milk',
      'bread',
      'banana',
      'honey',
      'egg',
    ]),
    'header-juice': words(mango, 'Juice corner', 'Squeeze and share', [
      'pineapple',
      'pomegranate',
      'carrot',
      'beetroot',
      'orange',
    ]),
  }),

  // Headings that are pictures.
  ...series(
    FEED,
    [360, 38.4],
    (_, height, [shade, text, left, right]: [Shade, string, string[], string[]]) =>
      heading(height, shade, text, left, right),
    {
      'heading-farm': [leaf, 'Straight from the farm', ['carrot', 'tomato'], ['spinach', 'broccoli']],
      'heading-today': [sun, 'Pick of the day', ['lemon', 'banana'], ['tomato', 'corn']],
    },
  ),
  ...series(
    FEED,
    [360, 134.4],
    (_, height, [shade, text, below, left, right]: [Shade, string, string, string[], string[]]) =>
      heading(height, shade, text, left, right, below),
    {
      'heading-cook': [
        sun,
        "What's cooking?",
        'Start with the basket',
        ['stew', 'tomato'],
        ['curry', 'green-chilli'],
      ],
      'heading-exotic': [
        grape,
        'Exotics',
        'Grown in India',
        ['avocado', 'kiwi'],
        ['blueberries', 'broccoli'],
      ],
    },
  ),

  // Products as large as their card.
  ...series(FEED, [260, 220], product, {
    'square-3310': [mango, 'Nagpur\nOrange', 'Nagpur', 'orange'],
    'square-3060': [berry, 'Pomegranate', 'Solapur', 'pomegranate'],
    'square-3210': [tomato, 'Shimla\nApple', 'Shimla', 'apple'],
    'square-3030': [sun, 'Papaya', 'Nandurbar', 'papaya'],
    'square-3070': [leaf, 'Green\nGrapes', 'Nashik', 'green-grapes'],
    'square-3090': [sun, 'Pineapple', 'Vazhakulam', 'pineapple'],
  }),
  ...series(FEED, [260, 163], product, {
    'medium-5010': [sky, 'Cow Milk', 'Dairy near your city', 'milk'],
    'medium-5110': [cream, 'Eggs', 'Namakkal', 'egg'],
    'medium-5120': [cream, 'Whole Wheat\nBread', 'Baked in your city', 'bread'],
    'medium-5020': [mint, 'Paneer', 'Dairy near your city', 'paneer'],
    'medium-5130': [mango, 'Forest Honey', 'Sundarbans', 'honey'],
  }),
  ...series(FEED, [313, 416], product, {
    'large-4110': [leaf, 'Avocado', 'Coorg, ripe in two days', 'avocado'],
    'large-3510': [mango, 'Alphonso Mango', 'Ratnagiri, the first boxes', 'mango'],
    'large-4130': [sky, 'Blueberries', 'Panchgani, picked by hand', 'blueberries'],
  }),

  // Flash deals.
  ...series(
    'images/category',
    [144, 186],
    (_width, _height, deal: [Shade, name: string, picture: string]) => dealCard(...deal),
    {
      'deal-tomato': [tomato, 'Tomato', 'tomato'],
      'deal-banana': [sun, 'Banana', 'banana'],
      'deal-coriander': [leaf, 'Coriander', 'coriander'],
      'deal-cucumber': [mint, 'Cucumber', 'cucumber'],
      'deal-green-grapes': [leaf, 'Green Grapes', 'green-grapes'],
      'deal-corn': [mango, 'Sweet Corn', 'corn'],
    },
  ),
];
