// Draws pictures as web pages: a browser sets text and shadows better than anything that we would write.
import { readFileSync } from 'node:fs';
import { browser } from './browser.ts';
import { piece } from './pieces.ts';

export interface Sheet {
  /** In layout units. */
  width: number;
  height: number;
  /** Pieces are pictures whose address is `piece:` and their name. */
  html: string;
  /** Pixels for one layout unit. */
  scale?: number;
}

const WEIGHTS = { 500: '500Medium', 700: '700Bold', 900: '900Black' };

const fonts = Object.entries(WEIGHTS).map(([weight, name]) => {
  const roboto = `../../node_modules/@expo-google-fonts/roboto/${name}/Roboto_${name}.ttf`;
  const data = readFileSync(new URL(roboto, import.meta.url)).toString('base64');
  return `@font-face { font-family: Roboto; font-weight: ${weight}; src: url(data:font/ttf;base64,${data}) }`;
});

const tab = await browser.newPage();
await tab.setContent(`<style>
  ${fonts.join('\n')}
  * { box-sizing: border-box; margin: 0 }
  body { font-family: Roboto; overflow: hidden }
</style><div id="sheet"></div>`);
const devtools = await tab.context().newCDPSession(tab);
await devtools.send('Emulation.setDefaultBackgroundColorOverride', { color: { r: 0, g: 0, b: 0, a: 0 } });

const addresses = new Map<string, string>();

/** Puts the pieces themselves where their names stand. */
async function withPieces(html: string): Promise<string> {
  for (const [address, name] of html.matchAll(/piece:([\w-]+)/g)) {
    if (addresses.has(address)) continue;
    addresses.set(address, `data:image/webp;base64,${(await piece(name!)).toString('base64')}`);
  }
  return html.replace(/piece:[\w-]+/g, (address) => addresses.get(address)!);
}

const formats = {
  webp: { format: 'webp', quality: 82 },
  jpg: { format: 'jpeg', quality: 80 },
  png: { format: 'png' },
} as const;

export type Format = keyof typeof formats;

/** The picture of a sheet. What the page leaves free stays transparent. */
export async function draw(sheet: Sheet, format: Format = 'webp'): Promise<Buffer> {
  const { width, height, scale = 2.5 } = sheet;
  await tab.setViewportSize({ width: Math.ceil(width), height: Math.ceil(height) });
  await tab.evaluate(
    async (inner) => {
      document.getElementById('sheet')!.innerHTML = inner;
      await document.fonts.ready;
      const images = document.querySelectorAll<HTMLImageElement>('img, image');
      await Promise.all([...images].map((image) => image.decode()));
      // Two frames later all is in its place, and a picture that is drawn again has the same bytes.
      await new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)));
    },
    await withPieces(sheet.html),
  );
  const { data } = await devtools.send('Page.captureScreenshot', {
    ...formats[format],
    clip: { x: 0, y: 0, width, height, scale },
  });
  return Buffer.from(data, 'base64');
}
