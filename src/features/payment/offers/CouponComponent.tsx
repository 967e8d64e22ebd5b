// The offers on a recharge, as a row of cards, and the way to type another code.
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DottedUnderline } from '@/components/marks/DottedUnderline';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { WalletOffer } from '@/core/records/payment';
import { CARD_HEIGHT, CARD_WIDTH, Card } from './Card';

interface CouponComponentProps {
  /** Null while they are being fetched. */
  couponData: WalletOffer[] | null;
  /** The place of the applied offer in the list; any other number for none. */
  click: number;
  /** The service is being asked about it. */
  isChecking: boolean;
  applyCoupon: (offer: WalletOffer, index: number) => void;
  /** With true: open the sheet for typing a code. */
  showModal: (isOpen: boolean) => void;
}

export const CouponComponent = memo(function CouponComponent(props: CouponComponentProps) {
  const { couponData, click, isChecking, applyCoupon, showModal } = props;
  const isFew = couponData !== null && couponData.length < 3;
  return (
    <View style={styles.section}>
      {couponData?.length !== 0 && (
        <>
          <NoScaleText value="Wallet recharge offers" style={styles.title} />
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={[styles.cards, isFew && styles.fewCards]}
          >
            {couponData
              ? couponData.map((coupon, index) => (
                  <Card
                    key={coupon.promo_code ?? index}
                    coupon={coupon}
                    isApplied={click === index && !isChecking}
                    isChecking={click === index && isChecking}
                    onPress={() => click !== index && applyCoupon(coupon, index)}
                  />
                ))
              : [0, 1, 2].map((index) => (
                  <SkeltonComponent key={index} height={CARD_HEIGHT} style={styles.placeholder} />
                ))}
          </ScrollView>
        </>
      )}
      <Touchable onPress={() => showModal(true)} hitSlop={12} style={styles.link}>
        <NoScaleText value="Apply other offer codes" numberOfLines={1} style={styles.linkText} />
        <DottedUnderline />
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  section: { paddingVertical: 16, backgroundColor: Colors.white },
  title: { marginLeft: 16, ...text('bold', 'medium') },
  cards: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 6,
    paddingTop: 15,
    paddingHorizontal: 3,
    paddingBottom: 8,
  },
  fewCards: { justifyContent: 'flex-start', paddingHorizontal: 16 },
  placeholder: { width: CARD_WIDTH, borderRadius: 10 },
  link: { alignSelf: 'flex-end', marginTop: 4, marginRight: 16 },
  linkText: text('medium', 'small', Colors.warmGrey),
});
