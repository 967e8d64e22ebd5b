// What stands under the search bar before anything is typed.
import { recentSearches } from '../shop/recentSearches.ts';
import type { Page } from './pages.ts';
import { category, collection, from, heading, loop, seeAll, shelf, these, tile } from './widgets.ts';

/** The feed's id; the app asks for it before it opens the search. */
export const SEARCH = 700;

/**
 * Without recent searches the spread adds nothing, so no empty row is sent and "Popular searches"
 * moves up from rank 2 to rank 1.
 */
const first: Page = (reader) => {
  const recent = recentSearches(reader.customer);
  // The keys and product ids written here must exist in the catalogue: `shelf` and `seeAll` take
  // the looked-up shelf apart without a check, so an unknown key throws while the page is built.
  return [
    ...(recent.length > 0
      ? [
          {
            widget_type: 'recent_search_wd' as const,
            title: 'Recent searches',
            bottom_padding: 16,
            data: { items: recent, info: { show_clear_button: true } },
          },
        ]
      : []),
    {
      widget_type: '6_mix_wd',
      ...heading('Popular searches'),
      data: {
        items: [
          tile('cook-pav-bhaji', 'Daily sabzi', shelf('everyday')),
          tile('cook-palak-paneer', 'Leafy', shelf('leafy')),
          tile('find-fruit', 'Fruits', category(3)),
          tile('find-exotic', 'Exotics', category(4)),
          tile('find-dairy', 'Dairy', shelf('dairy')),
          tile('find-flowers', 'Flowers', shelf('flowers')),
        ],
      },
    },
    {
      widget_type: 'cat_prod_wd',
      ...heading('Bestsellers today'),
      ...seeAll('everyday'),
      data: {
        items: these(reader, 1010, 1020, 1030, 3010, 2110, 5010, 1080, 3060),
        info: { action: 'category', background_color: '#FFFFFF' },
      },
    },
  ];
};

/**
 * `from` picks by shelf and keeps catalogue order, whereas the bestsellers above are named one by
 * one and stand in the order written.
 */
const second: Page = (reader) => [
  {
    widget_type: 'small_img_wd',
    data: { items: [tile('strip-coconut', 'Fresh coconuts', collection(509))], info: loop },
  },
  {
    widget_type: 'cat_prod_wd',
    ...heading('In season'),
    ...seeAll('season'),
    data: { items: from(reader, 'season'), info: { action: 'category', background_color: '#FFFFFF' } },
  },
];

/**
 * Position is the page number. Asking for 2 also runs `first`, to count its widgets: if it has
 * three, `second` starts at rank 4.
 */
export const searchPages: readonly Page[] = [first, second];
