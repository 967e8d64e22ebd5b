import { expect } from 'vitest';
import { journey } from './journey.ts';

journey('a corner of the shop opens, grows, and sells', async ({ app, service }) => {
  await app.signIn(service.customer({ name: 'Asha Rao' }).phone);
  await app.scrollTo(app.find(/^Salad$/));
  service.next('mini/feed').refuse({ message: 'Please wait a moment.' });
  await app.tap(/^Salad$/);
  await app.see('Please wait a moment.');
  await app.tap('Try again');
  await app.see('Leaves and crunch');
  await app.hear('Salad bar');
  await app.add('Lettuce');
  await app.see('1 item');
  await app.page.mouse.wheel(0, 2000);
  await app.see('From where it grows');
});

journey('the promise and the reports can be read', async ({ app, service }) => {
  await app.signIn(service.customer({ name: 'Asha Rao' }).phone);
  await app.tap('Our promise');
  await app.see('At your door');
  await app.hear('Our promise');
  await app.tap('Back');
  service.next('image/aspect').answer({ success: true, data: {} });
  await app.open('/hundred-percent-safe');
  await app.tap('Try again');
  await app.see('View Report');
  await app.hear('Tested produce');
});

journey('a product is bought beside its film', async ({ app, service }) => {
  await app.signIn(service.customer({ name: 'Asha Rao' }).phone);
  await app.scrollTo(app.find('The video of Tomato'));
  await app.tap('The video of Tomato');
  await app.see('From Kolar');
  await app.hear('Video information');
  await app.add('Tomato');
  await app.see('1 item');
  await expect
    .poll(() => service.events('Add to Cart').at(-1)?.data)
    .toMatchObject({
      screen: 'Video Feed',
      addedFrom: 'Video_widget',
    });
});
