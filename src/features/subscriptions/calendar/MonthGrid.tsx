// One month at a time, a whole cell for each finger. It always has room for six weeks, so that nothing below it moves.
import { memo, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';
import { addMonths, cellsOf, dayAndMonth, MONTHS, monthOf, WEEK } from './days';

/** `strong` stands out; the others go with it. */
export type Marks = Record<string, 'strong' | 'light'>;

interface MonthGridProps {
  /** A day of the month that shows first. */
  opensAt: string;
  /** Days of the outermost months that the arrows lead to. */
  from: string;
  to?: string;
  /** What can be chosen, both ends counted. */
  earliest?: string;
  latest?: string;
  marks: Marks;
  /** What a mark means, for whoever hears the page. */
  meaning: string;
  /** Must stay the same function, or every day is drawn again. */
  onPick: (day: string) => void;
}

export function MonthGrid({ opensAt, from, to, earliest = '', latest, marks, ...rest }: MonthGridProps) {
  const [month, setMonth] = useState(monthOf(opensAt));
  const cells = useMemo(() => cellsOf(month), [month]);
  const [year, number] = month.split('-');
  return (
    <View>
      <View style={styles.head}>
        <Arrow
          name="left"
          label="Previous month"
          disabled={month <= monthOf(from)}
          onPress={() => setMonth(addMonths(month, -1))}
        />
        <View aria-live="polite">
          <NoScaleText value={`${MONTHS[Number(number) - 1]} ${year}`} style={styles.month} />
        </View>
        <Arrow
          name="right"
          label="Next month"
          disabled={to !== undefined && month >= monthOf(to)}
          onPress={() => setMonth(addMonths(month, 1))}
        />
      </View>
      <View aria-hidden style={styles.row}>
        {WEEK.map((name) => (
          <NoScaleText key={name} value={name} style={styles.weekday} />
        ))}
      </View>
      <View style={[styles.row, styles.days]}>
        {cells.map((day, index) =>
          day ? (
            <Day
              key={day}
              day={day}
              mark={marks[day]}
              isOff={day < earliest || (latest !== undefined && day > latest)}
              {...rest}
            />
          ) : (
            <View key={index} style={styles.cell} />
          ),
        )}
      </View>
    </View>
  );
}

interface DayProps extends Pick<MonthGridProps, 'meaning' | 'onPick'> {
  day: string;
  mark?: Marks[string];
  isOff: boolean;
}

const Day = memo(function Day({ day, mark, isOff, meaning, onPick }: DayProps) {
  return (
    <Touchable
      onPress={() => onPick(day)}
      disabled={isOff}
      accessibilityLabel={mark ? `${dayAndMonth(day)}, ${meaning}` : dayAndMonth(day)}
      style={styles.cell}
    >
      <View style={[styles.circle, mark && styles[mark]]}>
        <NoScaleText
          value={Number(day.slice(8))}
          style={[styles.day, isOff && styles.off, mark === 'strong' && styles.strongDay]}
        />
      </View>
    </Touchable>
  );
});

interface ArrowProps {
  name: 'left' | 'right';
  label: string;
  disabled: boolean;
  onPress: () => void;
}

function Arrow({ name, label, disabled, onPress }: ArrowProps) {
  return (
    <Touchable onPress={onPress} disabled={disabled} accessibilityLabel={label} style={styles.arrow}>
      <View style={styles.arrowCircle}>
        <Icon name={name} size={14} color={disabled ? Colors.pinkishGrey : Colors.black6} />
      </View>
    </Touchable>
  );
}

const CELL_HEIGHT = 40;
// A hair less, or the last day of a week may not fit beside the others.
const SEVENTH = '14.28%';

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  month: { ...text('bold', 'regular'), textTransform: 'uppercase' },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  arrowCircle: {
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.lightskyblue1,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  weekday: {
    width: SEVENTH,
    marginBottom: 4,
    ...text('regular', 13, Colors.warmGreyTwo),
    textAlign: 'center',
  },
  days: { alignContent: 'flex-start', height: 6 * CELL_HEIGHT },
  cell: { width: SEVENTH, height: CELL_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  circle: { width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
  strong: { backgroundColor: Colors.darkSkyBlueTwo },
  // The line tells it from the ground, and from a strong one, without colour.
  light: { borderWidth: 1, borderColor: Colors.darkSkyBlueTwo, backgroundColor: Colors.skyBlueLight2 },
  day: text('regular', 'small'),
  off: { color: Colors.greyishTwo },
  strongDay: { fontFamily: FontFamily.bold, color: Colors.white },
});
