// What was wrong with a product: one question after the other, as far as they are answered.
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { DashedRule } from '@/components/marks/DashedRule';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { COMMON_ERROR } from '@/core/config/AppTexts';
import { Colors } from '@/core/look/Colors';
import type { TicketOrderItem } from '@/core/records/help';
import { Chips } from '../parts/Chips';
import { look } from '../parts/look';
import { type Answer, type ItemComplaint, isPhotoNext } from './itemComplaint';
import { PhotoButton } from './PhotoButton';
import { PhotoStrip } from './PhotoStrip';

interface IssuePanelProps {
  item: TicketOrderItem;
  answer: Answer;
  complaint: ItemComplaint;
}

export function IssuePanel({ item, answer, complaint }: IssuePanelProps) {
  const { id } = item;
  const { options, optionsFailed, issue, subIssue, percentage, photos } = answer;
  if (!options) {
    return (
      <View style={[styles.panel, styles.waiting]}>
        {optionsFailed ? (
          <>
            <NoScaleText value={COMMON_ERROR} style={look.note} />
            <Button outlined text="Try again" onPress={() => complaint.loadOptions(item)} />
          </>
        ) : (
          <ActivityIndicator accessibilityLabel="Loading" color={Colors.frogGreen} />
        )}
      </View>
    );
  }

  const { sub_issues = [], percentage_arr = [], percentage_question, image_ct = 0 } = issue ?? {};
  const asksHowMuch =
    issue?.ask_percentage_question && percentage_arr.length > 0 && (sub_issues.length === 0 || subIssue);
  const takesPhotos = isPhotoNext(answer);
  return (
    <View style={styles.panel}>
      <View style={styles.pointer} />
      <NoScaleText value="Select issue" style={look.title} />
      <Chips
        label="Select issue"
        choices={options}
        titleOf={({ title }) => title}
        isChosen={(option) => option.id === issue?.id}
        onChoose={(option) => complaint.chooseIssue(id, option)}
      />
      {sub_issues.length > 0 && (
        <>
          <NoScaleText value="Help us know your issue better" style={styles.question} />
          <Chips
            label="Help us know your issue better"
            choices={sub_issues}
            titleOf={({ title }) => title}
            isChosen={(option) => option.id === subIssue?.id}
            onChoose={(option) => complaint.chooseSubIssue(id, option)}
          />
        </>
      )}
      {asksHowMuch && (
        <>
          <NoScaleText value={percentage_question} style={styles.question} />
          <Chips
            label={percentage_question ?? ''}
            choices={percentage_arr}
            titleOf={(part) => `${part}%`}
            isChosen={(part) => part === percentage}
            onChoose={(part) => complaint.choosePercentage(id, part)}
          />
        </>
      )}
      {takesPhotos && <DashedRule color={Colors.pinkishGrey} />}
      {photos.length > 0 && <PhotoStrip photos={photos} onRemove={(uri) => complaint.removePhoto(id, uri)} />}
      {takesPhotos && image_ct > photos.length && (
        <PhotoButton count={photos.length} onPhoto={(photo) => complaint.addPhoto(id, photo)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 12, padding: 12, borderRadius: 12, backgroundColor: Colors.paleGrey },
  waiting: { minHeight: 96, alignItems: 'center', justifyContent: 'center' },
  // Towards the tick.
  pointer: {
    position: 'absolute',
    top: -5,
    right: 8,
    width: 12,
    height: 12,
    transform: [{ rotate: '45deg' }],
    backgroundColor: Colors.paleGrey,
  },
  question: { ...look.title, marginTop: 4, textAlign: 'center' },
});
