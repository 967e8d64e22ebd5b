// The questions about delivery preferences, for whichever screen asks them. Their code is fetched with the first one.
import { useLater } from '@/components/pages/useLater';
import type { EditorProps } from './editor';
import type { PopUpProps } from './question';

const fetchEditor = async () =>
  (await import('./DeliveryPreferenceUpdateModal')).DeliveryPreferenceUpdateModal;
const fetchPopUp = async () => (await import('./MultipleSlotPopUp')).MultipleSlotPopUp;

/** Open for as long as it is mounted. */
export function DeliveryPreferenceUpdateModal(props: EditorProps) {
  const Editor = useLater(true, fetchEditor);
  return Editor && <Editor {...props} />;
}

export function MultipleSlotPopUp(props: PopUpProps) {
  const PopUp = useLater(true, fetchPopUp);
  return PopUp && <PopUp {...props} />;
}
