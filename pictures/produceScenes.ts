// Makes the pictures around the products: categories, packs, promotions in lists, origins and lab reports.
//   npm install --prefix scripts/pictures && npx tsx scripts/pictures/produceScenes.ts [part of a name]
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { categories, goodOf, products, shelves } from '../service/world/shop/catalogue.ts';
import { banner, heap, poster, type Shade, shades } from './banners/layouts.ts';
import { openStudio, type Sheet } from './banners/studio.ts';

/**
 * The names below are appended to this directly and may hold folders of their own, so the slash at
 * the end has to stay.
 */
const images = fileURLToPath(new URL('../service/content/images/', import.meta.url));
/**
 * A shade is read as light, deep and ink: two colours for the ground and one for the words on it.
 */
const { leaf, mint, sun, mango, grape, night } = shades;

/**
 * Returns markup, not a sheet. The relative position makes absolutely placed words and pieces
 * count from this box's corner, and the hidden overflow cuts off what reaches past its edge. The
 * caller's style comes last, so it can override what stands before it.
 */
const box = (width: number, height: number, style: string, inner: string) =>
  `<div style="position:relative;width:${width}px;height:${height}px;overflow:hidden;${style}">${inner}</div>`;

/**
 * Gives a style, not an element. The ink is set on the box and inherited by the words inside,
 * which therefore need no colour of their own. The light colour fills the first 15% before it
 * starts to turn.
 */
const ground = ([light, deep, ink]: Shade) =>
  `color:${ink};background:linear-gradient(100deg,${light} 15%,${deep})`;

/**
 * With `white-space:pre` a line breaks only where the text has a line break, so a text that is too
 * long runs on and is cut by the box instead of wrapping. The text goes in as markup. Titles use
 * the heavy default weight, while notes pass 500.
 */
const words = (left: number, top: number, size: number, text: string, weight = 900) =>
  `<div style="position:absolute;left:${left}px;top:${top}px;font-weight:${weight};font-size:${size}px;
    line-height:1.15;white-space:pre">${text}</div>`;

/** Produce on the colour that the app draws behind it. An offer's ribbon takes the foot. */
const free = (size: number, produce: string[], foot = 0): Sheet => ({
  width: size,
  height: size,
  html: box(size, size, '', heap(produce, size / 2, (size - foot) * 0.52, (size - foot) * 0.8, 0)),
  scale: 3,
});

/** What is sold, across its whole page, with more of its kind out of focus behind it. */
function portrait(produce: string[], light: string, deep: string): Sheet {
  // Each row holds left, top, size and turn in degrees. `as const` keeps the rows as tuples of
  // four numbers, so that taking them apart below yields numbers and not possibly undefined
  // values.
  const behind = [
    [62, 74, 96, -24],
    [312, 112, 74, 18],
    [318, 318, 104, 30],
  ] as const;
  // The names are used in turn: one product appears three times, two appear as first, second,
  // first, and of four the last is left out here. At least one name is needed, since the remainder
  // by a length of zero is no index. The piece sits at 0, 0 of its own element, which carries the
  // place, the turn and the blur.
  const blurred = behind.map(
    ([x, y, size, turn], i) =>
      `<div style="position:absolute;left:${x}px;top:${y}px;transform:rotate(${turn}deg);filter:blur(5px);opacity:.4">${heap([produce[i % produce.length]!], 0, 0, size, 0)}</div>`,
  );
  // Inside this function the name stands for a style string and hides the outer function `ground`.
  // The white middle lies behind the product, the light colour is reached at 55%, and the deep one
  // at the rim.
  const ground = `background:radial-gradient(circle at 50% 45%,#fff,${light} 55%,${deep})`;
  // The blurred pieces come first in the markup, so the sharp ones are painted over them. A single
  // product is drawn at 276, while several share 250.
  return {
    width: 360,
    height: 360,
    html: box(
      360,
      360,
      ground,
      `${blurred.join('')}${heap(produce, 180, 182, produce.length > 1 ? 250 : 276, 0)}`,
    ),
    scale: 3,
  };
}

/**
 * One large picture for each product of the catalogue, named after its picture and not its id.
 * Where two products share a picture, Object.fromEntries keeps the later one, and with it the
 * colours of that product's category.
 */
const portraits = products.map(({ id }): [string, Sheet] => {
  // The way goes from the product to its good, from there to the shelf, and from the shelf to the
  // category. Each link has to exist in the catalogue: a missing one throws here, before the
  // studio is opened or a file written.
  const { picture, shelf } = goodOf(id)!;
  const { category_bg_color = '', category_txt_bg_color = '' } = categories.find(
    (category) => category.id === shelves.get(shelf)!.category,
  )!;
  // The category's background becomes the light colour of the portrait, and the background of its
  // text the deep one.
  return [`prodsmall/large/${picture}`, portrait([picture], category_bg_color, category_txt_bg_color)];
});

/** A pack: the app draws its price over the right end. */
const pack = (shade: Shade, name: string, produce: string[]): Sheet => ({
  width: 360,
  height: 170,
  html: box(360, 170, ground(shade), `${heap(produce, 122, 98, 136)}${words(16, 12, 19, name)}`),
});

/**
 * Whatever follows the shade is produce, gathered by the rest element. Each row becomes three
 * pictures that carry its id: 7010 gives promotions/combo-7010, prodsmall/combo-7010 and
 * prodsmall/large/combo-7010. A changed id therefore renames all three files.
 */
const packs: [id: number, name: string, Shade, ...produce: string[]][] = [
  [7010, 'Sabzi Basics', leaf, 'potato', 'onion', 'tomato'],
  [7020, 'Family Fruit Bowl', mango, 'pomegranate', 'banana', 'apple', 'orange'],
  [7030, 'Salad Box', mint, 'lettuce', 'cucumber', 'carrot', 'lemon'],
  [7040, 'Green Juice Kit', sun, 'spinach', 'cucumber', 'amla'],
  [7050, 'Palak Paneer Kit', leaf, 'spinach', 'paneer', 'tomato'],
];

/** A product under another one's card: the app writes its price at the right, and its button over the dark corner. */
const promoted = (shade: Shade, text: string, note: string, product: string): Sheet => ({
  width: 330,
  height: 78,
  html: box(
    330,
    78,
    ground(shade),
    `${heap([product], 44, 40, 66)}${words(88, 18, 16, text)}${words(88, 40, 12, note, 500)}
      <div style="position:absolute;right:0;bottom:0;width:70px;height:32px;border-top-left-radius:14px;background:#006838"></div>`,
  ),
});

/** One step of a product's way, in colour or still to come. */
const step = (sign: string, later: boolean): Sheet => {
  // The filter sits on the box itself, so it greys and fades the sign together with its round
  // ground.
  const style = `border-radius:50%;background:${later ? '#EFEFEF' : '#E4F4D6'};${later ? 'filter:grayscale(1) opacity(.55)' : ''}`;
  // The piece of 40 stands at 25, 25, the middle of the circle of 50, which leaves a rim of about
  // 5 around it.
  return { width: 50, height: 50, html: box(50, 50, style, heap([sign], 25, 25, 40, 0)), scale: 4 };
};

/**
 * Has no box and so no ground of its own. The piece is as large as the sheet and is placed by half
 * the size each way, 20 and 20 at the default of 40.
 */
const sign = (name: string, size = 40): Sheet => ({
  width: size,
  height: size,
  html: heap([name], size / 2, size / 2, size, 0),
  scale: 4,
});

/**
 * Only the substance and its limit vary; the result and the verdict are fixed words, as this is
 * demo data. 'Lead' with '0.10' reads: Lead, not found, 0.10, safe. The class `ok` is coloured by
 * the style that `report` puts around the table.
 */
const row = (what: string, limit: string) =>
  `<tr><td>${what}</td><td>not found</td><td>${limit}</td><td class="ok">safe</td></tr>`;

/** A page of a report, as plain as laboratories write them. */
const report = (page: number, heading: string, rows: [string, string][]): Sheet => ({
  width: 350,
  height: 500,
  html: `<style>.r{font-size:10px;color:#222;background:#fff;padding:26px 24px}.r h1{font-size:15px}.r h2{font-size:11px;margin:18px 0 6px}
    .r table{width:100%;border-collapse:collapse}.r td,.r th{border-bottom:1px solid #ddd;padding:6px 2px;text-align:left}
    .r .ok{color:#2F7D16;font-weight:700}</style>
    ${box(
      350,
      500,
      '',
      `<div class="r" style="height:500px"><h1>Test report</h1><div>Fruit and vegetables, tested batch by batch</div>
      <h2>${heading}</h2><table><tr><th>Tested for</th><th>Result</th><th>Limit</th><th></th></tr>${rows.map(([what, limit]) => row(what, limit)).join('')}</table>
      <div style="position:absolute;left:24px;bottom:22px">Food laboratory, demo data</div>
      <div style="position:absolute;right:24px;bottom:22px">Page ${page} of 2</div></div>`,
    )}`,
});

/**
 * The paler hill comes first, so the darker one is painted in front of it. The size is the same as
 * that of the sheet `products/tags/fields`, which shows nothing else.
 */
const hills = `<svg width="360" height="72" viewBox="0 0 360 72"><path d="M0 42C60 14 110 22 170 38S290 56 360 26V72H0z" fill="#E3F3D3"/>
  <path d="M0 58C70 34 130 62 200 50S310 40 360 52V72H0z" fill="#CBE7B2"/></svg>`;

/**
 * A key is the path below the images folder, without the extension; a repeated key replaces the
 * earlier sheet. The foot of 16 in category-3 leaves 90 of 106, so its heap is centred at 46.8
 * with a size of 72, where the others have about 55.1 and 84.8. The trace signs come in pairs, and
 * the one ending in `-later` is the grey one. The tiles of safe-steps start at 14, 104, 194 and
 * 284, each 80 high, so the last ends at 364 of 379: a fifth would need a higher sheet.
 */
const pictures: Record<string, Sheet> = {
  ...Object.fromEntries(portraits),
  'category/category-1': free(106, ['cauliflower', 'tomato', 'carrot']),
  'category/category-2': free(106, ['spinach', 'coriander', 'mint']),
  'category/category-3': free(106, ['banana', 'apple', 'orange'], 16),
  'category/category-4': free(106, ['broccoli', 'avocado', 'kiwi']),
  'category/category-5': free(106, ['milk', 'bread', 'egg']),
  'category/category-6': free(106, ['rose', 'marigold', 'lotus']),
  'category/category-7': free(106, ['basket', 'potato', 'tomato']),
  'category/offer-strip': {
    width: 90,
    height: 20,
    html: box(90, 20, 'background:linear-gradient(90deg,#E0402F,#F26A3D);border-radius:0 10px 0 0', ''),
    scale: 3,
  },

  ...Object.fromEntries(
    packs.flatMap(([id, name, shade, ...produce]): [string, Sheet][] => [
      [`promotions/combo-${id}`, pack(shade, name, produce)],
      [`prodsmall/combo-${id}`, free(86, produce)],
      [`prodsmall/large/combo-${id}`, portrait(produce, shade[0], shade[1])],
    ]),
  ),

  'promotions/best-offers': {
    width: 340,
    height: 157,
    html: banner(340, 157, {
      shade: shades.tomato,
      title: 'Best offers',
      note: 'A sixth cheaper,\nor more',
      produce: ['capsicum', 'orange', 'coriander', 'tomato'],
    }),
  },
  'promotions/pooja-flowers': {
    width: 340,
    height: 157,
    html: banner(340, 157, {
      shade: sun,
      title: 'Flowers\nfor the pooja',
      note: 'Picked as buds, every morning',
      produce: ['marigold', 'lotus', 'rose'],
    }),
  },
  'promotions/listing-safe': {
    width: 360,
    height: 139,
    html: banner(360, 139, {
      shade: mint,
      title: 'Tested, then\ndelivered',
      note: 'See the lab reports',
      produce: ['microscope', 'spinach', 'tomato'],
    }),
  },
  'promoproducts/promoted-2110': promoted(leaf, 'And coriander?', 'Fragrant, short stems', 'coriander'),
  'promoproducts/promoted-1400': promoted(mint, 'Aloo matar?', 'Sweet peas from Punjab', 'peas'),
  'promoproducts/promoted-5110': promoted(sun, 'Eggs with it?', 'Laid yesterday', 'egg'),
  'promoproducts/promoted-3060': promoted(grape, 'One more red', 'From Solapur', 'pomegranate'),

  safe: sign('shield'),
  farm: sign('tractor'),
  member: sign('crown'),
  video_placeholder: {
    width: 360,
    height: 360,
    html: box(
      360,
      360,
      ground(leaf),
      '<svg viewBox="0 0 360 360"><circle cx="180" cy="180" r="42" fill="#fff" opacity=".8"/><path d="M166 156v48l40-24z" fill="#62BB09"/></svg>',
    ),
  },
  search_default: { ...sign('magnifier'), format: 'png' },
  brand_default: { ...sign('tag'), format: 'png' },
  'widget/flash-deal': {
    width: 52,
    height: 18,
    html: box(
      52,
      18,
      'background:#5B2A9B;color:#fff;border-radius:4px;font-weight:700;font-size:9px;line-height:18px;padding-left:17px',
      `${heap(['bolt'], 9, 9, 15, 0)}DEAL`,
    ),
    scale: 4,
  },
  'product-feed-banners/usp': {
    width: 328,
    height: 76,
    html: banner(328, 76, {
      shade: night,
      title: 'Farm to door in a night',
      note: 'See how we do it',
      produce: ['tractor', 'tomato', 'spinach'],
    }),
  },

  'trace-harvested': step('farmer', false),
  'trace-harvested-later': step('farmer', true),
  'trace-tested': step('microscope', false),
  'trace-tested-later': step('microscope', true),
  'trace-packed': step('package', false),
  'trace-packed-later': step('package', true),
  'trace-delivered': step('scooter', false),
  'trace-delivered-later': step('scooter', true),
  'products/tags/fields': { width: 360, height: 72, html: hills },

  'lab-tested': {
    width: 340,
    height: 136,
    html: banner(340, 136, {
      shade: mint,
      title: 'Lab tested',
      note: 'Nothing in it but the fruit.\nRead the report',
      produce: ['microscope', 'apple', 'lettuce'],
    }),
  },
  'lab-report-1': report(1, 'Pesticides, mg/kg', [
    ['Chlorpyrifos', '0.01'],
    ['Imidacloprid', '0.50'],
    ['Acephate', '0.01'],
    ['Carbendazim', '0.10'],
    ['Cypermethrin', '0.20'],
    ['Malathion', '0.02'],
    ['Profenofos', '0.01'],
    ['Thiamethoxam', '0.20'],
  ]),
  'lab-report-2': report(2, 'Heavy metals and germs', [
    ['Lead', '0.10'],
    ['Cadmium', '0.05'],
    ['Arsenic', '1.00'],
    ['Mercury', '0.01'],
    ['E. coli', 'none'],
    ['Salmonella', 'none'],
  ]),

  'safe-top': {
    width: 360,
    height: 300,
    html: poster(360, 300, {
      shade: night,
      // Below the way back.
      title: '\n\nSafe, and you\ncan read why',
      note: '250 tests for every batch',
      produce: ['microscope', 'lettuce', 'tomato', 'apple', 'carrot'],
    }),
  },
  'safe-steps': {
    width: 360,
    height: 379,
    html: box(
      360,
      379,
      'background:#006838;color:#fff',
      [
        ['farmer', 'Grown by people we know', 'We visit every farm, every season'],
        ['microscope', 'Tested before it travels', 'No batch leaves without its report'],
        ['package', 'Packed at night', 'Cool, clean, and touched once'],
        ['scooter', 'At your door by eight', 'Less than a day from the field'],
      ]
        .map(
          (
            [picture = '', title = '', note = ''],
            i,
          ) => `<div style="position:absolute;left:20px;top:${14 + i * 90}px;width:320px;height:80px;
            border-radius:16px;background:#ffffff18">${heap([picture], 42, 40, 56, 0.25)}${words(86, 20, 16, title, 700)}${words(86, 43, 12.5, note, 500)}</div>`,
        )
        .join(''),
    ),
  },
  'safe-products': {
    width: 360,
    height: 90,
    html: box(
      360,
      90,
      'background:#006838;color:#fff;text-align:center;padding-top:26px;font-weight:900;font-size:22px',
      'Read the reports',
    ),
  },
  'safe-order': {
    width: 360,
    height: 120,
    html: box(
      360,
      120,
      'background:#006838',
      `<div style="margin:32px auto 0;width:220px;height:50px;border-radius:25px;background:#FFD84D;color:#123A1B;
      font-weight:900;font-size:18px;line-height:50px;text-align:center">Fill your basket</div>`,
    ),
  },
};

/**
 * Compared with the whole key, folders included: 'combo-7010' draws all three pictures of that
 * pack, and 'category/' the whole folder.
 */
const wanted = process.argv[2] ?? '';
/**
 * Opened only now, when all the sheets have been put together, and shared by all of them.
 */
const studio = await openStudio();
// The sheets are drawn one after another, in the order of their keys.
for (const [name, sheet] of Object.entries(pictures).filter(([file]) => file.includes(wanted))) {
  // A sheet without a format becomes webp. The two defaults ask for png, so one of them ends up as
  // search_default.png.
  const file = `${images}${name}.${sheet.format ?? 'webp'}`;
  // A key such as 'widget/flash-deal' needs its folder before the file can be written. For a
  // folder that is there already this does nothing.
  mkdirSync(dirname(file), { recursive: true });
  // The drawing is awaited before the write begins, so a sheet that fails to draw leaves an
  // earlier file of that name untouched.
  writeFileSync(file, await studio.draw(sheet));
}
// Must come after the last drawing, since the loop uses this one studio throughout.
await studio.close();
