/*
 * Picks the component that plays a media record by its widget_type, and hands it the row's props
 * unchanged.
 */
import type { WidgetProps } from '../host';
import { DynamicBanner } from './DynamicBanner';
import type { MediaRecord } from './heights';
import { VideoCarousel } from './VideoCarousel';
import { VideoImageWgt } from './VideoImageWgt';
import { VideoWgt } from './VideoWgt';

/** What stands below the heading. */
export function Media({ widget, ...row }: WidgetProps<MediaRecord>) {
  switch (widget.widget_type) {
    case 'videos_wd':
      return <VideoWgt {...row} widget={widget} />;
    case 'image_video_wd':
      return <VideoImageWgt {...row} widget={widget} />;
    case 'video_carousal_wd':
      return <VideoCarousel {...row} widget={widget} />;
    // Both dynamic banner kinds end here; DynamicBanner itself tells the inset one from the one
    // that reaches the edges.
    default:
      return <DynamicBanner {...row} widget={widget} />;
  }
}
