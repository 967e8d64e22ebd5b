/*
 * Puts the slot and location tile below the brand's component, or alone if there is none to show.
 */
import { type RootState, selectAccessToken, selectSlot, useAppSelector } from '@/store';
import { SlotAndLocationTile } from './SlotAndLocationTile';
import { TopBrandUspComponent } from './TopBrandUspComponent';

export function hasUsp(state: RootState): boolean {
  return Boolean(selectAccessToken(state) && selectSlot(state)?.usp_data?.type);
}

/** Between the green row and the first widget. */
export function FeedHeader() {
  // Asked once for both, so that the tile can't disagree with what is drawn above it.
  const isBelowUsp = useAppSelector(hasUsp);
  return (
    <>
      {isBelowUsp && <TopBrandUspComponent />}
      <SlotAndLocationTile isBelowUsp={isBelowUsp} />
    </>
  );
}
