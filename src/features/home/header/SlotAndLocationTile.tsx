// The next delivery; or that nobody delivers to the saved address, with the way to another one.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { useLater } from '@/components/pages/useLater';
import { editPersonDetails } from '@/components/shared/editPersonDetails';
import { TestersDoor } from '@/components/testers/TestersDoor';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontSize, text } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';
import { selectAccessToken, selectIsServed, selectSlot, useAppSelector, useAppStore } from '@/store';

const fetchEventModal = async () => (await import('@/components/testers/EventModal')).EventModal;

/** `isBelowUsp`: the brand's promise stands directly above. */
export function SlotAndLocationTile({ isBelowUsp }: { isBelowUsp: boolean }) {
  const isSignedIn = useAppSelector((state) => Boolean(selectAccessToken(state)));
  const isServed = useAppSelector(selectIsServed);
  const slot = useAppSelector(selectSlot);
  const [showsEvents, setShowsEvents] = useState(false);
  const EventModal = useLater(showsEvents, fetchEventModal);
  if (!isSignedIn) return null;
  if (!isServed) return <Unserviceable />;
  if (!slot?.text1) return null;

  const paddingTop = isBelowUsp && !slot.is_different_color ? 5 : 10;
  return (
    <TestersDoor
      onPress={() => setShowsEvents(true)}
      style={[styles.slot, { paddingTop, backgroundColor: slot.color || Colors.cadmiumGreen }]}
    >
      <HtmlComponent
        data={slot.slot_title}
        textColor={slot.text_color || Colors.white}
        fontSize={FontSize.small}
      />
      {showsEvents && EventModal && <EventModal isVisible closeModal={() => setShowsEvents(false)} />}
    </TestersDoor>
  );
}

function Unserviceable() {
  const store = useAppStore();
  const message = useAppSelector(({ appReducer }) => appReducer.addressDetail?.unservicable_msg);
  const link = useAppSelector(({ appReducer }) => appReducer.addressDetail?.address_link_text);
  return (
    <Touchable onPress={() => editPersonDetails(store)} style={styles.unserviceable}>
      <Icon name="alert" size={18} color={Colors.redPartnerNotServiceText} />
      <View style={styles.texts}>
        {message ? <NoScaleText value={message} style={styles.message} /> : null}
        {link ? <NoScaleText value={link} style={styles.link} /> : null}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  slot: { alignItems: 'center', paddingBottom: 10, paddingHorizontal: 16 },
  unserviceable: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: Colors.notificationColor,
  },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  message: text('regular', 'small', Colors.redPartnerNotServiceText),
  link: { ...text('bold', 'small', Colors.redPartnerNotServiceText), textDecorationLine: 'underline' },
});
