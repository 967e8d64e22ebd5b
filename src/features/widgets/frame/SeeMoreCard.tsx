// Ends a row of products with the way to the rest of them.
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { ProductCarouselWidget, ProductRowWidget, ProductStripWidget } from '@/core/records/feed';
import { Icon } from '@/platform/Icon';
import { useAppStore } from '@/store';
import type { WidgetProps } from '../host';
import { seeMoreOfRow } from './taps';

type RowOfProducts = ProductRowWidget | ProductCarouselWidget | ProductStripWidget;

/**
 * The widget, index and host come from `WidgetProps`, narrowed to the records of rows of products.
 */
interface SeeMoreCardProps extends WidgetProps<RowOfProducts> {
  text: 'See more' | 'See More';
  height: number;
  radius?: number;
}

/**
 * What is left in `row` after the looks are taken out is just what `seeMoreOfRow` needs. In here
 * `text` is the label and hides the font helper of the same name, which the styles outside still
 * use.
 */
export function SeeMoreCard({ text, height, radius = 14, ...row }: SeeMoreCardProps) {
  const store = useAppStore();
  // A record without `data` or `info` gives an undefined action: the tap is still reported, but
  // opens nothing.
  return (
    <Touchable
      onPress={() => seeMoreOfRow(store, row, row.widget.data?.info?.action)}
      testID="CategorySeeMoreTouchable"
      style={[styles.card, { height, borderRadius: radius }]}
    >
      <Icon name="forward" size={24} color={Colors.white} />
      <NoScaleText value={text} style={styles.text} />
    </Touchable>
  );
}

/**
 * Height and corners are missing here because they come from the props; only the width is fixed.
 */
const styles = StyleSheet.create({
  card: {
    width: 80,
    gap: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.lightGrey3,
  },
  text: text('regular', 'regular', Colors.white),
});
