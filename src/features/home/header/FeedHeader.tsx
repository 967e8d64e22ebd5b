// Between the green row and the first widget: the brand's promise, and the next delivery.
import { StyleSheet, View } from 'react-native';
import { Boundary } from '@/components/pages/Boundary';
import { UspSlotViewID } from '@/core/config/AppConstants';
import { Colors } from '@/core/look/Colors';
import { TOP_BRAND_USP_HEIGHT } from '@/core/look/sizes';
import { type RootState, selectAccessToken, selectSlot, useAppSelector, useAppStore } from '@/store';
import { SlotAndLocationTile } from './SlotAndLocationTile';
import { TopBrandUspComponent } from './TopBrandUspComponent';

const { IMAGE, LOTTIE, VIDEO } = UspSlotViewID;
const drawn: unknown[] = [IMAGE, LOTTIE, VIDEO];

/** The promise comes with the first delivery slot. */
export function hasUsp(state: RootState): boolean {
  if (!selectAccessToken(state)) return false;
  return isOnItsWay(state) || drawn.includes(selectSlot(state)?.usp_data?.type);
}

export function FeedHeader() {
  const store = useAppStore();
  const slot = useAppSelector(selectSlot);
  const isBelowUsp = useAppSelector(hasUsp);
  // The widgets below must not move when it comes.
  if (useAppSelector(isOnItsWay) && isBelowUsp) return <View style={styles.place} />;
  return (
    <Boundary store={store} of={slot}>
      {isBelowUsp && <TopBrandUspComponent />}
      <SlotAndLocationTile isBelowUsp={isBelowUsp} />
    </Boundary>
  );
}

function isOnItsWay({ appReducer }: RootState): boolean {
  return appReducer.slots === null;
}

const styles = StyleSheet.create({
  place: { height: TOP_BRAND_USP_HEIGHT + 55, backgroundColor: Colors.cadmiumGreen },
});
