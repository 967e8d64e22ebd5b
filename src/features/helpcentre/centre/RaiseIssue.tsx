// A few words for support, and the button that reaches it.
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { WordsBox } from '@/components/fields/WordsBox';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { HelpCenterPopup } from '@/components/shared/HelpCenterPopup';
import { NoScaleText } from '@/components/texts/NoScaleText';
import type { ScreenProps } from '@/core/navigation';
import { useWatched } from '@/core/state/watched';
import { useAppStore } from '@/store';
import { openFreshHelpCentre } from '../openFreshHelpCentre';
import { look } from '../parts/look';
import { createRaiseIssueVisit } from './RaiseIssueVisit';

export function RaiseIssue({ navigation, route }: ScreenProps<'RaiseIssue'>) {
  const store = useAppStore();
  // Made once, from the parameters the screen was opened with; later changes to them don't reach
  // the visit.
  const [visit] = useState(() => createRaiseIssueVisit(store, route.params));
  // The effect does nothing at first and only hands back visit.end as its clean-up. Without it, an
  // answer that comes after the screen has closed would still open a chat or a popup.
  useEffect(() => visit.end, [visit]);
  // The words live in the visit and not in the screen, because raise reads them from there when it
  // sends.
  const { description, isSending, popup } = useWatched(visit.state, (now) => now);
  // The chosen action names the send button and gives it its picture; the visit sends its id.
  const { title, success_icon } = route.params.selectedissue ?? {};

  // An outcome without any texts sets popup to an empty object, which still counts as true, so the
  // popup shows. Both of its ways out lead to a fresh help centre.
  return (
    <View style={look.screen}>
      <CommonHeader navigation={navigation} screenName="Raise Request" changeStyle />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={look.page}>
        <View style={[look.card, styles.card]}>
          <NoScaleText
            value="Tell us more about your problem so that we can help you better"
            style={look.text}
          />
          <WordsBox
            value={description}
            onChange={(words) => visit.state.set({ description: words })}
            placeholder="Tell us more...."
          />
        </View>
      </ScrollView>
      <View style={[look.footer, styles.buttons]}>
        <Button outlined text="Go back" onPress={navigation.goBack} style={styles.back} />
        <Button
          text={title}
          picture={success_icon}
          isBusy={isSending}
          onPress={visit.raise}
          style={styles.raise}
        />
      </View>
      {popup && (
        <HelpCenterPopup data={popup} onBtnClick={openFreshHelpCentre} crossClick={openFreshHelpCentre} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  back: { width: '30%', paddingHorizontal: 8 },
  raise: { width: '65%' },
});
