import { openBrowser } from '../../scripts/chromium.ts';

/** Draws everything, until the last picture is done. */
export const browser = await openBrowser();
