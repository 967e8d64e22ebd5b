// How high each kind is below its heading. The widgets keep to it whatever becomes of their media.
import { MEDIA_TYPE } from '@/core/config/AppConstants';
import { screenWidth, VIDEO_WGT_ASPECT_RATIO, VIDEO_WGT_WIDTH } from '@/core/look/sizes';
import type {
  ElementWidget,
  ProductStripWidget,
  ProductVideoWidget,
  WidgetElement,
  WidgetSettings,
} from '@/core/records/feed';

/** What the widgets of this folder are drawn from. */
export type MediaRecord = ElementWidget | ProductVideoWidget | ProductStripWidget;

/** Of what doesn't reach the edges of the screen. */
export const INSET_WIDTH = screenWidth - 32;

/** A product's video, with its price and button below. */
export const tileHeight = (width: number) => width / VIDEO_WGT_ASPECT_RATIO + 84;
/** The narrow cards. */
export const CARD_WIDTH = 120;
export const CARD_HEIGHT = 282;
const DOTS_HEIGHT = 20;

export function heightOf(widget: MediaRecord): number {
  switch (widget.widget_type) {
    case 'dynamic_banner_wd':
    case 'dynamic_end_to_end_banner_wd': {
      const isInset = widget.widget_type === 'dynamic_banner_wd';
      return hasMedium(widget.data?.items?.[0])
        ? mediaHeight(widget, isInset ? INSET_WIDTH : screenWidth)
        : 0;
    }
    case 'video_carousal_wd': {
      const slides = widget.data?.items?.length ?? 0;
      return slides && mediaHeight(widget, INSET_WIDTH) + (slides > 1 ? DOTS_HEIGHT : 0);
    }
    case 'videos_wd': {
      if (widget.data?.items?.length) return tileHeight(VIDEO_WGT_WIDTH);
      const { video_banner_image_id, video_banner_image_aspectRatio } = widget.data?.info ?? {};
      return video_banner_image_id ? INSET_WIDTH / (video_banner_image_aspectRatio || 2) : 0;
    }
    case 'image_video_wd':
      return widget.data?.items?.length ? CARD_HEIGHT : 0;
    default:
      return 0;
  }
}

export function mediaHeight({ content_width, content_height }: WidgetSettings, width: number): number {
  return (width * (Number(content_height) || 1)) / (Number(content_width) || 1);
}

const hasMedium = (element?: WidgetElement) =>
  Object.values(MEDIA_TYPE).some((type) => type === element?.media_type);
