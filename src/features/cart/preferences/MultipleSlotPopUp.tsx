// Home's question for one delivery preference: when to come, or which bag.
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { OptionBox } from '@/components/buttons/OptionBox';
import { Drawing } from '@/components/media/Drawing';
import { Overlay } from '@/components/overlays';
import { centredTexts } from '@/components/texts/centredTexts';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { IMG } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import { screenHeight, screenWidth } from '@/core/look/sizes';
import type { PreferencePopup } from '@/core/records/cart';
import { POPUP_TYPE } from '@/core/records/cart';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import { saidAtOnce } from '@/platform/saidAtOnce';
import { useAppStore } from '@/store';
import { createQuestion, type PopUpProps } from './question';

const WIDTH = screenWidth - 32;
const PICTURE_RISE = 73;

export function MultipleSlotPopUp(props: PopUpProps) {
  const { data } = props;
  const store = useAppStore();
  const [{ state, choose, saveClicked }] = useState(() => createQuestion(store));
  const { tapped, notice, isStale, isSaving } = useWatched(state, (fields) => fields);
  const options = optionsOf(data);
  // What was tapped may be gone when new choices have come.
  const chosen =
    options.find(({ id }) => id === tapped)?.id ?? options.findLast(({ checked }) => checked)?.id;

  if (options.length === 0) return null;

  return (
    <Overlay label={data.title ?? ''}>
      <View style={styles.card}>
        <Picture
          source={IMG + data.background_img}
          placeholder={false}
          style={[styles.picture, { aspectRatio: data.aspect_ratio || 1.459 }]}
        />
        <NoScaleText value={data.title} style={[centredTexts.title, styles.title]} />
        <NoScaleText value={data.description} style={[centredTexts.text, styles.text]} />
        <ScrollView
          role="radiogroup"
          accessibilityLabel={data.title}
          style={styles.list}
          contentContainerStyle={styles.options}
        >
          {options.map(({ id, label, note }) => (
            <OptionBox
              key={id}
              label={label}
              note={note}
              isChosen={id === chosen}
              onPress={() => choose(id)}
              style={styles.option}
            />
          ))}
        </ScrollView>
        <Prompt data={data.validation_data} notice={notice} />
        {data.info_text ? <NoScaleText value={data.info_text} style={styles.info} /> : null}
        <Button
          text={isStale ? 'Show the new choices' : data.buttons?.[0]?.text}
          disabled={!chosen}
          isBusy={isSaving}
          onPress={() => saveClicked(props, chosen)}
          style={styles.button}
        />
      </View>
    </Overlay>
  );
}

function optionsOf({ popup_type, preferences = [], slots = [] }: PreferencePopup) {
  return popup_type === POPUP_TYPE.Bag
    ? preferences.map(({ id, heading, desc, checked }) => ({ id, label: heading, note: desc, checked }))
    : slots.map(({ id, text, checked }) => ({ id, label: text, note: undefined, checked }));
}

/** What to know before choosing; once the choices have changed, that. */
function Prompt({ data, notice }: { data: PreferencePopup['validation_data']; notice: string }) {
  const text = notice || (data?.validation_prompt_show && data.validation_prompt);
  if (!text) return null;
  const colour = !notice && data?.validation_prompt_color;
  const ground = !notice && data?.validation_bg_color;
  return (
    <View {...saidAtOnce} style={[styles.prompt, ground && { backgroundColor: ground }]}>
      {!notice && data?.vaidation_icon ? (
        <Drawing source={IMG + data.vaidation_icon} style={styles.icon} />
      ) : (
        <Icon name="info" size={18} color={Colors.limitedText} />
      )}
      <NoScaleText value={text} style={[styles.promptText, colour && { color: colour }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: WIDTH,
    maxHeight: screenHeight - 2 * PICTURE_RISE,
    paddingHorizontal: 16,
    paddingBottom: 20,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  // It stands out above the card.
  picture: {
    width: WIDTH,
    marginTop: -PICTURE_RISE,
    marginLeft: -16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  title: { marginTop: 12 },
  text: { marginTop: 4 },
  list: { flexGrow: 0, marginTop: 16 },
  options: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 10 },
  option: { width: (WIDTH - 45) / 2 },
  prompt: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    padding: 10,
    borderRadius: 8,
    backgroundColor: Colors.limitedTextBG,
  },
  icon: { width: 18, height: 18 },
  promptText: { flex: 1, ...paragraph('medium', 'small', Colors.limitedText) },
  info: { marginTop: 12, ...paragraph('regularItalic', 'small', Colors.warmGreyTwo), textAlign: 'center' },
  button: { marginTop: 16 },
});
