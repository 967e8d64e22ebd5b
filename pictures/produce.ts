// Draws everything that is sold, small for the app and large for the banners made from it:
//   npm install --prefix scripts/pictures && npx tsx scripts/pictures/produce.ts [part of a name]
import { mkdirSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { openBrowser } from '../scripts/chromium.ts';
import { large } from './banners/pieces.ts';
import { drawSolid, type Solid } from './solids.ts';

/**
 * Resolved from this module's own address, so the script can be started from any directory. The
 * slash at the end has to stay, because file names are appended directly.
 */
const folder = fileURLToPath(new URL('../service/content/images/prodsmall/', import.meta.url));

/**
 * For things whose name is also their shape and which need no tone: 'tomato' becomes the pair of
 * 'tomato' and { shape: 'tomato' }.
 */
const itself = (shape: string): [string, Solid] => [shape, { shape }];

/**
 * A key is the file's name, and the shape says what is drawn. So one shape serves several goods by
 * its tone: lime is the lemon shape in green, and turmeric is ginger in orange. Where size matters
 * too, `young` is set, as for the small onion. An entry below the spread list would replace one of
 * the same name in it.
 */
const produce: Record<string, Solid> = {
  ...Object.fromEntries(
    [
      ...['tomato', 'cucumber', 'brinjal', 'round-brinjal', 'corn', 'garlic', 'radish', 'beetroot', 'turnip'],
      ...['sweet-potato', 'cauliflower', 'broccoli', 'peas', 'peanuts', 'zucchini', 'mushroom', 'olive'],
      ...['spinach', 'fenugreek', 'sprouts', 'coriander', 'mint', 'curry-leaves'],
      ...['papaya', 'guava', 'chikoo', 'pomegranate', 'pineapple', 'coconut', 'pear', 'amla', 'watermelon'],
      ...['strawberry', 'jamun', 'plum', 'peach', 'cherries', 'avocado', 'kiwi', 'blueberries'],
      ...['milk', 'paneer', 'butter', 'cheese', 'egg', 'bread', 'honey', 'salad'],
      ...['marigold', 'rose', 'jasmine', 'lotus', 'sunflower'],
    ].map(itself),
  ),
  onion: { shape: 'onion', tone: '#b8325e' },
  'small-onion': { shape: 'onion', tone: '#d98a45', young: true },
  potato: { shape: 'potato', tone: '#d9ae77' },
  'baby-potato': { shape: 'potato', tone: '#e6bf84', young: true },
  carrot: { shape: 'carrot', tone: '#ff8a1f' },
  'red-carrot': { shape: 'carrot', tone: '#e8402c' },
  ginger: { shape: 'ginger', tone: '#d9a566' },
  turmeric: { shape: 'ginger', tone: '#e8892b' },
  cabbage: { shape: 'cabbage', tone: '#9ccb5a' },
  'purple-cabbage': { shape: 'cabbage', tone: '#8a3f96' },
  lettuce: { shape: 'lettuce', tone: '#9bd04a' },
  greens: { shape: 'greens', tone: '#4fa03a' },
  beans: { shape: 'beans', tone: '#8e2631' },
  lobia: { shape: 'beans', tone: '#ffedc7' },
  capsicum: { shape: 'capsicum', tone: '#3e9b2f' },
  'red-capsicum': { shape: 'capsicum', tone: '#e3232b' },
  'yellow-capsicum': { shape: 'capsicum', tone: '#ffc21a' },
  chilli: { shape: 'chilli', tone: '#e0202b' },
  'green-chilli': { shape: 'chilli', tone: '#3f9b2b' },
  banana: { shape: 'banana', tone: '#ffcf2e' },
  'small-banana': { shape: 'banana', tone: '#ffd84a', young: true },
  'green-banana': { shape: 'banana', tone: '#9ccb3c' },
  apple: { shape: 'apple', tone: '#d8232f' },
  'green-apple': { shape: 'apple', tone: '#8cc63f' },
  mango: { shape: 'mango', tone: '#ffb21e' },
  'raw-mango': { shape: 'mango', tone: '#7db544' },
  orange: { shape: 'orange', tone: '#ff9a1f' },
  'sweet-lime': { shape: 'orange', tone: '#d3d84a' },
  lemon: { shape: 'lemon', tone: '#ffdd2b' },
  lime: { shape: 'lemon', tone: '#7ebb3a' },
  grapes: { shape: 'grapes', tone: '#4a3a86' },
  'green-grapes': { shape: 'grapes', tone: '#a9d04e' },
  'red-grapes': { shape: 'grapes', tone: '#a02c4a' },
  muskmelon: { shape: 'melon', tone: '#e3be7a' },
  melon: { shape: 'melon', tone: '#b9d48a' },
};

/**
 * Matched anywhere in the name and with regard to case: 'melon' draws watermelon, muskmelon and
 * melon.
 */
const wanted = process.argv[2] ?? '';
// Writing a file does not create its folder, so both are made first. With `recursive`, a folder
// that exists already is no error.
for (const place of [folder, large]) mkdirSync(place, { recursive: true });
const browser = await openBrowser();
/**
 * One page serves all the drawings, which is why the loop waits for each before it starts the
 * next.
 */
const page = await browser.newPage();
for (const [name, solid] of Object.entries(produce).filter(([key]) => key.includes(wanted))) {
  // The pictures come back in the order of the sizes asked for, so 800 must stay first: swapped,
  // the small picture would land among the large ones.
  const [big, small] = await drawSolid(page, solid, [800, 256]);
  writeFileSync(`${large}${name}.webp`, big!);
  writeFileSync(`${folder}${name}.webp`, small!);
}
// Closed after the loop, since each drawing needs the page that belongs to this browser.
await browser.close();
