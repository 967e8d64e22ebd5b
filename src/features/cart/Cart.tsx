// The Cart: what is in it, what it costs, and the button that orders it. What happens here is in `visit/`; this only
// draws it.
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Celebration } from '@/components/media/Celebration';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { EmptyState } from '@/components/pages/EmptyState';
import { Colors } from '@/core/look/Colors';
import type { ScreenProps } from '@/core/navigation';
import { PREFERENCE_SCREEN } from '@/core/records/cart';
import { useWatched } from '@/core/state/watched';
import { CompleteAddress, usePlaceFromMap } from '@/features/location';
import { closeRewardModal } from '@/features/product/popups';
import { pressStart } from '@/platform/pressStart';
import basket from '@/res/images/basket.webp';
import {
  selectCartLines,
  selectCommonConstant,
  selectIsCartLocked,
  useAppSelector,
  useAppStore,
} from '@/store';
import { BottomBar } from './layout/BottomBar';
import { CartBody } from './layout/CartBody';
import { CartPlaceholder } from './layout/CartPlaceholder';
import { DayTwoModal } from './nextDay/DayTwoModal';
import { CartPopups } from './popups/CartPopups';
import { ProductPopups } from './popups/ProductPopups';
import { DeliveryPreferenceUpdateModal } from './preferences';
import { ReferralSheets } from './referral/ReferralSheets';
import { addressCompleted } from './visit/address';
import type { CartVisit } from './visit/CartVisit';
import { createCartVisit, focus, openVisit } from './visit/createCartVisit';
import { slotUpdatedFunc } from './visit/preferences';

/**
 * Outside the component, so that `CompleteAddress` gets the same object at each drawing.
 */
const FROM_CART = { fromCart: true };

/**
 * Creates the visit and hands it down to the parts below, which read its `state` and write their
 * changes back there. They share nothing else but the store, so a sheet can be opened from
 * elsewhere by setting its field in the visit.
 */
export function Cart({ navigation, route }: ScreenProps<'Cart'>) {
  const store = useAppStore();
  // The function form creates a single visit for as long as the screen is mounted.
  // `isCheckoutProgress` is therefore read at the first drawing alone; a later change of the
  // params doesn't reach the visit.
  const [visit] = useState(() => createCartVisit(store, navigation, route.params?.isCheckoutProgress));
  // What `openVisit` returns becomes the clean-up of the effect.
  useEffect(() => openVisit(visit), [visit]);
  useFocusEffect(
    useCallback(() => {
      // Runs each time the screen comes to the front, not just when it is mounted. The callback
      // has to stay the same between drawings, or the effect would run again with each of them;
      // leaving the screen closes the reward popup.
      focus(visit);
      return () => closeRewardModal(store);
    }, [visit, store]),
  );
  const title = useAppSelector(selectCommonConstant).cartTxt || 'My cart';
  const closeBillInfo = () => visit.state.set({ showBillDetailInfoContainer: false });

  return (
    <View {...pressStart(closeBillInfo)} style={styles.screen}>
      <CommonHeader navigation={navigation} screenName={title} changeStyle />
      <Content visit={visit} />
      <Sheets visit={visit} />
      <CartPopups visit={visit} />
      <AddressSheet visit={visit} params={route.params} />
    </View>
  );
}

/**
 * Chooses between placeholder, empty cart and contents. The order matters: the placeholder is
 * ruled out first, so that a cart still being checked isn't called empty.
 */
function Content({ visit }: { visit: CartVisit }) {
  const shouldRenderNow = useWatched(visit.state, (state) => state.shouldRenderNow);
  const isPriced = useWatched(visit.state, ({ apiData }) => apiData !== null);
  const hasStockOuts = useWatched(visit.state, ({ outStockProducts }) => outStockProducts.length > 0);
  const hasLines = useAppSelector((state) => Object.keys(selectCartLines(state)).length > 0);
  const isChecking = useAppSelector(selectIsCartLocked);

  // No lines, no `apiData` and a locked cart give the placeholder. Once the lock is off, the same
  // cart falls through to the empty state.
  if (!shouldRenderNow || (!hasLines && !isPriced && isChecking)) return <CartPlaceholder />;
  // With sold-out products alone the body is still drawn, so that they can be seen, but without
  // the bar below it, as there is nothing to order.
  if (!hasLines && !hasStockOuts) {
    return (
      <EmptyState
        picture={basket}
        title="Your cart is empty"
        text="Add something fresh first."
        button="Start shopping"
        onPress={visit.goBack}
      />
    );
  }
  return (
    <>
      <CartBody visit={visit} />
      {hasLines && <BottomBar visit={visit} />}
    </>
  );
}

/** An order was refused for an incomplete address, or the map has come back with a point. */
function AddressSheet({
  visit,
  params,
}: {
  visit: CartVisit;
  params: ScreenProps<'Cart'>['route']['params'];
}) {
  const isIncomplete = useWatched(visit.state, ({ completeAddressFirst }) => completeAddressFirst);
  const [place, placeDone] = usePlaceFromMap(params);
  if (!place && !isIncomplete) return null;
  // Either cause alone keeps the sheet open, so both are cleared together.
  const close = () => {
    visit.state.set({ completeAddressFirst: false });
    placeDone();
  };
  return (
    <CompleteAddress
      opener={FROM_CART}
      place={place}
      onClose={close}
      onSaved={() => {
        // Closed first: the other way round, `close` would wipe out a `completeAddressFirst` that
        // `addressCompleted` might raise again.
        close();
        addressCompleted(visit);
      }}
    />
  );
}

/**
 * Each sheet here is drawn while its field in the visit is set, and closes by setting that field
 * back. They are independent of each other, so nothing here keeps two from being open at once.
 */
function Sheets({ visit }: { visit: CartVisit }) {
  const { state } = visit;
  // Null until the cart is priced; `isModalVisible` alone therefore doesn't bring up
  // `DayTwoModal`, which needs this data.
  const cart = useWatched(state, ({ apiData }) => apiData);
  const soldOut = useWatched(state, ({ outStockProducts }) => outStockProducts);
  const editSlot = useWatched(state, ({ editSlot }) => editSlot);
  // Doesn't open anything by itself: it tells the preference sheet, opened by `editSlot`, which of
  // two screen types it stands for.
  const isRequired = useWatched(
    state,
    ({ isPreferenceModalFromException }) => isPreferenceModalFromException,
  );
  const isModalVisible = useWatched(state, ({ isModalVisible }) => isModalVisible);
  // Set back when the animation ends, so that raising it later plays it again.
  const isCelebrating = useWatched(state, ({ showAovSuccess }) => showAovSuccess);
  return (
    <>
      {editSlot && (
        <DeliveryPreferenceUpdateModal
          screenType={isRequired ? PREFERENCE_SCREEN.CartException : PREFERENCE_SCREEN.CartScreen}
          hidePreference={() => state.set({ editSlot: false })}
          updatePreferenceData={() => slotUpdatedFunc(visit)}
        />
      )}
      {cart && isModalVisible && (
        <DayTwoModal
          apiData={cart}
          outOfStockData={soldOut}
          hideNewPopupModal={() => state.set({ isModalVisible: false })}
        />
      )}
      <ProductPopups visit={visit} />
      <ReferralSheets visit={visit} />
      {isCelebrating && <Celebration duration={2000} onEnd={() => state.set({ showAovSuccess: false })} />}
    </>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.white } });
