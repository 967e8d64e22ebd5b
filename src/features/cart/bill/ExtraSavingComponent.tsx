// What a recharge would save on this very cart.
import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { RechargeOrderInfo } from '@/core/records/cart';

interface ExtraSavingProps {
  data: RechargeOrderInfo;
  bannerPressed: () => void;
}

export function ExtraSavingComponent({ data, bannerPressed }: ExtraSavingProps) {
  return (
    <Touchable onPress={bannerPressed} style={styles.box}>
      <Text allowFontScaling={false} style={styles.text}>
        {data.save_text}
        <Text style={styles.amount}>{data.save_amount}</Text>
        {data.reward_text}
      </Text>
      {data.recharge_text ? <NoScaleText value={data.recharge_text} style={styles.link} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: 6,
    marginTop: 16,
    marginHorizontal: 16,
    padding: 10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 10,
    borderColor: Colors.greenBilling,
    backgroundColor: Colors.white,
  },
  text: { ...text('regular', 'small'), textAlign: 'center' },
  amount: text('bold', 'medium', Colors.greenBilling),
  link: { ...text('bold', 'regular', Colors.greenBilling), textDecorationLine: 'underline' },
});
