import { currentRouteName } from '@/core/navigation';

/**
 * Set by the tap that leads away from a screen, so that a second one doesn't open a second page. The promotions and
 * the brand's tile in Home's header share it; each time their screen comes to the front it is cleared.
 */
export const bannerClicked = { val: false };

const LED_NOWHERE_MS = 1000;

/** For a tap that may turn out to lead nowhere: then the next one counts again. */
export function setBannerClicked(): void {
  bannerClicked.val = true;
  const screen = currentRouteName();
  setTimeout(() => {
    if (currentRouteName() === screen) bannerClicked.val = false;
  }, LED_NOWHERE_MS);
}
