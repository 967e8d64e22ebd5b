// Explains two things to a new customer, one tap after the other: the wallet, and the line about the next delivery.
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CardButton } from '@/components/buttons/Touchable';
import { Overlay } from '@/components/overlays/Overlay';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';
import { ActionCreators, selectBalance, useAppDispatch, useAppSelector } from '@/store';
import { isLow } from './HeaderIcons';
import { HEADER_HEIGHT } from './SearchBar';

/** `header`: what stands below the green row, which the second step shows once more. */
export function WalkthroughModal({ header }: { header: ReactNode }) {
  const dispatch = useAppDispatch();
  const texts = useAppSelector(({ appReducer }) => appReducer.tooltipData) ?? {};
  const [isFirstStep, setFirstStep] = useState(true);
  const next = () => {
    if (isFirstStep) setFirstStep(false);
    else dispatch(ActionCreators.setFirstAppLaunch(false));
  };
  return (
    <Overlay label="How it works" placement="full" onClose={next}>
      <Pressable accessible={false} tabIndex={-1} onPress={next} style={styles.screen}>
        {isFirstStep ? (
          <>
            <Wallet />
            <Hint pointer={styles.toWallet} confirm={texts.confirm_text}>
              <NoScaleText value={texts.wallet_heading} style={styles.heading} />
              <NoScaleText value={texts.signup_bonus_txt} style={styles.text} />
            </Hint>
          </>
        ) : (
          <>
            <View pointerEvents="none" style={styles.header}>
              {header}
            </View>
            <Hint pointer={styles.toHeader} confirm={texts.confirm_text}>
              <NoScaleText value={texts.delivery_txt} style={styles.text} />
            </Hint>
          </>
        )}
      </Pressable>
    </Overlay>
  );
}

function Wallet() {
  const balance = useAppSelector(selectBalance);
  const walletMinVal = useAppSelector(({ appReducer }) => appReducer.walletMinVal);
  const backgroundColor = isLow(balance, walletMinVal) ? Colors.red1 : Colors.spanishGreen;
  return (
    <View style={styles.wallet}>
      <Icon name="wallet" size={26} color={Colors.white} />
      <View style={[styles.badge, { backgroundColor }]}>
        <NoScaleText value={`₹${balance}`} style={styles.balance} />
      </View>
    </View>
  );
}

function Hint({ pointer, confirm, children }: { pointer: object; confirm?: string; children: ReactNode }) {
  return (
    <View style={styles.hint}>
      <View style={[styles.pointer, pointer]} />
      <View style={styles.texts}>{children}</View>
      <CardButton style={styles.confirm}>
        <NoScaleText value={confirm} style={styles.confirmText} />
      </CardButton>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  wallet: {
    alignSelf: 'flex-end',
    width: 76,
    height: 76,
    marginRight: 80,
    borderRadius: 38,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    backgroundColor: Colors.cadmiumGreen,
  },
  badge: { paddingHorizontal: 6, paddingVertical: 1, borderRadius: 8 },
  balance: text('medium', 'xSmall', Colors.white),
  header: { marginTop: HEADER_HEIGHT },
  hint: {
    flexDirection: 'row',
    marginTop: 14,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  pointer: {
    position: 'absolute',
    top: -7,
    width: 14,
    height: 14,
    transform: [{ rotate: '45deg' }],
    backgroundColor: Colors.white,
  },
  toWallet: { right: 95 },
  toHeader: { left: '50%' },
  texts: { flex: 3, gap: 4 },
  heading: text('bold', 'medium'),
  text: paragraph('regular', 'regular'),
  confirm: { flex: 1, alignSelf: 'flex-end' },
  confirmText: { textAlign: 'right', ...text('bold', 'regular', Colors.frogGreen3) },
});
