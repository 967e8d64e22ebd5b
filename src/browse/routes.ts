import type { RouteParams, Routes } from '@/core/navigation';

const onItsWay = async () => (await import('@/components/OnItsWay')).OnItsWay;

/** A category opened at a sub-category is a page of its own. */
function categoryPage({ item }: RouteParams['CategoryDetail']): string {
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
  Search: { load: onItsWay },
  BannerDetail: { load: onItsWay, getId: (params) => params.bannerId, reloadsToHome: true },
  MiniFeed: { load: onItsWay, getId: (params) => params.feedId, reloadsToHome: true },
  BrandUSP: { load: onItsWay },
  HundredPercentSafe: { load: onItsWay, options: { animation: 'none' } },
  ViewPDFScreen: { load: onItsWay, reloadsToHome: true },
  VideoDetail: { load: onItsWay, options: { animation: 'none' }, reloadsToHome: true },
  VideoInfromation: { load: onItsWay, reloadsToHome: true },
  ProductDetail: {
    load: onItsWay,
    getId: (params) => `${params.prod_id} ${params.itemType ?? 0}`,
    reloadsToHome: true,
  },
  ImageGallery: { load: onItsWay, reloadsToHome: true },
};
