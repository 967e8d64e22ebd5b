import { useEffect, useState } from 'react';
import { getBaseURL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import * as Animated from '@/platform/animated';
import { watchNetwork } from '@/platform/network';
import { saidAtOnce } from '@/platform/saidAtOnce';
import { useAppSelector, useAppStore } from '@/store';
import { NoScaleText } from '../texts/NoScaleText';
import { afterNetworkChange, type BannerState, bannerTexts } from './networkRules';
import { BANNER_BOTTOM, bannerStyles } from './ToastComponent';
import { useToastPlace } from './useToastPlace';

const START_MS = 20;

/** Says so while the phone is offline or its network doesn't reach the internet. */
export function StickyToastComponent() {
  const store = useAppStore();
  const shouldRefreshFeed = useAppSelector((state) => state.localReducer.shouldRefreshFeed);
  const [banner, setBanner] = useState<BannerState>({ isOffline: false, isInternetRechable: true });
  const place = useToastPlace(BANNER_BOTTOM);
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    let current: BannerState = { isOffline: false, isInternetRechable: true };
    let stop = () => {};
    const start = setTimeout(() => {
      stop = watchNetwork(getBaseURL(), (network) => {
        const refreshing = Boolean(store.getState().localReducer.shouldRefreshFeed);
        const next = afterNetworkChange(current, network, refreshing);
        current = next.banner;
        setBanner(current);
        for (const action of next.actions) store.dispatch(action);
      });
    }, START_MS);
    return () => {
      clearTimeout(start);
      stop();
    };
  }, [store]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these changes fades it in anew
  useEffect(() => {
    opacity.setValue(0);
    const motion = Animated.timing(opacity, { toValue: 1, duration: 1000, onlyFades: true });
    motion.start();
    return () => motion.stop();
  }, [banner, shouldRefreshFeed, opacity]);

  if (!banner.isOffline && banner.isInternetRechable) return null;
  // Read now: the remote ones come after the start.
  const { offline, slow } = bannerTexts();
  const backgroundColor = banner.isOffline ? Colors.pinkffa29d : Colors.warningYellow;
  return (
    <Animated.View
      {...saidAtOnce}
      pointerEvents="none"
      style={[bannerStyles.box, place, { backgroundColor, opacity }]}
    >
      <NoScaleText value={banner.isOffline ? offline : slow} style={bannerStyles.text} />
    </Animated.View>
  );
}
