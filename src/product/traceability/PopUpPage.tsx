import { goBack } from '@/core/navigation';
import { Popup } from './Popup';

/** The sheet as a page of its own. */
export function PopUpPage() {
  return <Popup isVisible data={null} hideTracePopup={goBack} />;
}
