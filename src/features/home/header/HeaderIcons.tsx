import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { navigate } from '@/core/navigation';
import { Icon } from '@/platform/Icon';
import type { IconName } from '@/platform/IconPaths';
import { os } from '@/platform/os';
import { ActionCreators, selectBalance, selectRewardBalance, useAppSelector } from '@/store';
import type { HomeVisit } from '../HomeVisit';
import { reportTap } from '../links/taps';

/** Both wallets with their balances, and the inbox. */
export function HeaderIcons({ home }: { home: HomeVisit }) {
  const isKnown = useAppSelector(({ appReducer }) => appReducer.walletDetail !== null);
  const balance = useAppSelector(selectBalance);
  const rewards = useAppSelector(selectRewardBalance);
  const walletMinVal = useAppSelector(({ appReducer }) => appReducer.walletMinVal);
  const rewardWalletMinVal = useAppSelector(({ appReducer }) => appReducer.rewardWalletMinVal);
  const hasInbox = useAppSelector(({ appReducer }) => Boolean(appReducer.showAppInbox?.[os]));
  const unread = useAppSelector(
    ({ appReducer }) => appReducer.notificationData.filter((message) => !message?.isRead).length,
  );

  const openWallet = () => {
    home.store.dispatch(ActionCreators.clearWalletResponse());
    navigate('CashWallet');
    reportTap(home, 'Wallet Icon Click', 'Wallet_Icon_Click');
  };
  const openRewards = () => {
    navigate('RewardWallet');
    reportTap(home, 'Rewar Wallet Icon Click', 'Reward_Wallet_Icon_Click');
  };
  const openInbox = () => {
    navigate('AppInbox');
    reportTap(home, 'appInboxClicked', 'appInboxClicked');
  };

  const hasLowRewards = isLow(rewards, rewardWalletMinVal);
  return (
    <>
      <Money
        name="Wallet"
        testID="WalletTouchable"
        icon="wallet"
        amount={isKnown ? balance : undefined}
        color={isLow(balance, walletMinVal) ? Colors.red1 : Colors.spanishGreen}
        textColor={Colors.white}
        onPress={openWallet}
      />
      <Money
        name="Reward wallet"
        testID="RewardWalletTouchable"
        icon="gift"
        amount={isKnown ? rewards : undefined}
        color={hasLowRewards ? Colors.red1 : Colors.yellow1}
        textColor={hasLowRewards ? Colors.white : Colors.black}
        onPress={openRewards}
      />
      {hasInbox && (
        <Touchable
          accessibilityLabel={unread > 0 ? `Inbox, ${unread} unread` : 'Inbox'}
          testID="AppInboxTouchable"
          onPress={openInbox}
          style={styles.inbox}
        >
          <Icon name="bell" size={22} color={Colors.white} />
          {unread > 0 && (
            <View style={styles.badge}>
              <NoScaleText value={unread} style={styles.unread} />
            </View>
          )}
        </Touchable>
      )}
    </>
  );
}

interface MoneyProps {
  name: string;
  testID: string;
  icon: IconName;
  /** Not known yet: an empty wallet would be a lie. */
  amount: number | undefined;
  color: string;
  textColor: string;
  onPress: () => void;
}

function Money({ name, testID, icon, amount, color, textColor, onPress }: MoneyProps) {
  return (
    <Touchable
      accessibilityLabel={amount === undefined ? name : `${name}, ₹${amount}`}
      testID={testID}
      onPress={onPress}
      style={styles.money}
    >
      <Icon name={icon} size={22} color={Colors.white} />
      <View style={[styles.strip, { backgroundColor: color }, amount === undefined && styles.hidden]}>
        <NoScaleText
          value={`₹${amount ?? 0}`}
          numberOfLines={1}
          style={[styles.amount, { color: textColor }]}
        />
      </View>
    </Touchable>
  );
}

/** Whether a wallet has reached its warning level. Without a level it never has. */
export function isLow(balance: number, level: string | number | undefined): boolean {
  return balance <= Number.parseInt(String(level), 10);
}

const styles = StyleSheet.create({
  money: { minWidth: 44, height: 56, alignItems: 'center', justifyContent: 'center', gap: 3 },
  strip: { height: 16, paddingHorizontal: 5, borderRadius: 8, justifyContent: 'center' },
  hidden: { opacity: 0 },
  amount: text('medium', 'xSmall'),
  inbox: { width: 44, height: 56, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 8,
    right: 4,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.red,
  },
  unread: text('medium', 'xSmall', Colors.white),
});
