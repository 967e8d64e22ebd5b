// Below an order that has come: rating its products, and saying what was wrong.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { ORDER_SUCCESS_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { OrderCardProps } from './OrderCard';

/**
 * OrderCard draws this when the order has no delivery strip. It comes out as nothing, as one or
 * two links, or with a note about the complaint below the links, depending on the flags of the
 * order.
 */
export function CardLinks({ order, index, texts, open }: OrderCardProps) {
  // Only the number 1 allows rating; a missing value or true doesn't.
  const mayRate = order.show_items_rated === 1;
  if (!mayRate && !order.is_issue_visible) return null;

  // Anything other than 0 counts as rated, a missing value too.
  const isRated = order.items_rated !== 0;
  // The pictures decide between one and several: two give "Rate Items", while one, or no list at
  // all, gives "Rate Item". The texts from the store go first, and an empty one falls back to the
  // English words.
  const rating = isRated
    ? texts.rated || 'Rated'
    : order.item_images?.length > 1
      ? texts.rate_items || 'Rate Items'
      : texts.rate_item || 'Rate Item';
  // Either permission is enough for the link. With neither, the complaint text stands in its
  // place, so the two are never shown together.
  const mayComplain = order.can_raise_issue || order.can_raise_order_issue;
  return (
    <View style={styles.place}>
      <View style={styles.links}>
        {mayRate && (
          <Link
            icon={order.rate_item_icon}
            text={rating}
            onPress={isRated ? undefined : () => open(order, index, 'rating')}
          />
        )}
        {order.is_issue_visible && mayComplain && (
          <Link
            icon={order.raise_issue_icon}
            text={texts.raise_issue || 'Raise an issue'}
            onPress={() => open(order, index, 'issue')}
          />
        )}
      </View>
      {order.is_issue_visible && !mayComplain && (
        <View style={[styles.link, styles.note]}>
          <Sign icon={order.complaint_icon} />
          <NoScaleText value={order.complaint_text} style={styles.complaint} />
        </View>
      )}
    </View>
  );
}

interface LinkProps {
  icon?: string;
  text: string;
  /** Without it, a tap here doesn't open the card either. */
  onPress?: () => void;
}

/**
 * Without onPress the word keeps its place and height and is marked as disabled, as "Rated" is.
 */
const Link = ({ icon, text, onPress }: LinkProps) => (
  <Touchable onPress={onPress} aria-disabled={!onPress} style={[styles.link, styles.tall]}>
    <Sign icon={icon} />
    <NoScaleText value={text} style={styles.text} />
  </Touchable>
);

/**
 * The icon is only the end of an address. Without one nothing is drawn, so the bare base address
 * is never asked for.
 */
const Sign = ({ icon }: { icon?: string }) =>
  icon ? <Drawing source={ORDER_SUCCESS_URL + icon} style={styles.sign} /> : null;

const styles = StyleSheet.create({
  place: { marginHorizontal: 16, paddingBottom: 4, borderTopWidth: 1, borderColor: Colors.whiteSeven },
  links: { flexDirection: 'row', justifyContent: 'space-between' },
  link: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  tall: { height: 44 },
  sign: { width: 16, height: 16 },
  text: text('bold', 'regular', Colors.cadmiumGreen),
  note: { paddingVertical: 8 },
  complaint: { flex: 1, ...text('regular', 'small', Colors.warmGreyTwo) },
});
