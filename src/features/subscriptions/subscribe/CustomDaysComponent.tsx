// The days of the week for a plan of one's own, each with a box to tick.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import type { SubscriptionDay, WeekDay } from '@/core/records/subscription';
import { Icon } from '@/platform/Icon';

interface CustomDaysComponentProps {
  data?: WeekDay[];
  /**
   * The plan's own entries, one for a chosen day. An entry points to its weekday through its day
   * number, not through its place in the list.
   */
  customSelectedDate: SubscriptionDay[];
  rateBoxClicked: (day: number) => void;
}

/**
 * Keeps no state of its own: a tap only reports the weekday's id, and the tick changes once the
 * caller passes a new customSelectedDate. Without data the row stays empty instead of failing.
 */
export function CustomDaysComponent({
  data = [],
  customSelectedDate,
  rateBoxClicked,
}: CustomDaysComponentProps) {
  return (
    <View style={styles.row}>
      {data.map(({ id, name, day_name }) => {
        // With entries for days 2 and 5, the boxes whose id is 2 or 5 are ticked. The ids in data
        // and the day numbers in the plan must use the same numbering, since the comparison is
        // strict.
        const isTicked = customSelectedDate.some(({ day }) => day === id);
        // The whole cell is the checkbox, so a tap on the name counts as well. The short name is
        // drawn, while day_name is what a screen reader says.
        return (
          <Touchable
            key={id}
            role="checkbox"
            aria-checked={isTicked}
            accessibilityLabel={day_name}
            onPress={() => rateBoxClicked(id)}
            style={styles.day}
          >
            <NoScaleText value={name} style={[styles.name, isTicked && styles.chosen]} />
            <View style={[styles.box, isTicked && styles.ticked]}>
              {isTicked && <Icon name="check" size={14} color={Colors.white} strokeWidth={3} />}
            </View>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: -8 },
  day: { flex: 1, height: 64, alignItems: 'center', justifyContent: 'center', gap: 8 },
  name: text('regular', 'small', Colors.greyishBrownFive),
  chosen: { fontFamily: FontFamily.bold, color: Colors.black6 },
  box: {
    width: 18,
    height: 18,
    borderWidth: 1,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: Colors.greyC4,
    backgroundColor: Colors.whiteNine,
  },
  ticked: { borderColor: Colors.darkSkyBlueTwo, backgroundColor: Colors.darkSkyBlueTwo },
});
