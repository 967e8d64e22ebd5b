// Makes the pictures of everything that is sold, and of the signs beside it, out of one 3D set:
//   npm install --prefix scripts/pictures && npx tsx scripts/pictures/produce.ts
// Where the set lacks something, a near picture is coloured anew, pixel by pixel in a browser's canvas.
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { openBrowser } from '../chromium.ts';

const set = fileURLToPath(new URL('./node_modules/@lobehub/fluent-emoji-3d/assets/', import.meta.url));
const folder = fileURLToPath(new URL('../../service/content/images/prodsmall/', import.meta.url));

const asTheyAre: Record<string, string> = {
  apple: '1f34e',
  'green-apple': '1f34f',
  pear: '1f350',
  peach: '1f351',
  cherries: '1f352',
  strawberry: '1f353',
  blueberries: '1fad0',
  kiwi: '1f95d',
  mango: '1f96d',
  pineapple: '1f34d',
  banana: '1f34c',
  lemon: '1f34b',
  orange: '1f34a',
  watermelon: '1f349',
  melon: '1f348',
  grapes: '1f347',
  coconut: '1f965',
  avocado: '1f951',
  olive: '1fad2',
  tomato: '1f345',
  eggplant: '1f346',
  potato: '1f954',
  'sweet-potato': '1f360',
  carrot: '1f955',
  corn: '1f33d',
  chilli: '1f336-fe0f',
  capsicum: '1fad1',
  cucumber: '1f952',
  greens: '1f96c',
  broccoli: '1f966',
  garlic: '1f9c4',
  onion: '1f9c5',
  ginger: '1fada',
  peas: '1fadb',
  beans: '1fad8',
  peanuts: '1f95c',
  herb: '1f33f',
  seedling: '1f331',
  milk: '1f95b',
  butter: '1f9c8',
  cheese: '1f9c0',
  egg: '1f95a',
  honey: '1f36f',
  bread: '1f35e',
  salad: '1f957',
  rose: '1f339',
  lotus: '1fab7',
  sunflower: '1f33b',
};

/** Only the hues from..to are touched: drawn together around `hue`, with more or less colour and light. */
type Colouring = [code: string, from: number, to: number, hue: number, colour: number, light: number];

const colouredAnew: Record<string, Colouring> = {
  'red-capsicum': ['1fad1', 76, 215, 356, 1.25, 0.02],
  'yellow-capsicum': ['1fad1', 76, 215, 46, 1.6, 0.12],
  'green-chilli': ['1f336-fe0f', 300, 390, 112, 0.85, -0.08],
  'red-onion': ['1f9c5', 0, 360, 335, 1, -0.06],
  beetroot: ['1f9c5', 0, 360, 325, 1.1, -0.24],
  turnip: ['1f9c5', 0, 360, 312, 0.5, 0.14],
  'baby-potato': ['1f954', 0, 360, 36, 1.1, 0.06],
  'green-grapes': ['1f347', 200, 330, 78, 1.7, 0.14],
  'red-grapes': ['1f347', 200, 330, 345, 0.85, -0.04],
  spinach: ['1f96c', 0, 360, 108, 1.2, -0.07],
  'purple-cabbage': ['1f96c', 0, 360, 292, 0.7, 0],
  lettuce: ['1f96c', 0, 360, 84, 1.2, 0.1],
  coriander: ['2618-fe0f', 0, 360, 122, 1.1, -0.04],
  fenugreek: ['2618-fe0f', 0, 360, 92, 1, 0.02],
  'curry-leaves': ['1f33f', 0, 360, 116, 0.9, -0.12],
  cauliflower: ['1f966', 90, 230, 50, 0.62, 0.3],
  brinjal: ['1f346', 200, 330, 278, 0.75, -0.14],
  zucchini: ['1f952', 0, 360, 104, 1.1, -0.08],
  'white-beans': ['1fad8', 0, 360, 40, 0.6, 0.3],
  lime: ['1f34b', 330, 430, 88, 0.95, -0.06],
  amla: ['1f34b', 330, 430, 74, 0.55, 0.08],
  'sweet-lime': ['1f34a', 330, 418, 66, 0.85, 0.02],
  'green-banana': ['1f34c', 0, 60, 82, 0.8, -0.05],
  guava: ['1f34f', 0, 360, 74, 0.75, 0.05],
  papaya: ['1f96d', 330, 420, 26, 0.95, 0.03],
  'raw-mango': ['1f96d', 330, 420, 98, 0.75, -0.06],
  muskmelon: ['1f348', 50, 130, 40, 1.1, 0.02],
  pomegranate: ['1f34e', 290, 390, 346, 0.95, -0.1],
  plum: ['1f351', 290, 410, 318, 0.75, -0.2],
  jamun: ['1f352', 290, 390, 285, 0.8, -0.2],
  'red-carrot': ['1f955', 0, 50, 8, 1.05, -0.02],
  radish: ['1f955', 0, 50, 40, 0.3, 0.32],
  turmeric: ['1fada', 0, 360, 30, 1.7, -0.06],
  chikoo: ['1f954', 0, 360, 22, 0.9, -0.16],
  mushroom: ['1f344', 0, 360, 32, 0.45, 0.08],
  marigold: ['1f33c', 200, 330, 34, 6, -0.12],
  paneer: ['1f9c0', 0, 360, 48, 0.4, 0.2],
  jasmine: ['1f33c', 0, 70, 52, 0.9, 0.2],
};

const source = (code: string) =>
  `data:image/webp;base64,${readFileSync(`${set}${code}.webp`).toString('base64')}`;

/** Runs in the page. */
async function recolour([url, from, to, hue, colour, light]: Colouring): Promise<string> {
  const picture = new Image();
  picture.src = url;
  await picture.decode();
  const canvas = document.createElement('canvas');
  canvas.width = picture.width;
  canvas.height = picture.height;
  const pen = canvas.getContext('2d')!;
  pen.drawImage(picture, 0, 0);
  const pixels = pen.getImageData(0, 0, canvas.width, canvas.height);
  const { data } = pixels;
  for (let i = 0; i < data.length; i += 4) {
    const [r = 0, g = 0, b = 0] = [data[i]! / 255, data[i + 1]! / 255, data[i + 2]! / 255];
    const most = Math.max(r, g, b);
    const span = most - Math.min(r, g, b);
    const l = most - span / 2;
    const sector =
      most === r ? ((g - b) / span + 6) % 6 : most === g ? (b - r) / span + 2 : (r - g) / span + 4;
    const s = span ? span / (1 - Math.abs(2 * l - 1)) : 0;
    const own = span ? 60 * sector : 0;
    const h = own < from ? own + 360 : own;
    if (h > to) continue;
    // A quarter of the old spread stays, so that light and shadow keep their play.
    const middle = to - from >= 360 ? h : (from + to) / 2;
    const newHue = (((hue + (h - middle) / 4) % 360) + 360) % 360;
    const newS = Math.min(1, s * colour);
    const newL = Math.max(0, Math.min(1, l + light * (light > 0 ? 1 - l : l) * 2));
    [0, 8, 4].forEach((n, channel) => {
      const k = (n + newHue / 30) % 12;
      const value = newL - newS * Math.min(newL, 1 - newL) * Math.max(-1, Math.min(k - 3, 9 - k, 1));
      data[i + channel] = 255 * value;
    });
  }
  pen.putImageData(pixels, 0, 0);
  return canvas.toDataURL('image/webp', 0.88);
}

if (!existsSync(set)) throw new Error('First: npm install --prefix scripts/pictures');
mkdirSync(folder, { recursive: true });
for (const [name, code] of Object.entries(asTheyAre)) {
  writeFileSync(`${folder}${name}.webp`, readFileSync(`${set}${code}.webp`));
}
const browser = await openBrowser();
const page = await browser.newPage();
// The compiler that runs this file names functions with a helper that a page doesn't have.
await page.evaluate('globalThis.__name = (it) => it');
for (const [name, [code, ...how]] of Object.entries(colouredAnew)) {
  const url = await page.evaluate(recolour, [source(code), ...how] as Colouring);
  writeFileSync(`${folder}${name}.webp`, Buffer.from(url.slice(url.indexOf(',') + 1), 'base64'));
}
await browser.close();
