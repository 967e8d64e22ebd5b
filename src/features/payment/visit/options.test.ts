import { expect, test } from 'vitest';
import { iosUpiLink } from '@/platform/payApps';
import { checkInstalledAppPayU, inRankOrder, rankApps } from './options';

test('ways to pay stand by rank, equal ones as the service has them', () => {
  const options = [{ rank: 3 }, { rank: 1, title: 'a' }, { rank: 2 }, { rank: 1, title: 'b' }];
  expect(inRankOrder(options)).toEqual([options[1], options[3], options[2], options[0]]);
});

const installed = ['one', 'two', 'three', 'four'].map((name) => ({
  package: name,
  title: name,
  showName: name,
}));
const iconsOf = (...names: string[]) =>
  names.map((packageName) => ({ packageName, iconImage: 'a.webp', name: packageName }));

test.each([
  [{ order: [] }, ['one', 'two', 'three', 'four']],
  [{ order: ['three', 'gone', 'two'] }, ['three', 'two', 'one', 'four']],
  [{ order: ['three', 'two'], prefered: 'four' }, ['four', 'three', 'two', 'one']],
  [{ order: ['three'], prefered: 'gone' }, ['three', 'one', 'two', 'four']],
  // An app without an icon can't be shown, however good it is.
  [{ order: ['one'], prefered: 'one', icons: iconsOf('four', 'two') }, ['two', 'four']],
])('UPI apps ranked by %o', (ranking, expected) => {
  const apps = rankApps(installed, { icons: iconsOf('one', 'two', 'three', 'four'), ...ranking });
  expect(apps.map(({ title }) => title)).toEqual(expected);
});

test('UPI apps come by package on Android and by name on an iPhone, where each has a scheme', async () => {
  const intentApps = async () => [{ value: 'com.app', title: 'App' }, 'gpay', 'BHIM', 'tez', 'UPI'];
  expect(await checkInstalledAppPayU({ intentApps })).toEqual([
    { package: 'com.app', title: 'App', showName: 'App' },
    ...['gpay', 'tez', 'UPI'].map((name) => ({ package: name, title: name, showName: name })),
  ]);
  const links = ['tez', 'UPI', 'phonepe', undefined].map((app) => iosUpiLink('upi://pay?pa=a@b', app));
  expect(links).toEqual([
    'gpay://upi/pay?pa=a@b',
    'bhim://upi/pay?pa=a@b',
    'phonepe://upi/pay?pa=a@b',
    'upi://pay?pa=a@b',
  ]);
});
