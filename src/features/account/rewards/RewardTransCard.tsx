// The balance, or for those who have never had any reward money a banner about it; below it what was saved, and what
// ends soon.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DashedRule } from '@/components/marks/DashedRule';
import { Drawing } from '@/components/media/Drawing';
import { YoutubeModal } from '@/components/media/YoutubeModal';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { REFER_AND_EARN_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import { navigate } from '@/core/navigation';
import type { RewardPageInfo, RewardWalletInfo } from '@/core/records/wallet';
import { Picture } from '@/platform/Picture';
import coin from '@/res/images/coin.webp';
import { BalanceCard } from '../ledger/BalanceCard';

/**
 * Both heights are worked out once, when the module loads. On a screen 360 wide the banner is
 * about 157 high and the film 60; at 320 the film shrinks to 288 * 60 / 328, about 53.
 */
const BANNER_HEIGHT = screenWidth / 2.2866;
/** Less on a narrow phone, or the picture would lose its ends. */
const FILM_HEIGHT = Math.min(60, (screenWidth - 32) * (60 / 328));

interface RewardTransCardProps {
  /** Null while it is on its way. */
  wallet: RewardWalletInfo | null;
  /**
   * Comes with a different answer than the wallet, so it may still be undefined when the balance
   * is already shown, and the block can appear later.
   */
  savings: RewardPageInfo['reward_savings'];
}

export function RewardTransCard({ wallet, savings }: RewardTransCardProps) {
  // Has to stay above the early return: React needs the same hooks to run in the same order on
  // each render, with or without a wallet.
  const [isPlaying, setPlaying] = useState(false);
  if (!wallet) {
    return <SkeltonComponent height={BANNER_HEIGHT} style={styles.round} />;
  }

  // These defaults stand in for undefined only. With an empty balance_info,
  // reward_transaction_exist is undefined and the banner branch is taken.
  const { balance_info = {}, reward_expiry_info: expiry } = wallet;
  const { reward_transaction_exist, marketing_banner = '', thumbnail, video_link = '' } = balance_info;
  // The frame is drawn when either part has its big string. The small strings have no say in it.
  const hasBlock = Boolean(savings?.big_string || expiry?.big_string);
  // A card on its own keeps four round corners. If a film or the block follows, the lower two are
  // squared so that the pieces meet without a notch; the film then brings round lower corners of
  // its own.
  const isAlone = !thumbnail && !hasBlock;
  // Setting the flag mounts the modal. Nothing here sets it back: the modal is handed setPlaying
  // and can do that itself.
  const playFilm = () => {
    reportEvent('Reward Wallet Video Play', { screen: 'Reward Wallet' });
    setPlaying(true);
  };
  // When hasBlock is false the wrapper gets false as its style, which React Native ignores, so
  // neither border nor padding is left behind.
  return (
    <View>
      <View style={[styles.round, !isAlone && styles.joined]}>
        {reward_transaction_exist ? (
          <Balance {...balance_info} />
        ) : (
          <Picture source={REFER_AND_EARN_URL + marketing_banner} style={styles.banner} />
        )}
      </View>
      {thumbnail ? (
        <Touchable accessibilityLabel="Play the film" onPress={playFilm} style={styles.film}>
          <Picture source={REFER_AND_EARN_URL + thumbnail} style={StyleSheet.absoluteFill} />
        </Touchable>
      ) : null}
      <View style={hasBlock && styles.block}>
        {savings?.big_string ? (
          <View style={styles.line}>
            <NoScaleText value={savings.big_string} style={styles.big} />
            <NoScaleText value={savings.small_string} style={styles.small} />
          </View>
        ) : null}
        {expiry?.big_string ? (
          <>
            <DashedRule />
            <View style={styles.line}>
              <NoScaleText value={expiry.big_string} style={styles.big} />
              <NoScaleText value={expiry.small_string} style={[styles.small, styles.ending]} />
            </View>
          </>
        ) : null}
        {expiry?.string_2 ? <NoScaleText value={expiry.string_2} style={styles.note} /> : null}
      </View>
      {isPlaying && <YoutubeModal videoId={video_link} playVideo={setPlaying} />}
    </View>
  );
}

/**
 * The balance for those who have had reward money. The colours use || and not ??, so that any
 * falsy value falls back to the yellow pair.
 */
function Balance({ name, value, start_color, end_color }: RewardWalletInfo['balance_info']) {
  // Reported before navigating, as with the other presses in this feature that do both.
  const openLedger = () => {
    reportEvent('Reward Wallet Transaction Screen');
    navigate('RewardWalletHistory');
  };
  return (
    <BalanceCard
      name={name}
      value={value}
      ground={[start_color || '#FFE600', end_color || '#FFB800']}
      color={Colors.black6}
      openLedger={openLedger}
      style={styles.balance}
    >
      <Drawing source={coin} style={styles.coin} />
    </BalanceCard>
  );
}

/**
 * The block's top margin of -14 pulls it up behind the piece above, and its white fills the
 * corners cut from the film. Its top padding gives those 14 back and adds 12 of visible space, so
 * the two 14s must change together.
 */
const styles = StyleSheet.create({
  // Card and film lie over the upper edge of the block.
  round: { zIndex: 1, borderRadius: 16, overflow: 'hidden' },
  // Something follows right below.
  joined: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  banner: { width: '100%', height: BANNER_HEIGHT },
  balance: { minHeight: BANNER_HEIGHT },
  coin: { position: 'absolute', top: -12, right: -16, width: 110, height: 110, opacity: 0.9 },
  film: {
    zIndex: 1,
    height: FILM_HEIGHT,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    overflow: 'hidden',
  },
  block: {
    gap: 10,
    marginTop: -14,
    paddingTop: 14 + 12,
    paddingHorizontal: 16,
    paddingBottom: 16,
    borderWidth: 1,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    borderColor: Colors.greyborder1,
    backgroundColor: Colors.white,
  },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  big: text('bold', 'xxxLarge', Colors.cadmiumGreen),
  small: text('regular', 'regular', Colors.greyishBrownFive),
  ending: { color: Colors.newRed },
  note: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 8,
    ...text('regularItalic', 'small', Colors.newRed),
    backgroundColor: Colors.red2,
    overflow: 'hidden',
  },
});
