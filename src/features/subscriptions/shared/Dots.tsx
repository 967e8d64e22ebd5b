import { DashedLine } from '@/components/marks/DashedLine';
import { Colors } from '@/core/look/Colors';

/** Between the lines of a card. */
export const Dots = () => (
  <DashedLine
    dashLength={1.5}
    dashGap={2}
    dashThickness={1.5}
    dashColor={Colors.greyC4}
    style={{ marginVertical: 5.25 }}
  />
);
