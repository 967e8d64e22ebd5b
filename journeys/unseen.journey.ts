import { expect } from 'vitest';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

const UNNAMED = /- (button|textbox|radio|checkbox|tab|dialog)(?! ")/;
const FOR_AUTOMATION = /"\w+(Label|Clicked?|Touchable|Value)"/;

/** Whoever hears the page, or goes through it with a keyboard, gets along. */
async function hear(app: Customer, title: string): Promise<void> {
  await app.page.getByRole('heading', { name: title, level: 1 }).waitFor();
  const { page } = app;
  const controls = (await page.locator('body').ariaSnapshot()).split('\n');
  const faults = controls.filter((line) => UNNAMED.test(line) || FOR_AUTOMATION.test(line));
  expect(faults, title).toEqual([]);
  expect(await page.locator('button button').count(), `buttons inside others: ${title}`).toBe(0);
  const headings = page.locator('h1:not([inert] *)').filter({ visible: true });
  expect(await headings.count(), `headings: ${title}`).toBe(1);
  expect(await page.locator('#frame *').evaluateAll(tooWide), `moves sideways: ${title}`).toEqual([]);
}

/** Lists that are wider than their place: the focus would push them aside. */
function tooWide(elements: Element[]) {
  const lists = elements.filter((element) => {
    const { overflowX, overflowY } = getComputedStyle(element);
    return overflowX === 'hidden' && overflowY === 'auto' && element.scrollWidth > element.clientWidth;
  });
  return lists.map(({ textContent }) => textContent?.slice(0, 60));
}

journey('from the first page to the order by ear and by keyboard', async ({ app, service }) => {
  const { phone, name } = service.customer({ name: 'Asha Rao' });
  const press = (button: string) =>
    app.page.getByRole('button', { name: button, exact: true }).first().press('Enter');
  await app.open();
  await hear(app, 'Log in or sign up');
  await app.askForCode(phone);
  await hear(app, 'Verify your number');
  await app.enterCode();
  await app.see('Shop by category');
  await hear(app, 'Home');

  await press('Menu');
  await hear(app, name);
  await app.page.keyboard.press('Escape');
  await press('Onion');
  await app.page.waitForURL('**/product-detail');
  await app.back();

  for (let pack = 0; pack < 4; pack++) await press(pack === 0 ? 'Add Potato' : 'One more Potato');
  await app.tap('View Cart');
  await app.see(/^Place Order/);
  await hear(app, 'My cart');
  await app.tap(/^Place Order/);
  await app.see('Continue shopping');
  await hear(app, 'Order status');
  await app.open('/payment');
  await app.see('Net banking');
  await hear(app, 'Payments');
});

journey('a guest finds the way by ear', async ({ app }) => {
  await app.open();
  await app.tap('Skip');
  await app.tap('Deliver there');
  await app.see('Shop by category');
  await hear(app, 'Home');
});
