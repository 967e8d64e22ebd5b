// Whether the saved address is right: first the society is asked for, then the place. A "yes" leads to the map.
import { useEffect, useState } from 'react';
import { useNoProgressBar } from '@/components/overlays/useNoProgressBar';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { getVersionCode } from '@/core/api/headers';
import { societyCorrectionPost } from '@/core/api/location';
import type { MapProps } from '@/core/navigation';
import type { SocietyChoice } from '@/core/records/address';
import { selectAccessToken, useAppStore } from '@/store';
import { openMap } from '../map/openMap';
import { Question } from './Question';
import { SelectApartmentPopup } from './SelectApartmentPopup';
import type { SocietyCorrectionProps } from './SocietyCorrection';

// As the service counts them: which question was answered …
const APARTMENT_VIEW = 1;
/**
 * Also told when the customer lives in a society but there are none to list.
 */
const LOC_MISMATCH_VIEW = 2;
const APARTMENT_LISTING_VIEW = 3;
// … and how.
const YES_CLICKED = 1;
const NO_CLICKED = 2;
/**
 * Told for the listing alone; the two questions have just their yes and no.
 */
const CROSS_CLICKED = 3;

/**
 * The keys are also the type of the `view` state, so a new view cannot be set without an event
 * name here.
 */
const VIEWED = {
  [APARTMENT_VIEW]: 'Apartment_popup_viewed',
  [APARTMENT_LISTING_VIEW]: 'Apartment listing viewed',
  [LOC_MISMATCH_VIEW]: 'Address_mismatch_popup_viewed',
};

/**
 * Starts with the society. "Yes" goes on to the listing, or straight to the map when there is
 * nothing to list; "no" goes on to the question about the place, or ends there. Each way out calls
 * `closeSocietyPopup` once.
 */
export function SocietyCorrectionPopup({ data, closeSocietyPopup }: SocietyCorrectionProps) {
  const store = useAppStore();
  const [view, setView] = useState<keyof typeof VIEWED>(APARTMENT_VIEW);
  const societies = data.apartment_check_popup_yes?.nearby_society_list ?? [];

  // Reports the first view when it appears and each further one when it takes over, after the
  // event of the tap that led to it.
  useEffect(() => report(VIEWED[view]), [view]);
  useNoProgressBar();

  // Nobody waits for the post or reads its result, so the customer moves on at once.
  const tell = (screen: number, action: number) =>
    void societyCorrectionPost({
      accessToken: selectAccessToken(store.getState()),
      body: { screen, action },
    });
  const toMap = (mapProps: MapProps) => {
    openMap(store, { mapProps });
    closeSocietyPopup();
  };

  // Reached from its own question and from `livesInSociety`, so it tells the service about the
  // place in both cases.
  const placeIsWrong = () => {
    report('Address_mismatch_popup_Yes_clicked');
    tell(LOC_MISMATCH_VIEW, YES_CLICKED);
    toMap({ isFromUpdateProfile: false, fromAddressCorrectionPopup: true, addressMissedMatch: true });
  };
  const placeIsRight = () => {
    report('Address_mismatch_popup_no_clicked');
    tell(LOC_MISMATCH_VIEW, NO_CLICKED);
    closeSocietyPopup();
  };
  // The answer about the society is told before the branch. With no societies near, one tap
  // therefore tells two things in order: screen 1 action 1, then screen 2 action 1.
  const livesInSociety = () => {
    report('Apartment_popup_yes_clicked');
    tell(APARTMENT_VIEW, YES_CLICKED);
    if (societies.length > 0) setView(APARTMENT_LISTING_VIEW);
    else placeIsWrong();
  };
  const livesElsewhere = () => {
    report('Apartment_popup_no_clicked');
    tell(APARTMENT_VIEW, NO_CLICKED);
    // The place is asked about only if the service holds the address to be in a society.
    if (data.is_in_society) setView(LOC_MISMATCH_VIEW);
    else closeSocietyPopup();
  };

  // Told as a "yes" whatever was chosen, even nothing; the events and the map props make the
  // difference.
  const submit = (chosen?: SocietyChoice, proposed?: SocietyChoice) => {
    tell(APARTMENT_LISTING_VIEW, YES_CLICKED);
    const point = chosen?.location?.coordinates?.[0];
    // A society without coordinates is treated like no choice: the map opens without a point,
    // under the flag of the correction and not that of the listing.
    if (!point) {
      report('None_apartment_selected');
      return toMap({ isFromUpdateProfile: false, fromAddressCorrectionPopup: true, apartmentFlow: true });
    }
    // Compared by name. Without a proposal, a named choice counts as a change.
    if (chosen.name !== proposed?.name) report('Apartment_reco_changed');
    toMap({ ...point, fromSelectApartmentPopup: true, apartmentFlow: true });
  };
  const closeListing = () => {
    report('Apartment_listing_closed');
    tell(APARTMENT_LISTING_VIEW, CROSS_CLICKED);
    closeSocietyPopup();
  };

  // Only `livesInSociety` sets this view, and only with at least one society, so the listing is
  // not drawn empty.
  if (view === APARTMENT_LISTING_VIEW) {
    return (
      <SelectApartmentPopup
        title={data.apartment_check_popup_yes?.title}
        societies={societies}
        onSubmit={submit}
        onClose={closeListing}
      />
    );
  }
  return view === APARTMENT_VIEW ? (
    <Question
      content={data.apartment_check_popup_data}
      ratio={1.559}
      onYes={livesInSociety}
      onNo={livesElsewhere}
    />
  ) : (
    <Question
      content={data.location_mismatch_popup_data}
      ratio={1.94}
      onYes={placeIsWrong}
      onNo={placeIsRight}
    />
  );
}

function report(eventName: string): void {
  reportEvent(eventName, { screenName: 'Home', appVersion: getVersionCode() });
}
