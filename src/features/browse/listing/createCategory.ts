// The visit to a category: what is chosen, and the products that come page by page. The service decides which category
// and which part of it an answer is about, and the choice follows the answer.

import { AnalyticsEvent, MOE_EVENT } from '@/core/analytics/AnalyticsEvent';
import { fetchProducts } from '@/core/api/products';
import { getLatLong } from '@/core/deliveryPoint';
import type { RouteParams } from '@/core/navigation';
import type { Category, ListingBanner, ProductPage, SubCategory } from '@/core/records/browse';
import { createPages, type Page } from '@/core/state/pages';
import { watched } from '@/core/state/watched';
import { type Store, selectAccessToken, selectUserLocation } from '@/store';
import { isSame } from './isSame';
import { productOf } from './productOf';

interface CategoryState {
  /**
   * Partial, since a visit may begin with an id alone, or with nothing until an answer names the
   * category.
   */
  category: Partial<Category>;
  subCategory?: SubCategory;
  /** Goes with its category. */
  banner?: ListingBanner;
  /** All categories, and what their grid is drawn with. */
  grid?: Pick<ProductPage, 'all_category' | 'cat_widget_title' | 'left_img' | 'right_img'>;
}

/**
 * Nothing is fetched here: the caller starts the list with `pages.reload()`.
 */
export function createCategory(store: Store, { item }: RouteParams['CategoryDetail']) {
  const { sub_cat, ...category } = item ?? {};
  // `sub_cat` comes in several shapes. A list starts at its first part, so [{ id: 32 }, { id: 31
  // }] asks for 32; a bare 32 becomes { id: 32 }; an empty list or no value leaves the part open.
  const state = watched<CategoryState>({
    category: Array.isArray(sub_cat) ? { ...category, sub_cat } : category,
    subCategory: Array.isArray(sub_cat) ? sub_cat[0] : sub_cat ? { id: sub_cat } : undefined,
  });

  // Reads the choice when a page is asked for, not when the visit is created, so one pager serves
  // whatever is chosen later.
  const pages = createPages<ProductPage & Page>(async (page) => {
    const { category, subCategory } = state.now;
    const now = store.getState();
    const answer = await fetchProducts({
      data: {
        accessToken: selectAccessToken(now),
        page,
        cat_id: category.id,
        sub_cat_id: subCategory?.id ?? undefined,
      },
      ...getLatLong(selectUserLocation(now)),
    });
    return { ...answer, hasNext: answer.has_next_page };
  }, productOf);

  // The answer applied last. The pager may notify for other reasons with the same `last`, and
  // applying it again would put an old answer over a newer choice.
  let taken: ProductPage | undefined;
  pages.state.subscribe(() => {
    const { last } = pages.state.now;
    if (last && last !== taken) take(last);
    taken = last;
  });

  // An answer whose `selected_cat` is not found in `all_category` leaves the state alone.
  // Otherwise the part asked for is kept if the category has it, else the first one is taken: with
  // parts 31 and 32, asking for 32 stays 32 and asking for 99 gives 31. A banner missing from the
  // answer is kept only within the same category.
  function take(answer: ProductPage): void {
    const { all_category, selected_cat, associated_banner_details } = answer;
    const category = all_category?.find(({ id }) => isSame(id, selected_cat));
    if (!category) return;
    const asked = state.now;
    const isOther = !isSame(asked.category.id, category.id);
    state.set({
      category,
      subCategory:
        category.sub_cat?.find(({ id }) => isSame(id, asked.subCategory?.id)) ?? category.sub_cat?.[0],
      banner: associated_banner_details ?? (isOther ? undefined : asked.banner),
      grid: answer,
    });
  }

  // The choice must be set before the reload, because the request reads it from the state.
  function choose(choice: Pick<CategoryState, 'category' | 'subCategory' | 'banner'>): true {
    state.set(choice);
    pages.clear();
    pages.reload();
    return true;
  }

  const report = (eventName: string, screen: string, categoryName = '') =>
    AnalyticsEvent(MOE_EVENT, selectAccessToken(store.getState()), { eventName, screen, categoryName });

  return {
    state,
    pages,
    /** Both say whether another list begins. */
    selectCategory(category: Category): boolean {
      // Told before the comparison, so a tap on the current category is reported too.
      report('Category selected', 'Category Detail - Pop up', category.name);
      if (isSame(category.id, state.now.category.id)) return false;
      return choose({ category, subCategory: category.sub_cat?.[0], banner: undefined });
    },
    selectSubCategory(subCategory: SubCategory): boolean {
      report('Sub-Category selected', 'Category Detail', subCategory.name);
      if (isSame(subCategory.id, state.now.subCategory?.id)) return false;
      // The spread keeps the category and its banner while the part changes.
      return choose({ ...state.now, subCategory });
    },
  };
}
