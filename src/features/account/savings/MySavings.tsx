// What the customer has paid less than elsewhere, by order and by month.
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { TryAgain } from '@/components/pages/TryAgain';
import { openBanner } from '@/components/shared/openBanner';
import { SAVING_IMG } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import type { ScreenProps } from '@/core/navigation';
import type { SavingScreen } from '@/core/records/wallet';
import { useWatched } from '@/core/state/watched';
import { Picture } from '@/platform/Picture';
import { type Store, useAppStore } from '@/store';
import { createMySavingsVisit, loadScreen, loadTab, openTab } from './MySavingsVisit';
import { PeriodTabs } from './PeriodTabs';
import { SavingDetails } from './SavingDetails';
import { CARD_HEIGHT, CARD_WIDTH, SavingView } from './SavingView';

export function MySavings({ navigation }: ScreenProps<'MySavings'>) {
  const store = useAppStore();
  // Kept in state so that the visit survives renders; a new one would start the effect below
  // again, as it depends on it.
  const [visit] = useState(() => createMySavingsVisit(store));
  useEffect(() => {
    // Neither request waits for the other. The screen's answer brings the header, tabs, background
    // and banner, the tab's brings the list, and either may come first.
    void loadScreen(visit);
    openTab(visit, 0);
  }, [visit]);
  const { screen, screenFailed, tab, list, hasFailed } = useWatched(visit.state, (now) => now);
  // Shown when the tab's list has failed. One press asks for the list again, and for the frame
  // around it too if that failed as well.
  const again = () => {
    if (screenFailed) void loadScreen(visit);
    void loadTab(visit);
  };

  // A failed list goes before everything else, then a list that is there, then the placeholder. If
  // only the frame failed, the list stays and the button in the tabs' strip asks for the frame
  // alone. The key makes a new ScrollView for each tab, so a tab starts at its top and not where
  // the last one was scrolled to.
  return (
    <View style={styles.screen}>
      <CommonHeader
        navigation={navigation}
        screenName={screen?.screen_header_text || 'My Savings'}
        changeStyle
      />
      <View style={styles.tabs}>
        {screen?.nav_bar && (
          <PeriodTabs tabs={screen.nav_bar} selected={tab} onSelect={(id) => openTab(visit, id)} />
        )}
        {screenFailed && list && (
          <Button outlined text="Try again" onPress={() => void loadScreen(visit)} style={styles.again} />
        )}
      </View>
      {hasFailed ? (
        <TryAgain onPress={again} />
      ) : list ? (
        <ScrollView key={tab} contentContainerStyle={styles.page}>
          <SavingView list={list} background={screen?.screen_bg_img} />
          <SavingDetails visit={visit} />
          {screen?.show_banner && screen.banner_img ? (
            <Touchable accessibilityLabel="Offer" onPress={() => onBannerClick(store, screen.action_details)}>
              <Picture source={SAVING_IMG + screen.banner_img} fit="contain" style={styles.banner} />
            </Touchable>
          ) : null}
        </ScrollView>
      ) : (
        <Placeholder />
      )}
    </View>
  );
}

/**
 * The first bone uses the height exported by SavingView, so a change there carries over to the
 * placeholder.
 */
const Placeholder = () => (
  <View style={styles.page}>
    {[CARD_HEIGHT, 84, 56, 56, 56].map((height, index) => (
      <SkeltonComponent key={index} height={height} style={styles.bone} />
    ))}
  </View>
);

/**
 * Without details the ids are undefined, and openBanner is still called.
 */
function onBannerClick(store: Store, details: SavingScreen['action_details'] = {}): void {
  openBanner(store, {
    actionId: details.banner_action_id,
    prodId: details.banner_additional_details,
    associatedBannerDetails: details,
  });
}

/**
 * The strip's 48 holds the retry button, whose least height of 36 and top margin of 6 make 42. The
 * banner's height follows the card's width: 343 wide gives 100 high.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  // The page below doesn't move when they come.
  tabs: { height: 48 },
  again: { alignSelf: 'center', minWidth: 160, minHeight: 36, marginTop: 6 },
  page: { gap: 16, padding: 16, paddingBottom: 32 },
  bone: { borderRadius: 8 },
  banner: { width: CARD_WIDTH, height: CARD_WIDTH / 3.43, borderRadius: 6 },
});
