// The reward money has run low while shopping: where more of it comes from.
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Drawing } from '@/components/media/Drawing';
import { Overlay } from '@/components/overlays';
import { centredTexts } from '@/components/texts/centredTexts';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { CLOSE_BTN_TEXT } from '@/core/config/AppTexts';
import { Colors } from '@/core/look/Colors';
import { REWARD_BALANCE_LOW_ASPECT_RATIO } from '@/core/look/sizes';
import coin from '@/res/images/coin.webp';
import { useAppSelector } from '@/store';

interface InsufficientRewardModalProps {
  close: () => void;
  action: () => void;
}

export function InsufficientRewardModal({ close, action }: InsufficientRewardModalProps) {
  const texts = useAppSelector(({ appReducer }) => appReducer.appConfig?.rewad_low_balance);
  useEffect(() => {
    reportEvent('Low Reward Wallet Popup');
  }, []);

  const title = texts?.title || 'Reward bonus low!';
  return (
    <Overlay label={title} onClose={close}>
      <View style={styles.card}>
        <View style={styles.sky}>
          <Drawing source={coin} style={styles.coin} />
        </View>
        <NoScaleText value={title} style={[centredTexts.title, styles.title]} />
        <NoScaleText
          value={texts?.desc || 'Recharge now to continue getting Extra 15% savings'}
          style={[centredTexts.text, styles.message]}
        />
        <View style={styles.buttons}>
          <Button outlined text={CLOSE_BTN_TEXT} onPress={close} style={styles.button} />
          <Button text="Earn Bonus Now" onPress={action} style={styles.wide} />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: 20, borderRadius: 20, backgroundColor: Colors.white },
  sky: {
    aspectRatio: REWARD_BALANCE_LOW_ASPECT_RATIO,
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.lemonChiffon,
  },
  // It rises above the card.
  coin: { width: 176, height: 176, marginBottom: 4 },
  title: { marginTop: 20, marginHorizontal: 20 },
  message: { marginTop: 8, marginHorizontal: 20 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 20, marginHorizontal: 20 },
  button: { flex: 1 },
  wide: { flex: 1.6 },
});
