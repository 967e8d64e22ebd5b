import type { AppUpdate } from '../../src/core/records/config.ts';
import type { Handlers } from '../api.ts';
import { scenario } from '../world/scenario.ts';

/** The app can't go on without this update; `service.set({ forcedUpdate: true })` asks for it. */
const forced: AppUpdate['update_info'] = {
  flag: 2,
  title: 'Please update the app',
  message: 'This version no longer works. Update now to continue shopping.',
  btn_txt: 'Update now',
  image: 'app_update.webp',
  aspectRatio: 2,
};

export const handlers: Handlers = {
  'POST appconfig/kelvoapp/': () => ({ update_info: scenario.now.forcedUpdate ? forced : { flag: 0 } }),
};
