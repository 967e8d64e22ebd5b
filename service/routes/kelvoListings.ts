// Products by category, and behind banners.
import { actionIdValue } from '../../src/core/config/AppConstants.ts';
import type { BannerPage, BannerTab, ListingRow, ProductPage } from '../../src/core/records/browse.ts';
import type { ProductItem } from '../../src/core/records/product.ts';
import type { Handlers } from '../api.ts';
import { readerOf } from '../contentAddress.ts';
import { pageOf } from '../paging.ts';
import { categories, goodOf, shelves } from '../world/shop/catalogue.ts';
import { collectionOf, productsIn, productsOn } from '../world/shop/catalogueCollections.ts';
import { seenBy } from '../world/shop/catalogueView.ts';
import { listingWidgets } from '../world/shop/listingWidgets.ts';

/**
 * Closes the last page of a category here, and the search results use the same row.
 */
export const suggestUs: ListingRow = {
  item_type: 'suggestion',
  data: { heading: 'Can’t find what you are looking for?', sub_heading: 'Suggest a product' },
};

/**
 * The index in the first page where a category's widget goes, that is, after three products. With
 * fewer products `splice` puts it at the end.
 */
const WIDGET_AT = 3;

/** A category that has only one part is not divided. */
const shown = categories.map((category) =>
  category.sub_cat?.length === 1 ? { ...category, sub_cat: [] } : category,
);

export const handlers: Handlers = {
  'GET kelvo/products/v6/': (call) => {
    const { query, customer } = call;
    // A missing parameter becomes NaN, which equals no id, so the lookups below fall through to
    // their defaults.
    const [wanted, wantedShelf] = [Number(query.cat_id), Number(query.sub_cat_id)];
    const holds = (id: number) => categories.find(({ sub_cat = [] }) => sub_cat.some((sub) => sub.id === id));
    // A widget's See More may name a sub-category where the category should be.
    const category =
      categories.find(({ id }) => id === wanted) ?? holds(wantedShelf) ?? holds(wanted) ?? categories[0]!;
    // The search runs on the undivided `category`, not on `shown`: a category with a single part
    // reaches the app with an empty `sub_cat`, yet its products are still found through that part.
    // Without a match the first part is taken.
    const subCategory =
      category.sub_cat?.find(({ id }) => id === wantedShelf || id === wanted) ?? category.sub_cat?.[0];
    const page = pageOf(productsOn(subCategory?.id ?? 0), query.page);
    const items = page.items
      .map(seenBy(customer))
      .map((data): ListingRow => ({ item_type: 'product', data }));
    const widget = listingWidgets[category.id]?.(readerOf(call));
    // Later pages get no widget, otherwise it would come again with every page the app loads.
    if (widget && page.number === 1) items.splice(WIDGET_AT, 0, { item_type: 'widget', data: widget });
    return {
      all_category: shown,
      selected_cat: category.id,
      items: page.more ? items : [...items, suggestUs],
      current_page: page.number,
      has_next_page: page.more,
      left_img: '../prodsmall/mint.webp',
      right_img: '../prodsmall/mint.webp',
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
    // `byShelf` decides what a tab is: a sub-category or a whole category. The tabs, the query
    // parameter, the compared field and the filter must all follow it together.
    const { byShelf = false, film } = collection;
    const tabs = byShelf ? shelvesOf(all) : categoriesOf(all);
    const chosen = Number(byShelf ? query.sub_cat_id : query.cat_id);
    // An unknown or missing choice opens the first tab. An empty collection has no tabs, and then
    // there is nothing to filter either.
    const tab = tabs.find(({ cat_id, sub_cat_id }) => (byShelf ? sub_cat_id : cat_id) === chosen) ?? tabs[0];
    // Filtering comes before paging, so the page numbers count within the chosen tab.
    const page = pageOf(
      all.filter((product) =>
        byShelf ? shelfOf(product)?.id === tab?.sub_cat_id : categoryOf(product) === tab?.cat_id,
      ),
      query.page,
    );
    return {
      data: page.items.map(seenBy(customer)),
      category_list: tabs.length > 1 ? tabs : [],
      cat_show: !byShelf,
      next_page: page.number + 1,
      has_next: page.more,
      banner_details: {
        banner_type: collection.type,
        image_id: collection.image ?? 'default',
        url: film ? `https://kelvo.test/stories/${film}` : '',
        campaign_name: collection.name,
      },
    } satisfies BannerPage;
  },
};

/**
 * A product without a known good counts as one of the 'packs' shelf.
 */
const shelfOf = ({ id }: ProductItem) => shelves.get(goodOf(id)?.shelf ?? 'packs');
const categoryOf = (product: ProductItem) => shelfOf(product)?.category ?? 0;

function categoriesOf(products: ProductItem[]): BannerTab[] {
  const there = new Set(products.map(categoryOf));
  // Going through `categories` gives the tabs the shop's order, and one tab however many products
  // share it.
  return categories.filter(({ id }) => there.has(id)).map(({ id, name }) => ({ cat_id: id, name }));
}

function shelvesOf(products: ProductItem[]): BannerTab[] {
  // The set compares shelf objects by identity. That works because `shelfOf` hands out the very
  // objects that `shelves` holds.
  const there = new Set(products.map(shelfOf));
  return [...shelves.values()]
    .filter((shelf) => there.has(shelf))
    .map(({ id, category, name }) => ({ cat_id: category, sub_cat_id: id, name }));
}
