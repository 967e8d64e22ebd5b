// One product of an order: what it cost, what went wrong with it, and how it was.
import { Fragment, memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DottedRule } from '@/components/marks/DottedRule';
import { Drawing } from '@/components/media/Drawing';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { IMG, WIDGET_IMAGES } from '@/core/config/AppUrls';
import { MEMBERSHIP_URL } from '@/core/config/LaterUrls';
import { useAnimation } from '@/core/look/animations';
import { Colors } from '@/core/look/Colors';
import { FontSize, paragraph, text } from '@/core/look/Fonts';
import type { OrderLine } from '@/core/records/order';
import { Icon } from '@/platform/Icon';
import { Lottie } from '@/platform/Lottie';
import { FACE_WIDTH, FaceOption } from '../FaceOption';
import { ComboProduct } from './ComboProduct';
import { quantityOf, totalOf } from './lineTexts';
import type { LineRating } from './OrderVisit';
import { ProductPicture } from './ProductPicture';

interface OrderItemProps {
  item: OrderLine;
  isShortFall: boolean;
  /** Given on this page. */
  rating?: LineRating;
  onPressRating: (product: number, rating: number) => void;
}

/** A face that is tapped draws one line. */
export const OrderItem = memo(function OrderItem({
  item,
  isShortFall,
  rating,
  onPressRating,
}: OrderItemProps) {
  const [isOpen, setOpen] = useState(false);
  const { combo_prods: parts = [] } = item;
  // A pack of several things comes from several farms.
  const isFromOnePlace = !item.is_combo || parts.length === 1;
  const origin = item.tracebility_text || item.source;
  return (
    <View style={styles.place}>
      <View style={styles.row}>
        <ProductPicture
          item={item}
          size={60}
          isFramed={Boolean(item.referral_free_item)}
          signs={[item.safe_img, item.fresh_img]}
        />
        <View style={styles.about}>
          <View style={styles.head}>
            <NoScaleText value={item.prod_name?.trim()} style={styles.name} />
            <Badges item={item} isOpen={isOpen} toggle={() => setOpen(!isOpen)} />
          </View>
          {isFromOnePlace && origin ? (
            <NoScaleText value={origin} style={[styles.small, item.tracebility_text ? styles.farm : null]} />
          ) : null}
          {item.price_pack_qt ? <NoScaleText value={item.price_pack_qt} style={styles.small} /> : null}
          <View style={[styles.foot, !item.price_pack_qt && styles.lower]}>
            <NoScaleText value={quantityOf(item)} style={styles.quantity} />
            <Price item={item} />
          </View>
          {isShortFall && item.shortfall_text ? (
            <HtmlComponent data={item.shortfall_text} fontSize={FontSize.small} />
          ) : null}
          {item.final_refund_msg ? (
            <HtmlComponent data={item.final_refund_msg} fontSize={FontSize.small} />
          ) : null}
        </View>
      </View>
      <Faces item={item} rating={rating} onPressRating={onPressRating} />
      {isOpen && (
        <View style={styles.parts}>
          {parts.map((part, index) => (
            <Fragment key={index}>
              {index > 0 && <DottedRule />}
              <ComboProduct item={part} />
            </Fragment>
          ))}
        </View>
      )}
    </View>
  );
});

interface BadgesProps {
  item: OrderLine;
  isOpen: boolean;
  toggle: () => void;
}

function Badges({ item, isOpen, toggle }: BadgesProps) {
  const deal = item.deal_icon && WIDGET_IMAGES + item.deal_icon;
  const referral = item.referral_free_item && item.referral_img && IMG + item.referral_img;
  const membership =
    item.membership_product &&
    item.membership_renewal_image &&
    MEMBERSHIP_URL + item.membership_renewal_image;
  const subscription = item.is_subscribed && item.subscription_img && IMG + item.subscription_img;
  const hasBadge = deal || referral || membership || subscription;
  return (
    <>
      <View style={styles.badges}>
        {deal ? <Badge source={deal} width={50} height={16} /> : null}
        {referral ? <Badge source={referral} width={82} height={18} /> : null}
        {membership ? <Badge source={membership} width={50} height={14} /> : null}
        {(item.combo_prods?.length ?? 0) > 1 && (
          <Touchable
            accessibilityLabel={`What is in ${item.prod_name?.trim()}`}
            aria-expanded={isOpen}
            hitSlop={11}
            onPress={toggle}
            style={[styles.arrow, hasBadge ? styles.lowerArrow : null]}
          >
            <Icon name={isOpen ? 'up' : 'down'} size={16} color={Colors.cadmiumGreen} />
          </Touchable>
        )}
      </View>
      {subscription ? <Badge source={subscription} width={50} height={16} /> : null}
    </>
  );
}

const Badge = ({ source, width, height }: { source: string; width: number; height: number }) => (
  <Drawing source={source} style={{ width, height }} />
);

function Price({ item }: { item: OrderLine }) {
  const free = useAnimation('orderHistoryFreeLottie');
  const { striked_price, net_reward_price } = item;
  if (striked_price && net_reward_price) {
    return (
      <View style={styles.prices}>
        <NoScaleText value={`₹${striked_price}`} style={styles.struck} />
        <View
          style={[styles.reward, { backgroundColor: item.reward_wallet_bg_colour || Colors.yellowStrip }]}
        >
          <NoScaleText value={`₹${net_reward_price}`} style={styles.price} />
          {item.reward_wallet_icon ? (
            <Badge source={IMG + item.reward_wallet_icon} width={12} height={12} />
          ) : null}
        </View>
      </View>
    );
  }
  if (free && (item.membership_product || item.referral_free_item)) {
    return <Lottie source={free} style={styles.free} />;
  }
  return <NoScaleText value={totalOf(item)} style={styles.price} />;
}

function Faces({ item, rating, onPressRating }: Omit<OrderItemProps, 'isShortFall'>) {
  const { rating_text: choices = [], prod_id = 0 } = item;
  if (!item.is_rating_visible || item.is_shortfall || choices.length === 0) return null;
  const isGiven = choices.length === 1;
  const chosen = isGiven ? choices[0].id : (rating?.tapped?.id ?? rating?.accepted);
  const isAccepted = !rating?.tapped && rating?.accepted !== undefined;
  return (
    <View role="group" accessibilityLabel={`How was ${item.prod_name?.trim()}?`} style={styles.faces}>
      {choices.map(({ id, value, bg_color, txt_color }) =>
        // The others leave their room, so that the chosen one stays where it was tapped.
        isAccepted && id !== chosen ? (
          <View key={id} style={styles.room} />
        ) : (
          <FaceOption
            key={id}
            id={id}
            text={value}
            isChosen={id === chosen}
            ground={bg_color}
            color={txt_color}
            onPress={isGiven ? undefined : () => onPressRating(prod_id, id)}
          />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { paddingVertical: 14, backgroundColor: Colors.white },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  about: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 6 },
  name: { flex: 1, ...text('medium', 'regular'), lineHeight: 18 },
  badges: { alignItems: 'flex-end', gap: 4 },
  arrow: {
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.lightSage,
  },
  lowerArrow: { marginTop: 6, marginRight: -4 },
  small: paragraph('regular', 'small', Colors.warmGreyTwo),
  farm: { color: Colors.cadmiumGreen },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  lower: { marginTop: 20 },
  quantity: { flexShrink: 1, ...text('regular', 'small') },
  prices: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  price: text('bold', 'regular'),
  struck: { ...text('regular', 'small', Colors.warmGrey), textDecorationLine: 'line-through' },
  reward: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
  },
  free: { width: 28, height: 19 },
  faces: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 12, paddingHorizontal: 16 },
  room: { flex: 1, maxWidth: FACE_WIDTH },
  parts: { marginTop: 12, paddingHorizontal: 32, backgroundColor: Colors.greyLight },
});
