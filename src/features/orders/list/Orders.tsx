// All that the customer has ordered, newest first.
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { type ListRenderItem, StyleSheet, View } from 'react-native';
import { List } from '@/components/lists/List';
import { ListEnd } from '@/components/lists/ListEnd';
import { useNoHastyTap } from '@/components/overlays';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { EmptyState } from '@/components/pages/EmptyState';
import { TryAgain } from '@/components/pages/TryAgain';
import { useComeBack } from '@/components/pages/useComeBack';
import { Colors } from '@/core/look/Colors';
import { goBack, type ScreenProps } from '@/core/navigation';
import { PREFERENCE_SCREEN } from '@/core/records/cart';
import type { OrderSummary } from '@/core/records/order';
import { useWatched } from '@/core/state/watched';
import { DeliveryPreferenceUpdateModal } from '@/features/cart/preferences';
import basket from '@/res/images/basket.webp';
import { selectAccessToken, selectCommonConstant, useAppSelector } from '@/store';
import { ListPlaceholder } from './ListPlaceholder';
import { OrderCard } from './OrderCard';
import { createOrdersVisit } from './OrdersVisit';
import { PreferenceHeader } from './PreferenceHeader';

/**
 * Draws the state of a visit and passes on what happens to the page: focus opens the visit, losing
 * focus leaves it, the end of the list asks for more, and coming back to the app refreshes it. The
 * page itself keeps only whether the preferences are being edited.
 */
export function Orders({ navigation }: ScreenProps<'Orders'>) {
  const token = useAppSelector(selectAccessToken);
  const texts = useAppSelector(selectCommonConstant);
  // One visit per token. It has to outlast the draws, since it holds the loaded pages and the
  // timer that clears them.
  const visit = useMemo(() => createOrdersVisit(token), [token]);
  const { items, status, last, message } = useWatched(visit.state, (now) => now);
  const [editsPreferences, setEditsPreferences] = useState(false);

  useFocusEffect(
    useCallback(() => {
      // Without a token nothing is asked for, and there is nothing to leave either.
      if (!token) return;
      visit.open();
      // Handed over, not called: it runs when the page loses focus or goes away, and also when a
      // new token brings a new visit.
      return visit.leave;
    }, [token, visit]),
  );

  // A refresh and not open, which would empty the list and lose the reader's place.
  useComeBack(visit.refresh);
  // Turns true when the first orders arrive, or when loading ends without any. Those are the
  // moments when something new to tap appears under the finger.
  useNoHastyTap(items.length > 0 || status !== 'loading');

  // Stays the same function until the texts or the visit change, so other draws of the page, such
  // as opening the preferences, give the rows no new props.
  const renderItem = useCallback<ListRenderItem<OrderSummary>>(
    ({ item, index }) => <OrderCard order={item} index={index} texts={texts} open={visit.openOrder} />,
    [texts, visit],
  );

  // What stands in for the list when it has no items, looked up by status. A new status needs an
  // entry here.
  const empty = {
    loading: <ListPlaceholder />,
    failed: <TryAgain message={message} onPress={visit.reload} />,
    ready: (
      <EmptyState
        picture={basket}
        title={texts.order_not_placed_text || 'You haven’t placed any order yet!'}
        text={
          texts.empty_section_text || 'Order section is empty. After placing order, you can track them here!'
        }
        button={texts.cta_text || 'Start shopping'}
        onPress={goBack}
      />
    ),
  };

  return (
    <View style={styles.screen}>
      <CommonHeader
        navigation={navigation}
        screenName={texts.orderHistoryTxt ?? 'Order History'}
        changeStyle
      />
      <List
        data={items}
        keyExtractor={keyOf}
        renderItem={renderItem}
        ListHeaderComponent={
          last?.preference_data ? (
            <PreferenceHeader
              data={last}
              editText={texts.edit || 'Edit'}
              onEdit={() => {
                // Reported before the window opens, so the event names the preference as it was
                // before any change.
                visit.reportEdit();
                setEditsPreferences(true);
              }}
            />
          ) : null
        }
        ListEmptyComponent={empty[status]}
        ListFooterComponent={items.length > 0 ? <ListEnd pages={visit} /> : null}
        onEndReached={visit.more}
        onEndReachedThreshold={0.05}
        contentContainerStyle={styles.content}
      />
      {editsPreferences && (
        <DeliveryPreferenceUpdateModal
          screenType={PREFERENCE_SCREEN.OrderHistory}
          hidePreference={() => setEditsPreferences(false)}
          updatePreferenceData={visit.open}
        />
      )}
    </View>
  );
}

/**
 * By id and not by place: a refresh puts new orders on top, and the rows below keep their keys.
 */
const keyOf = ({ id }: OrderSummary) => String(id);

/**
 * The content grows to the full height, so a page without orders can use all of it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.whiteSeven },
  content: { flexGrow: 1 },
});
