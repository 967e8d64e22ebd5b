// A card for each wallet, side by side, and what is in all of them together.
import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { actionIdValue } from '@/core/config/AppConstants';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import type { CashWalletInfo } from '@/core/records/wallet';
import { SnappingRow } from '@/platform/SnappingRow';
import { markedCard } from './markedCard';
import { TransactionCard } from './TransactionCard';

/**
 * Stands both in STEP and in the style of the row. If the two differed, the cards would drift away
 * from the stops, further with each card.
 */
const GAP = 16;
/**
 * On a screen 375 wide a card takes 315 and a step 331. After the left padding of 16, the card and
 * the gap, 28 of the next card stay in sight, which shows that there is more.
 */
const CARD_WIDTH = screenWidth - 60;
const STEP = CARD_WIDTH + GAP;

interface BalancesProps {
  /** Null while it is on its way. */
  info: CashWalletInfo | null;
  /** The action code of the banner that has led here. */
  walletId?: number;
}

/**
 * A single wallet is drawn without the total, which would only repeat its balance. Any other
 * number gets the total and the row. The start relies on the order of balance_info: for the one
 * action code tested here the second card comes first into view, for the rest the first.
 */
export function Balances({ info, walletId }: BalancesProps) {
  if (!info) return <SkeltonComponent height={160} style={styles.card} />;
  const { balance = 0, balance_info: wallets } = info;
  if (wallets.length === 1) return <TransactionCard wallet={wallets[0]} style={styles.card} />;
  return (
    <>
      <NoScaleText value="Total Balance" style={styles.caption} />
      <NoScaleText value={`₹${balance}`} style={styles.total} />
      <Cards wallets={wallets} start={walletId === actionIdValue.SUDEXO_WALLET ? 1 : 0} />
    </>
  );
}

function Cards({ wallets, start }: { wallets: CashWalletInfo['balance_info']; start: number }) {
  const row = useRef<ScrollView>(null);
  // The start is read on the first render only. A different one needs a new mount, which
  // CashWallet brings about by using the id as the key of Balances.
  const [marked, setMarked] = useState(start);
  // The offset is turned into cards before it is judged: 331 / 331 = 1 is the second card, whose
  // dot then reads 2/2. The updater form hands markedCard the latest mark even when several scroll
  // events arrive before a render. Cards and dots are both keyed by ledger_param, which must
  // differ between wallets.
  return (
    <>
      <SnappingRow
        ref={row}
        step={STEP}
        stops={wallets.length}
        start={start}
        onHold={() => {}}
        onScroll={({ nativeEvent }) =>
          setMarked((before) => markedCard(nativeEvent.contentOffset.x / STEP, wallets.length, before))
        }
        contentContainerStyle={styles.cards}
      >
        {wallets.map((wallet) => (
          <TransactionCard key={wallet.ledger_param} wallet={wallet} style={styles.oneOfMany} />
        ))}
      </SnappingRow>
      <View style={styles.dots}>
        {wallets.map(({ ledger_param }, index) => (
          <View key={ledger_param} style={[styles.dot, index === marked && styles.marked]}>
            {index === marked && (
              <NoScaleText value={`${index + 1}/${wallets.length}`} style={styles.place} />
            )}
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * The paddings of 16 and 44 add up to the 60 that a card is narrower than the screen. Two cards
 * make a content of 16 + 315 + 16 + 315 + 44 = 706, which scrolls by 706 - 375 = 331, exactly one
 * step.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16, borderRadius: 20 },
  caption: { ...text('regular', 'regular', Colors.greyishBrownFive), textAlign: 'center' },
  total: { marginBottom: 16, ...text('bold', 36), lineHeight: 44, textAlign: 'center' },
  // At the end the last card stands where the first one does at the start.
  cards: { gap: GAP, paddingLeft: 16, paddingRight: 44 },
  oneOfMany: { width: CARD_WIDTH },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6, marginTop: 12 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.whiteEleven },
  marked: {
    width: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.greyishBrownFour,
  },
  place: { ...text('medium', 8, Colors.white), lineHeight: 10 },
});
