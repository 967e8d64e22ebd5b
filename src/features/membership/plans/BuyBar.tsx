import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { useWatched } from '@/core/state/watched';
import { selectAccessToken, useAppSelector } from '@/store';
import { chosenPlan, type MembershipVisit } from './MembershipVisit';
import { activateClicked } from './purchase/purchase';

/** What the chosen plan costs, and the button that buys it. Guests can only look. */
export function BuyBar({ visit }: { visit: MembershipVisit }) {
  const details = useWatched(visit.state, (state) => (state.isOld ? undefined : state.details));
  const plan = useWatched(visit.state, chosenPlan);
  const isSignedIn = Boolean(useAppSelector(selectAccessToken));
  if (!details?.show_button || !details.button_text || !isSignedIn) return null;
  return (
    <View style={styles.bar}>
      <View style={styles.prices}>
        <NoScaleText value={plan?.cut_price} style={styles.cut} />
        <NoScaleText value={plan?.price} style={styles.price} />
      </View>
      <Button
        testID="referNowTouchablelabel"
        text={details.button_text}
        onPress={() => activateClicked(visit)}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: Colors.whiteSeven,
    backgroundColor: Colors.white,
  },
  prices: { minWidth: 70 },
  cut: { ...text('regular', 'small', Colors.greyBlack), lineHeight: 15, textDecorationLine: 'line-through' },
  price: { ...text('bold', 'xLarge'), lineHeight: 25 },
  button: { flex: 1 },
});
