// The pictures of the feeds, by their size.
// No prices: they change, and a picture would go on naming the old one.
import {
  banner,
  dealCard,
  heading,
  poster,
  productCard,
  shades,
  tile,
  type Words,
} from '../drawing/layouts.ts';
import type { Sheet } from '../drawing/studio.ts';

const { leaf, mint, sun, mango, tomato, berry, grape, sky, cream, night, violet } = shades;

/** Many pictures of one size: file name and what is on each. */
function series<T>(
  folder: string,
  width: number,
  height: number,
  drawn: (width: number, height: number, what: T) => Sheet,
  all: Record<string, T>,
): Record<string, Sheet> {
  return Object.fromEntries(
    Object.entries(all).map(([name, what]) => [`${folder}/${name}`, drawn(width, height, what)]),
  );
}

const FEED = 'product-feed-banners';

export const feed: Record<string, Sheet> = {
  // The carousel at the top.
  ...series('promotions', 300, 138.5, banner, {
    'fresh-from-the-field': [
      leaf,
      'Fresh from\nthe field',
      'At your door by 8',
      'brinjal capsicum carrot tomato',
      'Shop now',
    ],
    'more-in-the-wallet': [
      night,
      'Add money,\nget more',
      'Reward money, at once',
      'coin basket tomato',
      'Recharge',
    ],
    'bring-a-neighbour': [
      sky,
      'Bring a\nneighbour',
      'A gift for each of you',
      'gift apple green-grapes',
      'Invite',
    ],
    'morning-milk': [
      cream,
      'Milk and eggs,\nevery morning',
      'Never run out again',
      'milk bread egg',
      'Subscribe',
    ],
    'exotic-week': [
      berry,
      'Exotic week',
      'Avocado, kiwi, blueberries',
      'kiwi avocado blueberries',
      'Taste them',
    ],
    'tested-safe': [
      mint,
      'Safe, and\nproven',
      '250 tests on each batch',
      'microscope spinach apple',
      'Read how',
    ],
    lumeno: [violet, '1 kg free,\nevery day', 'For Lumeno members', 'crown apple banana', 'Join'],
  }),
  'promotions/fruit-basket': banner(
    300,
    138.5,
    [
      mango,
      'The fruit\nbasket',
      'Sweet, ripe and ready',
      'pineapple pomegranate apple banana orange',
      'Shop fruits',
    ],
    'label',
  ),
  // The heads of the pages behind it. They have no button: their products follow.
  ...series('promotions', 340, 157, banner, {
    'head-field': [leaf, 'Fresh from\nthe field', 'At your door by 8', 'brinjal capsicum carrot tomato'],
    'head-fruit': [
      mango,
      'The fruit\nbasket',
      'Sweet, ripe and ready',
      'pineapple pomegranate apple banana orange',
    ],
    'head-exotic': [berry, 'Exotic week', 'Avocado, kiwi, blueberries', 'kiwi avocado blueberries'],
    'head-salad': [
      leaf,
      'Salad bar',
      'Crisp leaves,\nripe avocados',
      'spinach red-capsicum cucumber avocado tomato',
    ],
  }),
  ...series('promotions', 340, 128.5, banner, {
    'salad-bar-wide': [
      leaf,
      'Salad bar',
      'Crisp leaves, ripe avocados,\nready in five minutes',
      'lettuce red-capsicum cucumber avocado tomato',
      'Shop salads',
    ],
  }),

  // Tiles with their names below.
  ...series(FEED, 100, 81, tile, {
    'cook-sambar': [tomato, 'onion tomato curry-leaves'],
    'cook-palak-paneer': [leaf, 'spinach paneer'],
    'cook-bharta': [grape, 'round-brinjal green-chilli'],
    'cook-halwa': [mango, 'red-carrot milk'],
    'cook-pav-bhaji': [sun, 'potato peas capsicum'],
    'cook-salad': [mint, 'lettuce cucumber tomato'],
    'find-fruit': [mango, 'apple banana orange'],
    'find-exotic': [grape, 'avocado broccoli'],
    'find-dairy': [sky, 'milk butter'],
    'find-flowers': [berry, 'marigold rose'],
  }),
  ...series(FEED, 156, 106.5, tile, {
    'corner-breakfast': [cream, 'bread egg honey'],
    'corner-juice': [mango, 'orange beetroot carrot'],
    'corner-salad': [leaf, 'lettuce avocado cucumber'],
    'corner-pooja': [berry, 'marigold lotus rose'],
  }),
  ...series(FEED, 144, 144, tile, {
    'region-himachal': [sky, 'apple plum mushroom'],
    'region-konkan': [mango, 'mango coconut'],
    'region-nilgiris': [mint, 'broccoli carrot lettuce'],
    'region-punjab': [leaf, 'peas red-carrot greens'],
    'region-nashik': [grape, 'grapes green-grapes'],
  }),

  // Tiles with words of their own.
  ...series(FEED, 100, 120, poster, {
    'under-30': [sun, 'Under\n₹30', '', 'tomato green-chilli ginger'],
    'under-50': [leaf, 'Under\n₹50', '', 'corn brinjal tomato'],
    'under-99': [tomato, 'Under\n₹99', '', 'pineapple papaya watermelon'],
  }),
  ...series(FEED, 180, 161.7, poster, {
    'box-curry': [tomato, 'Curry base', 'Onion, tomato, garlic', 'onion tomato garlic'],
    'box-greens': [leaf, 'Greens', 'Spinach, coriander, mint', 'spinach coriander mint'],
    'box-exotics': [grape, 'Exotics', 'Broccoli to avocado', 'broccoli avocado purple-cabbage'],
    'box-citrus': [sun, 'Citrus', 'Orange, lemon, sweet lime', 'orange lemon sweet-lime'],
    'box-roots': [mango, 'Roots', 'Carrot, beetroot, radish', 'carrot beetroot radish'],
    'box-berries': [berry, 'Berries', 'Red, blue and sweet', 'strawberry blueberries cherries'],
  }),
  ...series(FEED, 360, 161.3, banner, {
    'box-fruits-wide': [
      mango,
      'Sweet today',
      'Ripe fruit for now,\nfirm fruit for the week',
      'papaya apple guava orange green-grapes',
      'See all fruits',
    ],
    'box-breakfast-wide': [
      cream,
      'Good morning!',
      'Milk, eggs, bread and fruit',
      'milk bread banana honey egg',
      'Set the table',
    ],
  }),
  ...series(FEED, 180, 323.4, poster, {
    'box-juice-tall': [
      mango,
      'Squeeze\nyour own',
      'Five fruits, one glass',
      'orange pomegranate carrot sweet-lime beetroot',
    ],
    'box-smoothie-tall': [
      mint,
      'Green\nsmoothie',
      'Blend, and go',
      'spinach kiwi green-apple avocado cucumber',
    ],
  }),

  // Banners that stand alone or slide.
  ...series(FEED, 328, 76.5, (width, height, strip: Words) => banner(width, height, strip, 'dots'), {
    'strip-coconut': [mint, 'Fresh coconuts', 'Sweet water from Pollachi', 'coconut coconut'],
    'strip-milk': [sky, 'Milk every morning', 'Order once, pause anytime', 'milk calendar'],
    'strip-halwa': [tomato, 'Halwa season', 'Red carrots from Punjab', 'red-carrot milk red-carrot'],
  }),
  ...series(FEED, 284, 142, banner, {
    'slide-mango': [mango, 'The first\nAlphonsos', 'From Ratnagiri', 'mango mango', 'Order now'],
    'slide-strawberry': [
      berry,
      'Strawberries\nand cream',
      'From the hills',
      'milk strawberry strawberry',
      'Taste them',
    ],
    'slide-grapes': [
      grape,
      'Grapes\nof Nashik',
      'In three colours',
      'grapes green-grapes red-grapes',
      'Pick a bunch',
    ],
    'slide-story': [cream, '14 hours from\nthe field', 'Follow a tomato', 'tractor home tomato', 'Read on'],
    'slide-peas': [leaf, 'Sweet peas,\nfull pods', 'From Punjab', 'peas corn peas', 'Shop peas'],
  }),
  ...series(FEED, 300, 138.5, banner, {
    'wide-flowers': [
      sun,
      'Flowers for\nthe pooja',
      'Marigold, jasmine, lotus',
      'marigold rose lotus',
      'Choose',
    ],
    'wide-weekly': [
      leaf,
      'A week of\nvegetables',
      'For a family of four',
      'basket brinjal capsicum potato tomato',
      'Fill my basket',
    ],
    'wide-melons': [tomato, 'Cool as\na melon', 'Sweet and juicy', 'watermelon muskmelon ice', 'Shop melons'],
  }),
  ...series(FEED, 328, 328, poster, {
    'square-breakfast': [
      mango,
      'A Sunday breakfast',
      'Eggs, bread, butter and fruit',
      'milk bread egg honey banana butter',
    ],
    'square-juice': [
      sun,
      'A glass of sunshine',
      'Oranges, sweet limes, pomegranates',
      'orange pomegranate sweet-lime carrot pineapple',
    ],
  }),
  ...series(FEED, 360, 288, poster, {
    'whole-farmers': [
      leaf,
      '600 farmers,\nall known by name',
      'No cold store, no wax, no middlemen',
      'tractor sun farmer tomato brinjal carrot',
    ],
  }),
  ...series(FEED, 328, 164, banner, {
    'ride-home': [sky, 'We ride,\nyou sleep', 'Order till midnight', 'scooter'],
    'lab-tested': [
      mint,
      'Tested, batch\nby batch',
      'Read the reports',
      'microscope apple spinach',
      'See the lab',
    ],
  }),
  ...series(FEED, 360, 200, banner, {
    'header-salad': [
      leaf,
      'Salad bar',
      'Crisp leaves,\nripe avocados',
      'lettuce red-capsicum cucumber avocado tomato',
    ],
    'header-breakfast': [
      cream,
      'Breakfast,\nsettled',
      'The first hour\nof the day',
      'milk bread banana honey egg',
    ],
    'header-juice': [
      mango,
      'Juice corner',
      'Squeeze and share',
      'pineapple pomegranate carrot beetroot orange',
    ],
  }),

  // Headings that are pictures.
  ...series(FEED, 360, 38.4, heading, {
    'heading-farm': [leaf, 'Straight from the farm', '', 'carrot tomato', 'spinach broccoli'],
    'heading-today': [sun, 'Pick of the day', '', 'lemon banana', 'tomato corn'],
  }),
  ...series(FEED, 360, 134.4, heading, {
    'heading-cook': [sun, "What's cooking?", 'Start with the basket', 'stew tomato', 'curry green-chilli'],
    'heading-exotic': [grape, 'Exotics', 'Grown in India', 'avocado kiwi', 'blueberries broccoli'],
  }),

  // Products as large as their card.
  ...series(FEED, 260, 220, productCard, {
    'square-3310': [mango, 'Nagpur\nOrange', 'Nagpur', 'orange'],
    'square-3060': [berry, 'Pomegranate', 'Solapur', 'pomegranate'],
    'square-3210': [tomato, 'Shimla\nApple', 'Shimla', 'apple'],
    'square-3030': [sun, 'Papaya', 'Nandurbar', 'papaya'],
    'square-3070': [leaf, 'Green\nGrapes', 'Nashik', 'green-grapes'],
    'square-3090': [sun, 'Pineapple', 'Vazhakulam', 'pineapple'],
  }),
  ...series(FEED, 260, 163, productCard, {
    'medium-5010': [sky, 'Cow Milk', 'Dairy near your city', 'milk'],
    'medium-5110': [cream, 'Eggs', 'Namakkal', 'egg'],
    'medium-5120': [cream, 'Whole Wheat\nBread', 'Baked in your city', 'bread'],
    'medium-5020': [mint, 'Paneer', 'Dairy near your city', 'paneer'],
    'medium-5130': [mango, 'Forest Honey', 'Sundarbans', 'honey'],
  }),
  ...series(FEED, 313, 416, productCard, {
    'large-4110': [leaf, 'Avocado', 'Coorg, ripe in two days', 'avocado'],
    'large-3510': [mango, 'Alphonso Mango', 'Ratnagiri, the first boxes', 'mango'],
    'large-4130': [sky, 'Blueberries', 'Panchgani, picked by hand', 'blueberries'],
  }),

  // Flash deals.
  ...series('category', 144, 186, dealCard, {
    'deal-tomato': [tomato, 'Tomato', 'tomato'],
    'deal-banana': [sun, 'Banana', 'banana'],
    'deal-coriander': [leaf, 'Coriander', 'coriander'],
    'deal-cucumber': [mint, 'Cucumber', 'cucumber'],
    'deal-green-grapes': [leaf, 'Green Grapes', 'green-grapes'],
    'deal-corn': [mango, 'Sweet Corn', 'corn'],
  }),
};
