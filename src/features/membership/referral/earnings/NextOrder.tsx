// What waits for the next order, and the way to more of it: a strip that moves sideways.
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { NextOrderEarningsInfo } from '@/core/records/referral';
import { Icon } from '@/platform/Icon';
import type { Invitation } from '../invite';
import { CARD_GAP, NextOrderCard, WIDE_CARD } from './NextOrderCard';
import { ReferNowTile } from './ReferNowTile';

interface NextOrderProps {
  info: NextOrderEarningsInfo;
  orderNow: () => void;
  referMore: (source?: Invitation) => void;
}

/** So far the strip has moved when its second half is in sight. */
const HALF_WAY = 150;

export function NextOrder({ info, orderNow, referMore }: NextOrderProps) {
  const { next_order_earnings: earnings = [], next_order_refer_now_tile: tile = {} } = info;
  const [isAtEnd, setAtEnd] = useState(false);
  const handleScroll = (offset: number) => {
    if (offset >= HALF_WAY) setAtEnd(true);
    else if (offset <= 0) setAtEnd(false);
  };
  if (earnings.length === 0) return <ReferNowTile tile={tile} isAlone onPress={() => referMore(tile)} />;
  return (
    <>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => handleScroll(nativeEvent.contentOffset.x)}
        style={styles.strip}
      >
        <View style={styles.panel}>
          <View style={styles.grid}>
            {earnings.map((earning, index) => (
              <NextOrderCard
                key={`${earning.id} ${index}`}
                earning={earning}
                isWide={earnings.length === 1}
              />
            ))}
          </View>
          <Touchable onPress={orderNow} style={styles.order}>
            <NoScaleText value="Order Now" style={styles.orderText} />
            <Icon name="bag" size={18} color={Colors.white} />
          </Touchable>
        </View>
        <ReferNowTile tile={tile} onPress={() => referMore(tile)} />
      </ScrollView>
      <View aria-hidden style={styles.dots}>
        <View style={[styles.dot, !isAtEnd && styles.long]} />
        <View style={[styles.dot, isAtEnd && styles.long]} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  strip: { marginRight: -14 },
  panel: { padding: 10, gap: 10, borderRadius: 12, backgroundColor: Colors.white },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: CARD_GAP, width: WIDE_CARD },
  order: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 44,
    borderRadius: 10,
    backgroundColor: Colors.frogGreen,
  },
  orderText: text('bold', 'regular', Colors.white),
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.apple },
  long: { width: 18, backgroundColor: Colors.cadmiumGreen },
});
