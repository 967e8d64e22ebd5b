// Whatever an answer has opened above the Cart. A later one lies above an earlier one.
import { useWatched } from '@/core/state/watched';
import { PopupComponent } from '../coupons/PopupComponent';
import type { CartVisit } from '../visit/CartVisit';
import { couponContinueClick, refusedCoupon } from '../visit/coupons';
import { callValidateApiAndClearCartT2 } from '../visit/nextDay';
import { cancelConfirmOrder, cancelPartnerLeavePopup, proceedToOrder, questionOf } from '../visit/order';
import { closeChangeAddress, closePopup, popups } from '../visit/popups';
import { ChangeAddressPopup } from './ChangeAddressPopup';
import { DeliveryUpdateComponent } from './DeliveryUpdateComponent';
import { ErrorPopup } from './ErrorPopup';
import { RemoveAllPopup } from './RemoveAllPopup';

/**
 * Shows a popup for each flag that is set in the visit's state and hands the taps on to the
 * functions of the visit. It has no state of its own, so a popup closes only when its flag is
 * lowered. Several can be open together, and then their order in the code decides which lies on
 * top.
 */
export function CartPopups({ visit }: { visit: CartVisit }) {
  // Watches the whole state, because the flags of the popups table are read by name.
  const state = useWatched(visit.state, (all) => all);
  // One title and one message serve the changed address and the popups from the table. If two of
  // these are open at once, they show the same text.
  const { apiData, errorMsg, errorPopuUpTitle } = state;
  // Undefined until there is an answer with delivery details, hence the optional reads. The amount
  // to pay is treated alike: 249 offers "Proceed to payment", while 0 or a missing amount offers
  // "Place Order".
  const delivery = apiData?.delivery_info;
  return (
    <>
      {state.isCheckout && (
        <ErrorPopup
          picture="alert"
          title="Confirm Order?"
          message={questionOf(apiData)}
          cancel="No"
          onCancel={() => cancelConfirmOrder(visit)}
          ok="Confirm"
          onOk={visit.confirmCheckoutNew}
        />
      )}
      {state.isRemoveModalVisible && (
        <RemoveAllPopup
          title={apiData?.remove_all_popup_header_text}
          message={apiData?.remove_all_popup_details_text}
          onClose={() => visit.state.set({ isRemoveModalVisible: false })}
          onContinue={() => callValidateApiAndClearCartT2(visit)}
        />
      )}
      {state.changeAddressError && (
        <ChangeAddressPopup
          title={errorPopuUpTitle}
          message={errorMsg}
          onProceed={() => closeChangeAddress(visit)}
        />
      )}
      {state.isPartnerHoliday && (
        <DeliveryUpdateComponent
          title={delivery?.delivery_date_title}
          msg={delivery?.delivery_date_msg}
          date={delivery?.date}
          day={delivery?.day}
          cancelText="Cancel"
          closeModal={() => cancelPartnerLeavePopup(visit)}
          proceedText={(apiData?.to_pay_amount ?? 0) > 0 ? 'Proceed to payment' : 'Place Order'}
          proceed={() => proceedToOrder(visit)}
        />
      )}
      {state.showCartCouponErr && (
        <PopupComponent couponData={refusedCoupon(visit)} continueClick={() => couponContinueClick(visit)} />
      )}
      {popups.map(
        (popup) =>
          state[popup.flag] && (
            <ErrorPopup
              key={popup.flag}
              picture={popup.picture}
              title={errorPopuUpTitle}
              message={errorMsg}
              ok={popup.button}
              onOk={() => closePopup(visit, popup)}
            />
          ),
      )}
    </>
  );
}
