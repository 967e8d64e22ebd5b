// The widgets of the server-driven feeds. A list draws `<Widget widget={…} index={…} host={…} />` for each record;
// `WidgetHost` tells what the list gives in return for taps.
export { bannerClicked, setBannerClicked } from './banners/bannerClicked';
export { FeedPlaceholder } from './frame/FeedPlaceholder';
export type { WidgetHost, WidgetProps } from './host';
export { CategoryItem } from './products/CategoryItem';
export { CommonCategory } from './products/CommonCategory';
export { CategoryGrid } from './tiles/Categories';
export { createVisibleRows, type VisibleRows } from './visibleRows';
export { Widget } from './Widget';
