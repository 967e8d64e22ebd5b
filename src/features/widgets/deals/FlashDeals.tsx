// Today's deals on their coloured band, with the time that is left for them. Home and the cart show them.
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View, type ViewToken } from 'react-native';
import { List } from '@/components/lists/List';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { useAnimation } from '@/core/look/animations';
import { Colors } from '@/core/look/Colors';
import { FontSize } from '@/core/look/Fonts';
import type { FlashDealWidget } from '@/core/records/feed';
import { Gradient } from '@/platform/Gradient';
import { Lottie } from '@/platform/Lottie';
import { selectAccessToken, useAppSelector, useAppStore } from '@/store';
import type { WidgetProps } from '../host';
import { useIsInSight } from '../useIsInSight';
import { Countdown } from './Countdown';
import { dealsEndAt } from './dealTime';
import { DEAL_WIDTH, FlashDealItem } from './FlashDealItem';
import { createImpressions } from './impressions';
import { fetchShareTexts } from './shareTexts';

const GAP = 13;
const SEEN_MS = 500;

export function FlashDeals(props: WidgetProps<FlashDealWidget>) {
  const { widget, index, host } = props;
  const { info = {} } = widget.data ?? {};
  const store = useAppStore();
  const isSignedIn = Boolean(useAppSelector(selectAccessToken));
  const animation = useAnimation('flashDealLottieJsonData');
  const [hasTimer] = useState(Boolean(info.show_timer));
  const isInSight = useIsInSight(props);
  const watching = useSeenCards(isInSight);

  // The mark by which the cart counts deals. The feed's own records belong to the store.
  const deals = useMemo(() => {
    const flashIcon = widget.data?.info?.small_icon;
    return (widget.data?.items ?? []).map((deal) => ({ ...deal, flashIcon }));
  }, [widget]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked for once
  useEffect(() => {
    fetchShareTexts(store, deals.length);
  }, []);

  return (
    <Gradient
      colors={[
        info.flash_deal_bg_color_1 || Colors.paleLavenderThree,
        info.flash_deal_bg_color_2 || Colors.white,
      ]}
      locations={[0.25, 1]}
      style={styles.band}
    >
      {deals.length > 0 && (
        <View style={styles.heading}>
          <View style={styles.animation}>
            {animation && isInSight && <Lottie source={animation} style={styles.animation} />}
          </View>
          <View style={styles.title}>
            <HtmlComponent
              data={info.flash_deal_value_new}
              textColor={Colors.violetBlue}
              fontSize={FontSize.small}
            />
          </View>
          {isSignedIn && hasTimer && (
            <Countdown endsAt={dealsEndAt(widget)} word={info.timer_txt_new || 'left'} />
          )}
        </View>
      )}
      <List
        horizontal
        data={deals}
        keyExtractor={(_, position) => String(position)}
        renderItem={({ item }) => (
          <FlashDealItem deal={item} info={widget.data?.info} index={index} host={host} />
        )}
        initialNumToRender={10}
        getItemLayout={(_, position) => ({
          index: position,
          length: DEAL_WIDTH,
          offset: GAP + position * (DEAL_WIDTH + GAP),
        })}
        contentContainerStyle={styles.cards}
        {...watching}
      />
    </Gradient>
  );
}

/** Reports the cards that have been in sight for a while, all of each. Returns what the list of cards needs for it. */
function useSeenCards(isInSight: boolean) {
  const [cards, setCards] = useState<number[]>([]);
  const [report] = useState(() => createImpressions((rank) => reportEvent('impression_flashdeal', { rank })));

  useEffect(() => {
    if (!isInSight || cards.length === 0) return;
    const timer = setTimeout(report, SEEN_MS, cards);
    return () => clearTimeout(timer);
  }, [isInSight, cards, report]);

  // A list doesn't take other ones later.
  const [watching] = useState(() => ({
    viewabilityConfig: { itemVisiblePercentThreshold: 100, minimumViewTime: 0 },
    onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken[] }) =>
      setCards(viewableItems.map(({ index }) => index ?? 0)),
  }));
  return watching;
}

const styles = StyleSheet.create({
  band: { marginBottom: 16, paddingBottom: 8 },
  heading: {
    height: 42,
    paddingLeft: 10,
    paddingRight: 13,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  animation: { width: 22, height: 22 },
  title: { flex: 1 },
  cards: { gap: GAP, paddingHorizontal: GAP },
});
