// Asks how the last order was. It covers Home until each card is answered or closed.
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '@/components/buttons/CloseButton';
import { Drawing } from '@/components/media/Drawing';
import { Overlay } from '@/components/overlays';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { RATING_HEADER_IMAGE_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { RatingCard, RatingData } from '@/core/records/order';
import { useWatched } from '@/core/state/watched';
import { hideKeyboard, watchKeyboard } from '@/platform/keyboard';
import { type Store, useAppStore } from '@/store';
import { OverallCard } from './OverallCard';
import { PartnerCard } from './PartnerCard';
import { ProductsCard } from './ProductsCard';
import { canBeAnswered, createRatingVisit, type RatingHost, type RatingVisit } from './RatingVisit';

export interface RatingComponentProps extends RatingHost {
  ratingdata: RatingData;
  orderId: number;
}

export function RatingComponent({ ratingdata, ...props }: RatingComponentProps) {
  const store = useAppStore();
  const [visit] = useState(() => visitOf(store, ratingdata, props));
  const cardIndex = useWatched(visit.state, (now) => now.cardIndex);
  const isTyping = useTyping();
  const waiting = useIsNew() && styles.waiting;
  const card = visit.cards[cardIndex];
  if (!card) return null;
  return (
    <Overlay label={card.heading || 'Rate your order'} placement={isTyping ? 'full' : 'bottom'}>
      {card.cancel_button && !isTyping && (
        <View style={waiting}>
          <CloseButton onPress={visit.skip} />
        </View>
      )}
      <View style={[styles.sheet, isTyping && styles.full, waiting]}>
        {!isTyping && <Header card={card} data={ratingdata} />}
        {canBeAnswered(card) && <Body card={card} data={ratingdata} visit={visit} isTyping={isTyping} />}
      </View>
    </Overlay>
  );
}

const visits = new WeakMap<RatingData, RatingVisit>();

/** Home hides it below other screens. On the way back the questions go on where they were. */
function visitOf(
  store: Store,
  data: RatingData,
  { orderId, ...host }: Omit<RatingComponentProps, 'ratingdata'>,
) {
  const visit = visits.get(data) ?? createRatingVisit(store, data, orderId, host);
  visits.set(data, visit);
  return visit;
}

/** It comes by itself, maybe under a finger that was meant for Home, and each tap is an answer that leaves at once. */
function useIsNew(): boolean {
  const [isNew, setNew] = useState(true);
  useEffect(() => {
    const timer = setTimeout(setNew, 700, false);
    return () => clearTimeout(timer);
  }, []);
  return isNew;
}

function useTyping(): boolean {
  const [isTyping, setTyping] = useState(false);
  useEffect(
    () =>
      watchKeyboard((height) => {
        setTyping(height > 0);
        // Android's Back button leaves the focus where it was, and the next tap there would bring no keyboard.
        if (height === 0) hideKeyboard();
      }),
    [],
  );
  return isTyping;
}

function Header({ card, data }: { card: RatingCard; data: RatingData }) {
  return (
    <View style={styles.header}>
      {card.image ? <Drawing source={RATING_HEADER_IMAGE_URL + card.image} style={styles.picture} /> : null}
      <View style={styles.about}>
        <NoScaleText value={data.order_details} style={styles.order} />
        <NoScaleText value={data.delivery_details} style={styles.delivery} />
      </View>
    </View>
  );
}

interface BodyProps {
  card: RatingCard;
  data: RatingData;
  visit: RatingVisit;
  isTyping: boolean;
}

function Body({ card, data, visit, isTyping }: BodyProps) {
  switch (card.popup_name) {
    case 'product':
      return <ProductsCard card={card} visit={visit} />;
    case 'partner':
      return <PartnerCard card={card} data={data} visit={visit} isTyping={isTyping} />;
    case 'overall':
      return <OverallCard card={card} visit={visit} />;
  }
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    minHeight: 120,
    gap: 16,
    paddingHorizontal: 16,
    paddingBottom: 24,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: Colors.white,
  },
  waiting: { pointerEvents: 'none' },
  full: { flex: 1, paddingTop: 16, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // It looks over the edge.
  picture: { width: 90, height: 90, marginTop: -45 },
  about: { flex: 1, gap: 2 },
  order: text('bold', 'medium'),
  delivery: text('regular', 'small', Colors.greyishBrownFive),
});
