import { journey } from './journey.ts';

journey('the app opens', async ({ app }) => {
  await app.open();
  await app.see('Log in');
});
