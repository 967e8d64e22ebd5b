import { afterEach, beforeEach, expect, test, vi } from 'vitest';

// A browser's history as far as it matters here: entries before the app, then the app's own.
const browser = { entries: [] as { state: unknown; path: string }[], at: 0 };

const history = {
  get state() {
    return browser.entries[browser.at]?.state ?? null;
  },
  pushState(state: unknown, _title: string, path: string) {
    browser.at += 1;
    browser.entries = [...browser.entries.slice(0, browser.at), { state, path }];
  },
  replaceState(state: unknown, _title: string, path: string) {
    browser.entries[browser.at] = { state, path };
  },
  go(steps: number) {
    if (!browser.entries[browser.at + steps]) return;
    browser.at += steps;
    window.dispatchEvent(new Event('popstate'));
  },
};

const shown = () => browser.entries[browser.at]?.path;
let back: typeof import('./back');

beforeEach(async () => {
  vi.stubGlobal('history', history);
  Object.assign(browser, { entries: [{ path: 'another site' }, { path: '/' }], at: 1 });
  vi.resetModules();
  vi.useFakeTimers();
  vi.spyOn(window, 'addEventListener');
  back = await import('./back');
});

afterEach(() => {
  for (const call of vi.mocked(window.addEventListener).mock.calls) window.removeEventListener(...call);
  vi.restoreAllMocks();
});

/** The way `Navigator` uses it. */
function openScreens(...paths: string[]) {
  const open = ['/'];
  const show = () => back.showAddress(open.at(-1) ?? '', open.length - 1);
  back.onBack(() => {
    if (open.length === 1) return false;
    open.pop();
    show();
    return true;
  });
  for (const path of paths) {
    open.push(path);
    show();
  }
}

test('Back leaves one screen after the other, and then the app', () => {
  openScreens('/cart', '/payment');
  const seen = [1, 2, 3].map(() => {
    history.go(-1);
    return shown();
  });
  expect(seen).toEqual(['/cart', '/', 'another site']);
});

test('Back closes what lies above the screens first', () => {
  openScreens('/cart');
  const close = vi.fn(() => true);
  const stop = back.onBackOrEscape(close);
  history.go(-1);
  expect([close.mock.calls.length, shown()]).toEqual([1, '/cart']);
  stop();
  history.go(-1);
  expect(shown()).toBe('/');
});

test('after Back has closed something, the address is still that of the screen', () => {
  openScreens('/cart');
  // One screen takes the place of both.
  back.showAddress('/new-login', 0);
  const stop = back.onBackOrEscape(() => {
    stop();
    return true;
  });
  history.go(-1);
  vi.runAllTimers();
  expect(shown()).toBe('/new-login');
});

test('what was closed by a tap costs no dead press of Back', () => {
  openScreens('/cart');
  for (let i = 0; i < 5; i++) back.onBackOrEscape(() => true)();
  history.go(-1);
  expect(shown()).toBe('/');
  history.go(-1);
  expect(shown()).toBe('another site');
});

test('what has to be answered holds out against Back for as long as it likes', () => {
  openScreens();
  back.onBackOrEscape(() => true);
  for (let i = 0; i < 5; i++) {
    history.go(-1);
    vi.runAllTimers();
  }
  expect(shown()).toBe('/');
});

test('Escape closes the top layer, and never a screen', () => {
  openScreens('/cart');
  const lower = vi.fn(() => true);
  const upper = vi.fn(() => true);
  back.onBackOrEscape(lower);
  const stop = back.onBackOrEscape(upper);
  const press = () => window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
  press();
  stop();
  press();
  press();
  expect([upper.mock.calls.length, lower.mock.calls.length, shown()]).toEqual([1, 2, '/cart']);
});
