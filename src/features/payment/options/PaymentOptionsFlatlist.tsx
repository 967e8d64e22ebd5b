// The ways to pay, in the service's order. While one of them is being opened, taps on the others do nothing.
import { Fragment, memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNoHastyTap } from '@/components/overlays';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { Colors } from '@/core/look/Colors';
import {
  type InstalledUpiApp,
  PaymentMethodId,
  type PaymentOption,
  type UpiAppIcon,
} from '@/core/records/payment';
import { PaymentOptionRow } from './PaymentOptionRow';
import { SavedCardChoice } from './SavedCardChoice';
import { UpiRow } from './UpiRow';

interface PaymentOptionsProps {
  /** By rank. */
  data: PaymentOption[];
  upiAppIcon: UpiAppIcon[];
  appsOnPhone: InstalledUpiApp[];
  paymentOptionClicked: boolean;
  /** What was tapped, while its checkout is being opened. */
  tapped: PaymentOption | InstalledUpiApp | null;
  action: (option: PaymentOption, app?: InstalledUpiApp) => void;
  scrollToBottom: () => void;
}

export const PaymentOptionsFlatlist = memo(function PaymentOptionsFlatlist(props: PaymentOptionsProps) {
  const { data, upiAppIcon, appsOnPhone, paymentOptionClicked, tapped, action, scrollToBottom } = props;
  const [showsChoice, setShowsChoice] = useState(false);
  // They come after the page, maybe where the tap was that led here.
  useNoHastyTap();
  const pay = (option: PaymentOption, app?: InstalledUpiApp) => {
    if (!paymentOptionClicked) action(option, app);
  };
  const row = (option: PaymentOption, shown = option) => (
    <PaymentOptionRow option={shown} isBusy={tapped === option} onPress={() => pay(option)} />
  );

  function entry(option: PaymentOption) {
    if (option.payment_method_id === PaymentMethodId.UPI) {
      if (appsOnPhone.length > 0) {
        return <UpiRow option={option} apps={appsOnPhone} icons={upiAppIcon} tapped={tapped} onPay={pay} />;
      }
      const other = option.other_upi;
      return other ? row(other, other.title === 'Other UPI' ? { ...other, title: 'UPI' } : other) : null;
    }
    if (option.payment_method_id !== PaymentMethodId.SODEXO || !option.is_card_saved) return row(option);
    return (
      <>
        <PaymentOptionRow
          option={option}
          isBusy={false}
          onPress={() => {
            setShowsChoice(true);
            scrollToBottom();
          }}
        />
        {showsChoice && (
          <SavedCardChoice option={option} tapped={tapped} onPay={pay} onLayout={scrollToBottom} />
        )}
      </>
    );
  }

  return (
    <View style={styles.list}>
      {data.map((option, index) => (
        <Fragment key={option.payment_method_id ?? index}>
          {index > 0 && <View style={styles.rule} />}
          {entry(option)}
        </Fragment>
      ))}
    </View>
  );
});

export function OptionsPlaceholder() {
  return (
    <View style={styles.list}>
      {[0, 1, 2, 3, 4].map((index) => (
        <View key={index} style={styles.waiting}>
          <SkeltonComponent height={40} backgroundColor={Colors.lightgray} style={styles.waitingIcon} />
          <SkeltonComponent height={14} backgroundColor={Colors.lightgray} style={styles.waitingText} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { borderRadius: 16, backgroundColor: Colors.white, overflow: 'hidden' },
  rule: { height: 1, marginLeft: 68, backgroundColor: Colors.borderGrey },
  waiting: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 64, paddingHorizontal: 16 },
  waitingIcon: { width: 40, borderRadius: 10 },
  waitingText: { width: 140, borderRadius: 7 },
});
