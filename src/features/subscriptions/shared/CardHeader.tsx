// The first line of a subscription's card: how often, and how much.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import type { DayQuantities } from '@/core/records/subscription';
import { DaysSheet } from './DaysSheet';
import { ServiceIcon } from './ServiceIcon';
import { useTexts } from './texts';

interface CardHeaderProps {
  subscriptionTypeStr?: string;
  quantTxt?: string;
  /** With days in it, a tap on the quantity lists them. */
  iBtnText?: DayQuantities;
}

export function CardHeader({ subscriptionTypeStr, quantTxt, iBtnText }: CardHeaderProps) {
  const texts = useTexts();
  const [isOpen, setOpen] = useState(false);
  const days = iBtnText?.days_list ?? [];
  return (
    <View style={styles.line}>
      <View style={styles.plan}>
        <NoScaleText value={texts.plan_type_text} style={styles.label} />
        <NoScaleText value={subscriptionTypeStr} numberOfLines={1} style={styles.value} />
      </View>
      <Touchable
        disabled={days.length === 0}
        role={days.length === 0 ? 'none' : 'button'}
        onPress={() => setOpen(true)}
        hitSlop={{ top: 14, bottom: 14 }}
        style={styles.quantity}
      >
        <NoScaleText value={texts.quantity_text} style={styles.label} />
        <NoScaleText value={quantTxt} style={[styles.value, styles.bold]} />
        {days.length > 0 && <ServiceIcon name={texts.info_icon} size={16} />}
      </Touchable>
      {isOpen && <DaysSheet days={days} heads={iBtnText?.constant_info} close={() => setOpen(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: Colors.whiteSeven,
  },
  plan: { flexShrink: 1, flexDirection: 'row', gap: 4 },
  quantity: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: text('regular', 'small', Colors.warmGreyTwo),
  value: { flexShrink: 1, ...text('medium', 'small') },
  bold: { fontFamily: FontFamily.bold },
});
