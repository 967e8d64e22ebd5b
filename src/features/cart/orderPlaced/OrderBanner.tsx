// What the shop shows under the order: a film, or a banner that leads somewhere.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { YoutubeModal } from '@/components/media/YoutubeModal';
import { followBanner } from '@/components/shared/followBanner';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { ORDER_SUCCESS_URL, REFER_AND_EARN_URL } from '@/core/config/LaterUrls';
import { screenWidth } from '@/core/look/sizes';
import type { ScreenProps } from '@/core/navigation';
import type { OrderSuccessPreferences } from '@/core/records/order';
import { Picture } from '@/platform/Picture';
import { useAppStore } from '@/store';

/**
 * Worked out once, when the module loads, so it doesn't follow a later change of the screen's
 * width. A screen 360 wide gives 300.
 */
const BANNER_WIDTH = screenWidth - 60;
/**
 * Width divided by height: a banner 300 wide becomes about 142 high.
 */
const BIG_RATIO = 2.11;
/**
 * Used for the report alone: 300 wide would be about 57 high. The banner itself is drawn with
 * BIG_RATIO in either case.
 */
const SMALL_RATIO = 5.27;

interface OrderBannerProps {
  rateData: OrderSuccessPreferences;
  nav: Pick<ScreenProps<'RateUs'>['navigation'], 'popToTop'>;
}

/**
 * A film goes before a banner and doesn't ask for is_pref_show, which the banner needs. With
 * neither, the empty place is still drawn, because its bottom margin keeps the end of the page
 * clear of the button.
 */
export function OrderBanner({ rateData, nav }: OrderBannerProps) {
  const store = useAppStore();
  const [isPlaying, setPlaying] = useState(false);
  const { banner_details: banner = {}, is_pref_show } = rateData;

  // Serves both ways: the tap on the thumbnail calls it with true, and the player is given it to
  // report back. Only a start is sent to analytics, not a stop.
  function playVideo(play: boolean) {
    if (play) reportEvent('Reward Wallet Video Play', { screen: 'Order Success' });
    setPlaying(play);
  }

  function onBannerClick() {
    // A banner without an action is reported with null as its id.
    const bannerId = banner.action_details?.action_id ?? null;
    reportEvent('Order Success Banner Click', { bannerId, bannerSize: bannerSize(rateData) });
    followBanner(store, nav, rateData);
  }

  return (
    <View style={styles.place}>
      {banner.video_show ? (
        <Touchable accessibilityLabel="Play the film" onPress={() => playVideo(true)} style={styles.film}>
          <Picture source={REFER_AND_EARN_URL + banner.thumbnail} style={StyleSheet.absoluteFill} />
        </Touchable>
      ) : is_pref_show && banner.banner ? (
        <Touchable accessibilityLabel="Offer" onPress={onBannerClick} style={styles.banner}>
          <Picture source={ORDER_SUCCESS_URL + banner.banner} style={StyleSheet.absoluteFill} />
        </Touchable>
      ) : null}
      {isPlaying && <YoutubeModal videoId={banner.you_tube_link ?? ''} playVideo={playVideo} />}
    </View>
  );
}

/** As the reports of the past have it. */
function bannerSize({ delivery_preference, banner_details }: OrderSuccessPreferences): number | 'NA' {
  // A height, not a width, and the delivery preference decides first: small_banner is looked at
  // only when there is none. Without either the report says "NA".
  if (delivery_preference) return BANNER_WIDTH / BIG_RATIO;
  return banner_details?.small_banner ? BANNER_WIDTH / SMALL_RATIO : 'NA';
}

const styles = StyleSheet.create({
  // The button at the bottom lies over the end of the page.
  place: { alignItems: 'center', marginTop: 8, marginBottom: 100 },
  film: { width: '93%', height: 165, borderRadius: 14, overflow: 'hidden' },
  banner: { width: BANNER_WIDTH, height: BANNER_WIDTH / BIG_RATIO, borderRadius: 14, overflow: 'hidden' },
});
