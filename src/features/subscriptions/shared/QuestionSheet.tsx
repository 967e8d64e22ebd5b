// The service's question about a change, or its refusal. What a button leads to is its screen's business.
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { CloseButton } from '@/components/buttons/CloseButton';
import { Overlay } from '@/components/overlays';
import { centredTexts } from '@/components/texts/centredTexts';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import type { SubscriptionModalButton, SubscriptionModalData } from '@/core/records/subscription';
import { CancellationAmounts } from './CancellationAmounts';

/** What each `subs_action_id` leads to. One that is missing only closes the sheet. */
export type Actions = Partial<Record<number, (button: SubscriptionModalButton) => void>>;

interface QuestionSheetProps {
  data: SubscriptionModalData;
  actions: Actions;
  close: () => void;
}

const JUST_CLOSES: SubscriptionModalButton = { text: 'OK' };

/** There is room for two. One alone stands at the right. */
export function placeButtons([first = JUST_CLOSES, second]: SubscriptionModalButton[] = []) {
  return second ? { left: first, right: second } : { right: first };
}

export function QuestionSheet({ data, actions, close }: QuestionSheetProps) {
  const { left, right } = placeButtons(data.buttons);
  const press = (button: SubscriptionModalButton) => {
    // Before its action, which may bring the next question.
    close();
    actions[button.subs_action_id ?? 0]?.(button);
  };
  return (
    <Overlay label={data.title || 'Please confirm'} placement="bottom" onClose={close} staysOnOutsideTap>
      {data.is_cancelable ? <CloseButton onPress={close} testID="crossIconPauseSubsModalLabel" /> : null}
      <View style={styles.card}>
        {data.title ? <NoScaleText value={data.title} style={centredTexts.title} /> : null}
        {data.message ? (
          <HtmlComponent data={`<center>${data.message}</center>`} textColor={Colors.greyishBrownFive} />
        ) : null}
        {data.preview_data && <CancellationAmounts {...data.preview_data} />}
        <View style={styles.buttons}>
          {left && (
            <Button
              text={left.text}
              outlined
              onPress={() => press(left)}
              testID="DeleteSubscriptionCickedLabel"
              style={styles.button}
            />
          )}
          <Button
            text={right.text}
            onPress={() => press(right)}
            testID="PauseCickedLabel"
            style={styles.button}
          />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 20,
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    backgroundColor: Colors.white,
  },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 12 },
  button: { flex: 1 },
});
