import { expect } from 'vitest';
import { journey } from './journey.ts';

journey('the app opens', async ({ app }) => {
  await app.open();
  await app.see('Log in');
});

journey('an outdated app goes no further, whichever screen shows', async ({ app, service }) => {
  await app.signIn(service.customer({ wallet: 1500 }).phone);
  await app.add('Potato');
  // Or a late check of this visit would be the one that is held.
  await app.page.goto('about:blank');
  service.set({ forcedUpdate: true });
  const check = service.next('appconfig/kelvoapp').hold();
  await app.open();
  await app.tap('View Cart');
  await app.see(/^Place Order/);
  check.release();
  await app.see('Update now');
  await app.page.keyboard.press('Escape');
  await app.back();
  await app.see('Update now');
  expect(await app.page.locator('[role=button]:not([inert] *)').allTextContents()).toEqual(['Update now']);
});
