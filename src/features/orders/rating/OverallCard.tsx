// How it was altogether, on a scale.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { OverallRatingCard } from '@/core/records/order';
import { useWatched } from '@/core/state/watched';
import { CardHeading } from './CardHeading';
import type { RatingVisit } from './RatingVisit';

export function OverallCard({ card, visit }: { card: OverallRatingCard; visit: RatingVisit }) {
  const overall = useWatched(visit.state, (now) => now.overall);
  const chosen = overall === null ? -1 : card.rating.indexOf(overall);
  return (
    <>
      <CardHeading text={card.heading} />
      <View style={styles.scale}>
        {card.rating.map((value, index) => (
          <Touchable
            key={value}
            aria-pressed={index === chosen}
            onPress={() => visit.rateOverall(value)}
            style={styles.place}
          >
            <View style={[styles.box, index <= chosen && styles.chosen]}>
              <NoScaleText value={value} style={[styles.value, index <= chosen && styles.chosenValue]} />
            </View>
          </Touchable>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  scale: { flexDirection: 'row' },
  // Wider than what is drawn, for a thumb.
  place: { flex: 1, height: 52, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: 30,
    height: 30,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.greyC4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { borderColor: Colors.frogGreen, backgroundColor: Colors.frogGreen },
  value: text('medium', 'regular'),
  chosenValue: { color: Colors.white },
});
