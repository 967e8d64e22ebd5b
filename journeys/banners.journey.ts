import { expect } from 'vitest';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

/** The promotion in the middle of the screen. */
const shown = (app: Customer) =>
  app.page.getByTestId('BannersItemTouchable').evaluateAll((banners) => {
    const inTheMiddle = banners.find((banner) => {
      const { left, right } = banner.getBoundingClientRect();
      return left < innerWidth / 2 && right > innerWidth / 2;
    });
    return inTheMiddle?.getAttribute('aria-label');
  });

journey('promotions pass by, but never under a finger or the keyboard', async ({ app, service }) => {
  await app.signIn(service.customer({ wallet: 1500 }).phone);
  await app.see('Shop by category');
  const first = await shown(app);
  await expect.poll(() => shown(app), { timeout: 5000 }).not.toBe(first);

  const touch = await app.page.context().newCDPSession(app.page);
  const finger = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: 280 }] });
  await finger('touchStart', 200);
  await app.page.waitForTimeout(500);
  const held = await shown(app);
  await app.page.waitForTimeout(3500);
  expect(await shown(app)).toBe(held);
  for (let x = 200; x >= 20; x -= 20) await finger('touchMove', x);
  await finger('touchEnd');
  await expect.poll(() => shown(app)).not.toBe(held);
  expect(new URL(app.page.url()).pathname).toBe('/');

  // The row still rolls on.
  await app.page.waitForTimeout(500);
  await app.page.getByRole('button', { name: 'Our promise' }).press('Tab');
  const name = await app.page.locator(':focus').getAttribute('aria-label');
  await app.page.waitForTimeout(3500);
  expect([await app.page.locator(':focus').getAttribute('aria-label'), await shown(app)]).toEqual([
    name,
    name,
  ]);
});

journey('two deals go into the cart, the third is refused', async ({ app, service }) => {
  await app.signIn(service.customer({ wallet: 1500 }).phone);
  await app.see(/\d\d:\d\d:\d\d/);
  // The deals come before the rows of products.
  await app.tap(/^Add /);
  await app.see('1 item');
  await app.tap(/^Add /);
  await app.see('2 items');
  await app.tap(/^Add /);
  await app.see('Cannot avail more than 2 deals');
  await app.see('2 items');
});

journey('promotions that came while another page lay over them can be seen', async ({ app, service }) => {
  await app.open();
  await app.askForCode(service.customer({ address: 'none' }).phone);
  await app.enterCode();
  await app.see('Search for my location');
  // Home has its feed, and the page on top of it waits.
  await app.page.locator('img[src*="promotions"]').first().waitFor({ state: 'attached' });
  await app.chooseLocation();
  await app.see('Shop by category');
  expect(await shown(app)).toBeTruthy();
});
