// The order will come on another day than usual. The customer agrees before it is placed.
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Sheet } from '@/components/overlays';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';

interface DeliveryUpdateProps {
  title?: string;
  msg?: string;
  date?: string;
  day?: string;
  cancelText: string;
  proceedText: string;
  closeModal: () => void;
  proceed: () => void;
}

export function DeliveryUpdateComponent(props: DeliveryUpdateProps) {
  return (
    <Sheet label={props.title ?? ''}>
      <View style={styles.sheet}>
        <NoScaleText value={props.title} style={styles.title} />
        <View style={styles.box}>
          <NoScaleText value={props.msg} style={styles.message} />
          <View style={styles.calendar}>
            <Icon name="calendar" size={20} color={Colors.cadmiumGreen} />
            <NoScaleText value={props.date} style={styles.date} />
            <NoScaleText value={props.day} style={styles.day} />
          </View>
        </View>
        <View style={styles.buttons}>
          <Button outlined text={props.cancelText} onPress={props.closeModal} style={styles.cancel} />
          <Button text={props.proceedText} onPress={props.proceed} style={styles.proceed} />
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 20 },
  title: paragraph('bold', 'large'),
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginVertical: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Colors.greenBackGround,
  },
  message: { flex: 1, ...paragraph('regular', 'regular', Colors.greyishBrownFive) },
  calendar: {
    width: 118,
    alignItems: 'center',
    gap: 4,
    padding: 10,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  date: { ...text('bold', 'large'), textAlign: 'center' },
  day: { ...text('regular', 'small', Colors.warmGrey), textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 12 },
  cancel: { flex: 35 },
  proceed: { flex: 65 },
});
