// Products by category, and behind banners.

import { actionIdValue } from '../../src/core/AppConstants.ts';
import type { BannerPage, BannerTab, ListingRow, ProductPage } from '../../src/core/records/browse.ts';
import type { ProductItem } from '../../src/core/records/product.ts';
import type { Handlers } from '../api.ts';
import { pageOf } from '../paging.ts';
import { collection, shelf, tile } from '../world/feed/widgets.ts';
import { categories, goodOf, shelves } from '../world/shop/catalogue.ts';
import { collectionOf, productsIn, productsOn } from '../world/shop/catalogueCollections.ts';
import { seenBy } from '../world/shop/catalogueView.ts';

export const suggestUs: ListingRow = {
  item_type: 'suggestion',
  data: { heading: 'Can’t find what you are looking for?', sub_heading: 'Suggest us' },
};

/** Between the fruits: what else is sweet today. */
const slides: ListingRow = {
  item_type: 'widget',
  data: {
    widget_type: 'static_carousal_auto_wd',
    widget_tag: 'listing_slides',
    data: {
      items: [
        tile('wide-melons', 'Cool as a melon', shelf('melons')),
        tile('wide-flowers', 'Flowers for the pooja', collection(510)),
      ],
    },
  },
};
const SLIDES_AT = 3;
const FRUITS = 3;

export const handlers: Handlers = {
  'GET kelvo/products/v6/': ({ query, customer }) => {
    const [wanted, wantedShelf] = [Number(query.cat_id), Number(query.sub_cat_id)];
    const holds = (id: number) => categories.find(({ sub_cat = [] }) => sub_cat.some((sub) => sub.id === id));
    // A widget's See More may name a sub-category where the category should be.
    const category =
      categories.find(({ id }) => id === wanted) ?? holds(wantedShelf) ?? holds(wanted) ?? categories[0]!;
    const subCategory =
      category.sub_cat?.find(({ id }) => id === wantedShelf || id === wanted) ?? category.sub_cat?.[0];
    const page = pageOf(productsOn(subCategory?.id ?? 0), query.page);
    const items = page.items
      .map(seenBy(customer))
      .map((data): ListingRow => ({ item_type: 'product', data }));
    if (category.id === FRUITS && page.number === 1) items.splice(SLIDES_AT, 0, slides);
    return {
      all_category: [...categories],
      selected_cat: category.id,
      items: page.more ? items : [...items, suggestUs],
      current_page: page.number,
      has_next_page: page.more,
      left_img: 'mint.webp',
      right_img: 'mint.webp',
      cat_widget_title: 'All Categories',
      ...(category.id === 1 && {
        associated_banner_details: {
          new_image_id: 'listing-safe.webp',
          action_id: actionIdValue.HUNDRED_PERCENT_SAFE,
        },
      }),
    } satisfies ProductPage;
  },

  'GET kelvo/banners/virtual/category/v6': ({ query, customer }) => {
    const collection = collectionOf(query.banner_id);
    const all = productsIn(collection);
    const tabs = tabsOf(all);
    const chosen = Number(query.cat_id) || tabs[0]?.cat_id;
    const page = pageOf(
      all.filter((product) => categoryOf(product) === chosen),
      query.page,
    );
    return {
      data: page.items.map(seenBy(customer)),
      category_list: tabs.length > 1 ? tabs : [],
      cat_show: true,
      next_page: page.number + 1,
      has_next: page.more,
      banner_details: {
        banner_type: collection.type,
        image_id: collection.image ?? 'default',
        url: '',
        campaign_name: collection.name,
      },
    } satisfies BannerPage;
  },
};

function categoryOf({ id }: ProductItem): number {
  return shelves.get(goodOf(id)?.shelf ?? 'packs')?.category ?? 0;
}

function tabsOf(products: ProductItem[]): BannerTab[] {
  const there = new Set(products.map(categoryOf));
  return categories.filter(({ id }) => there.has(id)).map(({ id, name }) => ({ cat_id: id, name }));
}
