// For testers: the analytics events of this run, service by service, and what went over the network.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AFEVENTS, CTEVENTS, clearEvent, FBEVENTS } from '@/core/analytics/services';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { screenHeight } from '@/core/look/sizes';
import { Icon } from '@/platform/Icon';
import { useAppSelector } from '@/store';
import { Button } from '../buttons/Button';
import { Touchable } from '../buttons/Touchable';
import { List } from '../lists/List';
import { Overlay } from '../overlays';
import { NoScaleText } from '../texts/NoScaleText';
import { NetWorkLoggerModal } from './NetWorkLoggerModal';

interface EventModalProps {
  isVisible: boolean;
  closeModal: () => void;
}

/**
 * The arrays stand behind functions, so a tab looks its list up when it is pressed, not when this
 * module loads.
 */
const tabs = [
  { title: 'CleverTap', events: () => CTEVENTS },
  { title: 'FireBase', events: () => FBEVENTS },
  { title: 'Branch', events: () => AFEVENTS },
];

export function EventModal({ isVisible, closeModal }: EventModalProps) {
  const [showsNetwork, setShowsNetwork] = useState(false);
  // Hiding unmounts Events along with the overlay, so the next opening starts on the first tab
  // with a new copy of its events. The hook above must stay before this return, since React needs
  // the same hooks in each render.
  if (!isVisible) return null;
  // The network log brings an Overlay of its own, so it takes the place of this one instead of
  // standing inside it. Closing it closes the whole modal and doesn't lead back to the events.
  if (showsNetwork) return <NetWorkLoggerModal visible onClose={closeModal} />;
  return (
    <Overlay label="Analytics events" onClose={closeModal}>
      <Touchable accessibilityLabel="Close" onPress={closeModal} style={styles.close}>
        <Icon name="close" size={20} />
      </Touchable>
      <Events showNetwork={() => setShowsNetwork(true)} />
    </Overlay>
  );
}

function Events({ showNetwork }: { showNetwork: () => void }) {
  const advId = useAppSelector((state) => state.appReducer.advId);
  const uuId = useAppSelector((state) => state.appReducer.uuId);
  // An index into tabs. The 0 belongs with the CTEVENTS copy that `shown` starts from: if another
  // tab comes first, both starting values have to change.
  const [tab, setTab] = useState(0);
  // As they were when the tab was pressed: a list that moves can't be read.
  const [shown, setShown] = useState(() => [...CTEVENTS]);

  return (
    <>
      <View style={styles.card}>
        <NoScaleText selectable value={`Adv Id: ${advId ?? ''}`} style={styles.id} />
        <NoScaleText selectable value={`UU Id: ${uuId ?? ''}`} style={styles.id} />
        <View role="tablist" style={styles.tabs}>
          {tabs.map(({ title, events }, index) => (
            <Touchable
              key={title}
              role="tab"
              aria-selected={index === tab}
              onPress={() => {
                setTab(index);
                // Copied again on each press, so pressing the tab that is already chosen brings in
                // the events that have come since.
                setShown([...events()]);
              }}
              style={styles.tab}
            >
              <NoScaleText value={title} style={[styles.tabText, index === tab && styles.chosen]} />
            </Touchable>
          ))}
        </View>
        <List
          data={shown}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item, index }) => (
            <NoScaleText selectable value={`${index + 1}: ${JSON.stringify(item)}`} style={styles.event} />
          )}
        />
      </View>
      <View style={styles.buttons}>
        <Button outlined text="Show Network Logs" onPress={showNetwork} style={styles.button} />
        <Button
          outlined
          text="Clear"
          style={styles.button}
          onPress={() => {
            // `shown` is a separate copy that clearing the source can't reach, so it is emptied by
            // itself. The chosen tab stays as it is.
            clearEvent();
            setShown([]);
          }}
        />
      </View>
    </>
  );
}

/**
 * On a screen 800 high the card is between 480 and 680 high, however few or many events there are;
 * flexShrink lets it give way to the buttons below. In `id` and `event` the lineHeight comes after
 * the spread of text(), so that it wins over a line height from there.
 */
const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', padding: 10, borderRadius: 20, backgroundColor: Colors.white },
  card: {
    flexShrink: 1,
    minHeight: 0.6 * screenHeight,
    maxHeight: 0.85 * screenHeight,
    marginTop: 10,
    padding: 14,
    borderRadius: 14,
    backgroundColor: Colors.white,
  },
  id: { ...text('regular', 'small'), lineHeight: 18 },
  tabs: { flexDirection: 'row', marginVertical: 6 },
  tab: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  tabText: text('medium', 'regular', Colors.greyishBrownFive),
  chosen: { color: Colors.skyBlueDark },
  event: {
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: Colors.bordere3,
    ...text('regular', 'small'),
    lineHeight: 17,
  },
  buttons: { flexDirection: 'row', gap: 10, marginTop: 10 },
  button: { flex: 1 },
});
