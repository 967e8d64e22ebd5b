// One visit to the profile: what the customer is changing there, and what is open.
import { showError } from '@/components/overlays/showError';
import { fetchDeliveryPreferenceData } from '@/core/api/cart';
import { fetchDeleteData, nameSavePost } from '@/core/api/signIn';
import { SESSION_TIME } from '@/core/config/AppConstants';
import { fetchConfig, readRemoteValue } from '@/core/config/remoteConfig';
import { navigate, type ScreenProps } from '@/core/navigation';
import type { DeliveryPreferences } from '@/core/records/cart';
import { PREFERENCE_SCREEN } from '@/core/records/cart';
import type { PlatformSwitch } from '@/core/records/config';
import { createNewest } from '@/core/state/newest';
import { watched } from '@/core/state/watched';
import { os } from '@/platform/os';
import { ActionCreators, type Store, selectAccessToken, selectName } from '@/store';

interface ProfileState {
  /** As it is shown, and as it stands in the field. */
  name: string;
  typed: string;
  isEditing: boolean;
  isSaving: boolean;

  /** Null until the service has told them. */
  preferences: DeliveryPreferences | null;
  preferencesFailed: boolean;
  isEditorOpen: boolean;

  /** The menu offers to delete the account. */
  mayDelete: boolean;
  isMenuOpen: boolean;
  /** What leaving would mean is being fetched. */
  isDeletionOpening: boolean;
  isLogoutAsked: boolean;
}

export type ProfileVisit = ReturnType<typeof createProfileVisit>;

export function createProfileVisit(
  store: Store,
  navigation: Pick<ScreenProps<'Profile'>['navigation'], 'isFocused'>,
) {
  const name = selectName(store.getState()) ?? '';
  const state = watched<ProfileState>({
    name,
    typed: name,
    isEditing: false,
    isSaving: false,
    preferences: null,
    preferencesFailed: false,
    isEditorOpen: false,
    mayDelete: false,
    isMenuOpen: false,
    isDeletionOpening: false,
    isLogoutAsked: false,
  });
  return { store, navigation, state, preferenceAnswers: createNewest() };
}

/** After a reload on this page nobody has fetched the switch yet. */
export async function askWhetherToOfferDeletion({ state }: ProfileVisit): Promise<void> {
  await fetchConfig(SESSION_TIME).catch(() => {});
  state.set({ mayDelete: readRemoteValue<Partial<PlatformSwitch>>('delete_account', {})[os] ?? false });
}

/** The address that came after the sign-in may have been lost. */
export function fetchMissingAddress({ store: { getState, dispatch } }: ProfileVisit): void {
  const accessToken = selectAccessToken(getState());
  if (accessToken && !getState().appReducer.addressDetail) {
    dispatch(ActionCreators.fetchAddressDetailRequest(accessToken));
  }
}

/** What the menu's answer says of the name. */
export function takeName({ state }: ProfileVisit, name = ''): void {
  state.set({ name, typed: state.now.typed || name });
}

export function openField({ state }: ProfileVisit): void {
  state.set({ isMenuOpen: false, isEditing: true });
}

/** What was typed is forgotten. */
export function closeField({ state }: ProfileVisit): void {
  state.set({ isEditing: false, typed: state.now.name });
}

export async function saveName({ store, state }: ProfileVisit): Promise<void> {
  const { typed, isSaving } = state.now;
  if (!typed || isSaving) return;
  state.set({ isMenuOpen: false, isEditing: false });
  if (typed === selectName(store.getState())) return;
  state.set({ isSaving: true });
  const accessToken = selectAccessToken(store.getState());
  const { success, error } = await nameSavePost(accessToken, { name: typed });
  state.set({ isSaving: false, ...(success && { name: typed }) });
  if (success) store.dispatch(ActionCreators.drawerDataRequest(accessToken));
  else showError(store, error?.message);
}

export async function loadPreferences(visit: ProfileVisit): Promise<void> {
  const { store, state, preferenceAnswers } = visit;
  const accessToken = selectAccessToken(store.getState());
  if (!accessToken) return;
  state.set({ preferencesFailed: false });
  const answer = await preferenceAnswers.of(
    fetchDeliveryPreferenceData<{ delivery_preferences?: DeliveryPreferences }>({
      accessToken,
      screenType: PREFERENCE_SCREEN.ProfileScreen,
    }),
  );
  if (answer?.success) state.set({ preferences: answer.data?.delivery_preferences ?? {} });
  else if (answer) state.set({ preferencesFailed: true });
}

export function openEditor({ store, state }: ProfileVisit): void {
  state.set({ isMenuOpen: false, isEditorOpen: true });
  // Whoever has saved an address asked for it. Left standing, that would open it again.
  store.dispatch(ActionCreators.clearSaveAddressCalled());
  store.dispatch(ActionCreators.setPrefrenceVisibility(false));
}

export function toggleMenu(visit: ProfileVisit): void {
  closeField(visit);
  visit.state.set({ isMenuOpen: !visit.state.now.isMenuOpen });
}

export async function openDeletion({ store, state, navigation }: ProfileVisit): Promise<void> {
  if (state.now.isDeletionOpening) return;
  state.set({ isDeletionOpening: true });
  const res = await fetchDeleteData(selectAccessToken(store.getState()));
  state.set({ isDeletionOpening: false });
  // The customer has turned to something else.
  if (!state.now.isMenuOpen || !navigation.isFocused()) return;
  if (!res.success) return showError(store, res.error?.message);
  state.set({ isMenuOpen: false });
  navigate('AccountDelete', { res });
}
