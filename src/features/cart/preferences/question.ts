// Home's question for one delivery preference, from the first tap on a choice until it is saved.
import { showOops } from '@/components/overlays/showOops';
import { updateOrderSuccessPrefData } from '@/core/api/cart';
import type { PreferencePopup } from '@/core/records/cart';
import { watched } from '@/core/state/watched';
import { type Store, selectAccessToken } from '@/store';
import { popupAnswer } from './choices';
import { CHOICES_CHANGED, followNewPreferences } from './saving';

export interface PopUpProps {
  data: PreferencePopup;
  /** Asks the service for the question anew. */
  updateData: () => Promise<void>;
  hide: () => void;
}

export function createQuestion(store: Store) {
  const state = watched({
    tapped: null as number | null,
    /** Why the customer has to choose again. */
    notice: '',
    /** The choices have changed: the next tap on the button asks for the new ones. */
    isStale: false,
    isSaving: false,
  });

  async function save({ data, hide }: PopUpProps, id: number): Promise<void> {
    const { success, error } = await updateOrderSuccessPrefData({
      accessToken: selectAccessToken(store.getState()),
      body: popupAnswer(data.popup_type, id),
    });
    if (success) {
      hide();
      followNewPreferences(store);
    } else if (error?.code === CHOICES_CHANGED) {
      state.set({ isStale: true, notice: error.message || 'The choices have changed.' });
    } else {
      showOops(store, error, hide);
    }
  }

  return {
    state,

    /** What is tapped during a save would be lost with it. */
    choose(id: number): void {
      if (!state.now.isSaving) state.set({ tapped: id });
    },

    async saveClicked(popUp: PopUpProps, chosen?: number): Promise<void> {
      const { isSaving, isStale } = state.now;
      if (!chosen || isSaving) return;
      state.set({ isSaving: true, isStale: false });
      await (isStale ? popUp.updateData() : save(popUp, chosen));
      state.set({ isSaving: false });
    },
  };
}
