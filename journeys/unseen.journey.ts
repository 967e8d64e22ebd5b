import { journey } from './journey.ts';

journey('from the first page to the order by ear and by keyboard', async ({ app, service }) => {
  const { phone, name } = service.customer({ name: 'Asha Rao' });
  const press = (button: string) =>
    app.page.getByRole('button', { name: button, exact: true }).first().press('Enter');
  await app.open();
  await app.hear('Log in or sign up');
  await app.askForCode(phone);
  await app.hear('Verify your number');
  await app.enterCode();
  await app.see('Shop by category');
  await app.hear('Home');

  await press('Menu');
  await app.hear(name);
  await app.page.keyboard.press('Escape');
  await press('Onion');
  await app.page.waitForURL('**/product-detail');
  await app.back();

  for (let pack = 0; pack < 4; pack++) await press(pack === 0 ? 'Add Potato' : 'One more Potato');
  await app.tap('View Cart');
  await app.see(/^Place Order/);
  await app.hear('My cart');
  await app.tap(/^Place Order/);
  await app.see('Continue shopping');
  await app.hear('Order status');
  await app.open('/?ScreenName=Payment');
  await app.see('Net banking');
  await app.hear('Payments');
});

journey('a guest finds the way by ear', async ({ app }) => {
  // Whoever wants less motion sees no intro.
  await app.page.emulateMedia({ reducedMotion: 'reduce' });
  await app.open();
  await app.tap('Skip');
  await app.see('Search for my location');
  await app.hear('Delivery location');
  await app.chooseLocation();
  await app.see('Shop by category');
  await app.hear('Home');
});
