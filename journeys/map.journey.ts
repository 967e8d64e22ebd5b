import { expect } from 'vitest';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

interface Point {
  latitude: number;
  longitude: number;
}

/** Until its code has come, and while it moves by itself, the map takes neither hand nor key. */
async function atRest({ page }: Customer): Promise<void> {
  await page.locator('.area-map.leaflet-container').waitFor();
  await page.locator('.leaflet-zoom-anim, .leaflet-pan-anim').waitFor({ state: 'detached' });
}

async function press(app: Customer, key: string): Promise<void> {
  await atRest(app);
  await app.page.getByRole('application', { name: 'Map' }).press(key);
}

/** Pulls the map below the pin. */
async function pull(app: Customer, x: number, y: number): Promise<void> {
  const { page } = app;
  await atRest(app);
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', step: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [{ x: 100 + x * step, y: 300 + y * step }],
    });
  await touch('touchStart', 0);
  for (let step = 0.1; step <= 1; step += 0.1) await touch('touchMove', step);
  // A finger that rests first doesn't throw the map.
  await page.waitForTimeout(200);
  await touch('touchEnd', 1);
}

for (const mapmyIndia of [false, true]) {
  const provider = mapmyIndia ? 'the second provider' : 'the first provider';

  journey(`with ${provider} the order goes to the point under the pin`, async ({ app, service }) => {
    service.set({ mapmyIndia });
    await app.open();
    await app.askForCode(service.customer({ address: 'none' }).phone);
    await app.enterCode();
    await app.tap('Search for my location');
    await app.type('Search for my location', 'Neem');
    await app.tap(/^Neem Grove /);
    await app.see('Haryana 122011');
    await app.hear('Choose delivery location');

    await pull(app, 0, 150);
    await app.see('Please wait...');
    await app.seeNo('Please wait...');
    await app.tap('Confirm');
    await app.see('Shop by category');

    const asked = service.received('nearby/society').at(-1)!.query;
    const saved = service
      .received('POST /api/cons/registration/save/address')
      .map(({ body }) => body as Point);
    expect(saved.map(({ latitude, longitude }) => `${latitude},${longitude}`)).toEqual([
      `${asked.latitude},${asked.longitude}`,
    ]);
  });
}

journey('a guest whom nobody can find moves the map by hand and by keyboard', async ({ app, service }) => {
  await app.open();
  await app.tap('Skip');
  await app.tap('Use my current location');
  await app.see('Location not detected');
  await app.tap('Settings');
  await app.see('Enable Location Services');
  await app.tap('OK');
  await app.tap('Search for my location');
  await app.type('Search for my location', 'Neverland');
  await app.see('Nothing found for “Neverland”. Try another name.');
  await app.loseConnection();
  await app.type('Search for my location', 'Neem');
  await app.see("We can't search just now.");
  await app.regainConnection();
  await app.tap(/^Neem Grove /);
  await app.see('Haryana 122011');
  const look = service.next('nearby/society').hold();
  await press(app, 'ArrowUp');
  await app.see('Please wait...');
  await look.arrived;
  look.release();
  await app.seeNo('Please wait...');

  // What was lost without a connection is asked for again once there is one.
  await app.loseConnection();
  await press(app, 'ArrowUp');
  await app.see(/^You are offline/);
  await app.page.waitForTimeout(2000);
  await app.see('Please wait...');
  await app.regainConnection();
  await app.seeNo('Please wait...');
  await app.tap('Confirm');
  await app.see('Shop by category');
});

journey('somebody looks where we deliver, in two cities', async ({ app }) => {
  await app.signIn('9000000001');
  await app.tap('Menu');
  await app.tap('Where we deliver');
  await app.tap('Kanhai');
  await app.see('Sector 43');
  await app.hear('Serviceable Areas');
  await app.tap('Gurugram, change city');
  await app.tap('Pune');
  await app.see('Kothrud');
});
