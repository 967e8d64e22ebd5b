// The free items that were earned and aren't in the cart, above its lines.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { lineKey } from '@/core/cart';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { ReferredItem } from '@/core/records/cart';
import { useWatched } from '@/core/state/watched';
import { Picture } from '@/platform/Picture';
import { selectIsCartLocked, useAppSelector } from '@/store';
import type { CartVisit } from '../visit/CartVisit';
import { referralItemAdd } from '../visit/referral';
import { Expiry } from './Expiry';
import { FreePrice } from './FreePrice';

/**
 * Follows `apiData` of the visit, so the cards change with each new cart. The block only draws and
 * passes taps on: adding is left to `referralItemAdd`, which gets the visit and the tapped item.
 */
export function ReferralBlock({ visit }: { visit: CartVisit }) {
  const cart = useWatched(visit.state, ({ apiData }) => apiData);
  // Covers a cart that hasn't come, one without the list and one with an empty list, so that no
  // heading stands above nothing.
  if (!cart?.referred_items?.length) return null;
  // Only an explicit `false` locks. If the field is missing, the items count as unlocked: they are
  // drawn in colour and the text about unlocking is left out.
  const isLocked = cart.referral_items_unlocked === false;
  return (
    <View style={styles.block}>
      <NoScaleText value={cart.referral_gift_header} style={styles.heading} />
      {isLocked && <NoScaleText value={cart.referral_gift_unlock_text} style={styles.unlock} />}
      {cart.referred_items.map((item) => (
        <ReferredItemCard
          key={lineKey(item)}
          item={item}
          clockIcon={cart.clock_icon}
          isLocked={isLocked}
          onAdd={() => referralItemAdd(visit, item)}
        />
      ))}
    </View>
  );
}

interface ReferredItemCardProps {
  item: ReferredItem;
  clockIcon?: string;
  /** Drawn grey. The service decides whether it can be had. */
  isLocked: boolean;
  /**
   * Called for a locked item as well, since the lock changes only the look.
   */
  onAdd: () => void;
}

/**
 * One card: picture, texts and Add button in a row, with the expiry strip below if the item has a
 * date. In each pair of styles the locked one stands second, because the later style wins.
 */
function ReferredItemCard({ item, clockIcon, isLocked, onAdd }: ReferredItemCardProps) {
  // Read from the store, not from the visit, and shared by the cards: while it is true, Add is off
  // on all of them. It has nothing to do with `isLocked`, which never disables the button.
  const isChecking = useAppSelector(selectIsCartLocked);
  return (
    <View style={[styles.card, isLocked && styles.lockedCard]}>
      <View style={styles.item}>
        <Picture
          source={SMALL_IMAGE_URL + item.small_image_id}
          style={[styles.picture, isLocked && styles.faded]}
        />
        <View style={styles.about}>
          <NoScaleText value={item.name} numberOfLines={2} style={styles.name} />
          <NoScaleText value={item.pack_qt} numberOfLines={1} style={styles.pack} />
          <FreePrice usual={item.strike_through_price} isGrey={isLocked} />
        </View>
        <Touchable
          onPress={onAdd}
          disabled={isChecking}
          hitSlop={8}
          accessibilityLabel={`Add ${item.name}`}
          style={[styles.add, isLocked && styles.lockedAdd]}
        >
          <NoScaleText value="Add" style={[styles.addText, isLocked && styles.greyText]} />
        </Touchable>
      </View>
      {item.referral_expiry_date ? (
        <Expiry
          value={item.referral_expiry_date}
          clockIcon={clockIcon}
          isGrey={isLocked}
          style={styles.expiry}
        />
      ) : null}
    </View>
  );
}

/**
 * The card clips its content, so the square strip at its end follows the rounded corners. The
 * strip's side padding of 12 equals that of the row above, which puts the clock in line with the
 * picture.
 */
const styles = StyleSheet.create({
  block: { gap: 10, marginBottom: 8, padding: 16, backgroundColor: Colors.white },
  heading: text('bold', 'medium'),
  unlock: { marginTop: -4, marginLeft: 8, ...paragraph('regular', 'small', Colors.bloodRed) },
  card: {
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.cadmiumGreen,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
  lockedCard: { borderColor: Colors.greyborder1, backgroundColor: Colors.whiteThree },
  item: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  picture: { width: 60, height: 60, borderRadius: 8 },
  faded: { opacity: 0.5 },
  about: { flex: 1, gap: 2 },
  name: { ...text('medium', 'regular'), lineHeight: 18 },
  pack: paragraph('regular', 'small', Colors.warmGrey),
  add: {
    width: 75,
    height: 32,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.frogGreen,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  lockedAdd: { borderColor: Colors.pinkishGrey },
  addText: text('bold', 'regular', Colors.frogGreen),
  greyText: { color: Colors.warmGrey },
  expiry: { paddingHorizontal: 12 },
});
