import { expect } from 'vitest';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

const open = (app: Customer, product: string) =>
  app.page.getByRole('button', { name: product, exact: true }).filter({ visible: true }).first().tap();

/** Two fingers in the middle of the screen go apart. */
async function pinch({ page }: Customer): Promise<void> {
  const touch = await page.context().newCDPSession(page);
  const fingers = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: number[]) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: places.map((x, id) => ({ x, y: 300, id })) });
  await fingers('touchStart', 150, 210);
  for (let way = 0; way <= 80; way += 8) await fingers('touchMove', 150 - way, 210 + way);
  await fingers('touchEnd');
}

const widthOf = async ({ page }: Customer, picture: string) =>
  (await page.getByRole('img', { name: picture }).boundingBox())?.width ?? 0;

async function openFruits(app: Customer): Promise<void> {
  await app.see('Shop by category');
  await app.tap(/^Fruits/);
  await app.see('Elaichi Banana');
}

journey('a dinner is bought by category, on a product’s page and behind a banner', async (scene) => {
  const { app, service } = scene;
  await app.signIn(service.customer({ wallet: 1500 }).phone);
  await openFruits(app);
  await app.hear('Fruits');
  await app.add('Elaichi Banana', 2);
  await app.see('₹96.0');

  await app.tap('All Categories');
  await app.tap(/^Leafy/);
  await app.see('Mustard Greens');
  await app.hear('Leafy & Herbs');
  await app.add('Mustard Greens');
  await open(app, 'Mustard Greens');
  await app.see('Product details');
  await app.hear('Mustard Greens');
  await app.tap('One more Mustard Greens');
  await app.see('₹164.0');

  await app.back();
  await app.see('All Categories');
  await app.back();
  await app.tap('Fruit basket');
  await app.tap('Citrus');
  await app.hear('Fruit basket');
  await app.add('Sweet Lime');
  await app.see('3 items');
});

journey('a list that was lost is asked for again, and the last choice wins', async ({ app, service }) => {
  await app.open();
  await app.tap('Skip');
  await app.chooseLocation();
  await app.see('Shop by category');
  service.next('products/v6').refuse({ message: 'The shop is closing its books.' });
  await app.tap(/^Fruits/);
  await app.see('The shop is closing its books.');
  await app.tap('Try again');
  await app.see('Elaichi Banana');

  const citrus = service.next('products/v6').hold();
  await app.tap('Citrus');
  await citrus.arrived;
  await app.tap('Melons');
  await app.see('Watermelon');
  citrus.release();

  // The first page comes, the second is lost.
  service.next('products/v6');
  service.next('products/v6').refuse({ message: 'One moment, please.' });
  await app.tap('Daily Fruits');
  await app.see('Elaichi Banana');
  const toTheEnd = async (words: string) => {
    await app.page.mouse.move(180, 400);
    const scrolled = () => app.page.mouse.wheel(0, 2000).then(() => app.find(words).count());
    await expect.poll(scrolled, { timeout: 20_000 }).toBeGreaterThan(0);
  };
  await toTheEnd('One moment, please.');
  await app.tap('Try again');
  await toTheEnd('Suggest a product');
});

journey('each product keeps its page, whatever was opened on top of it', async ({ app, service }) => {
  await app.signIn(service.customer({ wallet: 1500 }).phone);
  await openFruits(app);
  await open(app, 'Banana');
  await app.see('Product details');
  for (let pack = 0; pack < 10; pack++) await app.tap(pack === 0 ? 'Add Banana' : 'One more Banana');
  await app.tap('One more Banana');
  await app.see('Cannot add more than 10 pack');

  await app.page.getByRole('button', { name: 'From basket to bowl' }).press('Enter');
  await app.hear('Salad bar');
  await open(app, 'Cucumber');
  await app.see('Product details');
  await app.hear('Cucumber');
  await app.back();
  await app.back();
  await app.hear('Banana');

  await app.tap('Picture 1 of 3');
  await app.hear('Banana');
  await pinch(app);
  await expect.poll(() => widthOf(app, 'Banana 1')).toBeGreaterThan(600);
  await app.back();
  await app.tap('Lab report');
  await app.hear('Lab Report');
});

journey('a hasty second tap does nothing on the page that the first one has opened', async (scene) => {
  const { app, service } = scene;
  const tapTwice = async (name: string | RegExp) => {
    const { x, y, width, height } = (await app.find(name).first().boundingBox())!;
    for (const pause of [140, 0]) {
      await app.page.touchscreen.tap(x + width / 2, y + height / 2);
      await app.page.waitForTimeout(pause);
    }
  };
  await app.signIn(service.customer({ wallet: 1500 }).phone);
  await app.see('Shop by category');
  await tapTwice(/^Fruits/);
  await app.see('Elaichi Banana');
  await open(app, 'Banana');
  await app.see('Product details');
  await tapTwice('Back');
  await app.hear('Fruits');
  expect(await app.find('View Cart').count()).toBe(0);
});
