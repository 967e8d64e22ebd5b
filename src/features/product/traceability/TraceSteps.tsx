// A product's way from the field to the door, from top to bottom: what is done stands in colour.
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '@/components/marks/DashedLine';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { IMG } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { TraceStep } from '@/core/records/browse';

/**
 * Steps are drawn in the order given. Of three, the one at index 2 is last and gets no line below
 * it. Keys by index suffice because a step holds no state.
 */
export function TraceSteps({ steps }: { steps: TraceStep[] }) {
  return steps.map((step, index) => <Step key={index} {...step} isLast={index === steps.length - 1} />);
}

/**
 * Each step goes by its own `is_active` and never looks at its neighbours: the line below a done
 * step is green even if the next one is still to come.
 */
function Step(step: TraceStep & { isLast: boolean }) {
  const { title, timings, is_active, active_image, inactive_image, isLast } = step;
  // Colours the title and the timings alike. A done step brings its colour with the data; the
  // others share one grey.
  const color = is_active ? step.color : Colors.darkGrey2;
  // The middle column stretches to the height of the row, and the line fills what the dot leaves:
  // at the minimum of 66 that is 66 - 18 = 48. Longer texts make the line longer, and as rows
  // follow without a gap, it reaches the next dot.
  return (
    <View style={styles.step}>
      <Drawing source={IMG + (is_active ? active_image : inactive_image)} style={styles.picture} />
      <View style={styles.way}>
        <View style={[styles.dot, is_active ? styles.done : null]} />
        {!isLast && (
          <DashedLine
            axis="vertical"
            dashLength={1.5}
            dashThickness={1.5}
            dashColor={is_active ? Colors.frogGreen : 'rgba(125, 125, 125, 1)'}
            style={styles.line}
          />
        )}
      </View>
      <View style={styles.texts}>
        <NoScaleText value={title} style={[styles.title, { color }]} />
        {timings ? (
          <View style={[styles.chip, { backgroundColor: is_active ? step.bg_color : Colors.whiteSixx }]}>
            <NoScaleText value={timings} style={[styles.time, { color }]} />
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * Shared by the dot and its column, so the dot stays round and fills the column's width.
 */
const DOT = 18;

const styles = StyleSheet.create({
  step: { flexDirection: 'row', minHeight: 66, gap: 12 },
  picture: { width: 40, height: 40, marginTop: -10 },
  way: { width: DOT, alignItems: 'center' },
  dot: {
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    borderWidth: 3,
    borderColor: Colors.white,
    backgroundColor: Colors.darkGrey2,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
  },
  done: { backgroundColor: Colors.frogGreen },
  line: { flex: 1 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  title: text('bold', 'regular'),
  chip: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10 },
  time: text('regular', 'small'),
});
