import type { Locator, Page } from 'playwright-core';
import { expect } from 'vitest';
import type { Service } from '../service/main.ts';
import { DEMO_CODE } from '../service/world/people/people.ts';

const PATIENCE = 40_000;

const UNNAMED = /- (button|textbox|radio|checkbox|tab|dialog)\b(?! ")/;
const FOR_AUTOMATION = /"\w+(Label|Clicked?|Touchable|Value)"/;

/** Does with the app what a person does: finds things by what they say, taps, types, waits to see. */
export class Customer {
  readonly page: Page;
  private readonly service: Service;

  constructor(page: Page, service: Service) {
    this.page = page;
    this.service = service;
  }

  async open(path = '/'): Promise<void> {
    await this.page.goto(this.service.address + path, { waitUntil: 'commit' });
  }

  /** Something on the screen with these words: a button or field by its name, else any text. */
  find(words: string | RegExp): Locator {
    const page = this.page;
    return page
      .getByRole('button', { name: words })
      .or(page.getByLabel(words))
      .or(page.getByPlaceholder(words))
      .or(page.getByText(words))
      .filter({ visible: true });
  }

  async see(words: string | RegExp): Promise<void> {
    await this.find(words).first().waitFor({ timeout: PATIENCE });
  }

  async seeNo(words: string | RegExp): Promise<void> {
    await this.find(words).first().waitFor({ state: 'hidden', timeout: PATIENCE });
  }

  async tap(words: string | RegExp, which = 0): Promise<void> {
    await this.find(words).nth(which).tap({ timeout: PATIENCE });
  }

  /** Taps three times, whatever stands there by then. */
  async hurry(words: string | RegExp, which = 0): Promise<void> {
    const target = this.find(words).nth(which);
    // What has just come takes no tap.
    await target.tap({ trial: true, timeout: PATIENCE });
    const { x, y, width } = (await target.boundingBox())!;
    for (let tap = 0; tap < 3; tap++) {
      await this.page.touchscreen.tap(x + width / 2, y + 20);
      await this.page.waitForTimeout(150);
    }
  }

  /** A finger that stays for a moment: the page may change below it. */
  async press(words: string | RegExp, ms: number): Promise<void> {
    const target = this.find(words).first();
    await target.tap({ trial: true, timeout: PATIENCE });
    const { x, y, width, height } = (await target.boundingBox())!;
    const finger = await this.page.context().newCDPSession(this.page);
    const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
    await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
    await this.page.waitForTimeout(ms);
    await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  }

  /** Puts packs of a product that is on the screen into the cart. */
  async add(product: string, packs = 1): Promise<void> {
    await this.tap(`Add ${product}`);
    for (let pack = 1; pack < packs; pack++) await this.tap(`One more ${product}`);
  }

  async type(name: string | RegExp, text: string): Promise<void> {
    const field = this.field(name);
    await field.fill(text, { timeout: PATIENCE });
    // For smaller letters an iPhone enlarges the page.
    expect(await field.evaluate(letterSize), `letters in ${name}`).toBeGreaterThanOrEqual(16);
  }

  /** What stands in a field. */
  read(field: string | RegExp): Promise<string> {
    return this.field(field).inputValue({ timeout: PATIENCE });
  }

  /** A sheet that is on its way out still has its fields, out of reach. */
  private field(name: string | RegExp): Locator {
    return this.page.getByRole('textbox', { name }).and(this.page.locator(':not([inert] *)')).first();
  }

  /** Taps a button on the page of the partner who takes the money. */
  async answerPartner(button: string | RegExp = /^Pay ₹/): Promise<void> {
    await this.page.frameLocator('iframe').getByRole('button', { name: button }).tap();
  }

  /** On the login screen, as far as the page for the code. */
  async askForCode(phone: string): Promise<void> {
    await this.tap('Phone number');
    await this.type('Phone number', phone);
    await this.tap('Get OTP');
  }

  async enterCode(code = DEMO_CODE): Promise<void> {
    await this.type('OTP', code);
    await this.tap(/^Verify$/);
  }

  /** Opens the app and signs in, as far as Home. */
  async signIn(phone: string): Promise<void> {
    await this.open();
    await this.askForCode(phone);
    await this.enterCode();
    await this.see('Menu');
  }

  /** Looks around without signing in, in the place that an earlier visit has left. `earlier`: what else it has. */
  async comeAsGuest(earlier: object = {}): Promise<void> {
    const userLocation = { latitude: 12.97, longitude: 77.64, area: 'Indiranagar', city: 'Bengaluru' };
    await this.page.addInitScript(
      (state) => {
        localStorage.root ??= state;
      },
      JSON.stringify({ userLocation, ...earlier }),
    );
    await this.open();
    await this.tap('Skip');
  }

  /** On the page that asks where to deliver: searches for a society, and takes it on the map. */
  async chooseLocation(society = 'Neem Grove'): Promise<void> {
    await this.tap('Search for my location');
    await this.type('Search for my location', society);
    // Its sign on the map below has the same name.
    const found = this.page.getByRole('dialog').getByRole('button', { name: society });
    await found.first().tap({ timeout: PATIENCE });
    await this.tap('Confirm');
  }

  /** Turns the page until this is there. On a busy machine a row may be drawn after it has passed: then back again. */
  async scrollTo(wanted: Locator): Promise<void> {
    await this.page.mouse.move(180, 400);
    for (let turn = 0; !(await wanted.count()); turn++) {
      await this.page.mouse.wheel(0, turn % 60 < 40 ? 400 : -800);
      await this.page.waitForTimeout(100);
    }
    await wanted.first().scrollIntoViewIfNeeded();
  }

  /** Home shows, in front: no screen that a link has opened. */
  async atHome(): Promise<void> {
    await this.page.waitForURL(({ pathname, search }) => pathname + search === '/');
  }

  /** What the browser knows after the app is closed. */
  kept(): Promise<string> {
    return this.page.evaluate(() => JSON.stringify(localStorage));
  }

  /** Whoever hears the page that shows, or goes through it with a keyboard, gets along. */
  async hear(title: string): Promise<void> {
    const { page } = this;
    await page.getByRole('heading', { name: title, level: 1 }).waitFor();
    const controls = (await page.locator('body').ariaSnapshot()).split('\n');
    const faults = controls.filter((line) => UNNAMED.test(line) || FOR_AUTOMATION.test(line));
    expect(faults, title).toEqual([]);
    expect(await page.locator('button button').count(), `buttons inside others: ${title}`).toBe(0);
    const headings = page.locator('h1:not([inert] *)').filter({ visible: true });
    expect(await headings.count(), `headings: ${title}`).toBe(1);
    expect(await page.locator('#frame *').evaluateAll(tooWide), `moves sideways: ${title}`).toEqual([]);
  }

  /** The phone's Back button. */
  async back(): Promise<void> {
    await this.page.goBack({ waitUntil: 'commit' });
  }

  /** Changes to another app. */
  putAway(): Promise<void> {
    return this.page.evaluate(setVisibility, 'hidden');
  }

  /** Comes back to this one. */
  takeOut(): Promise<void> {
    return this.page.evaluate(setVisibility, 'visible');
  }

  async loseConnection(): Promise<void> {
    await this.page.context().setOffline(true);
  }

  async regainConnection(): Promise<void> {
    await this.page.context().setOffline(false);
  }
}

function setVisibility(value: string): void {
  Object.defineProperty(document, 'visibilityState', { value, configurable: true });
  document.dispatchEvent(new Event('visibilitychange'));
}

/** Lists that are wider than their place: the focus would push them aside. */
function tooWide(elements: Element[]) {
  const lists = elements.filter((element) => {
    const { overflowX, overflowY } = getComputedStyle(element);
    return overflowX === 'hidden' && overflowY === 'auto' && element.scrollWidth > element.clientWidth;
  });
  return lists.map(({ textContent }) => textContent?.slice(0, 60));
}

const letterSize = (field: Element) => Number.parseFloat(getComputedStyle(field).fontSize);
