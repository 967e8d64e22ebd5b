// How the delivery partner was: stars, then what went wrong, or two short questions.
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { PartnerRatingCard, RatingData } from '@/core/records/order';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import { hideKeyboard } from '@/platform/keyboard';
import { isIos } from '@/platform/os';
import { CardHeading } from './CardHeading';
import { IssueList } from './IssueList';
import { asksForIssues, type RatingVisit } from './RatingVisit';
import { StarRow } from './StarRow';

interface PartnerCardProps {
  card: PartnerRatingCard;
  data: RatingData;
  visit: RatingVisit;
  isTyping: boolean;
}

export function PartnerCard({ card, data, visit, isTyping }: PartnerCardProps) {
  const star = useWatched(visit.state, (now) => now.star);
  const hasIssues = asksForIssues(card, star);
  const page = useRef<ScrollView>(null);
  useEffect(() => {
    if (!isTyping) return;
    const timer = setTimeout(() => page.current?.scrollToEnd({ animated: true }), 100);
    return () => clearTimeout(timer);
  }, [isTyping]);

  return (
    <>
      {data.weight_refund_show && data.weight_refund_text && !hasIssues ? (
        <View style={styles.refund}>
          <NoScaleText value={data.weight_refund_text} style={styles.refundText} />
          <NoScaleText value={data.weight_refund_amout} style={styles.amount} />
        </View>
      ) : null}
      {isTyping && isIos && (
        <Touchable
          accessibilityLabel="Hide the keyboard"
          hitSlop={12}
          onPress={hideKeyboard}
          style={styles.done}
        >
          <Icon name="close" size={18} color={Colors.greyishBrownFive} />
        </Touchable>
      )}
      <ScrollView
        ref={page}
        keyboardShouldPersistTaps="always"
        showsVerticalScrollIndicator={false}
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <CardHeading text={card.heading} />
        <StarRow values={card.rating} chosen={star} onPress={visit.rateStar} />
        {card.one_card_view ? (
          <Questions card={card} visit={visit} />
        ) : hasIssues && card.issues && card.header_text ? (
          <IssueList card={card} visit={visit} />
        ) : null}
        {star !== null && <Button outlined text="SUBMIT" onPress={visit.submit} />}
      </ScrollView>
    </>
  );
}

function Questions({ card: { questions = [] }, visit }: Pick<PartnerCardProps, 'card' | 'visit'>) {
  const answers = useWatched(visit.state, (now) => now.questions);
  return questions.map(({ id, text, options }) => (
    <View key={id} role="group" accessibilityLabel={text} style={styles.question}>
      <NoScaleText value={text} style={styles.text} />
      {options.map((option, index) => {
        const isChosen = answers[id] === index;
        return (
          <Touchable
            key={option}
            aria-pressed={isChosen}
            onPress={() => visit.answerQuestion(id, index)}
            style={[styles.option, isChosen && styles.chosen]}
          >
            <NoScaleText value={option} style={[styles.optionText, isChosen && styles.chosenText]} />
          </Touchable>
        );
      })}
    </View>
  ));
}

const styles = StyleSheet.create({
  refund: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 10,
    backgroundColor: Colors.lightSage,
  },
  refundText: { flex: 1, ...paragraph('medium', 'small', Colors.cadmiumGreen) },
  amount: text('bold', 'regular', Colors.cadmiumGreen),
  done: { alignSelf: 'flex-end' },
  page: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 14 },
  question: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1, ...text('regular', 'regular'), lineHeight: 18 },
  option: {
    minWidth: 60,
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: Colors.greyC4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { borderColor: Colors.cadmiumGreen, backgroundColor: Colors.lightSage },
  optionText: text('medium', 'regular'),
  chosenText: { color: Colors.cadmiumGreen },
});
