// What a card says about a product below its name, line by line.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getPriceTxt } from '@/core/cart';
import { NEW_BANNER } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { lineOrTwo } from '@/core/look/sizes';
import type { ProductItem } from '@/core/records/product';
import { Icon } from '@/platform/Icon';
import { productTexts } from '../productTexts';

interface OriginProps {
  item: ProductItem;
  /** The card has room for the line that leads to the product's way. */
  isTraced?: boolean;
  /** Without it the line leads nowhere. */
  onPress?: () => void;
  /**
   * An arrow also needs `onPress`; a line that can't be tapped is drawn without it.
   */
  hasArrow?: boolean;
}

/** The way from the field, or at least the place. */
export function Origin({ item, isTraced, onPress, hasArrow }: OriginProps) {
  // Both the card and the product have to allow the traced line. If either doesn't, the plain
  // place is shown, and a product without a place gets no line at all.
  if (!isTraced || !item.show_tracebility) {
    return item.prod_source ? (
      <NoScaleText value={item.prod_source} numberOfLines={lineOrTwo} style={productTexts.small} />
    ) : null;
  }
  // The contents are built once for both wrappers below. The product's own colour comes after
  // `styles.strong`, so it replaces the green there, and the arrow takes the same colour.
  const line = (
    <>
      <Sign id={item.tracebility_icon} />
      <NoScaleText
        value={item.tracebility_text}
        numberOfLines={lineOrTwo}
        style={[styles.strong, { color: item.tracebility_text_color }]}
      />
      {hasArrow && onPress && <Icon name="right" size={12} color={item.tracebility_text_color} />}
    </>
  );
  // Only a line that leads somewhere becomes touchable; otherwise a plain view leaves the touch to
  // whatever lies around it.
  if (!onPress) return <View style={styles.line}>{line}</View>;
  return (
    <Touchable onPress={onPress} hitSlop={8} style={styles.line}>
      {line}
    </Touchable>
  );
}

export function Claim({ item }: { item: ProductItem }) {
  // The text decides: an icon without a text shows nothing, while a text without an icon still
  // makes a line.
  if (!item.hundred_per_txt) return null;
  return (
    <View style={styles.line}>
      <Sign id={item.hundred_per_icon} />
      <NoScaleText value={item.hundred_per_txt} numberOfLines={1} style={styles.strong} />
    </View>
  );
}

/** The price of a kilo, a piece or a litre. */
export function UnitPrice({ item, withStruckPrice }: { item: ProductItem; withStruckPrice?: boolean }) {
  const { selling_price, weight_unit, striked_price } = item;
  // The older price is shown only on request, and a missing one turns into NaN, which fails the
  // comparison.
  const isStruck = withStruckPrice && Number(striked_price) > 0;
  const hasPrice = Number(selling_price) > 0;
  // Either price is enough for a line. A `selling_price` of 40 with the unit "kg" gives the text
  // for 40 followed by "/kg", and without a unit the slash goes too. With neither price, no empty
  // row is left behind.
  if (!isStruck && !hasPrice) return null;
  return (
    <View style={styles.line}>
      {isStruck && <NoScaleText value={getPriceTxt(striked_price)} style={productTexts.struck} />}
      {hasPrice && (
        <NoScaleText
          value={`${getPriceTxt(selling_price)}${weight_unit ? `/${weight_unit}` : ''}`}
          style={productTexts.small}
        />
      )}
    </View>
  );
}

function Sign({ id }: { id?: string }) {
  // Without this check a missing id would be joined to the address as "undefined" and asked for as
  // a picture.
  return id ? <Drawing source={NEW_BANNER + id} style={styles.sign} /> : null;
}

/**
 * The text may shrink and the sign may not, so in a narrow card a long text gives way and the sign
 * keeps its 14 by 14.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, maxWidth: '100%' },
  strong: { flexShrink: 1, ...text('bold', 'xSmall', Colors.cadmiumGreen), lineHeight: 16 },
  sign: { width: 14, height: 14 },
});
