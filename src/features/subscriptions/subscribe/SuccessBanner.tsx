/*
 * Draws a tappable offer picture from the order preferences, in a large or a flat format. A tap
 * first tells the caller and then lets followBanner lead on, using the same preferences. With no
 * fitting picture nothing is drawn.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { followBanner } from '@/components/shared/followBanner';
import { ORDER_SUCCESS_URL } from '@/core/config/LaterUrls';
import type { ScreenProps } from '@/core/navigation';
import type { OrderSuccessPreferences } from '@/core/records/order';
import { Picture } from '@/platform/Picture';
import { useAppStore } from '@/store';

interface SuccessBannerProps {
  preferences: OrderSuccessPreferences;
  nav: Pick<ScreenProps<'ActiveSubscription'>['navigation'], 'popToTop'>;
  onPress: () => void;
}

/** A small one for who hasn't chosen yet how the delivery is handed over. */
export function SuccessBanner({ preferences, nav, onPress }: SuccessBannerProps) {
  const store = useAppStore();
  const { banner, small_banner } = preferences.banner_details ?? {};
  // Only null counts as not chosen; undefined does not. A missing large picture also leads to the
  // small one, but not the other way round: if the preference is null and only the large one
  // exists, nothing shows.
  const isSmall = preferences.delivery_preference === null || !banner;
  const picture = isSmall ? small_banner : banner;
  if (!picture) return null;
  return (
    <Touchable
      accessibilityLabel="Offer"
      onPress={() => {
        // Runs before followBanner, so the caller's handler is done before any navigation that
        // starts there.
        onPress();
        followBanner(store, nav, preferences);
      }}
      style={[styles.banner, isSmall && styles.small]}
    >
      <Picture source={ORDER_SUCCESS_URL + picture} style={StyleSheet.absoluteFill} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: {
    aspectRatio: 2.29,
    marginHorizontal: 16,
    borderRadius: 14,
    overflow: 'hidden',
  },
  small: { aspectRatio: 5.7 },
});
