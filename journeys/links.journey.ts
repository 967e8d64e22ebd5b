import { expect } from 'vitest';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

const LOGIN = '/new-login';
const STORY = '/pages/story.html';
const PRODUCT = '/?ScreenName=Pdp&prodId=12';

const branchLink = (fields: Record<string, string>) =>
  `/?${new URLSearchParams({ '+clicked_branch_link': 'true', ...fields })}`;

/** Where a link leads, as the address bar tells. Some screens keep the link, since they say nothing without it. */
const links: [link: string, address: string][] = [
  ['/?ScreenName=HelpCentre', '/help-center'],
  [PRODUCT, PRODUCT],
  [`${PRODUCT}&access_token=abc`, '/product-detail'],
  [branchLink({ ScreenName: 'BrandUSP' }), '/brand-usp'],
];
const linksForCustomers: typeof links = [
  ['/?ScreenName=Order', '/orders'],
  [branchLink({ ScreenName: 'Wallet', amount: '500' }), '/cash-wallet'],
];

async function follow(app: Customer, link: string, address: string): Promise<void> {
  await app.open(link);
  await app.page.waitForURL(({ search }) => !search);
  await app.page.waitForURL(({ pathname, search }) => pathname + search === address);
}

journey('a customer follows links', async ({ app, service }) => {
  await app.signIn(service.customer({ wallet: 1500 }).phone);
  for (const [link, address] of [...links, ...linksForCustomers]) await follow(app, link, address);
});

journey('a guest follows links', async ({ app }) => {
  for (const [link, address] of links) await follow(app, link, address);
  for (const [link] of linksForCustomers) {
    await follow(app, link, LOGIN);
    // The link is opened later than the login screen.
    await app.page.waitForTimeout(1500);
    expect(new URL(app.page.url()).pathname).toBe(LOGIN);
  }
});

journey('a web page opens inside the app', async ({ app, service }) => {
  await app.signIn(service.customer({ wallet: 1500 }).phone);
  const title = app.page.frameLocator('iframe').getByText('From the field to your door');
  const link = branchLink({ ScreenName: 'Webview', link: service.address + STORY });
  await follow(app, link, link);
  await title.waitFor();
  await app.page.reload();
  await title.waitFor();
  await app.back();
  await app.see('Menu');
  expect(new URL(app.page.url()).search).toBe('');

  const stranger = app.page.waitForEvent('popup');
  await app.open(branchLink({ ScreenName: 'Webview', link: `${service.address}/tiles/` }));
  expect((await stranger).url()).toBe(`${service.address}/tiles/`);
  await app.see('Menu');
  expect(await app.page.locator('iframe').count()).toBe(0);
});
