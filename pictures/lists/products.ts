// Around the products: large portraits, categories, packs, and promotions in lists.
import { categories, goodOf, products as goods, shelves } from '../../service/world/shop/catalogue.ts';
import { banner, box, fade, heap, pieces, type Shade, shades, text } from '../drawing/layouts.ts';
import type { Sheet } from '../drawing/studio.ts';

/**
 * Makes the pictures around the products, partly from the shop's catalogue and partly by hand.
 * Each product of the catalogue yields a large portrait in the colours of its category, and each
 * pack yields a promotion, a small picture and a portrait. Both kinds become pairs of name and
 * sheet, which the final table merges with the handwritten entries. All this happens as the module
 * loads, so the catalogue has to be complete by then.
 */
const { leaf, mint, sun, mango, tomato, grape, night } = shades;

/** Produce on the colour that the app draws behind it. An offer's ribbon takes the foot. */
const free = (size: number, produce: string, foot = 0): Sheet =>
  box(size, size, '', heap(produce, size / 2, (size - foot) * 0.52, (size - foot) * 0.8, 0), 3);

/** What is sold, across its whole page, with more of its kind out of focus behind it. */
function portrait(produce: string, light: string, deep: string): Sheet {
  // Names are parted by single spaces; one name alone is drawn larger in front, 276 instead of
  // 250.
  const names = produce.split(' ');
  // Left, top, size and turn of the three blurred heaps.
  const behind = [
    [62, 74, 96, -24],
    [312, 112, 74, 18],
    [318, 318, 104, 30],
  ] as const;
  // The names are dealt out in turn: a single one appears three times, and of four the last is
  // left out. The heap sits at 0, 0 because the div around it carries the place, the turn and the
  // blur. The remainder is always a valid index, as split gives at least one name.
  const blurred = behind.map(
    ([x, y, size, turn], i) =>
      `<div style="position:absolute;left:${x}px;top:${y}px;transform:rotate(${turn}deg);filter:blur(5px);opacity:.4">${heap(names[i % names.length]!, 0, 0, size, 0)}</div>`,
  );
  return box(
    360,
    360,
    `background:radial-gradient(circle at 50% 45%,#fff,${light} 55%,${deep})`,
    `${blurred.join('')}${heap(produce, 180, 182, names.length > 1 ? 250 : 276, 0)}`,
    3,
  );
}

/**
 * Goods that share a picture also share a key; the last of them then gives the portrait its
 * colours.
 */
const portraits = goods.map(({ id }): [string, Sheet] => {
  // The picture serves twice: as the end of the file's name and as the list of pieces to draw.
  const { picture, shelf } = goodOf(id)!;
  // The way to the colours leads from the good to its shelf and from there to the category. The
  // defaults stand in for a missing colour only; a shelf or category that cannot be found stops
  // the module from loading.
  const { category_bg_color = '', category_txt_bg_color = '' } = categories.find(
    (category) => category.id === shelves.get(shelf)!.category,
  )!;
  return [`prodsmall/large/${picture}`, portrait(picture, category_bg_color, category_txt_bg_color)];
});

/**
 * The id becomes part of three file names, so it has to match the one by which the pack is asked
 * for.
 */
const packs: [id: number, name: string, Shade, produce: string][] = [
  [7010, 'Sabzi Basics', leaf, 'potato onion tomato'],
  [7020, 'Family Fruit Bowl', mango, 'pomegranate banana apple orange'],
  [7030, 'Salad Box', mint, 'lettuce cucumber carrot lemon'],
  [7040, 'Green Juice Kit', sun, 'spinach cucumber amla'],
  [7050, 'Palak Paneer Kit', leaf, 'spinach paneer tomato'],
];

/**
 * Pack 7030, for example, gives promotions/combo-7030, prodsmall/combo-7030 and
 * prodsmall/large/combo-7030. The first two colours of its shade take the place of a category's.
 */
const ofPacks = packs.flatMap(([id, name, shade, produce]): [string, Sheet][] => [
  // The app draws the pack's price over the right end.
  [
    `promotions/combo-${id}`,
    box(360, 170, fade(shade), `${heap(produce, 122, 98, 136)}${text(16, 12, 19, name)}`),
  ],
  [`prodsmall/combo-${id}`, free(86, produce)],
  [`prodsmall/large/combo-${id}`, portrait(produce, shade[0], shade[1])],
]);

/** A product under another one's card: the app writes its price at the right, and its button over the dark corner. */
const promoted = (shade: Shade, title: string, note: string, product: string): Sheet =>
  box(
    330,
    78,
    fade(shade),
    `${heap(product, 44, 40, 66)}${text(88, 18, 16, title)}${text(88, 40, 12, note, 500)}
    <div style="position:absolute;right:0;bottom:0;width:70px;height:32px;border-top-left-radius:14px;background:#006838"></div>`,
  );

/**
 * Drawn on the same 360 by 360 as video_placeholder. The triangle spans 166 to 206, so that its
 * centre of gravity, not its outline, falls on the circle's middle at 180.
 */
const play =
  '<svg viewBox="0 0 360 360"><circle cx="180" cy="180" r="42" fill="#fff" opacity=".8"/><path d="M166 156v48l40-24z" fill="#62BB09"/></svg>';

/**
 * The generated entries come first, so a handwritten one of the same name would replace them. Only
 * category-3 leaves a foot free: with 16 taken off, its heap shrinks from about 85 to 72 and moves
 * up from 55 to 47.
 */
export const products: Record<string, Sheet> = {
  ...Object.fromEntries([...portraits, ...ofPacks]),

  'category/category-1': free(106, 'cauliflower tomato carrot'),
  'category/category-2': free(106, 'spinach coriander mint'),
  'category/category-3': free(106, 'banana apple orange', 16),
  'category/category-4': free(106, 'broccoli avocado kiwi'),
  'category/category-5': free(106, 'milk bread egg'),
  'category/category-6': free(106, 'rose marigold lotus'),
  'category/category-7': free(106, 'basket potato tomato'),
  'category/offer-strip': box(
    90,
    20,
    'background:linear-gradient(90deg,#E0402F,#F26A3D);border-radius:0 10px 0 0',
    '',
    3,
  ),

  'promotions/best-offers': banner(340, 157, [
    tomato,
    'Best offers',
    'A sixth cheaper,\nor more',
    'capsicum orange coriander tomato',
  ]),
  'promotions/pooja-flowers': banner(340, 157, [
    sun,
    'Flowers\nfor the pooja',
    'Picked as buds, every morning',
    'marigold lotus rose',
  ]),
  'promotions/listing-safe': banner(360, 139, [
    mint,
    'Tested, then\ndelivered',
    'See the lab reports',
    'microscope spinach tomato',
  ]),
  'promoproducts/promoted-2110': promoted(leaf, 'And coriander?', 'Fragrant, short stems', 'coriander'),
  'promoproducts/promoted-1400': promoted(mint, 'Aloo matar?', 'Sweet peas from Punjab', 'peas'),
  'promoproducts/promoted-5110': promoted(sun, 'Eggs with it?', 'Laid yesterday', 'egg'),
  'promoproducts/promoted-3060': promoted(grape, 'One more red', 'From Solapur', 'pomegranate'),

  member: pieces(40, 40, 'crown', 4),
  video_placeholder: box(360, 360, fade(leaf), play),
  'search_default.png': pieces(40, 40, 'magnifier', 4),
  'brand_default.png': pieces(40, 40, 'tag', 4),
  'widget/flash-deal': box(
    52,
    18,
    'background:#5B2A9B;color:#fff;border-radius:4px;font-weight:700;font-size:9px;line-height:18px;padding-left:17px',
    `${heap('bolt', 9, 9, 15, 0)}DEAL`,
    4,
  ),
  'product-feed-banners/usp': banner(328, 76, [
    night,
    'Farm to door in a night',
    'See how we do it',
    'tractor tomato spinach',
  ]),
};
