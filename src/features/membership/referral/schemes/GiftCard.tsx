// A gift to choose, like a ticket: what it is, and on how many orders it comes free.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DashedLine } from '@/components/marks/DashedLine';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { REFER_AND_EARN } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { isNarrow } from '@/core/look/sizes';
import type { ReferralSchemeProduct } from '@/core/records/referral';
import { Icon } from '@/platform/Icon';

interface GiftCardProps {
  gift: ReferralSchemeProduct;
  /**
   * Decided by the parent, which compares gifts; the card itself remembers nothing.
   */
  isSelected: boolean;
  /**
   * Called for a tap on the gift that is already selected too; only a gift that is out of stock is
   * disabled.
   */
  onPress: () => void;
}

/**
 * One option of the radio group in ProductType. A tap goes up through onPress, and the new choice
 * comes back as isSelected.
 */
export function GiftCard({ gift, isSelected, onPress }: GiftCardProps) {
  // A missing flag counts as in stock.
  const isOut = Boolean(gift.not_in_stock);
  // A gift can be selected and yet out of stock. It then gets none of the chosen look: grey text
  // and a faded card win over the green.
  const isChosen = isSelected && !isOut;
  const tone = isOut ? styles.grey : styles.green;
  // One border colour for the card, both notches, the dashed line and the chip, so that the whole
  // outline of the ticket changes together.
  const edge = { borderColor: isChosen ? Colors.frogGreen : Colors.greyborder1 };
  // Three parts in a row: the product on the left, the seam, and the count of orders on the right.
  // When the gift is out of stock, the pill takes the place of the expiry and the chip is left
  // out, so nothing on the card offers a choice. The label for screen readers gathers the name and
  // the count, which are otherwise spread over several texts.
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      accessibilityLabel={`${gift.prod_name}, free on ${gift.order_count} orders`}
      disabled={isOut}
      onPress={onPress}
      style={[styles.card, edge, isChosen && styles.chosen, isOut && styles.out]}
    >
      <View style={styles.left}>
        <View style={styles.product}>
          <Drawing source={SMALL_IMAGE_URL + gift.prod_image} style={styles.picture} />
          <View style={styles.words}>
            <NoScaleText numberOfLines={2} value={gift.prod_name} style={[styles.name, tone]} />
            <NoScaleText numberOfLines={2} value={gift.pack_qt} style={styles.small} />
            <View style={styles.prices}>
              <NoScaleText value={gift.selling_price} style={[styles.price, tone]} />
              <NoScaleText value={gift.strike_through_price} style={[styles.small, styles.struck]} />
            </View>
          </View>
        </View>
        {isOut ? (
          <NoScaleText value="Out of stock" style={styles.pill} />
        ) : (
          <View style={styles.expiry}>
            <Drawing source={REFER_AND_EARN + gift.expiry_image} style={styles.clock} />
            <NoScaleText numberOfLines={1} value={gift.expiry_text} style={styles.expiryText} />
          </View>
        )}
      </View>
      <View style={styles.seam}>
        <View style={[styles.notch, styles.upper, edge]} />
        <DashedLine
          axis="vertical"
          dashLength={4}
          dashGap={4}
          dashThickness={1}
          dashColor={edge.borderColor}
          style={styles.perforation}
        />
        <View style={[styles.notch, styles.lower, edge]} />
      </View>
      <View style={styles.right}>
        <View style={styles.count}>
          <View>
            <NoScaleText value="FREE" style={[styles.free, tone]} />
            <NoScaleText value="on next" style={styles.small} />
          </View>
          <NoScaleText value={gift.order_count} style={[styles.number, tone]} />
        </View>
        <NoScaleText value="Orders" style={[styles.free, tone]} />
        {!isOut && (
          <View style={[styles.chip, edge, isChosen && styles.chosenChip]}>
            <Icon name={isChosen ? 'checkFilled' : 'plus'} size={14} color={Colors.cadmiumGreen} />
            <NoScaleText value={isChosen ? 'Selected' : 'Select'} style={styles.chipText} />
          </View>
        )}
      </View>
    </Touchable>
  );
}

/**
 * The width of the seam and the diameter of its two round notches. Radius, offsets and the margins
 * of the dashed line are derived from it, so a change here keeps them in step.
 */
const NOTCH = 16;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    height: 155,
    borderRadius: 12,
    borderWidth: 1,
    overflow: 'hidden',
    backgroundColor: Colors.whiteThree,
  },
  chosen: { backgroundColor: Colors.greenBackGround },
  out: { opacity: 0.7 },
  left: { flex: 64.64, justifyContent: 'space-between', padding: 10, paddingRight: 2 },
  product: { flexDirection: 'row', gap: 8 },
  picture: { width: isNarrow ? 60 : 72, height: 80, borderRadius: 10 },
  words: { flex: 1 },
  name: { minHeight: 34, ...text('bold', 'regular'), lineHeight: 17 },
  green: { color: Colors.cadmiumGreen },
  grey: { color: Colors.greyBlack },
  small: paragraph('regular', 'small', Colors.greyBlack),
  prices: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 4 },
  price: text('bold', 'medium'),
  struck: { textDecorationLine: 'line-through' },
  pill: {
    alignSelf: 'flex-start',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 10,
    overflow: 'hidden',
    ...text('medium', 'small', Colors.white),
    backgroundColor: Colors.greyBlack,
  },
  expiry: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  clock: { width: 14, height: 14 },
  expiryText: { flexShrink: 1, ...text('medium', 'small', Colors.brownishOrange) },
  seam: { width: NOTCH, alignItems: 'center' },
  notch: {
    position: 'absolute',
    width: NOTCH,
    height: NOTCH,
    borderRadius: NOTCH / 2,
    borderWidth: 1,
    backgroundColor: Colors.white,
  },
  upper: { top: -NOTCH / 2 },
  lower: { bottom: -NOTCH / 2 },
  perforation: { flex: 1, marginVertical: NOTCH },
  right: { flex: 35.36, alignItems: 'center', justifyContent: 'center', paddingRight: 6 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  free: paragraph('bold', 'small'),
  number: { ...text('bold', 36), lineHeight: 42 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    alignSelf: 'stretch',
    height: 32,
    marginTop: 10,
    borderRadius: 16,
    borderWidth: 1,
    backgroundColor: Colors.white,
  },
  chosenChip: { backgroundColor: Colors.greenBackGround2 },
  chipText: text('bold', 'small', Colors.cadmiumGreen),
});
