// The heading of a widget: one or two lines of text, or a picture as wide as the screen.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { HeaderType } from '@/core/config/AppConstants';
import { NEW_BANNER } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import type { BannerElement } from '@/core/records/feed';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import { useAppStore } from '@/store';
import type { WidgetProps } from '../host';
import { seeMoreOfHeading } from './taps';

export interface CategoryWidgetHeaderProps extends WidgetProps {
  /** Where See More leads: "category", "banner", or "" for whatever `btnClick` does. */
  action?: string;
  /**
   * Gets the widget's `banner_info` when the action is "banner". Other actions than the two named
   * above never call it.
   */
  btnClick?: (banner?: BannerElement) => void;
  /** Some kinds of widgets keep to the app's colours, or never have more to see. */
  hasOwnColors?: boolean;
  /**
   * Both this and the widget's own `show_see_more` must agree before anything can be tapped.
   */
  hasSeeMore?: boolean;
}

/**
 * Draws the heading that `title_type` asks for. The whole `props` go on to `seeMoreOfHeading`,
 * which takes the widget, its index and the host from them to report the tap.
 */
export function CategoryWidgetHeader(props: CategoryWidgetHeaderProps) {
  const { widget, action, btnClick, hasOwnColors = true, hasSeeMore = true } = props;
  const { title_type, title = '', sub_title } = widget;
  const store = useAppStore();
  // Stays undefined when there is nothing more to see, and both kinds of heading use that as the
  // sign to leave out the touchable.
  const seeMore =
    hasSeeMore && widget.show_see_more ? () => seeMoreOfHeading(store, props, action, btnClick) : undefined;

  switch (title_type) {
    case HeaderType.Large_Visual_Heading:
    case HeaderType.Small_Visual_Heading: {
      const { title_width, title_height } = widget;
      const usual = title_type === HeaderType.Large_Visual_Heading ? 2.67857 : 9.375;
      // The feed's own size wins, but only if both numbers are there and not 0, which also keeps a
      // zero height out of the division. Otherwise the usual ratio holds the room: on a screen 375
      // wide, 375 / 2.67857 gives a large heading about 140 high, and 375 / 9.375 a small one 40
      // high.
      const aspectRatio = title_width && title_height ? title_width / title_height : usual;
      const picture = (
        <Picture source={NEW_BANNER + title} fit="contain" style={{ width: screenWidth, aspectRatio }} />
      );
      if (!seeMore) return picture;
      return (
        <Touchable onPress={seeMore} accessibilityLabel="See More">
          {picture}
        </Touchable>
      );
    }

    case HeaderType.Textual_Heading:
    case HeaderType.Textual_Heading_With_Subtitle: {
      // Without own colours both values are undefined, so the background is left out and the text
      // falls back to the app's black.
      const { title_background_color, title_text_color } = hasOwnColors ? widget : {};
      // One colour for the title, the words See More and the arrow, so that they can't drift
      // apart. An empty string from the feed falls back too, which `??` would let through.
      const color = title_text_color || Colors.black6;
      return (
        <View style={[styles.heading, { backgroundColor: title_background_color || undefined }]}>
          <View style={styles.texts}>
            <NoScaleText
              role="heading"
              aria-level={2}
              value={title}
              numberOfLines={1}
              style={[styles.title, { color }]}
            />
            {title_type === HeaderType.Textual_Heading_With_Subtitle && (
              <NoScaleText value={sub_title} style={styles.subTitle} />
            )}
          </View>
          {seeMore && (
            <Touchable onPress={seeMore} accessibilityLabel={`See More: ${title}`} style={styles.seeMore}>
              <NoScaleText value="See More" style={[styles.seeMoreText, { color }]} />
              <Icon name="right" size={16} color={color} />
            </Touchable>
          )}
        </View>
      );
    }

    // A widget with a missing or unknown `title_type` simply has no heading.
    default:
      return null;
  }
}

/**
 * The texts leave 120 free: 32 for the padding at both sides and 88 for See More. The negative
 * margins of `seeMore` cancel its padding exactly, so change them in pairs, or the row grows or
 * shifts.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  texts: { maxWidth: screenWidth - 120 },
  title: { ...text('bold', 'medium'), lineHeight: 18.75 },
  subTitle: { marginTop: 2, ...text('regular', 'small', Colors.grey), lineHeight: 14.06 },
  // Larger than it looks, for thumbs.
  seeMore: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: -25,
    marginHorizontal: -15,
    padding: 25,
    paddingHorizontal: 15,
  },
  seeMoreText: text('regular', 'small'),
});
