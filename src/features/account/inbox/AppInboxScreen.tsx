// The messages that the shop has sent, and what can be done with each.
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { List } from '@/components/lists/List';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { EmptyState } from '@/components/pages/EmptyState';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { type EventData, reportEvent, reportToFirebase } from '@/core/analytics/AnalyticsEvent';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import { goBack, type ScreenProps } from '@/core/navigation';
import bell from '@/res/images/bell.webp';
import {
  type InboxMessage,
  selectCommonConstant,
  selectConsumerId,
  useAppSelector,
  useAppStore,
} from '@/store';
import { isOver, type Tab, tidy, toggleMessage } from './inboxLists';
import { MessageCard } from './MessageCard';

/**
 * Each name is at once the tab's state, its key and the text on screen, in this order from left to
 * right.
 */
const TABS: Tab[] = ['All', 'Expired'];

export function AppInboxScreen({ navigation }: ScreenProps<'AppInbox'>) {
  const store = useAppStore();
  const title = useAppSelector((state) => selectCommonConstant(state).inboxTxt) || 'Inbox';
  const [tab, setTab] = useState<Tab>('All');
  // The selector depends on the tab, so a switch reads the other list in the same render. Both
  // lists live in the store, so a message that comes in or is toggled redraws the screen from
  // here.
  const messages = useAppSelector(({ appReducer }) =>
    tab === 'All' ? appReducer.notificationData : appReducer.expireNotificationData,
  );

  // Reads the store once instead of subscribing, so later changes don't report the screen again.
  // It stands before the effect that tidies, and effects run in order: with 10 live messages of
  // which 2 have run out, countOfAll is still 10.
  useEffect(() => {
    const { notificationData, expireNotificationData } = store.getState().appReducer;
    const counts = { countOfAll: notificationData.length, countOfExpired: expireNotificationData.length };
    report(' AppInBoxScreenLoaded', counts, 'AppInBoxScreenLoaded');
  }, [store]);
  // Runs on mount and after each switch, for the tab now shown. Messages are moved to the expired
  // list only while All is being opened; opening Expired just shortens that list.
  useEffect(() => tidy(store, tab), [store, tab]);

  const openTab = (next: Tab) => {
    // Reported on each press, also when Expired is already the open tab.
    if (next === 'Expired') {
      const countOfExpired = store.getState().appReducer.expireNotificationData.length;
      const consumerId = selectConsumerId(store.getState()) ?? null;
      report('Expired tab clicked', { countOfExpired, consumerId }, 'Expired_tab_clicked');
    }
    setTab(next);
  };
  // Must keep its identity between renders, since MessageCard is memoised and compares it. It
  // changes only with the store or the tab.
  const onPress = useCallback(
    ({ sentTime, title: head, subTitle }: InboxMessage) => {
      // sentTime serves as the message's identity, here as in the list's keys.
      toggleMessage(store, tab, sentTime);
      if (tab === 'All') report('appInbox_message_clicked', { title: head, body: subTitle });
    },
    [store, tab],
  );
  // Checks the expiry again at drawing time, because tidy ran only when the tab was opened. A
  // message that runs out while All is open stays in the store's live list until the next tidy,
  // but its row draws nothing once it is rendered again.
  const renderItem = useCallback(
    ({ item }: { item: InboxMessage }) =>
      isOver(item) === (tab === 'Expired') ? (
        <MessageCard message={item} tab={tab} onPress={onPress} />
      ) : null,
    [tab, onPress],
  );

  // The list is keyed by tab, so a switch mounts a new one that starts at the top rather than
  // keeping the other tab's scroll position.
  return (
    <View style={styles.screen}>
      <CommonHeader navigation={navigation} screenName={title} changeStyle />
      <View role="tablist" style={styles.tabs}>
        {TABS.map((one) => (
          <Touchable
            key={one}
            role="tab"
            aria-selected={one === tab}
            onPress={() => openTab(one)}
            style={[styles.tab, one === tab && styles.selected]}
          >
            <NoScaleText value={one} style={[styles.tabText, one === tab && styles.selectedText]} />
          </Touchable>
        ))}
      </View>
      {messages.length > 0 ? (
        <List
          key={tab}
          data={messages}
          keyExtractor={({ sentTime }) => String(sentTime)}
          renderItem={renderItem}
          contentContainerStyle={styles.list}
        />
      ) : (
        <EmptyState
          picture={bell}
          title="No notifications yet"
          text="Stay tuned for exciting offers and deals."
          button="Continue Ordering"
          onPress={() => {
            report('AppInbox_Continue_ordering_clicked');
            goBack();
          }}
        />
      )}
    </View>
  );
}

/** To CleverTap, and a little later to Firebase, which has another name for some. */
function report(eventName: string, data?: EventData, event = eventName): void {
  // The data is spread last, so a screen field in it would replace 'AppInbox'.
  const all = { screen: 'AppInbox', ...data };
  reportEvent(eventName, all);
  reportToFirebase(event, all);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.paleGrey },
  tabs: { flexDirection: 'row', backgroundColor: Colors.white },
  tab: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  selected: { borderBottomWidth: 3, borderColor: Colors.frogGreen },
  tabText: text('regular', 'regular', Colors.greyishBrownFive),
  selectedText: { fontFamily: FontFamily.bold, color: Colors.black6 },
  list: { paddingTop: 16, paddingBottom: 70 },
});
