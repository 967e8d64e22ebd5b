import '@/testing/api';
import { expect, test } from 'vitest';
import type { FeedWidget } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import { feedEvent } from './homeFeed';

const okra: ProductItem = { id: 7, prod_id: 7, name: 'Okra', price: 30 };
const deal: ProductItem = { ...okra, name: 'Deal', is_flash_deal: true, rank: 2, normal_product: okra };
const row: FeedWidget = { widget_type: 'cat_prod_wd', widget_tag: 'greens', title: 'Greens' };

test.each<[string, ProductItem, FeedWidget | undefined, object]>([
  [
    'a row',
    okra,
    row,
    { addedFrom: 'cat_prod_wd', widget_tag: 'greens', category: 'Greens', subCategory: 'nil' },
  ],
  [
    'a banner',
    okra,
    { ...row, data: { banner_info: { id: 5 } } },
    { addedFrom: 'cat_prod_wd', widget_tag: 'greens', bannerId: 5 },
  ],
  [
    'advice',
    okra,
    { ...row, data: { info: { is_recommendation: 1, algorithm: 'a2' } } },
    { addedFrom: 'isRecommendation', widget_tag: 'greens', algorithm: 'a2' },
  ],
  [
    'a video',
    okra,
    { widget_type: 'videos_wd', title: 'Farms' },
    { addedFrom: 'Video_widget', category: 'Farms', subCategory: 'nil' },
  ],
  ['a deal', deal, undefined, { addedFrom: 'Flash Deal', productName: 'Okra', rank: 2 }],
])('the feed tells where a product was added: %s', (_, item, widget, told) => {
  expect(JSON.parse(JSON.stringify(feedEvent(item, 3, widget)))).toEqual({ verticalRank: 4, ...told });
});
