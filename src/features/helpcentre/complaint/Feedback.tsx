import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ProceedButton } from '@/components/buttons/ProceedButton';
import { Touchable } from '@/components/buttons/Touchable';
import { WordsBox } from '@/components/fields/WordsBox';
import { Drawing } from '@/components/media/Drawing';
import { showDialog } from '@/components/overlays';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { CLOSE_BTN_TEXT } from '@/core/config/AppTexts';
import { openWhatsappByNo } from '@/core/handOffs';
import { navigate } from '@/core/navigation';
import type { TicketForm } from '@/core/records/help';
import { useWatched } from '@/core/state/watched';
import type { PictureSource } from '@/platform/Picture';
import thumbsDown from '@/res/images/thumbs_down.webp';
import thumbsUp from '@/res/images/thumbs_up.webp';
import { useAppStore } from '@/store';
import { look } from '../parts/look';
import { createRating } from './rating';

/** At the foot of a ticket that is solved. */
export function Feedback({ ticketType, form }: { ticketType: string; form: TicketForm }) {
  const store = useAppStore();
  const [rating] = useState(() => createRating(store, ticketType, form));
  useEffect(() => rating.end, [rating]);
  const { isSatisfied, words, message, isTold, isSending } = useWatched(rating.state, (now) => now);
  const close = (
    <View style={styles.button}>
      <Button outlined text={CLOSE_BTN_TEXT} onPress={() => navigate('Home')} />
    </View>
  );

  return (
    <View style={styles.block}>
      <NoScaleText value="Are you Satisfied?" style={[look.title, look.centred]} />
      {isSatisfied === null ? (
        <>
          <View style={styles.choice}>
            <Thumb picture={thumbsUp} text="Yes" onPress={rating.satisfied} />
            <Thumb picture={thumbsDown} text="No" onPress={rating.unsatisfied} />
          </View>
          <View style={styles.buttons}>{close}</View>
        </>
      ) : (
        <>
          <Drawing source={isSatisfied ? thumbsUp : thumbsDown} style={styles.thumb} />
          {message ? <NoScaleText value={message} style={[look.text, look.centred]} /> : null}
          {isSatisfied || isTold ? (
            <View style={styles.buttons}>
              {close}
              {!isSatisfied && (
                <View style={styles.button}>
                  <ProceedButton btnText="Chat with Support" onClick={() => chatWithSupport(form)} />
                </View>
              )}
            </View>
          ) : (
            <View style={styles.reason}>
              <WordsBox
                value={words}
                onChange={(typed) => rating.state.set({ words: typed })}
                placeholder="Let us know what went wrong"
              />
              <ProceedButton btnText="Proceed" isBusy={isSending} onClick={rating.tellWhy} />
            </View>
          )}
        </>
      )}
    </View>
  );
}

function Thumb({ picture, text, onPress }: { picture: PictureSource; text: string; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.answer}>
      <Drawing source={picture} style={styles.thumb} />
      <NoScaleText value={text} style={look.title} />
    </Touchable>
  );
}

function chatWithSupport({ working_hour: hours, cc_phone_no, chat_msg = '' }: TicketForm): void {
  if (hours?.status) void openWhatsappByNo(cc_phone_no, chat_msg);
  else {
    showDialog({
      title: 'Issue received',
      message: hours?.msg,
      buttons: [{ text: 'Ok' }],
      mustAnswer: true,
    });
  }
}

const styles = StyleSheet.create({
  block: { alignSelf: 'stretch', alignItems: 'center', gap: 12 },
  choice: { flexDirection: 'row', gap: 40 },
  answer: { alignItems: 'center', gap: 6 },
  thumb: { width: 70, height: 70 },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  reason: { alignSelf: 'stretch', gap: 12 },
});
