/*
 * Tells the navigation how to load each browsing screen and, for some, how to tell its pages
 * apart. The screens are imported inside `load`, so their modules aren't pulled in along with this
 * table. `getId` makes a string of the params, so the same params must give the same string.
 */
import type { RouteParams, Routes } from '@/core/navigation';

/**
 * Shared by the routes that have no screen of their own in this table.
 */
const onItsWay = async () => (await import('@/components/OnItsWay')).OnItsWay;

/** A category opened at a sub-category is a page of its own. */
function categoryPage({ item }: RouteParams['CategoryDetail']): string {
  // The type is tested, not the truth, so sub-category 0 counts: category 12 gives "12 0" with it
  // and "12" without any.
  return typeof item.sub_cat === 'number' ? `${item.id} ${item.sub_cat}` : `${item.id}`;
}

export const browseRoutes: Routes<
  | 'CategoryDetail'
  | 'Search'
  | 'BannerDetail'
  | 'MiniFeed'
  | 'BrandUSP'
  | 'HundredPercentSafe'
  | 'ViewPDFScreen'
  | 'VideoDetail'
  | 'VideoInfromation'
  | 'ProductDetail'
  | 'ImageGallery'
> = {
  CategoryDetail: { load: onItsWay, getId: categoryPage, reloadsToHome: true },
  Search: { load: async () => (await import('./search/Search')).Search, reloadsToHome: true },
  BannerDetail: { load: onItsWay, getId: (params) => params.bannerId, reloadsToHome: true },
  MiniFeed: {
    load: async () => (await import('./feeds/MiniFeed')).MiniFeed,
    getId: (params) => params.feedId,
    reloadsToHome: true,
  },
  BrandUSP: { load: async () => (await import('./stories/BrandUSP')).BrandUSP },
  HundredPercentSafe: {
    load: async () => (await import('./stories/HundredPercentSafe')).HundredPercentSafe,
    options: { animation: 'none' },
  },
  ViewPDFScreen: { load: onItsWay, reloadsToHome: true },
  VideoDetail: {
    load: async () => (await import('./stories/VideoDetail')).VideoDetail,
    options: { animation: 'none' },
    reloadsToHome: true,
  },
  VideoInfromation: {
    load: async () => (await import('./stories/VideoInfromation')).VideoInfromation,
    reloadsToHome: true,
  },
  ProductDetail: {
    load: onItsWay,
    // A missing type counts as 0, so product 7 has the id "7 0" either way. The space keeps 1 with
    // 23 apart from 12 with 3.
    getId: (params) => `${params.prod_id} ${params.itemType ?? 0}`,
    reloadsToHome: true,
  },
  ImageGallery: { load: onItsWay, reloadsToHome: true },
};
