// When, how and in which bag the next order comes.
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DottedRule } from '@/components/marks/DottedRule';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { IMG } from '@/core/config/AppUrls';
import { ORDER_SUCCESS_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { OrderHistoryPage } from '@/core/records/order';

/**
 * The whole page of the history is handed in, as the title, the picture and the rows are spread
 * over its fields.
 */
interface PreferenceHeaderProps {
  data: OrderHistoryPage;
  editText: string;
  onEdit: () => void;
}

/**
 * Stands above the orders, and Orders draws it only when preference_data is there. It keeps no
 * state: a tap on the button just calls onEdit, and the page reports it and opens the window.
 */
export function PreferenceHeader({ data, editText, onEdit }: PreferenceHeaderProps) {
  const { slot_preference_data: slot, preference_data: delivery, bag_preference_data: bag } = data;
  // The slot has its heading under text, so it is copied into the shape of the other two. A part
  // that is undefined is dropped and the rest keep their order: without a bag, the slot and the
  // delivery remain as two rows.
  const rows = [slot && { ...slot, heading: slot.text }, delivery, bag].filter((row) => row !== undefined);
  // Every row brings the dotted rule above it, so there is one below the title and none after the
  // last row. The place serves as key, which is enough because the rows hold no state.
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <NoScaleText value={data.delivery_preference_header} style={styles.title} />
        {data.new_pref_image ? <Drawing source={IMG + data.new_pref_image} style={styles.news} /> : null}
        <Touchable
          accessibilityLabel={`${editText}: ${data.delivery_preference_header ?? ''}`}
          hitSlop={10}
          onPress={onEdit}
          style={styles.edit}
        >
          <NoScaleText value={editText} style={styles.editText} />
        </Touchable>
      </View>
      {rows.map(({ icon, heading, description }, index) => (
        <Fragment key={index}>
          <DottedRule />
          <View style={styles.row}>
            <Drawing source={ORDER_SUCCESS_URL + icon} style={styles.icon} />
            <View style={styles.texts}>
              <NoScaleText value={heading} style={styles.heading} />
              <NoScaleText value={description} style={styles.description} />
            </View>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * A long title shrinks and wraps, so it doesn't push the button out of the card. The automatic
 * margin keeps the button at the right, with or without the small picture. It is 26 high, and its
 * hitSlop of 10 above and below makes 46 for the finger.
 */
const styles = StyleSheet.create({
  card: { gap: 10, marginVertical: 8, padding: 16, backgroundColor: Colors.white },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1, ...text('bold', 'medium') },
  news: { width: 43, height: 14 },
  edit: {
    marginLeft: 'auto',
    height: 26,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 13,
    borderColor: Colors.cadmiumGreen,
    justifyContent: 'center',
  },
  editText: text('medium', 'small', Colors.cadmiumGreen),
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 20, height: 20 },
  texts: { flex: 1, gap: 2 },
  heading: text('medium', 'regular'),
  description: text('regular', 'small', Colors.greyishBrownFive),
});
