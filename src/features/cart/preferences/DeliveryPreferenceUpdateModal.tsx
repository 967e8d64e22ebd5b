// The sheet in which a customer chooses when the order comes, how it is handed over, and in which bag.
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { CloseButton } from '@/components/buttons/CloseButton';
import { DashedRule } from '@/components/marks/DashedRule';
import { Overlay } from '@/components/overlays';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { centredTexts } from '@/components/texts/centredTexts';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import { screenHeight, screenWidth } from '@/core/look/sizes';
import { PREFERENCE_TYPE } from '@/core/records/cart';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import { saidAtOnce } from '@/platform/saidAtOnce';
import { useAppStore } from '@/store';
import { areBagsOff, chosenId, isComplete, isKnown } from './choices';
import { createEditor, type Editor, type EditorProps } from './editor';
import { PreferenceGroupView } from './PreferenceGroupView';

/** What a button does; any other action closes the sheet. */
const UPDATE = 1;

export function DeliveryPreferenceUpdateModal(props: EditorProps) {
  const store = useAppStore();
  const [editor] = useState(() => createEditor(store, props));
  useEffect(() => editor.open(), [editor]);
  const preferences = useWatched(editor.state, (state) => state.preferences);

  // Nobody is held by a sheet that has nothing to tap.
  const canClose = !preferences?.buttons?.length || preferences.is_cancellable;
  const title = preferences?.page_header;
  return (
    <Overlay
      label={title || 'Delivery preferences'}
      placement="bottom"
      onClose={canClose ? props.hidePreference : undefined}
      staysOnOutsideTap
    >
      {canClose && <CloseButton onPress={props.hidePreference} />}
      <View style={styles.sheet}>
        {preferences ? (
          <>
            {title ? <NoScaleText value={title} style={[centredTexts.title, styles.title]} /> : null}
            <Notice editor={editor} />
            <Groups editor={editor} />
            <Buttons editor={editor} discardClicked={props.hidePreference} />
          </>
        ) : (
          <Placeholder />
        )}
      </View>
    </Overlay>
  );
}

const Placeholder = () => (
  <View style={styles.placeholder}>
    {[60, 90, 60].map((height, index) => (
      <SkeltonComponent key={index} height={height} style={styles.row} />
    ))}
  </View>
);

function Notice({ editor }: { editor: Editor }) {
  const notice = useWatched(editor.state, (state) => state.notice);
  if (!notice) return null;
  return (
    <View {...saidAtOnce} style={styles.notice}>
      <Icon name="info" size={18} color={Colors.limitedText} />
      <NoScaleText value={notice} style={styles.noticeText} />
    </View>
  );
}

function Groups({ editor }: { editor: Editor }) {
  const { preferences, choices } = useWatched(editor.state, (state) => state);
  const groups = preferences?.pref_data ?? [];
  return (
    <ScrollView style={styles.groups}>
      {groups.filter(isKnown).map((group, index) => (
        <View key={index}>
          {index > 0 && <DashedRule />}
          <PreferenceGroupView
            group={group}
            chosen={chosenId(choices, group.pref_type)}
            isOff={group.pref_type === PREFERENCE_TYPE.Bag && areBagsOff(groups, choices)}
            onChoose={(id) => editor.choose(group.pref_type, id)}
          />
        </View>
      ))}
    </ScrollView>
  );
}

/** The last button stands out, and waits until something is chosen everywhere. */
function Buttons({ editor, discardClicked }: { editor: Editor; discardClicked: () => void }) {
  const { preferences, choices, preferenceUpdateAllowed } = useWatched(editor.state, (state) => state);
  const buttons = preferences?.buttons?.slice(0, 2) ?? [];
  const isReady = isComplete(preferences?.pref_data ?? [], choices);
  if (buttons.length === 0) return null;
  return (
    <View style={styles.buttons}>
      {buttons.map(({ text, action }, index) => {
        const isMain = index === buttons.length - 1;
        const isOff = isMain && !isReady && (buttons.length > 1 || action === UPDATE);
        const isSaving = action === UPDATE && !preferenceUpdateAllowed;
        return (
          <Button
            key={index}
            text={text}
            outlined={!isMain}
            disabled={isOff}
            isBusy={isSaving}
            onPress={action === UPDATE ? editor.updateClicked : discardClicked}
            style={styles.button}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    minHeight: 100,
    maxHeight: screenHeight - 80,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
  placeholder: { gap: 12, paddingVertical: 20 },
  row: { width: screenWidth - 12, alignSelf: 'center', borderRadius: 16 },
  title: { marginTop: 20, marginHorizontal: 16, marginBottom: 4 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    marginTop: 8,
    padding: 12,
    borderRadius: 10,
    backgroundColor: Colors.limitedTextBG,
  },
  noticeText: { flex: 1, ...paragraph('medium', 'small', Colors.limitedText) },
  groups: { flexGrow: 0, paddingHorizontal: 16 },
  buttons: { flexDirection: 'row', gap: 16, padding: 16, borderTopWidth: 1, borderColor: Colors.borderGrey },
  button: { flex: 1 },
});
