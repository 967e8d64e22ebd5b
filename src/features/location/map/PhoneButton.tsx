/*
 * Draws the button that sends the map to the phone's position through `goToPhone`. It keeps no
 * state of its own and follows the visit's `isLocating`, which also blocks a second press while a
 * search is under way.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import type { MapVisit } from './MapVisit';
import { goToPhone } from './moves';

/** Floats at the lower edge of the map. Finding the phone may take a while: meanwhile a wheel turns. */
export function PhoneButton({ visit }: { visit: MapVisit }) {
  // Lives on the visit and not in the button, so the wheel turns for a search that something else
  // began, too.
  const isLocating = useWatched(visit.state, (state) => state.isLocating);
  return (
    <Touchable
      onPress={() => void goToPhone(visit)}
      disabled={isLocating}
      aria-busy={isLocating}
      style={styles.button}
    >
      {isLocating ? (
        <ActivityIndicator size={18} color={Colors.cadmiumGreen} />
      ) : (
        <Icon name="locate" size={18} color={Colors.cadmiumGreen} />
      )}
      <NoScaleText value="Use current location" style={styles.text} />
    </Touchable>
  );
}

/**
 * The card below overlaps the map by 16, so 12 of these 28 stay visible under the button. The
 * radius is half the height, which makes the ends round.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: 28,
    alignSelf: 'center',
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Colors.frogGreen,
    backgroundColor: Colors.white,
  },
  text: text('medium', 'small', Colors.cadmiumGreen),
});
