// What became of the coupon when the order was placed. Only "Continue" closes it.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Overlay } from '@/components/overlays';
import { centredTexts } from '@/components/texts/centredTexts';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { CouponResponse } from '@/core/records/cart';
import { Icon } from '@/platform/Icon';
import { popupCard } from '../popups/card';

interface PopupProps {
  couponData: CouponResponse;
  continueClick: () => void;
}

export function PopupComponent({ couponData: { success, data, error }, continueClick }: PopupProps) {
  const accepted = success ? data : undefined;
  const close = () => {
    continueClick();
    if (accepted?.coupon.toLowerCase().startsWith('nba')) {
      reportEvent('BTLPromoViaCart', { couponCode: accepted.coupon });
    }
  };
  const title = accepted ? accepted.success_text : error?.title;
  return (
    <Overlay label={title || 'Coupon'}>
      <View style={[styles.card, !accepted && styles.refused]}>
        <View style={[styles.badge, { backgroundColor: accepted ? Colors.frogGreen : Colors.newRed }]}>
          <Icon name={accepted ? 'check' : 'discount'} size={28} color={Colors.white} />
        </View>
        <View style={styles.texts}>
          {title ? <NoScaleText value={title} style={[centredTexts.title, !accepted && styles.red]} /> : null}
          {accepted ? (
            <>
              <NoScaleText value={`₹ ${accepted.discount}`} style={styles.amount} />
              {accepted.saving_text ? (
                <NoScaleText value={accepted.saving_text} style={centredTexts.text} />
              ) : null}
              {accepted.description ? (
                <NoScaleText value={accepted.description} style={centredTexts.text} />
              ) : null}
            </>
          ) : (
            <NoScaleText value={error?.message} style={[centredTexts.text, styles.red]} />
          )}
        </View>
        <Touchable onPress={close} testID="crossIconAreaListLAbel" style={styles.button}>
          <NoScaleText value="Continue" style={styles.buttonText} />
        </Touchable>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { ...popupCard, borderRadius: 16 },
  refused: { backgroundColor: Colors.red2 },
  badge: {
    alignSelf: 'center',
    width: 50,
    height: 50,
    marginTop: -25,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { gap: 8, padding: 20, paddingTop: 14 },
  amount: { ...text('bold', 28, Colors.greenBilling), textAlign: 'center' },
  red: { color: Colors.newRed },
  button: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: Colors.cadmiumGreen,
  },
  buttonText: text('bold', 'medium', Colors.white),
});
