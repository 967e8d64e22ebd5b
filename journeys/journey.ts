import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { OUT } from '../scripts/build.ts';
import { openBrowser } from '../scripts/chromium.ts';
import { type Service, startService } from '../service/main.ts';
import { Customer } from './customer.ts';

export interface Scene {
  /** The app in a customer's hand. */
  app: Customer;
  service: Service;
}

let browser: Browser;
let service: Service;

beforeAll(async () => {
  service = await startService({ port: 0, app: OUT, control: true });
  browser = await openBrowser();
});

afterAll(async () => {
  await browser?.close();
  await service?.close();
});

/** One story, told in a fresh browser to a fresh world. An error that the page throws fails it. */
export function journey(name: string, play: (scene: Scene) => Promise<void>): void {
  test(name, async ({ onTestFailed }) => {
    service.reset();
    const context = await browser.newContext({
      viewport: { width: 360, height: 740 },
      isMobile: true,
      hasTouch: true,
      locale: 'en-IN',
      timezoneId: 'Asia/Kolkata',
      serviceWorkers: 'block',
    });
    const page = await context.newPage();
    const thrown: string[] = [];
    page.on('pageerror', (error) => thrown.push(error.stack ?? error.message));
    /** Pictures, films and animations; without those that are gone on purpose, and names that have yet to come. */
    const missing: string[] = [];
    page.on('response', (answer) => {
      const { pathname } = new URL(answer.url());
      if (answer.status() === 404 && /^\/content\/(?!.*(gone\.|undefined$))/.test(pathname))
        missing.push(pathname);
    });
    /** What the customer was left with: `SHOTS=folder npm run journeys`. */
    const keepPicture = async () => {
      const { SHOTS } = process.env;
      const path = `${SHOTS}/${name.replace(/\W+/g, '-')}.png`;
      if (SHOTS && !page.isClosed()) await page.screenshot({ path }).catch(() => {});
    };
    // When its time is up, the story still plays.
    onTestFailed(keepPicture);
    try {
      await play({ app: new Customer(page, service), service });
      expect(thrown, 'errors thrown by the page').toEqual([]);
      expect(missing, 'asked for in vain').toEqual([]);
    } finally {
      await keepPicture();
      await context.close();
    }
  });
}
