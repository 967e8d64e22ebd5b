import { copyFileSync, rmSync } from 'node:fs';
import { basename, join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { gzipSync } from 'node:zlib';
import type { Browser, CDPSession, Page } from 'playwright-core';
import { seeAll, watchFrames, watchStart } from '../bench/watch.ts';
import { startService } from '../service/main.ts';
import { allCustomers, signIn } from '../service/world/people/customers.ts';
import { categories, products } from '../service/world/shop/catalogue.ts';
import type { ListingRow, ProductPage } from '../src/core/records/browse.ts';
import { buildWhenNeeded, bundle, OUT } from './build.ts';
import { openBrowser } from './chromium.ts';
import { ownFolder } from './ownFolder.ts';

/**
 * Our app beside a bare one with the same navigation, store and a plain list, both measured in this run.
 * Read the ratios: milliseconds differ from machine to machine, and from minute to minute. So each visit to ours is
 * compared with the one to the bare app beside it.
 */
const RUNS = Number(process.env.RUNS ?? 5);
/** A start is soon over and differs most from one time to the next. */
const STARTS = 3 * RUNS;
const SLOW = 4;
const REFRESH_MS = 1000 / 60;

interface Target {
  name: string;
  url: string;
  /** What shows that the app can be used. */
  mark: string;
  list: string;
  /** What earlier visits have left in the browser. */
  stored?: Record<string, string>;
  /** The way to another list than the first. */
  open?: (page: Page) => Promise<void>;
}

interface Visit {
  page: Page;
  cdp: CDPSession;
  /** The size of all that has been loaded, in bytes. */
  scripts(): Promise<number>;
}

async function visit<T>(browser: Browser, target: Target, rate: number, then: (visit: Visit) => Promise<T>) {
  const context = await browser.newContext({
    viewport: { width: 412, height: 915 },
    isMobile: true,
    hasTouch: true,
    serviceWorkers: 'block',
    permissions: ['geolocation'],
    geolocation: { latitude: 12.97, longitude: 77.64 },
  });
  try {
    const page = await context.newPage();
    const cdp = await context.newCDPSession(page);
    const bodies: Promise<Buffer>[] = [];
    page.on('response', (answer) => {
      if (answer.request().resourceType() !== 'script') return;
      const body = answer.body();
      body.catch(() => {}); // what comes after the start may be cut off by the visit's end
      bodies.push(body);
    });
    await cdp.send('Performance.enable', { timeDomain: 'threadTicks' });
    await cdp.send('Runtime.enable');
    await cdp.send('Runtime.addBinding', { name: '__started' });
    await cdp.send('Emulation.setCPUThrottlingRate', { rate });
    // The functions that go there as text were compiled to call this.
    await page.addInitScript('globalThis.__name = (named) => named');
    await page.addInitScript((stored) => Object.assign(localStorage, stored), target.stored ?? {});
    await page.addInitScript(watchStart, { mark: target.mark, quiet: 1000 });
    const started = new Promise((done) => cdp.on('Runtime.bindingCalled', done));
    const late = sleep(60_000).then(() => Promise.reject(new Error(`${target.name} did not become usable`)));
    await Promise.all([page.goto(target.url, { waitUntil: 'commit' }), Promise.race([started, late])]);
    // Only when asked: packing keeps the service, which runs in this process, from answering the page meanwhile.
    const scripts = async () =>
      (await Promise.all(bodies)).reduce((sum, body) => sum + gzipSync(body).length, 0);
    await target.open?.(page);
    return await then({ page, cdp, scripts });
  } finally {
    await context.close();
  }
}

const usable = ({ page }: Visit) => page.evaluate(() => window.__seen.usable);

/** One finger drags the list at an even speed for three seconds; counts the screen refreshes that were missed. */
async function drag({ page, cdp }: Visit, list: string, distance = 25_500): Promise<number> {
  const { x, y } = await page.evaluate(watchFrames, list);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', at?: number) =>
    cdp.send('Input.dispatchTouchEvent', { type, touchPoints: at === undefined ? [] : [{ x, y: at }] });
  await touch('touchStart', y);
  const begin = performance.now();
  for (let part = 0; part < 1; await sleep(8)) {
    part = Math.min(1, (performance.now() - begin) / 3000);
    touch('touchMove', y - part * distance).catch(() => {}); // a finger does not wait for the page
  }
  const { frames } = await page.evaluate(() => window.__stop());
  await touch('touchEnd');
  return frames.slice(1).reduce((sum, time, i) => sum + Math.round((time - frames[i]!) / REFRESH_MS) - 1, 0);
}

/** From the finger on "Add" until the frame with the new quantity is painted. */
async function add({ page }: Visit): Promise<number> {
  return page.evaluate(async () => {
    const button = [...document.querySelectorAll<HTMLElement>('[role=button]')].find(
      (e) => /^add\b/i.test(e.textContent ?? '') && e.getBoundingClientRect().top > 60,
    );
    if (!button) throw new Error('no Add button');
    button.scrollIntoView({ block: 'center' });
    await new Promise((rested) => setTimeout(rested, 1500));
    const start = performance.now();
    button.click();
    await new Promise(requestAnimationFrame);
    await new Promise((painted) => {
      const channel = new MessageChannel();
      channel.port1.onmessage = painted;
      channel.port2.postMessage(0);
    });
    return performance.now() - start;
  });
}

/** The page's own work in ms. It changes far less than waits and frames with what else the machine does. */
async function work({ cdp }: Visit, action: () => Promise<unknown>): Promise<number> {
  const spent = async () => {
    const { metrics } = await cdp.send('Performance.getMetrics');
    return 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value;
  };
  const before = await spent();
  await action();
  return (await spent()) - before;
}

async function heap({ cdp }: Visit): Promise<number> {
  await cdp.send('HeapProfiler.collectGarbage');
  return (await cdp.send('Runtime.getHeapUsage')).usedSize / 1e6;
}

/** What ten turns through a list leave behind, once all of it is known. */
async function growth(seen: Visit, list: string): Promise<number> {
  const scroll = async (turns: number) => {
    for (let turn = 0; turn < turns; turn++) await drag(seen, list, turn % 2 ? 25_500 : -25_500);
  };
  // The engine keeps notes of its own on code that is new to it.
  await drag(seen, list);
  await seen.page.evaluate(seeAll);
  await scroll(10);
  const before = await heap(seen);
  await scroll(10);
  return (await heap(seen)) - before;
}

const median = (numbers: number[]) => [...numbers].sort((a, b) => a - b)[numbers.length >> 1] ?? Number.NaN;

await buildWhenNeeded();
const bare = ownFolder();
await bundle(['web'], bare, 'bench/bare');
for (const file of [
  'map.html',
  '../node_modules/leaflet/dist/leaflet.js',
  '../node_modules/leaflet/dist/leaflet.css',
]) {
  copyFileSync(join('bench', file), join(bare, basename(file)));
}

const ours = await startService({ port: 0, app: OUT, control: true });
const plain = await startService({ port: 0, app: bare });
// About 300 widgets, for a customer who comes back.
ours.set({ feedPages: 27 });
const [customer] = allCustomers();
const root = JSON.stringify({
  userTokenResult: signIn(customer!),
  userLocation: { latitude: 12.97, longitude: 77.64, area: 'Indiranagar', city: 'Bengaluru' },
});
const targets: [Target, Target] = [
  { name: 'bare', url: plain.address, mark: '[data-testid=card]', list: '[data-testid=list]' },
  {
    name: 'ours',
    url: ours.address,
    mark: '[data-testid=feed-row]',
    list: '[data-testid=feed]',
    stored: { root },
  },
];

/** A hundred products behind the first category. */
const listing: Target = {
  ...targets[1],
  list: '[data-testid=products]',
  async open(page) {
    ours.next('products/v6').answer({
      success: true,
      all_category: [...categories],
      selected_cat: 1,
      items: products.slice(0, 100).map((data): ListingRow => ({ item_type: 'product', data })),
    } satisfies ProductPage);
    await page.getByTestId('CategoryListWidgetItemTouchable').first().tap();
    await page.getByTestId('products').getByText(/^Add$/).first().waitFor();
    await sleep(1000);
  },
};

const tiles = encodeURIComponent(`${ours.address}/tiles/{z}/{x}/{y}.svg`);
const maps: [Target, Target] = [
  {
    name: 'a bare map',
    url: `${plain.address}/map.html?tiles=${tiles}`,
    mark: '.leaflet-tile-loaded',
    list: '.leaflet-container',
  },
  {
    ...targets[1],
    url: `${ours.address}/delivery-location-options`,
    mark: 'h1',
    list: '.leaflet-container',
    async open(page) {
      await page.getByText('Use my current location').tap();
      await page.locator('.leaflet-tile-loaded').first().waitFor();
      await sleep(2000);
    },
  },
];

const browser = await openBrowser();
try {
  const rows: Record<string, [bare: number[], ours: number[]]> = {};
  const note = async (
    row: string,
    measure: (target: Target) => Promise<number>,
    runs = RUNS,
    pair = targets,
  ) => {
    const values: [number[], number[]] = [[], []];
    for (let run = 0; run < runs; run++) {
      // Neither always comes first.
      for (const i of run % 2 ? ([1, 0] as const) : ([0, 1] as const)) values[i].push(await measure(pair[i]));
    }
    rows[row] = values;
  };
  await note(
    'first screen, kB of JavaScript (gzip)',
    (t) => visit(browser, t, 1, async (v) => (await v.scripts()) / 1e3),
    1,
  );
  await note('usable, ms', (t) => visit(browser, t, 1, usable), STARTS);
  await note(`usable, ms, CPU ${SLOW}× slower`, (t) => visit(browser, t, SLOW, usable), STARTS);
  await note(`a tap on Add, ms, CPU ${SLOW}× slower`, (t) => visit(browser, t, SLOW, add));
  await note(`missed frames in 3 s of scrolling, CPU ${SLOW}×`, (t) =>
    visit(browser, t, SLOW, (v) => drag(v, t.list)),
  );
  await note('ms of work in 3 s of scrolling', (t) =>
    visit(browser, t, 1, (v) => work(v, () => drag(v, t.list))),
  );
  await note('a tap on Add in a category', (t) => visit(browser, t, SLOW, add), RUNS, [targets[0], listing]);
  await note('missed frames in a category', (t) => visit(browser, t, SLOW, (v) => drag(v, t.list)), RUNS, [
    targets[0],
    listing,
  ]);
  await note(
    'missed frames while a finger drags the map',
    (t) => visit(browser, t, SLOW, (v) => drag(v, t.list, 500)),
    RUNS,
    maps,
  );
  await note('MB more after ten scrolls', (t) => visit(browser, t, 1, (v) => growth(v, t.list)), 1);

  console.log('\n| | bare | ours | ratio |\n|---|---|---|---|');
  for (const [row, [base, own]] of Object.entries(rows)) {
    const ratio = median(own.map((value, run) => value / (base[run] || 1)));
    console.log(`| ${row} | ${median(base).toFixed(1)} | ${median(own).toFixed(1)} | ${ratio.toFixed(2)} |`);
  }
} finally {
  await browser.close();
  await Promise.all([ours.close(), plain.close()]);
  rmSync(bare, { recursive: true });
}
