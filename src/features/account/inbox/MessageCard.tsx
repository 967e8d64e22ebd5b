/*
 * Draws one inbox message as a card that opens and closes, and works out where its action leads.
 * The card holds no state of its own: whether it is read or open comes with the message, and a
 * press is handed to the parent, which changes the store and so brings a new record back. Live
 * messages also get an action, found by looking up the action code in a table; without a row
 * there, a coupon can be copied instead. Opening a target goes through one function that may swap
 * the route before it navigates.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { CardButton, Touchable, TouchableCard } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { actionIdValue } from '@/core/config/AppConstants';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import { navigate, type RouteName } from '@/core/navigation';
import { copyText } from '@/platform/clipboard';
import { Icon } from '@/platform/Icon';
import { type InboxMessage, type Store, selectCartLines, useAppStore } from '@/store';
import { sentText, type Tab } from './inboxLists';

// Where the inbox sends a message; a code without a row gives the message no button.
const ACTION_ID = [
  { id: 10, val: 'Cash Wallet', screen: 'CashWallet' },
  { id: 11, val: 'Weight discrepency', screen: 'CashWallet' },
  { id: 12, val: 'Reward Wallet', screen: 'RewardWallet' },
  { id: 13, val: 'Sudexo Wallet', screen: 'CashWallet' },
  { id: 22, val: 'Subscription', screen: 'MySubscription' },
  { id: 23, val: 'Subscription', screen: 'MySubscription' },
  { id: 24, val: 'BannerDetail', screen: 'BannerDetail' },
  { id: 25, val: 'Subscription', screen: 'Subscription' },
  { id: 26, val: 'ReferralComponent', screen: 'Refer Your Neighbor' },
  { id: 27, val: 'Cart', screen: 'Cart' },
  { id: 28, val: 'Payment', screen: 'Payment' },
  { id: 29, val: 'PLP', screen: 'CategoryDetail' },
  { id: 30, val: 'My Savings', screen: 'MySavings' },
  { id: 40, val: 'Order History', screen: 'Orders' },
  { id: 44, val: 'HundredPercentSafe', screen: 'HundredPercentSafe' },
  { id: 45, val: 'ReferEarning', screen: 'ReferEarning' },
  { id: 46, val: 'Lumenova', screen: 'Lumenova' },
] as const;

/**
 * The parent should pass the same onPress from render to render and a new message object only when
 * something changed; otherwise memo saves nothing.
 */
interface MessageCardProps {
  message: InboxMessage;
  tab: Tab;
  onPress: (message: InboxMessage) => void;
}

/**
 * Toggling one message leaves the records of the others as they are, apart from one that gets
 * closed, so memo skips the cards that didn't change.
 */
export const MessageCard = memo(function MessageCard({ message, tab, onPress }: MessageCardProps) {
  const { sentTime, title, subTitle, title_color, timeString, isRead, isExpended: isOpen } = message;
  // An expired message shows its timeString in red where a live one shows the time worked out from
  // sentTime, and it has no action.
  const isLive = tab === 'All';
  return (
    <TouchableCard onPress={() => onPress(message)} style={styles.card}>
      <View aria-label={isRead ? undefined : 'New'} role={isRead ? undefined : 'img'} style={styles.sign}>
        <Icon name="bell" size={21} color={isRead ? Colors.pinkishGrey : Colors.cadmiumGreen} />
        {!isRead && <View style={styles.unread} />}
      </View>
      <View style={styles.texts}>
        <CardButton aria-expanded={isOpen} style={styles.texts}>
          <NoScaleText
            value={isLive ? sentText(sentTime) : timeString || ''}
            style={[styles.date, !isLive && styles.over]}
          />
          <NoScaleText
            value={title}
            numberOfLines={isOpen ? undefined : 1}
            style={[styles.title, isRead && styles.read, title_color ? { color: title_color } : null]}
          />
          <NoScaleText value={subTitle} numberOfLines={isOpen ? undefined : 2} style={styles.body} />
        </CardButton>
        {isLive && <Action message={message} />}
      </View>
      <Icon name={isOpen ? 'up' : 'down'} size={18} color={Colors.greyishBrownFive} />
    </TouchableCard>
  );
});

/** What the message is good for: a screen that it opens, else a code to copy. */
function Action({ message }: { message: InboxMessage }) {
  const store = useAppStore();
  const { actionId, coupon } = message;
  // Compared strictly against numbers, so a missing code, or one that came as text such as '10',
  // finds no row and falls through to the coupon.
  const target = ACTION_ID.find(({ id }) => id === actionId);
  if (target) {
    const open = () => openTarget(store, target, message);
    // Reached only when the table has a row for the code. The other targets get an arrow, whose
    // val is spoken by screen readers but not shown.
    return actionId === actionIdValue.CASH_WALLET ? (
      <Button text="RECHARGE NOW" onPress={open} style={styles.recharge} />
    ) : (
      <Touchable accessibilityLabel={`Open: ${target.val}`} onPress={open} hitSlop={8} style={styles.arrow}>
        <Icon name="forward" size={18} color={Colors.cadmiumGreen} />
      </Touchable>
    );
  }
  // The text 'null' counts as no coupon, just like an empty or missing one, so no button offers to
  // copy that word.
  if (!coupon || coupon === 'null') return null;
  return (
    <Touchable onPress={() => void copyText(coupon)} hitSlop={8} style={styles.copy}>
      <NoScaleText value="Copy" style={styles.copyText} />
    </Touchable>
  );
}

/** These show a product, a banner or a category, which no message names. */
const INSTEAD: Partial<Record<RouteName, RouteName>> = {
  Subscription: 'MySubscription',
  BannerDetail: 'Home',
  CategoryDetail: 'Home',
};

/**
 * Reads the cart at the moment of the press, not when the card was drawn, so lines added or
 * removed since then count.
 */
function openTarget(
  { getState }: Store,
  { id, screen }: (typeof ACTION_ID)[number],
  message: InboxMessage,
): void {
  // An empty cart closes at once.
  const isInVain = screen === 'Cart' && Object.keys(selectCartLines(getState())).length === 0;
  // The cart check comes first, then the replacements, then the row's own screen. Code 27 leads to
  // Cart with two lines in it and to Home with none; code 25 leads to MySubscription, and 40
  // straight to Orders.
  const route = isInVain ? 'Home' : (INSTEAD[screen] ?? screen);
  const { subscriptionId: subs_item_id, planType: plan, sentTime } = message;
  // The cast to never switches off the type check of the parameters, since one set goes to all
  // routes. A renamed key here won't show up as a compile error in the screen that reads it.
  navigate(route, { id, subs_item_id, plan, sentTime, fromAppInbox: true } as never);
}

/**
 * The order in which the card combines these matters: read comes after title and so takes away its
 * bold font, and the message's own colour comes last. The unread dot is placed absolutely in the
 * corner of sign, which has the bell's size, so it takes no room of its own.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 10,
    padding: 14,
    borderRadius: 14,
    backgroundColor: Colors.white,
  },
  sign: { width: 21, height: 21 },
  unread: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: Colors.red1,
  },
  texts: { flex: 1, gap: 3 },
  date: text('regular', 'xSmall', Colors.warmGreyTwo),
  over: { color: Colors.red },
  title: { ...text('bold', 'regular'), lineHeight: 19 },
  read: { fontFamily: FontFamily.regular },
  body: { ...text('regular', 'regular', Colors.greyishBrownFive), lineHeight: 19 },
  recharge: { alignSelf: 'flex-start', minWidth: 160, minHeight: 40, marginTop: 8 },
  arrow: { alignSelf: 'flex-start', minHeight: 28, justifyContent: 'center' },
  copy: {
    alignSelf: 'flex-start',
    marginTop: 6,
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: Colors.frogGreen,
  },
  copyText: text('bold', 'small', Colors.cadmiumGreen),
});
