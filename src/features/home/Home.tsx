// The first screen: the shop's feed, and everything that the app checks when it starts.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLater } from '@/components/pages/useLater';
import { Colors } from '@/core/look/Colors';
import { useWatched } from '@/core/state/watched';
import { ViewCartStrip } from '@/features/cart';
import { selectAccessToken, useAppSelector, useAppStore } from '@/store';
import { FeedDashboard } from './feed/FeedDashboard';
import { GuestStrip } from './GuestStrip';
import { isSentToLogin } from './guests';
import { type HomeVisit, openHome } from './HomeVisit';
import { HomeHeader } from './header/HomeHeader';
import { signIn } from './links/taps';

const fetchBehaviour = async () => {
  // The shop can be used first.
  await new Promise((done) => setTimeout(done, 30));
  return (await import('./Behaviour')).Behaviour;
};
const fetchPopups = async () => (await import('./popups/Popups')).Popups;

export function Home() {
  const store = useAppStore();
  const [home] = useState(() => openHome(store));
  // Such a guest sees the login screen at once, and nothing of the shop in between.
  const [isClosed] = useState(() => isSentToLogin(home));
  const mayHavePopups = useWatched(
    home.state,
    (state) =>
      state.splashVideoFinished ||
      state.isReferralShow ||
      state.showRegularItemModal ||
      state.showCancelDailyMembershipPopup,
  );
  const speaksOfReward = useAppSelector(
    ({ localReducer }) => localReducer.rewardItemData !== null || localReducer.canShowInsufficientRewardModal,
  );
  const Popups = useLater(mayHavePopups || speaksOfReward, fetchPopups);
  const isGuest = useAppSelector((state) => !selectAccessToken(state));

  // Another tab of a browser may have signed in meanwhile.
  if (isClosed && isGuest) return <Behaviour home={home} />;
  return (
    <View style={styles.page}>
      <Behaviour home={home} />
      <HomeHeader home={home} />
      <FeedDashboard home={home} />
      <ViewCartStrip />
      {isGuest && <GuestStrip signIn={() => signIn(home)} />}
      {Popups && <Popups home={home} />}
    </View>
  );
}

/** The shop is drawn before the code for the rest comes. */
function Behaviour({ home }: { home: HomeVisit }) {
  const Loaded = useLater(true, fetchBehaviour);
  return Loaded && <Loaded home={home} />;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
