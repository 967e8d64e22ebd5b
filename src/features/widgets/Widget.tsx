// One row of a server-driven feed: finds the view for the record's `widget_type`.
//   <Widget widget={item} index={index} host={host} />
// The views get these three and nothing else (host.ts). Most draw their content into a `WidgetPanel`.
import { type ComponentType, memo } from 'react';
import { Boundary } from '@/components/pages/Boundary';
import { ScreenType } from '@/core/config/AppConstants';
import type { FeedWidget, RecentSearchWidget, UndrawnWidget } from '@/core/records/feed';
import { useAppStore } from '@/store';
import { Banners } from './banners/Banners';
import { NewBanner, SmallImgWgt, SmallWgtCentre } from './banners/ElementCarousels';
import { BigBanner, EndtoEndBanner, InterstingTitle } from './banners/SingleBanners';
import { SmallImgWgtLeft } from './banners/SmallImgWgtLeft';
import { LargeCategories, SmallCategory, SquareCategory } from './carousels/ProductCarousel';
import { FlashDeals } from './deals/FlashDeals';
import { WidgetRow } from './frame/WidgetRow';
import type { WidgetHost, WidgetProps } from './host';
import { MediaWidget } from './media/MediaWidget';
import { MembershipWidget } from './membership/MembershipWidget';
import { CommonCategory } from './products/CommonCategory';
import { Categories } from './tiles/Categories';
import { MixCategories } from './tiles/MixCategories';
import { SpecialCategory } from './tiles/SpecialCategory';
import { Dynamic_3_Element_Widget, SubCategory4, SubCategory6 } from './tiles/TileGrid';

/** The search draws the customer's last searches itself: nobody else has any. */
type Kind = Exclude<FeedWidget, UndrawnWidget | RecentSearchWidget>['widget_type'];
type RecordOf<One extends Kind, Record = FeedWidget> = Record extends { widget_type: infer Kinds }
  ? One extends Kinds
    ? Record
    : never
  : never;

/** Where a kind is drawn: by the home feed alone, by every feed, or also in result lists and listings. */
type Places = readonly WidgetHost['screen'][];
const home: Places = [ScreenType.FEED];
const feeds: Places = [ScreenType.FEED, ScreenType.SEARCH, ScreenType.MINI_FEED];
const everywhere: Places = [...feeds, undefined];

const widgets: { [One in Kind]: [places: Places, view: ComponentType<WidgetProps<RecordOf<One>>>] } = {
  cat_list_wd: [home, Categories],
  cat_prod_wd: [feeds, CommonCategory],
  subscription_wd: [home, CommonCategory],
  square_prod_wd: [feeds, SquareCategory],
  medium_prod_wd: [feeds, SmallCategory],
  large_prod_wd: [feeds, LargeCategories],

  '4_box_wd': [feeds, SpecialCategory],
  '4_mix_wd': [feeds, SubCategory4],
  '6_mix_wd': [feeds, SubCategory6],
  mix_random_wd: [feeds, MixCategories],
  '3_element_dynamic_wd': [feeds, Dynamic_3_Element_Widget],

  banners_list_wd: [home, Banners],
  image_list_wd: [home, InterstingTitle],
  large_img_wd: [feeds, BigBanner],
  end_to_end_banner_wd: [feeds, EndtoEndBanner],
  small_img_wd: [feeds, SmallImgWgt],
  image_carousal_wd: [everywhere, SmallWgtCentre],
  image_carousal_left_wd: [everywhere, SmallImgWgtLeft],
  static_carousal_auto_wd: [everywhere, NewBanner],
  deal_wd: [home, FlashDeals],

  dynamic_banner_wd: [everywhere, MediaWidget],
  dynamic_end_to_end_banner_wd: [everywhere, MediaWidget],
  video_carousal_wd: [feeds, MediaWidget],
  videos_wd: [home, MediaWidget],
  image_video_wd: [home, MediaWidget],

  membership_wd: [home, MembershipWidget],
};

export const Widget = memo(function Widget(props: WidgetProps) {
  const { widget, host } = props;
  const store = useAppStore();
  // The service may know kinds that this version of the app doesn't.
  if (!Object.hasOwn(widgets, widget.widget_type)) return null;
  const [places, view] = widgets[widget.widget_type as Kind];
  if (!places.includes(host.screen)) return null;
  const View = view as ComponentType<WidgetProps>;
  return (
    <Boundary store={store} of={widget}>
      <WidgetRow {...props}>
        <View {...props} />
      </WidgetRow>
    </Boundary>
  );
});
