// The first screen: the shop's feed, and everything that the app checks when it starts.
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ViewCartStrip } from '@/cart';
import { useLater } from '@/components/useLater';
import { useWatched } from '@/core/watched';
import { afterPaint } from '@/platform/afterPaint';
import { selectAccessToken, useAppSelector, useAppStore } from '@/store';
import { openHome } from './createHome';
import { FeedDashboard } from './feed/FeedDashboard';
import { GuestStrip } from './GuestStrip';
import { HomeHeader } from './header/HomeHeader';
import { signIn } from './links/taps';
import { isSentToLogin, onBlur, onFocus } from './refresh';
import { startHome } from './start/startHome';

const fetchPopups = async () => (await import('./popups/Popups')).Popups;

export function Home() {
  const store = useAppStore();
  // `openHome` hands over the visit that was prepared and forgets it, so it may run only once for
  // a screen. Called on every draw, it would make a new visit, with an empty feed of its own.
  const [home] = useState(() => openHome(store));
  // Such a guest sees the login screen at once, and nothing of the shop in between.
  const [isClosed] = useState(() => isSentToLogin(home));
  // Watches one boolean instead of the whole state, and with `explainsReward` it decides when the
  // code of the popups is fetched.
  const mayHavePopups = useWatched(
    home.state,
    (state) => state.splashVideoFinished || state.isReferralShow || state.showRegularItemModal,
  );
  const explainsReward = useAppSelector(({ localReducer }) => localReducer.rewardItemData !== null);
  const Popups = useLater(mayHavePopups || explainsReward, fetchPopups);
  const isGuest = useAppSelector((state) => !selectAccessToken(state));

  useEffect(() => afterPaint(() => startHome(home)), [home]);
  // The callback has to stay the same between draws, or the focus effect would end and start again
  // with each of them. `onBlur` is handed back from inside the delayed action, so it exists only
  // once `onFocus` has run.
  useFocusEffect(
    useCallback(
      () =>
        afterPaint(() => {
          onFocus(home);
          return () => onBlur(home);
        }),
      [home],
    ),
  );

  // Has to stay below the hooks, which must run in the same order on every draw. The start and
  // focus effects above are therefore set up for a guest who sees nothing, too.
  if (isClosed) return null;
  return (
    <View style={styles.page}>
      <HomeHeader home={home} />
      <FeedDashboard home={home} />
      <ViewCartStrip />
      {isGuest && <GuestStrip signIn={() => signIn(home)} />}
      {Popups && <Popups home={home} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
