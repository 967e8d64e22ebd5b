/*
 * Draws the delivery address on the profile from what the store holds, with a way to change or add
 * it. While the address is being requested a placeholder shows; after that come the home line or
 * an add button, the wider place if there is one, and a link to the served areas when the customer
 * is outside them. Whatever leads to another screen first closes the name field and the menu of
 * the shared visit.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getFormattedLocationNew } from '@/core/address';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import { navigate } from '@/core/navigation';
import { Icon } from '@/platform/Icon';
import { selectAddress, useAppSelector } from '@/store';
import { EditButton } from './EditButton';
import { closeField, type ProfileVisit } from './ProfileVisit';
import { Section } from './Section';

export function DeliveryAddress({ visit }: { visit: ProfileVisit }) {
  const address = useAppSelector(selectAddress);
  const flags = useAppSelector(({ appReducer }) => appReducer.appConfig?.address_flags);
  const isInSociety = useAppSelector(({ appReducer }) => Boolean(appReducer.isInSociety));
  const isLoading = useAppSelector(({ appReducer }) => appReducer.addressRequested);
  // Strictly 0, so a drawer answer that has not come, or has no agent_id, gives undefined and
  // marks nothing as unserviceable.
  const isUnserved = useAppSelector(({ appReducer }) => appReducer.drawerData?.consumer_info?.agent_id === 0);

  // Empty parts are dropped before joining, so no stray comma is left: '12' and 'B' give '12, B',
  // or 'B, 12' in a society, and 'B' alone stays 'B'. With neither, home is '' and the add button
  // shows.
  const parts = [address?.flat_no, address?.block];
  if (isInSociety) parts.reverse();
  const home = parts.filter(Boolean).join(', ');
  const place = getFormattedLocationNew(address, flags);
  const text = [styles.text, isUnserved && styles.grey];

  // Wraps a navigation into a press handler. closeField also drops a half-typed name, which could
  // otherwise still stand in an open field when the customer returns.
  const leaveFor = (open: () => void) => () => {
    closeField(visit);
    visit.state.set({ isMenuOpen: false });
    open();
  };
  const changeAddress = leaveFor(() => navigate('DeliveryLocationScreen', { isFromProfileScreen: true }));

  return (
    <Section
      title="Delivery Address"
      aside={isUnserved && <NoScaleText value="Unserviceable" style={styles.tag} />}
    >
      {isLoading ? (
        <Placeholder />
      ) : (
        <View style={styles.lines}>
          {home ? (
            <View style={styles.row}>
              <Icon name="home" size={20} color={Colors.greyishBrownFive} />
              <NoScaleText value={home} style={text} />
              <EditButton label="Change address" onPress={changeAddress} />
            </View>
          ) : (
            <Button outlined text="Add delivery address" onPress={changeAddress} style={styles.add} />
          )}
          {place ? (
            <View style={styles.row}>
              <Icon name="pin" size={20} color={Colors.greyishBrownFive} />
              <NoScaleText value={place} style={text} />
            </View>
          ) : null}
          {isUnserved && (
            <Touchable onPress={leaveFor(() => navigate('WeDeliver'))} hitSlop={10} style={styles.link}>
              <NoScaleText value="Check serviceable area" style={styles.linkText} />
            </Touchable>
          )}
        </View>
      )}
    </Section>
  );
}

/**
 * On a screen 400 wide the bars are 200, 100 and 240. The list is fixed, so the index will do as a
 * key.
 */
const Placeholder = () => (
  <View style={[styles.lines, styles.placeholder]}>
    {[screenWidth / 2, 100, screenWidth * 0.6].map((width, index) => (
      <SkeltonComponent key={index} height={16} style={{ width, borderRadius: 8 }} />
    ))}
  </View>
);

/**
 * The link's left margin of 30 is the icon's 20 plus the row's gap of 10, which lines it up with
 * the text above.
 */
const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    ...text('medium', 'small', Colors.redPartnerNotServiceText),
    backgroundColor: Colors.redPartnerNotServiceable,
    overflow: 'hidden',
  },
  lines: { gap: 8, paddingTop: 8, paddingBottom: 16 },
  placeholder: { gap: 14, paddingTop: 20 },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1, ...paragraph('regular', 'regular') },
  grey: { color: Colors.warmGrey },
  add: { alignSelf: 'flex-start', marginTop: 8 },
  link: { alignSelf: 'flex-start', marginLeft: 30 },
  linkText: { ...text('medium', 'small', Colors.cadmiumGreen), textDecorationLine: 'underline' },
});
