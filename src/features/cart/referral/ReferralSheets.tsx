// What the Cart asks and tells about free items. Fetched when the first of it opens.
import { useLater } from '@/components/pages/useLater';
import { useWatched } from '@/core/state/watched';
import type { CartVisit } from '../visit/CartVisit';
import { closeReferralEarningModal, closeReferralModal, removeReferralItem } from '../visit/referral';

/**
 * Two separate imports, so opening one sheet doesn't fetch the code of the other.
 */
const fetchRemoveModal = async () => (await import('./ReferralRemoveModal')).ReferralRemoveModal;
const fetchEarningModal = async () => (await import('./ReferralEarningModal')).ReferralEarningModal;

/**
 * Each sheet is drawn once both its data and its code are there, in whichever order they come. The
 * callbacks go back to the visit, whose state decides what is open.
 */
export function ReferralSheets({ visit }: { visit: CartVisit }) {
  const item = useWatched(visit.state, ({ referralRemovedItem }) => referralRemovedItem);
  const earnings = useWatched(visit.state, ({ referralEarningsPopUpData }) => referralEarningsPopUpData);
  // The hook is called on each render, also with nothing to show, because hooks may not be
  // conditional. The flag alone tells it when the code is needed.
  const ReferralRemoveModal = useLater(item !== null, fetchRemoveModal);
  const ReferralEarningModal = useLater(earnings !== null, fetchEarningModal);
  return (
    <>
      {item && ReferralRemoveModal && (
        <ReferralRemoveModal
          item={item}
          removeReferralItem={() => removeReferralItem(visit)}
          closeModal={() => closeReferralModal(visit)}
        />
      )}
      {earnings && ReferralEarningModal && (
        <ReferralEarningModal data={earnings} close={() => closeReferralEarningModal(visit)} />
      )}
    </>
  );
}
