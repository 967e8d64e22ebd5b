// What is in the reward wallet, how more gets there, and what it is good for.
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { TryAgain } from '@/components/pages/TryAgain';
import { Colors } from '@/core/look/Colors';
import { screenHeight } from '@/core/look/sizes';
import type { ScreenProps } from '@/core/navigation';
import { useWatched } from '@/core/state/watched';
import { Gradient } from '@/platform/Gradient';
import { useAppStore } from '@/store';
import { AvailReward } from './AvailReward';
import { HowToEarnReward } from './HowToEarnReward';
import { RewardTransCard } from './RewardTransCard';
import { createRewardWalletVisit } from './RewardWalletVisit';

/**
 * Joins two answers that arrive apart: the wallet feeds the top card, the page feeds its savings
 * and everything below.
 */
export function RewardWallet({ navigation }: ScreenProps<'RewardWallet'>) {
  const store = useAppStore();
  // The initialiser function runs on the first render only, so one visit, with its answers and its
  // access token, lasts as long as the mounted screen.
  const [visit] = useState(() => createRewardWalletVisit(store));
  useEffect(() => visit.load(), [visit]);
  const { wallet, walletFailed, page, pageFailed } = useWatched(visit.state, (now) => now);
  // The same load serves the first request and the retry: it skips what is already there, so a
  // wallet on show stays when only the page is asked for again. It doesn't use this, so it can be
  // handed over bare.
  const again = <TryAgain onPress={visit.load} />;

  // If both fail, one retry replaces the whole page instead of two below each other. If one fails,
  // the retry takes only that part's place.
  return (
    <View style={styles.screen}>
      <CommonHeader navigation={navigation} screenName="Reward Wallet" changeStyle />
      <Gradient colors={[Colors.white, Colors.lemonChiffon]} style={styles.ground} />
      {walletFailed && pageFailed ? (
        again
      ) : (
        <ScrollView contentContainerStyle={styles.page}>
          {walletFailed ? again : <RewardTransCard wallet={wallet} savings={page?.reward_savings} />}
          {pageFailed ? (
            again
          ) : (
            <>
              <HowToEarnReward earning={page?.reward_earning} isLoading={!page} />
              {page?.reward_availing && <AvailReward {...page.reward_availing} />}
            </>
          )}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  ground: { position: 'absolute', left: 0, right: 0, bottom: 0, height: Math.round(screenHeight / 2.16) },
  page: { flexGrow: 1, gap: 20, paddingTop: 16, paddingHorizontal: 16, paddingBottom: 68 },
});
