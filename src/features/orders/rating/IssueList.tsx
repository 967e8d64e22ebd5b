// What went wrong with the delivery, to choose from and to tell in own words.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { WordsBox } from '@/components/fields/WordsBox';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import type { PartnerRatingCard } from '@/core/records/order';
import { useWatched } from '@/core/state/watched';
import { saidAtOnce } from '@/platform/saidAtOnce';
import { selectCommonConstant, useAppSelector } from '@/store';
import { isFreeText, type RatingVisit } from './RatingVisit';

export function IssueList({ card, visit }: { card: PartnerRatingCard; visit: RatingVisit }) {
  const { issues, comment, error } = useWatched(visit.state, (now) => now);
  const placeholder =
    useAppSelector(selectCommonConstant).rating_placeholder_msg || 'Please enter your issue';
  return (
    <View style={styles.list}>
      <NoScaleText value={card.header_text} style={styles.title} />
      <View style={styles.chips}>
        {card.issues?.map(({ id, text }) => {
          const isChosen = issues.includes(id);
          return (
            <Touchable
              key={id}
              aria-pressed={isChosen}
              onPress={() => visit.toggleIssue(id)}
              style={[styles.chip, isChosen && styles.chosen]}
            >
              <NoScaleText value={text} style={[styles.text, isChosen && styles.chosenText]} />
            </Touchable>
          );
        })}
      </View>
      {issues.some(isFreeText) && (
        <View>
          <WordsBox
            isLow
            autoFocus
            value={comment}
            onChange={visit.setComment}
            placeholder={placeholder}
            maxLength={card.textbox_limit}
          />
          <NoScaleText value={`${comment.length}/${card.textbox_limit ?? ''}`} style={styles.counter} />
        </View>
      )}
      {error && (
        <View {...saidAtOnce}>
          <NoScaleText value={error} style={styles.error} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10 },
  title: text('medium', 'regular'),
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    minHeight: 44,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: Colors.greyC4,
    justifyContent: 'center',
  },
  chosen: { borderColor: Colors.cadmiumGreen, backgroundColor: Colors.lightSage },
  text: text('regular', 'regular'),
  chosenText: { fontFamily: FontFamily.medium, color: Colors.cadmiumGreen },
  counter: { marginTop: 4, ...text('regular', 'xSmall', Colors.warmGreyTwo), textAlign: 'right' },
  error: text('regular', 'small', Colors.notificationText),
});
