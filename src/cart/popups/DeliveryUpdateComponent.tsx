// The order will come on another day than usual. The customer agrees before it is placed.
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/NoScaleText';
import { Sheet } from '@/components/overlays';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';
import { Gradient } from '@/platform/Gradient';
import { Icon } from '@/platform/Icon';

/**
 * All the texts come ready to show: nothing here formats the date or works out the day from it.
 * The four that tell of the delivery may be missing, while both button texts are required.
 */
interface DeliveryUpdateProps {
  title?: string;
  msg?: string;
  date?: string;
  day?: string;
  cancelText: string;
  proceedText: string;
  /**
   * Called by the cancel button. The sheet is given no `onClose`, so nothing else in this
   * component calls it.
   */
  closeModal: () => void;
  /**
   * Called by the other button, and by itself it doesn't take the sheet away. The owner decides
   * when this component is no longer drawn.
   */
  proceed: () => void;
}

export function DeliveryUpdateComponent(props: DeliveryUpdateProps) {
  // The sheet's label is the title, or an empty string without one, while the text below gets the
  // title as it is.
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
          <Touchable onPress={props.closeModal} style={[styles.button, styles.cancel]}>
            <NoScaleText value={props.cancelText} style={[styles.text, styles.cancelText]} />
          </Touchable>
          <Touchable onPress={props.proceed} style={styles.proceed}>
            <Gradient
              colors={[Colors.greenBilling, Colors.cadmiumGreen]}
              start={{ x: 0, y: 0.5 }}
              end={{ x: 1, y: 0.5 }}
              style={styles.button}
            >
              <NoScaleText value={props.proceedText} style={styles.text} />
            </Gradient>
          </Touchable>
        </View>
      </View>
    </Sheet>
  );
}

/**
 * The buttons share the width 35 to 65 after the gap of 12: of 320 that leaves 308, about 108 for
 * cancel and 200 for proceed. On the proceed side the share belongs to the touchable and the
 * height of 48 to the gradient inside it; cancel carries both itself. `cancelText` must come after
 * `text` in the list, since its green replaces the white, which couldn't be read without a fill
 * behind it.
 */
const styles = StyleSheet.create({
  sheet: { padding: 20 },
  title: { fontFamily: FontFamily.bold, fontSize: FontSize.large, lineHeight: 24, color: Colors.black6 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginVertical: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Colors.greenBackGround,
  },
  message: {
    flex: 1,
    fontFamily: FontFamily.regular,
    fontSize: FontSize.regular,
    lineHeight: 20,
    color: Colors.greyishBrownFive,
  },
  calendar: {
    width: 118,
    alignItems: 'center',
    gap: 4,
    padding: 10,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  date: { fontFamily: FontFamily.bold, fontSize: FontSize.large, textAlign: 'center', color: Colors.black6 },
  day: {
    fontFamily: FontFamily.regular,
    fontSize: FontSize.small,
    textAlign: 'center',
    color: Colors.warmGrey,
  },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { height: 48, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  cancel: { flex: 35, borderWidth: 1, borderColor: Colors.cadmiumGreen },
  proceed: { flex: 65 },
  text: { fontFamily: FontFamily.bold, fontSize: FontSize.regular, color: Colors.white },
  cancelText: { color: Colors.cadmiumGreen },
});
