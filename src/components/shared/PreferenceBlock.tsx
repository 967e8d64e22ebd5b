// How the order is handed over: the bell, the door, the bag.
import { ScrollView, StyleSheet, View } from 'react-native';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { IMG } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { FontSize, text } from '@/core/look/Fonts';
import type { DeliveryPreferenceData } from '@/core/records/cart';
import { Picture } from '@/platform/Picture';
import { Touchable } from '../buttons/Touchable';
import { SkeltonComponent } from '../pages/SkeltonComponent';

interface PreferenceBlockProps {
  /**
   * The icons in it are paths that need `IMG` in front. Heading, strip and news are drawn from
   * what is there, each part by its own condition.
   */
  data: DeliveryPreferenceData;
  /** They have been changed, and the new ones are on their way. */
  isLoading: boolean;
  /**
   * Called from two places: the sign beside the heading and the whole news line.
   * `preference_edit_show` rules the sign only, so the news line leads to the same editing when
   * the sign is hidden.
   */
  onEdit: () => void;
}

export function PreferenceBlock({ data, isLoading, onEdit }: PreferenceBlockProps) {
  // The empty list stands in for a missing one only, not for null. With no preferences the strip
  // is left out altogether, so the block's `gap` doesn't leave an empty band.
  const { consumer_preferences_data: preferences = [], preference_updated_text: news } = data;
  // Comes before anything of `data` is drawn, so the old preferences are not seen while the new
  // ones are on their way. The grey bar replaces the heading as well, and the block is then 97
  // high: 69 and twice the padding of 14.
  if (isLoading) {
    return (
      <View style={styles.block}>
        <SkeltonComponent height={69} style={styles.loader} />
      </View>
    );
  }
  // The strip is keyed by index, as an entry is read for its icon and text only and keeps no
  // state. Inside that callback `text` is the entry's own text and hides the imported style helper
  // of the same name, which can't be called there.
  return (
    <View style={styles.block}>
      <View style={styles.top}>
        <NoScaleText value={data.consumer_preferences_heading} style={styles.heading} />
        {data.preference_edit_show ? (
          <Touchable accessibilityLabel="Change delivery preferences" onPress={onEdit} style={styles.edit}>
            <Picture source={IMG + data.preference_edit_icon} placeholder={false} style={styles.icon} />
          </Touchable>
        ) : null}
      </View>
      {preferences.length > 0 && (
        <ScrollView
          horizontal
          bounces={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          {preferences.map(({ icon, text }, index) => (
            <View key={index} style={styles.preference}>
              <Picture source={IMG + icon} placeholder={false} style={styles.icon} />
              <NoScaleText value={text} style={styles.text} />
            </View>
          ))}
        </ScrollView>
      )}
      {news ? (
        <Touchable onPress={onEdit} hitSlop={{ top: 20, bottom: 20 }} style={styles.news}>
          {data.preference_updated_icon ? (
            <Picture
              source={IMG + data.preference_updated_icon}
              placeholder={false}
              style={styles.newsIcon}
            />
          ) : null}
          <HtmlComponent data={news} textColor={data.preference_updated_color} fontSize={FontSize.small} />
          {data.new_preference_flag ? (
            <Picture source={IMG + data.new_preference_image} placeholder={false} style={styles.newPicture} />
          ) : null}
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * The edit sign is 18 high and gets 13 of padding above and below, 44 to tap; the margins of -13
 * take those 26 back, so the row counts it as 18. A preference is a capsule, its radius of 17
 * being half of 34. The automatic left margin of `newPicture` pushes it to the right end of the
 * news line.
 */
const styles = StyleSheet.create({
  block: { gap: 10, marginTop: 8, paddingVertical: 14, backgroundColor: Colors.white },
  loader: { marginHorizontal: 16, borderRadius: 12 },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingLeft: 16 },
  heading: { flex: 1, ...text('bold', 'regular') },
  // Wide enough for a finger, without moving the heading.
  edit: { marginVertical: -13, paddingHorizontal: 16, paddingVertical: 13 },
  strip: { gap: 8, paddingHorizontal: 16 },
  preference: {
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 17,
    backgroundColor: Colors.whiteNine,
  },
  icon: { width: 18, height: 18 },
  text: text('regular', 'small'),
  news: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 16 },
  newsIcon: { width: 14, height: 14 },
  newPicture: { width: 43, height: 14, marginLeft: 'auto' },
});
