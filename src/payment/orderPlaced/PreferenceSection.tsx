// How the customer wants things delivered.
import { ScrollView, StyleSheet, View } from 'react-native';
import { HtmlComponent } from '@/components/HtmlComponent';
import { NoScaleText } from '@/components/NoScaleText';
import { IMG } from '@/core/AppUrls';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';
import type { OrderSuccessPreferences } from '@/core/records/order';
import { Picture } from '@/platform/Picture';

/**
 * A heading, a sideways list of chips and, if the service sent one, a note about an update. All
 * texts and picture names come from the record; the names are joined to the common image address.
 */
export function PreferenceSection({ rateData }: { rateData: OrderSuccessPreferences }) {
  const { preference_updated_text, preference_updated_icon, preference_updated_color } = rateData;
  // The chips are keyed by their text, so two preferences in one list must not read the same. A
  // missing list leaves the row empty. The note hangs on its text: without it neither its icon nor
  // the badge is drawn, even when the flag for a new preference is set. With it, each of the two
  // still has its own condition.
  return (
    <View style={styles.section}>
      <NoScaleText value={rateData.consumer_preferences_heading} style={styles.heading} />
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.list}
      >
        {rateData.consumer_preferences_data?.map(({ icon, text }) => (
          <View key={text} style={styles.chip}>
            <Picture source={IMG + icon} fit="contain" placeholder={false} style={styles.icon} />
            <NoScaleText value={text} style={styles.text} />
          </View>
        ))}
      </ScrollView>
      {preference_updated_text ? (
        <View style={styles.note}>
          {preference_updated_icon ? (
            <Picture
              source={IMG + preference_updated_icon}
              fit="contain"
              placeholder={false}
              style={styles.sign}
            />
          ) : null}
          <HtmlComponent
            data={preference_updated_text}
            textColor={preference_updated_color}
            fontSize={FontSize.small}
          />
          {rateData.new_preference_flag ? (
            <Picture
              source={IMG + rateData.new_preference_image}
              fit="contain"
              placeholder={false}
              style={styles.badge}
            />
          ) : null}
        </View>
      ) : null}
    </View>
  );
}

/**
 * The chip's radius of 17 is half its height of 34, which makes the ends round; change them
 * together. The height is fixed, so a chip grows sideways with its text, and the list scrolls once
 * the chips are wider than the screen.
 */
const styles = StyleSheet.create({
  section: { gap: 12 },
  heading: { fontFamily: FontFamily.bold, fontSize: FontSize.regular, color: Colors.black6 },
  list: { gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 34,
    paddingHorizontal: 12,
    borderRadius: 17,
    backgroundColor: Colors.greenBackground,
  },
  icon: { width: 18, height: 18 },
  text: { fontFamily: FontFamily.regular, fontSize: FontSize.small, color: Colors.black6 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  sign: { width: 14, height: 14 },
  badge: { width: 43, height: 14 },
});
