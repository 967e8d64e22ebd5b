// Loads the choices, keeps what the customer chooses, and saves it: one opening of the editor.
import { showOops } from '@/components/overlays/showOops';
import { fetchDeliveryPreferenceData, updateOrderSuccessPrefData } from '@/core/api/cart';
import type { AnswerError } from '@/core/records/answer';
import type { DeliveryPreferences } from '@/core/records/cart';
import { type Watched, watched } from '@/core/state/watched';
import { type Store, selectAccessToken } from '@/store';
import { type Choices, choose, NOTHING_CHOSEN, settle } from './choices';
import { CHOICES_CHANGED, followNewPreferences } from './saving';

export interface EditorProps {
  /** A `PREFERENCE_SCREEN`: the service decides by it what is asked. */
  screenType: number;
  /** Closes the editor. */
  hidePreference: () => void;
  /** New preferences have been saved. */
  updatePreferenceData: () => void;
}

interface EditorState {
  /** Until it has come, placeholders are drawn. */
  preferences: DeliveryPreferences | null;
  choices: Choices;
  /** Why the customer has to look again. */
  notice: string;
  /** False while a save is on its way, and until new choices have come after it. */
  preferenceUpdateAllowed: boolean;
}

export interface Editor {
  readonly state: Watched<EditorState>;
  /** Returns the way to close it. */
  open(): () => void;
  choose(kind: number, id: number): void;
  updateClicked(): Promise<void>;
}

export function createEditor(store: Store, props: EditorProps): Editor {
  const { screenType, hidePreference, updatePreferenceData } = props;
  const state = watched<EditorState>({
    preferences: null,
    choices: NOTHING_CHOSEN,
    notice: '',
    preferenceUpdateAllowed: true,
  });
  let isOpen = false;

  /** Who can't leave the editor without saving isn't held by a save that fails. */
  function fail(error?: AnswerError): void {
    showOops(store, error, state.now.preferences?.is_cancellable ? undefined : hidePreference);
  }

  async function fetchOrderPrefData(): Promise<void> {
    const accessToken = selectAccessToken(store.getState());
    const { success, data, error } = await fetchDeliveryPreferenceData<{
      delivery_preferences?: DeliveryPreferences;
    }>({ accessToken, screenType });
    if (!isOpen) return;
    const preferences = data?.delivery_preferences;
    state.set({ preferenceUpdateAllowed: true });
    if (success && preferences) {
      const choices = settle(preferences.pref_data ?? [], state.now.choices);
      return state.set({ preferences, choices });
    }
    // Without new choices the old ones stay, and the next save asks again.
    if (!state.now.preferences) hidePreference();
    fail(error);
  }

  return {
    state,

    open() {
      isOpen = true;
      fetchOrderPrefData();
      return () => {
        isOpen = false;
      };
    },

    choose(kind, id) {
      const { preferences, choices, preferenceUpdateAllowed } = state.now;
      // What is tapped during a save would be lost with it.
      if (!preferenceUpdateAllowed) return;
      state.set({ choices: choose(preferences?.pref_data ?? [], choices, kind, id) });
    },

    async updateClicked() {
      if (!state.now.preferenceUpdateAllowed) return;
      state.set({ preferenceUpdateAllowed: false, notice: '' });
      const accessToken = selectAccessToken(store.getState());
      const { success, error } = await updateOrderSuccessPrefData({ accessToken, body: state.now.choices });
      if (success) {
        // Also for a customer who has closed the editor meanwhile.
        updatePreferenceData();
        followNewPreferences(store);
        if (isOpen) hidePreference();
      } else if (error?.code === CHOICES_CHANGED && isOpen) {
        state.set({ notice: error.message || 'The choices have changed. Please look again.' });
        await fetchOrderPrefData();
      } else {
        state.set({ preferenceUpdateAllowed: true });
        fail(error);
      }
    },
  };
}
