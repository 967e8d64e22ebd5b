// The visit to a category: what is chosen, and the products that come page by page. The service decides which category
// and which part of it an answer is about, and the choice follows the answer.
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { fetchProducts } from '@/core/api/products';
import { getLatLong } from '@/core/deliveryPoint';
import type { RouteParams } from '@/core/navigation';
import type { Category, ListingBanner, ProductPage, SubCategory } from '@/core/records/browse';
import { createPages, type Page } from '@/core/state/pages';
import { watched } from '@/core/state/watched';
import { type Store, selectAccessToken, selectUserLocation } from '@/store';
import { isSame, productOf } from './ids';

interface CategoryState {
  category: Partial<Category>;
  subCategory?: SubCategory;
  /** Goes with its category. */
  banner?: ListingBanner;
  /** All categories, and what their grid is drawn with. */
  grid?: ProductPage;
}

export function createCategoryVisit(store: Store, { item }: RouteParams['CategoryDetail']) {
  const { sub_cat, ...category } = item ?? {};
  const state = watched<CategoryState>({
    category: Array.isArray(sub_cat) ? { ...category, sub_cat } : category,
    subCategory: Array.isArray(sub_cat) ? sub_cat[0] : sub_cat ? { id: sub_cat } : undefined,
  });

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

  let taken: ProductPage | undefined;
  pages.state.subscribe(() => {
    const { last } = pages.state.now;
    if (last && last !== taken) take(last);
    taken = last;
  });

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

  function choose(choice: Pick<CategoryState, 'category' | 'subCategory' | 'banner'>): true {
    state.set(choice);
    pages.clear();
    pages.reload();
    return true;
  }

  return {
    state,
    pages,
    /** Both say whether another list begins. */
    selectCategory(category: Category): boolean {
      reportEvent('Category selected', {
        screen: 'Category Detail - Pop up',
        categoryName: category.name ?? '',
      });
      if (isSame(category.id, state.now.category.id)) return false;
      return choose({ category, subCategory: category.sub_cat?.[0], banner: undefined });
    },
    selectSubCategory(subCategory: SubCategory): boolean {
      reportEvent('Sub-Category selected', {
        screen: 'Category Detail',
        categoryName: subCategory.name ?? '',
      });
      if (isSame(subCategory.id, state.now.subCategory?.id)) return false;
      return choose({ ...state.now, subCategory });
    },
  };
}
