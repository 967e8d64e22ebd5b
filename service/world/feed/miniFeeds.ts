// The feeds behind tiles of the home feed: one corner of the shop each.
import type { Page } from './pages.ts';
import {
  animation,
  category,
  collection,
  drawn,
  film,
  from,
  heading,
  loop,
  seeAll,
  shelf,
  these,
  tile,
} from './widgets.ts';

/** What tiles name them by. */
export const SALAD = 701;
/**
 * Used twice on Home, by a tile in the kitchen page and by the large picture further down. The ids
 * must differ, or the later entry in `miniFeeds` would replace the earlier one.
 */
export const BREAKFAST = 702;
/**
 * Reached from Home by the juice corner tile alone.
 */
export const JUICE = 703;
/**
 * Opened from Home by the film of the farm and by the picture of the farmers.
 */
export const FARMS = 704;

/**
 * `header` is the file name of a picture in the folder of the feed banners, and a feed may go
 * without. `pages` holds functions that build a page for one reader, in the order in which they
 * are read.
 */
interface MiniFeed {
  name: string;
  header?: string;
  pages: Page[];
}

/**
 * The second page reads `regions`, which is declared below. It may do so because the function runs
 * only once the module has loaded; as a plain list it would throw here. In the boxes, 24 is a tall
 * tile over boxes 2 and 4, beside 1 and 3. The last shelf gives only a `banner_id`, as its banner
 * serves as the target of the link and has no picture.
 */
const salad: MiniFeed = {
  name: 'Salad bar',
  header: 'header-salad.webp',
  pages: [
    (reader) => [
      {
        widget_type: 'cat_prod_wd',
        ...heading('Leaves and crunch'),
        ...seeAll('leafy'),
        data: { items: these(reader, 2040, 1050, 1010, 1510, 1200, 2050), info: { action: 'category' } },
      },
      {
        widget_type: '4_box_wd',
        data: {
          items: {
            1: tile('box-greens', 'Greens', category(2)),
            3: tile('box-citrus', 'Citrus', shelf('citrus')),
            24: tile('box-smoothie-tall', 'Green smoothie', collection(511)),
          },
        },
      },
      {
        widget_type: 'cat_prod_wd',
        ...heading('Make it a meal', 'Something creamy, something crunchy'),
        show_see_more: true,
        data: {
          items: these(reader, 4110, 5020, 5040, 4050, 3060, 5140),
          info: { action: 'banner', is_one_line: 2 },
          banner_info: { banner_id: 511 },
        },
      },
    ],
    () => [
      {
        widget_type: 'mix_random_wd',
        ...heading('From where it grows'),
        data: { items: regions },
      },
    ],
  ],
};

/** Where things come from, and what to look for there. */
export const regions = [
  tile('region-nilgiris', 'Nilgiris', shelf('exotic-vegetables')),
  tile('region-nashik', 'Nashik', shelf('daily-fruits')),
  tile('region-himachal', 'Himachal', shelf('apples')),
  tile('region-konkan', 'Konkan', shelf('season')),
  tile('region-punjab', 'Punjab', shelf('beans')),
];

/**
 * A single page. The first shelf draws on two shelves of the shop, breakfast and dairy, while its
 * link opens breakfast alone. Key 34 is a wide tile over the two lower boxes.
 */
const breakfast: MiniFeed = {
  name: 'Breakfast, settled',
  header: 'header-breakfast.webp',
  pages: [
    (reader) => [
      {
        widget_type: 'cat_prod_wd',
        ...heading('On the table in five minutes'),
        ...seeAll('breakfast'),
        data: { items: from(reader, 'breakfast', 'dairy'), info: { action: 'category' } },
      },
      {
        widget_type: '4_box_wd',
        data: {
          items: {
            1: tile('box-citrus', 'Citrus', shelf('citrus')),
            2: tile('box-berries', 'Berries', shelf('season')),
            34: tile('box-breakfast-wide', 'Dairy and breakfast', category(5)),
          },
        },
      },
      {
        widget_type: 'cat_prod_wd',
        ...heading('Fruit for the bowl'),
        ...seeAll('daily-fruits'),
        data: { items: these(reader, 3010, 3030, 3060, 3520, 4130), info: { action: 'category' } },
      },
    ],
  ],
};

/**
 * Three short pages, so that this feed has to be loaded in steps. Key 13 is a tall tile over boxes
 * 1 and 3, beside 2 and 4. The second page has a subscribe button in place of a link, hence no
 * `info`.
 */
const juice: MiniFeed = {
  name: 'Juice corner',
  header: 'header-juice.webp',
  pages: [
    (reader) => [
      {
        widget_type: '4_box_wd',
        data: {
          items: {
            13: tile('box-juice-tall', 'Squeeze your own', shelf('citrus')),
            2: tile('box-roots', 'Roots', shelf('roots')),
            4: tile('box-citrus', 'Citrus', shelf('citrus')),
          },
        },
      },
      {
        widget_type: 'cat_prod_wd',
        ...heading('Full of juice'),
        ...seeAll('citrus'),
        data: {
          items: these(reader, 3310, 3320, 3060, 3410, 1230, 1200, 1090, 2120),
          info: { action: 'category' },
        },
      },
      {
        widget_type: 'large_img_wd',
        data: { items: [tile('square-juice', 'A glass of sunshine', shelf('citrus'))] },
      },
    ],
    (reader) => [
      {
        widget_type: 'medium_prod_wd',
        ...heading('A glass every morning', 'Pause anytime'),
        show_subs_btn: true,
        data: { items: drawn(reader, 'medium', 5010, 5110, 5120, 5020) },
      },
    ],
    (reader) => [
      {
        widget_type: 'medium_prod_wd',
        ...heading('Something to go with it'),
        ...seeAll('breakfast'),
        data: { items: drawn(reader, 'medium', 5130, 5020, 5120), info: { action: 'category' } },
      },
    ],
  ],
};

/**
 * The one feed without a header. The feed test expects exactly the two files named `gone` to be
 * missing, so neither may be added to the content host and no third may join them. In the second
 * film `image` comes after the spread, so that it wins over a picture set by `film`. The strip
 * after the unknown kinds shows that the feed goes on behind them.
 */
const farms: MiniFeed = {
  name: 'Farm diaries',
  pages: [
    (reader) => [
      {
        widget_type: 'dynamic_banner_wd',
        ...heading('A morning in Kolar'),
        content_width: 16,
        content_height: 9,
        bottom_padding: 16,
        data: { items: [film(reader, 'farm', 'A morning in Kolar', shelf('everyday'))] },
      },
      {
        widget_type: 'dynamic_banner_wd',
        ...heading('How it reaches you'),
        content_width: 2,
        content_height: 1,
        bottom_padding: 16,
        // Missing on purpose: the picture has to stand in for the animation.
        data: { items: [animation('gone', 'ride-home', 'We ride, you sleep', collection(508))] },
      },
      {
        widget_type: 'dynamic_end_to_end_banner_wd',
        content_width: 2,
        content_height: 1,
        bottom_padding: 16,
        show_sound_control: true,
        // Missing on purpose, as above.
        data: {
          items: [
            { ...film(reader, 'gone', 'Tested, batch by batch', collection(506)), image: 'lab-tested.webp' },
          ],
        },
      },
      {
        widget_type: '4_box_wd',
        ...heading('What they grow'),
        data: {
          items: {
            1: tile('box-curry', 'Curry base', shelf('everyday')),
            2: tile('box-greens', 'Greens', category(2)),
            3: tile('box-roots', 'Roots', shelf('roots')),
            4: tile('box-exotics', 'Exotics', category(4)),
          },
        },
      },
      // Kinds that this version of the app doesn't know: they leave no gap.
      { widget_type: 'sq_banner_wd' },
      { widget_type: 'slot_unserviceable_n_delivery_loc_wid' },
      { widget_type: 'SUBSCR' },
      { widget_type: 'image_carousal_expand_wd' },
      {
        widget_type: 'small_img_wd',
        data: { items: [tile('strip-halwa', 'Halwa season', shelf('roots'))], info: loop },
      },
    ],
  ],
};

/**
 * Keys are numbers and a Map doesn't convert: `has('701')` is false, so an id that arrives as text
 * in a query must be turned into a number first. A feed added here is read by the feed test
 * without further work, as it goes through these keys.
 */
export const miniFeeds = new Map([
  [SALAD, salad],
  [BREAKFAST, breakfast],
  [JUICE, juice],
  [FARMS, farms],
]);
