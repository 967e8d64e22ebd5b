// What the README begins with: screens of the app side by side, as one customer sees them on one morning.
import type { Locator } from 'playwright-core';
import { Customer } from '../../journeys/customer.ts';
import { buildWhenNeeded, OUT } from '../../scripts/build.ts';
import { startService } from '../../service/main.ts';
import { customerOfPhone } from '../../service/world/people/customers.ts';
import { browser } from './browser.ts';
import { draw } from './studio.ts';

const MORNING = Date.parse('2027-01-08T09:30+05:30');
const WIDTH = 360;
const HEIGHT = 780;
const GAP = 32;
const SCALE = 1.25;

export async function drawScreens(): Promise<Buffer> {
  const screens = await takeScreens();
  const images = screens.map((screen) => `<img src="data:image/png;base64,${screen.toString('base64')}">`);
  const html = `
    <style>
      #row { display: flex; gap: ${GAP}px; padding: ${GAP}px }
      #row img { height: ${HEIGHT}px; border-radius: 36px; box-shadow: 0 0 0 1px #8884, 0 8px 24px #0003 }
    </style>
    <div id="row">${images.join('')}</div>`;
  const width = screens.length * (WIDTH + GAP) + GAP;
  return draw({ width, height: HEIGHT + 2 * GAP, html, scale: SCALE });
}

async function takeScreens(): Promise<Buffer[]> {
  await buildWhenNeeded();
  // The service runs in this process.
  Date.now = () => MORNING;
  const service = await startService({ port: 0, app: OUT });
  const page = await browser.newPage({
    viewport: { width: WIDTH, height: HEIGHT },
    deviceScaleFactor: SCALE,
    isMobile: true,
    hasTouch: true,
    reducedMotion: 'reduce',
    locale: 'en-IN',
    timezoneId: 'Asia/Kolkata',
  });
  await page.clock.setFixedTime(MORNING);
  const app = new Customer(page, service);
  const screens: Buffer[] = [];
  const take = async (until?: Locator) => {
    await page.waitForLoadState('networkidle');
    await page.waitForTimeout(1000);
    await until?.waitFor();
    screens.push(await page.screenshot({ animations: 'disabled' }));
  };

  const { phone } = service.customer({ name: 'Asha Rao' });
  // Whoever has ordered for long has an order on its way.
  customerOfPhone(phone)!.orders = 24;
  await app.signIn(phone);
  await app.seeNo('OTP sent by SMS');
  // The search box gives one hint after the other.
  const hint = page.getByText(/^Search “/).first();
  await take(hint.filter({ hasText: 'mango' }));

  for (const product of ['Carrot', 'Spinach', 'Pomegranate', 'Alphonso Mango', 'Shimla Apple']) {
    await app.scrollTo(app.find(`Add ${product}`));
    await app.add(product);
  }
  await app.tap('View Cart');
  await take();

  await app.tap('Back');
  await app.tap('Menu');
  await app.tap('My orders');
  await app.tap('On the way');
  await app.see('Share this code with our partner');
  await take();

  await app.open('/lumenova');
  await app.see('Free for you every day');
  await take();

  await page.close();
  await service.close();
  return screens;
}
