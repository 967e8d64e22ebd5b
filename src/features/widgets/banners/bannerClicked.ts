/**
 * Set by a tap that may lead away from the screen, so that a second one doesn't open a second page. The promotions and
 * the brand's tile in Home's header share it.
 */
export const bannerClicked = { val: false };

let timer: ReturnType<typeof setTimeout>;

/** A second later the other page is in front, or the tap has led nowhere and must not stand in the way of others. */
export function setBannerClicked(): void {
  bannerClicked.val = true;
  clearTimeout(timer);
  timer = setTimeout(() => {
    bannerClicked.val = false;
  }, 1000);
}
