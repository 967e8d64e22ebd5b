// Asks before an order is cancelled: what that does to subscriptions, and what comes back to which wallet.
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { DottedRule } from '@/components/marks/DottedRule';
import { ClosableSheet } from '@/components/overlays/ClosableSheet';
import { centredTexts } from '@/components/texts/centredTexts';
import { NoScalePressableText, NoScaleText } from '@/components/texts/NoScaleText';
import { CLOSE_BTN_TEXT } from '@/core/config/AppTexts';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { FontFamily, paragraph, text } from '@/core/look/Fonts';
import { screenHeight } from '@/core/look/sizes';
import type { OrderBill, SubscribedBillEntry } from '@/core/records/order';
import { Picture } from '@/platform/Picture';
import { isSubscribed } from './OrderVisit';

const CANCEL_ORDER_TEXT = 'Cancel order';

interface CancelOrderPopupProps {
  data?: OrderBill;
  confirmClick: () => void;
  cancelClick: () => void;
}

export function CancelOrderPopup({ data, confirmClick, cancelClick }: CancelOrderPopupProps) {
  const {
    title,
    subtitle,
    refund_text,
    bill_details: rows = [],
    reward_text,
  } = data?.cancellation_info ?? {};
  const products = data?.data?.filter(isSubscribed) ?? [];
  return (
    <ClosableSheet
      label={title || CANCEL_ORDER_TEXT}
      onClose={cancelClick}
      staysOnOutsideTap
      style={styles.sheet}
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
        <View style={styles.head}>
          <NoScaleText value={title} style={centredTexts.title} />
          <NoScaleText value={subtitle} style={centredTexts.text} />
        </View>
        {products.length > 0 && <SubscribedProducts products={products} />}
        {rows.length > 0 && (
          <View style={styles.refund}>
            {refund_text ? <NoScaleText value={refund_text} style={centredTexts.text} /> : null}
            <View style={styles.box}>
              {rows.map(({ id, heading, sub_heading, amount }, index) => (
                <View key={index}>
                  <View style={[styles.row, index > 1 && index === rows.length - 1 && styles.sum]}>
                    <View style={styles.texts}>
                      <NoScaleText value={heading} style={[styles.heading, id === SUM && styles.bold]} />
                      {sub_heading ? <NoScaleText value={sub_heading} style={styles.note} /> : null}
                    </View>
                    <NoScaleText value={amount} style={[styles.heading, id === SUM && styles.bold]} />
                  </View>
                  {index === 0 && <DottedRule style={styles.rule} />}
                </View>
              ))}
            </View>
            {reward_text ? <NoScaleText value={reward_text} style={styles.small} /> : null}
          </View>
        )}
      </ScrollView>
      <View style={styles.buttons}>
        <Button outlined text={CLOSE_BTN_TEXT} onPress={cancelClick} style={styles.button} />
        <Button text={CANCEL_ORDER_TEXT} onPress={confirmClick} style={styles.button} />
      </View>
    </ClosableSheet>
  );
}

/** The row that adds up the others. */
const SUM = 4;

/** Two of them can be seen at once. */
function SubscribedProducts({ products }: { products: SubscribedBillEntry[] }) {
  const list = useRef<ScrollView>(null);
  const [isExplored, setExplored] = useState(false);
  const more = products.length - 2;
  const showMore = () => {
    setExplored(true);
    list.current?.scrollToEnd({ animated: true });
  };
  return (
    <ScrollView
      ref={list}
      nestedScrollEnabled
      onScroll={() => setExplored(true)}
      scrollEventThrottle={100}
      style={styles.products}
    >
      {products.map(({ prod_name = '', small_image_id, new_subscription_text }, index) => (
        <View key={index} style={styles.product}>
          <View style={styles.picture}>
            {small_image_id ? (
              <Picture source={SMALL_IMAGE_URL + small_image_id} fit="contain" style={styles.picture} />
            ) : null}
          </View>
          <View style={styles.texts}>
            <NoScaleText value={prod_name} numberOfLines={1} style={styles.heading} />
            {new_subscription_text ? (
              <NoScaleText value={new_subscription_text} numberOfLines={2} style={styles.small} />
            ) : null}
          </View>
          {index === 1 && more > 0 && !isExplored && (
            <NoScalePressableText
              value={`+${more}`}
              onPress={showMore}
              style={styles.more}
              textStyle={styles.moreText}
            />
          )}
        </View>
      ))}
    </ScrollView>
  );
}

const ROW = 66;

const styles = StyleSheet.create({
  sheet: { maxHeight: screenHeight * 0.85, paddingHorizontal: 0, paddingBottom: 16 },
  body: { gap: 16, paddingHorizontal: 16 },
  head: { gap: 6 },
  products: { flexGrow: 0, maxHeight: 2 * ROW + 4 },
  product: { height: ROW, flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 50, height: 50, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
  more: { height: 44, minWidth: 44, alignItems: 'flex-end', justifyContent: 'center' },
  moreText: { ...text('bold', 'regular', Colors.cadmiumGreen), textDecorationLine: 'underline' },
  refund: { gap: 10 },
  box: {
    paddingHorizontal: 16,
    paddingTop: 4,
    paddingBottom: 14,
    borderRadius: 12,
    backgroundColor: Colors.white14,
  },
  row: { flexDirection: 'row', gap: 12, marginTop: 10 },
  sum: { marginTop: 30 },
  heading: { ...text('regular', 'regular'), lineHeight: 18 },
  bold: { fontFamily: FontFamily.bold },
  note: text('regularItalic', 'small', Colors.greyishBrownFive),
  rule: { marginTop: 10 },
  small: paragraph('regular', 'small', Colors.greyishBrownFive),
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingTop: 16 },
  button: { flex: 1 },
});
