import type { RouteParams, Routes } from '@/core/navigation';

/** A category opened at a sub-category is a page of its own. Links bring its number as text. */
function categoryPage({ item }: RouteParams['CategoryDetail']): string {
  const { id, sub_cat } = item;
  return sub_cat && typeof sub_cat !== 'object' ? `${id} ${sub_cat}` : `${id}`;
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
  CategoryDetail: {
    load: async () => (await import('./listing/CategoryDetail')).CategoryDetail,
    getId: categoryPage,
    reloadsToHome: true,
  },
  Search: { load: async () => (await import('./search/Search')).Search, reloadsToHome: true },
  BannerDetail: {
    load: async () => (await import('./listing/BannerDetail')).BannerDetail,
    getId: (params) => params.bannerId,
    reloadsToHome: true,
  },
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
  ViewPDFScreen: {
    load: async () => (await import('./productPage/ReportViewer')).ReportViewer,
    reloadsToHome: true,
  },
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
    load: async () => (await import('./productPage/ProductDetail')).ProductDetail,
    getId: (params) => `${params.prod_id} ${params.itemType ?? 0}`,
    reloadsToHome: true,
  },
  ImageGallery: {
    load: async () => (await import('./productPage/ImageGallery')).ImageGallery,
    reloadsToHome: true,
  },
};
