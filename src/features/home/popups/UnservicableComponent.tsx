// Nobody delivers to the chosen place: where we do, and how to choose another one.
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Drawing } from '@/components/media/Drawing';
import { Sheet } from '@/components/overlays';
import { centredTexts } from '@/components/texts/centredTexts';
import { NoScalePressableText, NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { CLOSE_BTN_TEXT } from '@/core/config/AppTexts';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { navigate } from '@/core/navigation';
import pin from '@/res/images/map_pin.webp';

interface UnservicableProps {
  title: string | null;
  msg: string | null;
  toggle: () => void;
  updateAddressClick: () => void;
}

export function UnservicableComponent({ title, msg, toggle, updateAddressClick }: UnservicableProps) {
  useEffect(() => {
    reportEvent('Unserviceable popup display');
  }, []);

  const seeArea = () => {
    toggle();
    navigate('WeDeliver');
  };
  return (
    <Sheet label={title || 'Delivery area'}>
      <View style={styles.sky}>
        <Drawing source={pin} style={styles.pin} />
      </View>
      <View style={styles.texts}>
        <NoScaleText value={title} style={styles.title} />
        <NoScaleText value={msg} style={[centredTexts.text, styles.message]} />
        <NoScalePressableText
          value="View serviceable area"
          onPress={seeArea}
          style={styles.link}
          textStyle={styles.linkText}
        />
      </View>
      <View style={styles.buttons}>
        <Button outlined text={CLOSE_BTN_TEXT} onPress={toggle} style={styles.close} />
        <Button text="Update delivery area" onPress={updateAddressClick} style={styles.update} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sky: {
    aspectRatio: 2.801,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.lightgreen5,
  },
  pin: { width: 88, height: 88 },
  texts: { alignItems: 'center', paddingTop: 20, paddingHorizontal: 24 },
  title: { ...text('bold', 'large'), textAlign: 'center' },
  message: { marginTop: 8 },
  link: { height: 44, justifyContent: 'center' },
  linkText: { ...text('medium', 'regular', Colors.cadmiumGreen), textDecorationLine: 'underline' },
  buttons: { flexDirection: 'row', gap: 12, padding: 16 },
  close: { flex: 1 },
  update: { flex: 1.8 },
});
