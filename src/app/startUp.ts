// What the root does once it is mounted. Nothing waits for any of it.
import { setVersionCode, setVersionName } from '@/core/api/headers';
import { USP_HEADER_LOTTIE } from '@/core/config/AppUrls';
import { startCrashReporter } from '@/core/logs/crashReporter';
import { fetchAnimation } from '@/core/look/animations';
import * as loginImages from '@/core/look/loginImages';
import { type SplashConfig, session } from '@/core/state/session';
import { startWindow } from '@/platform/links';
import { pullRowsByMouse } from '@/platform/mouse';
import { preloadImages } from '@/platform/pictures';
import { keepTapsInPlace } from '@/platform/taps';
import { UtilityManager } from '@/platform/utilityManager';
import antenna from '@/res/images/antenna.webp';

/** The first screen is drawn before anything is loaded ahead. */
const AHEAD_MS = 300;
/** What can wait even longer. */
const LATER_MS = 500;

/** Returns what to do when the root goes away. */
export function startUp(): () => void {
  startWindow();
  const reporterTimer = setTimeout(startCrashReporter, LATER_MS);
  const aheadTimer = setTimeout(() => {
    // The antenna stands where the connection is gone.
    preloadImages([...Object.values(loginImages), antenna]);
    downloadLottieJson();
  }, AHEAD_MS);
  fetchValues();
  const versionTimer = setTimeout(checkAppVersion, LATER_MS);
  const letRowsBe = pullRowsByMouse();
  const letTapsBe = keepTapsInPlace();
  return () => {
    clearTimeout(aheadTimer);
    clearTimeout(reporterTimer);
    clearTimeout(versionTimer);
    letRowsBe();
    letTapsBe();
    session.uspHeaderLottieJsonData = null;
  };
}

/** The animation above the home feed; Home fetches it itself when it isn't here by then. */
async function downloadLottieJson(): Promise<void> {
  session.uspHeaderLottieJsonData ??= await fetchAnimation(USP_HEADER_LOTTIE);
}

/** The splash that the last run chose for this one. */
function fetchValues(): void {
  UtilityManager.getConfigValuesFromNative((text) => {
    try {
      session.splash_config_val = JSON.parse(JSON.parse(text).rc_splash) as SplashConfig;
    } catch {
      session.splash_config_val = null;
    }
  });
}

function checkAppVersion(): void {
  UtilityManager.getVersionCode(setVersionCode);
  UtilityManager.getVersionName(setVersionName);
}
