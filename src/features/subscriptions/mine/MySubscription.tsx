// All subscriptions of the customer, and below them what else can be subscribed to.
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { type FlatList, type ListRenderItem, StyleSheet, View } from 'react-native';
import { List } from '@/components/lists/List';
import { ListEnd } from '@/components/lists/ListEnd';
import { Boundary } from '@/components/pages/Boundary';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { TryAgain } from '@/components/pages/TryAgain';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { screenWidth } from '@/core/look/sizes';
import type { ScreenProps } from '@/core/navigation';
import { WidgetType } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import type { SubscriptionEntry } from '@/core/records/subscription';
import { useIsOffline } from '@/core/state/connection';
import { useWatched } from '@/core/state/watched';
import { ProductCard } from '@/features/product/cards';
import { RewardDetailModal } from '@/features/product/popups';
import { useAppStore } from '@/store';
import { AddressSheet } from '../shared/AddressSheet';
import { look } from '../shared/look';
import { ProductPlaceholder } from '../shared/Placeholders';
import { QuestionSheet } from '../shared/QuestionSheet';
import { useTexts } from '../shared/texts';
import { sheetActions } from './cardActions';
import { showSheet } from './change';
import { ListTop } from './ListTop';
import { createMyVisit, type MyVisit } from './MyVisit';
import { openMyVisit, refresh } from './refresh';
import { SubscriptionCard } from './SubscriptionCard';

/**
 * The kinds are told apart by their keys. A heading may be undefined, so it is recognised by
 * having neither entry nor item. A further kind needs a branch in both renderItem and keyOf.
 */
type Row = { entry: SubscriptionEntry } | { heading?: string } | { item: ProductItem };

/**
 * Made once out here, so that AddressSheet gets the same object on each render.
 */
const FROM_MINE = { isFromMySubs: true };

/**
 * Keeps one visit, opens it on mounting, and joins two sources into one list: the subscriptions in
 * the visit's own state and the products, which come in pages. Until there is a list it shows
 * placeholders, or a button to try again after a failure.
 */
export function MySubscription({ navigation, route }: ScreenProps<'MySubscription'>) {
  const store = useAppStore();
  const texts = useTexts();
  const [visit] = useState(() => createMyVisit(store, navigation));
  // What openMyVisit returns becomes the cleanup of the effect, so it has to stay a function or
  // nothing.
  useEffect(() => openMyVisit(visit), [visit]);
  // Not the packs that are chosen: a tap on one card draws only that one.
  const list = useWatched(visit.state, (now) => now.list);
  // Matters just while there is no list. A list that is already shown stays when a later refresh
  // fails.
  const hasFailed = useWatched(visit.state, (now) => now.hasFailed);
  const edition = useWatched(visit.state, (now) => now.edition);
  const { items, last } = useWatched(visit.products.state, (all) => all);
  const isOffline = useIsOffline();

  // Two cards and three products make six rows, with the heading third. Without products there is
  // no heading either, so it doesn't stand over nothing.
  const rows = useMemo<Row[]>(() => {
    const cards = list?.card_info?.map((entry) => ({ entry })) ?? [];
    const products = items.map((item) => ({ item }));
    const heading = last?.data?.available_subs_prod_header;
    return products.length > 0 ? [...cards, { heading }, ...products] : cards;
  }, [list, items, last]);

  const scroller = useRef<FlatList>(null);
  useEffect(() => {
    // Edition 0 is the state before any change, which needs no scrolling. Later editions bring the
    // list back to its top. The ref is null while the placeholders are shown, hence the question
    // mark.
    if (edition > 0) scroller.current?.scrollToOffset({ offset: 0, animated: true });
  }, [edition]);

  // Kept the same between renders so that the list can leave its rows alone. isOffline is a
  // dependency because the product cards draw it.
  const renderItem = useCallback<ListRenderItem<Row>>(
    ({ item: row }) => {
      if ('entry' in row) {
        return (
          <Boundary store={store} of={row.entry}>
            <SubscriptionCard visit={visit} entry={row.entry} />
          </Boundary>
        );
      }
      // Asks for the missing item, not for a heading, since the heading's text can be undefined.
      if (!('item' in row)) {
        return <NoScaleText value={row.heading} style={[look.heading, styles.heading]} />;
      }
      return (
        <Boundary store={store} of={row.item}>
          <View style={styles.product}>
            <ProductCard
              item={row.item}
              bannerType={WidgetType.SUBSCR_BANNER}
              isFromMySubsRec
              isOffline={isOffline}
              hasSeparator
            />
          </View>
        </Boundary>
      );
    },
    [store, visit, isOffline],
  );

  return (
    <View style={look.screen}>
      <CommonHeader
        navigation={navigation}
        screenName={texts.listing_header || 'My Subscription'}
        changeStyle
      />
      {list ? (
        <List
          ref={scroller}
          data={rows}
          keyExtractor={keyOf}
          renderItem={renderItem}
          ListHeaderComponent={<ListTop visit={visit} />}
          ListFooterComponent={<ListEnd pages={visit.products} />}
          onEndReached={visit.products.more}
          onEndReachedThreshold={0.5}
          contentContainerStyle={styles.page}
        />
      ) : hasFailed ? (
        <TryAgain onPress={() => void refresh(visit)} />
      ) : (
        <View>
          <SkeltonComponent height={screenWidth / 1.875} />
          <View style={styles.placeholders}>
            <ProductPlaceholder />
            <ProductPlaceholder />
            <ProductPlaceholder />
          </View>
        </View>
      )}
      <Sheets visit={visit} params={route.params} />
    </View>
  );
}

interface SheetsProps {
  visit: MyVisit;
  params: ScreenProps<'MySubscription'>['route']['params'];
}

/**
 * Watches the sheets apart from the screen, so opening or closing one doesn't render the whole
 * list again.
 */
function Sheets({ visit, params }: SheetsProps) {
  // Holds the question together with the subscription it is about. Both the actions and the
  // closing need that entry, since the screen has many cards and one place for sheets.
  const sheet = useWatched(visit.state, (now) => now.sheet);
  const isAddressAsked = useWatched(visit.state, (now) => now.isAddressAsked);
  return (
    <>
      {sheet && (
        <QuestionSheet
          data={sheet.data}
          actions={sheetActions(visit, sheet.entry)}
          close={() => showSheet(visit, sheet.entry, undefined)}
        />
      )}
      <AddressSheet
        opener={FROM_MINE}
        params={params}
        isAsked={isAddressAsked}
        close={() => visit.state.set({ isAddressAsked: false })}
      />
      <RewardDetailModal />
    </>
  );
}

/**
 * The word in front keeps the two kinds of ids apart: subscription 7 and product 7 can stand in
 * one list. The heading needs no number, as there is at most one.
 */
function keyOf(row: Row): string {
  if ('entry' in row) return `subscription ${row.entry.id}`;
  return 'item' in row ? `product ${row.item.prod_id}` : 'heading';
}

const styles = StyleSheet.create({
  page: { paddingBottom: 100 },
  heading: { marginTop: 28, marginBottom: 12 },
  product: { paddingTop: 16, paddingHorizontal: 16, backgroundColor: Colors.white },
  // Where the cards come.
  placeholders: { gap: 12, paddingTop: 54 },
});
