// How each product was, three at a time.
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { text } from '@/core/look/Fonts';
import type { ProductRatingCard } from '@/core/records/order';
import { useWatched } from '@/core/state/watched';
import { Picture } from '@/platform/Picture';
import { FaceOption } from '../FaceOption';
import { CardHeading } from './CardHeading';
import type { RatingVisit } from './RatingVisit';

export function ProductsCard({ card, visit }: { card: ProductRatingCard; visit: RatingVisit }) {
  const { pageStart, products } = useWatched(visit.state, (now) => now);
  return (
    <>
      <CardHeading text={card.heading} />
      {card.questions.slice(pageStart, pageStart + 3).map(({ id, name, small_image_id }) => (
        <View key={id} role="group" accessibilityLabel={name} style={styles.row}>
          <View style={styles.product}>
            <Picture source={SMALL_IMAGE_URL + small_image_id} fit="contain" style={styles.picture} />
            <NoScaleText value={name} numberOfLines={2} style={styles.name} />
          </View>
          {card.rating.map((option) => (
            <FaceOption
              key={option.id}
              id={option.id}
              text={option.value}
              isChosen={products[id] === option.id}
              onPress={() => visit.rateProduct(id, option.id)}
            />
          ))}
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  product: { width: '28%', alignItems: 'center', gap: 4 },
  picture: { width: 40, height: 40 },
  name: { ...text('regular', 'small'), textAlign: 'center' },
});
