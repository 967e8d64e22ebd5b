// The sheet in which a customer chooses when the order comes, how it is handed over, and in which bag.
import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { DashedLine } from '@/components/DashedLine';
import { NoScaleText } from '@/components/NoScaleText';
import { Overlay } from '@/components/overlays';
import { SkeltonComponent } from '@/components/SkeltonComponent';
import { Touchable } from '@/components/Touchable';
import { PREFERENCE_TYPE } from '@/core/AppConstants';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';
import { screenHeight, screenWidth } from '@/core/sizes';
import { useWatched } from '@/core/watched';
import { Icon } from '@/platform/Icon';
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
      {canClose && (
        <Touchable
          accessibilityLabel="Close"
          hitSlop={10}
          onPress={props.hidePreference}
          style={styles.close}
        >
          <Icon name="close" size={16} />
        </Touchable>
      )}
      <View style={styles.sheet}>
        {preferences ? (
          <>
            {title ? <NoScaleText value={title} style={styles.title} /> : null}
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
      <SkeltonComponent key={index} height={height} backgroundColor={Colors.whiteTen} style={styles.row} />
    ))}
  </View>
);

function Notice({ editor }: { editor: Editor }) {
  const notice = useWatched(editor.state, (state) => state.notice);
  if (!notice) return null;
  return (
    <View role="alert" style={styles.notice}>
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
          {index > 0 && (
            <DashedLine
              dashLength={3}
              dashGap={3}
              dashThickness={1}
              dashColor={Colors.greyborder1}
              style={styles.rule}
            />
          )}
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
        const color = isOff ? Colors.warmGreyTwo : isMain ? Colors.white : Colors.cadmiumGreen;
        return (
          <Touchable
            key={index}
            disabled={isOff}
            aria-busy={isSaving}
            onPress={action === UPDATE ? editor.updateClicked : discardClicked}
            style={[styles.button, isMain && styles.main, isOff && styles.off]}
          >
            {isSaving ? (
              <ActivityIndicator accessibilityLabel="Saving" color={color} />
            ) : (
              <NoScaleText value={text} style={[styles.buttonText, { color }]} />
            )}
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  close: {
    alignSelf: 'flex-end',
    width: 28,
    height: 28,
    marginRight: 16,
    marginBottom: 12,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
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
  title: {
    marginTop: 20,
    marginHorizontal: 16,
    marginBottom: 4,
    fontFamily: FontFamily.bold,
    fontSize: FontSize.large,
    lineHeight: 24,
    textAlign: 'center',
    color: Colors.black6,
  },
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
  noticeText: {
    flex: 1,
    fontFamily: FontFamily.medium,
    fontSize: FontSize.small,
    lineHeight: 16,
    color: Colors.limitedText,
  },
  groups: { flexGrow: 0, paddingHorizontal: 16 },
  rule: { overflow: 'hidden' },
  buttons: {
    flexDirection: 'row',
    gap: 16,
    padding: 16,
    borderTopWidth: 1,
    borderColor: Colors.borderGrey,
  },
  button: {
    flex: 1,
    height: 46,
    borderWidth: 1,
    borderRadius: 23,
    borderColor: Colors.cadmiumGreen,
    alignItems: 'center',
    justifyContent: 'center',
  },
  main: { backgroundColor: Colors.cadmiumGreen },
  off: { borderColor: Colors.whiteTen, backgroundColor: Colors.whiteTen },
  buttonText: { fontFamily: FontFamily.bold, fontSize: FontSize.regular },
});
