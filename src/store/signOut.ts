import { saveuserIdCallback } from '@/core/api/headers';
import { logoutApiCall } from '@/core/api/signIn';
import { deleteFile, LOG_FILE } from '@/core/logs/debugLog';
import { session } from '@/core/state/session';
import { deleteVideoFile } from '@/core/videoCache';
import { UtilityManager } from '@/platform/utilityManager';
import { ActionCreators } from './ActionCreators';
import { batch } from './batch';
import type { Store } from './rootReducer';
import { selectAccessToken } from './selectors';

/**
 * Signs the customer out for good. The phone forgets them at once, whatever the service says, and a second tap finds
 * nobody to sign out there. Home then decides where the guest goes.
 */
export function signOut({ getState, dispatch }: Store): void {
  const token = selectAccessToken(getState());
  const { videoDetails, appCrashDetect } = getState().appReducer;

  // Home follows the store. Between two of these it would still ask for the customer's things.
  batch(() => {
    dispatch(ActionCreators.shouldRefreshFeed());
    dispatch(ActionCreators.setFirstAppLaunch(true));
    dispatch(ActionCreators.logoutResult());
    // Only now: an answer to what was asked in the customer's session isn't kept.
    dispatch(ActionCreators.drawerDataRequest(null));
    dispatch(ActionCreators.updateRewardBalance(0));
    dispatch(ActionCreators.setShowInsufficientRewardModal(false));
    dispatch(ActionCreators.setBaseURLDev(null));
    dispatch(ActionCreators.setShowCartReferralPopup(true));
    dispatch(ActionCreators.clearFeed());
    deleteVideoFile(videoDetails, 0, true, (change) => dispatch(ActionCreators.setVdoCacheDetails(change)));
  });

  session.userTokenData = null;
  UtilityManager.saveUserID('', saveuserIdCallback);
  // The debug log names its customer. After a crash support still has to get it, and then it goes too.
  if (!appCrashDetect) deleteFile(LOG_FILE);

  if (token) logoutApiCall(token);
}
