// Search: rows while the customer types, results with filters, and what was searched for before.
import type {
  FilterValue,
  ListingRow,
  SearchResultPage,
  SuggestedSearch,
} from '../../src/core/records/browse.ts';
import type { Handlers } from '../api.ts';
import { readerOf } from '../contentAddress.ts';
import { pageOf } from '../paging.ts';
import { collection, film } from '../world/feed/widgets.ts';
import { categories } from '../world/shop/catalogue.ts';
import { seenBy } from '../world/shop/catalogueView.ts';
import { noteSearch, recentSearches } from '../world/shop/recentSearches.ts';
import { chipsFor, find, narrowed } from '../world/shop/search.ts';
import { suggestUs } from './kelvoListings.ts';

const MOST_ROWS = 5;
/** The row of the results before which the customer's last searches stand. */
const RECENT_AT = 4;
/** The row before which a film stands. */
const FILM_AT = 8;

export const handlers: Handlers = {
  'POST kelvo/products/autosuggest/v1/': ({ body }) => {
    const text = String(body.search_text ?? '');
    const rows = new Map<string, SuggestedSearch>();
    for (const { name, small_image_id } of find(text)) {
      rows.set(name, { title: name, icon: `images/prodsmall/${small_image_id}` });
    }
    const shelves = categories.flatMap(({ sub_cat = [] }) => sub_cat);
    const shelf = shelves.find(({ name }) => name?.toLowerCase().startsWith(text.toLowerCase()));
    if (shelf?.name) rows.set(shelf.name, { title: shelf.name });
    return { data: [...rows.values()].slice(0, MOST_ROWS) };
  },

  'POST kelvo/products/search/v6/': (call) => {
    const { body, customer } = call;
    // A tapped suggestion comes back whole, and its title is what was meant.
    const text = String(body.title ?? body.search_text ?? '');
    const filters = Array.isArray(body.filters) ? (body.filters as FilterValue[]) : [];
    const found = find(text);
    const page = pageOf(narrowed(found, filters), body.page);
    const items = page.items
      .map(seenBy(customer))
      .map((data): ListingRow => ({ item_type: 'product', data }));
    const recent = recentSearches(customer);
    if (page.number === 1 && recent.length > 0 && items.length > RECENT_AT) {
      const widget = {
        widget_type: 'recent_search_wd' as const,
        title: 'Recent searches',
        data: { items: recent },
      };
      items.splice(RECENT_AT, 0, { item_type: 'widget', data: widget });
    }
    if (page.number === 1 && items.length > FILM_AT) {
      const kitchen = film(readerOf(call), 'kitchen', 'From basket to bowl', collection(511));
      const widget = {
        widget_type: 'dynamic_banner_wd' as const,
        content_width: 16,
        content_height: 9,
        bottom_padding: 16,
        data: { items: [kitchen] },
      };
      items.splice(FILM_AT, 0, { item_type: 'widget', data: widget });
    }
    // Something was found, but perhaps not the right thing.
    if (found.length > 0 && !page.more) items.push(suggestUs);
    return {
      data: {
        items,
        has_next: page.more,
        search_text: text,
        filters,
        // Nothing to narrow: the app then offers to suggest the product to the shop.
        ...(found.length > 0 && {
          chips: chipsFor(found),
          use_chips: filters.length === 0,
          chips_header: `Results for “${text}”`,
        }),
      } satisfies SearchResultPage,
    };
  },

  'POST kelvo/products/recent/search/v1': ({ body, customer }) => {
    const list = Array.isArray(body.product_list) ? body.product_list : [];
    for (const { name, small_image_id } of list) {
      if (customer && name) noteSearch(customer, { name: String(name), icon: small_image_id });
    }
    return {};
  },
};
