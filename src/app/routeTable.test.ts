import { expect, test } from 'vitest';
import type { Route, RouteName } from '@/core/navigation';
import { pathOf, stateAt } from './addresses';
import { routeTable } from './routeTable';

const names = Object.keys(routeTable) as RouteName[];

// The first one waits for most of the app to be compiled.
test.each(names)('%s has a screen behind it', { timeout: 60_000 }, async (name) => {
  expect(await (routeTable[name] as Route<RouteName>).load()).toBeTypeOf('function');
});

test('no two screens share an address', () => {
  expect(new Set(names.map(pathOf)).size).toBe(names.length);
});

test.each([
  ['/', ['Home']],
  ['/refer-your-neighbor', ['Home', 'Refer Your Neighbor']],
  // Without its parameters it has nothing to show.
  ['/order-details', ['Home']],
  ['/no-such-page', ['Home']],
  [undefined, ['Home']],
])('a reload at %s starts with %j', (path, expected) => {
  const opened = stateAt(path).routes[0]?.state?.routes;
  expect(opened?.map((route) => route.name)).toEqual(expected);
});
