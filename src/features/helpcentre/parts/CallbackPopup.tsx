import { HelpCenterPopup } from '@/components/shared/HelpCenterPopup';
import { useWatched } from '@/core/state/watched';
import type { CaseUpdates } from '../caseUpdates';

/** Says what happens on a ticket when there is no chat just now. */
export function CallbackPopup({ updates, onButton }: { updates: CaseUpdates; onButton: () => void }) {
  const callback = useWatched(updates.state, (now) => now.callback);
  if (!callback) return null;
  return (
    <HelpCenterPopup
      data={callback}
      onBtnClick={() => {
        updates.closePopup();
        onButton();
      }}
      crossClick={updates.closePopup}
    />
  );
}
