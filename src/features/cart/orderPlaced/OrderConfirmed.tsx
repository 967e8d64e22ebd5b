// The placed order in one column. Each part is drawn once its data is there, so the column grows with the answers.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddressSection } from '@/components/shared/AddressSection';
import { PreferenceBlock } from '@/components/shared/PreferenceBlock';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { REFER_AND_EARN_URL } from '@/core/config/LaterUrls';
import { useAnimation } from '@/core/look/animations';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { OrderSuccessPreferences, PlacedOrder } from '@/core/records/order';
import { Gradient } from '@/platform/Gradient';
import { Icon } from '@/platform/Icon';
import { Lottie } from '@/platform/Lottie';
import { Picture } from '@/platform/Picture';
import { RewardComponent } from '../bill';
import { HarvestingStrip } from './HarvestingStrip';
import { OrdersList } from './OrdersList';

interface OrderConfirmedProps {
  order?: PlacedOrder;
  /** Empty until it has been fetched. */
  rateData: OrderSuccessPreferences;
  /** They have just been changed. */
  showPrefLoader: boolean;
  showPrefClicked: () => void;
}

/**
 * Draws what it is given and asks for nothing itself. OrderPlaced mounts it when the page is
 * ready, which may be before the details have come; rateData is then empty, and the parts that
 * depend on it join the column later. Without an order the list of orders and the savings are left
 * out.
 */
export function OrderConfirmed(props: OrderConfirmedProps) {
  const { order, rateData, showPrefLoader, showPrefClicked } = props;
  const { lottie_link, handshake_delivery_msg, hanshake_delivery_icon, address_flag } = rateData;
  // Called whether or not there is a lottie_link, as a hook must be. The link only switches the
  // animation on; what plays is the one loaded under this name.
  const loaded = useAnimation('orderSuccessLottieJsonData');
  // Decided once: a tick that has been seen doesn't vanish to play.
  const [animation] = useState(lottie_link ? loaded : undefined);
  // The savings come with the order, not with rateData, so they don't wait for the preferences. An
  // empty dropdown hides the whole block.
  const savings = order?.total_saving_order_texts;
  // A real boolean, since the value is used in the drawing below. For the same reason address_flag
  // goes through Boolean there: a bare 0 or empty string would be handed on as a child of the
  // View, where React Native takes text only inside a Text.
  const hasPreferences = Boolean(rateData.preference_list?.length);

  return (
    <>
      {handshake_delivery_msg ? (
        <View style={styles.handOver}>
          <Picture source={REFER_AND_EARN_URL + hanshake_delivery_icon} fit="contain" style={styles.hands} />
          <NoScaleText value={handshake_delivery_msg} style={styles.handOverText} />
        </View>
      ) : null}
      <Gradient colors={[Colors.lightgreen5, Colors.backGroundTheme]} style={styles.sky} />
      <View style={styles.panel}>
        <View style={styles.sign}>
          {animation ? (
            <Lottie source={animation} loop={false} style={styles.animation} />
          ) : (
            <Icon name="checkFilled" size={52} color={Colors.frogGreen} />
          )}
        </View>
        <NoScaleText value={order?.confirmation_header} style={styles.headline} />
        <HarvestingStrip />
        {order && <OrdersList order={order} />}
        {(address_flag || hasPreferences) && (
          <View style={styles.card}>
            {Boolean(address_flag) && <AddressSection />}
            {hasPreferences && (
              <PreferenceBlock data={rateData} isLoading={showPrefLoader} onEdit={showPrefClicked} />
            )}
          </View>
        )}
      </View>
      {savings?.dropdown?.length ? <RewardComponent data={savings} /> : null}
    </>
  );
}

/**
 * The sky's height of 200 and its margin of -200 cancel out, so it takes no room and the panel
 * starts at the same top edge. It is drawn before the panel and so lies behind it; change one
 * number and the other has to follow. The headline's -4 narrows the panel's gap of 16 to 12 below
 * the sign.
 */
const styles = StyleSheet.create({
  handOver: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: Colors.lightGolden,
  },
  hands: { width: 24, height: 24 },
  handOverText: { flexShrink: 1, ...text('medium', 'small') },
  // Behind the sign and the headline.
  sky: { height: 200, marginBottom: -200 },
  panel: { gap: 16, padding: 16, paddingBottom: 8 },
  sign: { alignSelf: 'center', width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
  animation: { width: 60, height: 60 },
  headline: { marginTop: -4, ...paragraph('bold', 'xxLarge'), textAlign: 'center' },
  card: { borderRadius: 14, backgroundColor: Colors.white, overflow: 'hidden' },
});
