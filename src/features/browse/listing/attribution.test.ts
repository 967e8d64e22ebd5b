/*
 * Checks the analytics fields told for a category and for a banner's products: with no source, a
 * widget, a banner, or banner and widget together.
 */
import { expect, test } from 'vitest';
import { ledToBanner, ledToCategory } from './attribution';

test('what led to a listing is told with each add', () => {
  const widget = { banner_type: 'CUSTOM', widget_type: 'deal_wd', widget_tag: 'deals', rank: 2 } as const;
  const banner = { id: 5, banner_type: 'IMAGE', campaign_name: 'Monsoon', rank: 3 } as const;
  // The banner's `rank` comes out as `feedRank`.
  const fromBanner = { bannerId: 5, feedRank: 3 };

  expect(ledToCategory(null)).toEqual({ addedFrom: 'Category' });
  expect(ledToCategory(widget)).toMatchObject({ addedFrom: 'deal_wd', widget_tag: 'deals', rank: 2 });
  expect(ledToCategory({ data: banner, rank: 3 })).toEqual({
    ...fromBanner,
    addedFrom: 'Feed banner type (image)',
  });
  expect(ledToBanner(banner, null)).toEqual({ ...fromBanner, addedFrom: 'Feed banner type image' });
  // The widget is spread last, so its `addedFrom` replaces 'Virtual Category' while the banner's
  // fields stay.
  expect(ledToBanner({ ...banner, banner_type: 'VIRTUL' }, widget)).toMatchObject({
    ...fromBanner,
    feedName: 'Monsoon',
    addedFrom: 'deal_wd',
  });
  expect(ledToBanner(undefined, null)).toEqual({});
});
