// Draws small pictures as web pages: a browser sets text and shadows better than anything that we would write.
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { openBrowser } from '../../scripts/chromium.ts';

export interface Sheet {
  /** In layout units. */
  width: number;
  height: number;
  html: string;
  /** Pixels for one layout unit. */
  scale?: number;
  /** For what must not be WebP. */
  format?: 'png';
}

export interface Studio {
  /** A WebP picture unless the sheet says otherwise; what the page leaves free stays transparent. */
  draw(sheet: Sheet): Promise<Buffer>;
  close(): Promise<void>;
}

const WEIGHTS = { 500: '500Medium', 700: '700Bold', 900: '900Black' };

const fonts = Object.entries(WEIGHTS).map(([weight, name]) => {
  const roboto = `../../../node_modules/@expo-google-fonts/roboto/${name}/Roboto_${name}.ttf`;
  const data = readFileSync(fileURLToPath(new URL(roboto, import.meta.url))).toString('base64');
  return `@font-face { font-family: Roboto; font-weight: ${weight}; src: url(data:font/ttf;base64,${data}) }`;
});

const page = `<style>
  ${fonts.join('\n')}
  * { box-sizing: border-box; margin: 0 }
  body { font-family: Roboto; overflow: hidden }
</style><div id="sheet"></div>`;

export async function openStudio(): Promise<Studio> {
  const browser = await openBrowser();
  const tab = await browser.newPage();
  await tab.setContent(page);
  const devtools = await tab.context().newCDPSession(tab);
  await devtools.send('Emulation.setDefaultBackgroundColorOverride', { color: { r: 0, g: 0, b: 0, a: 0 } });

  return {
    async draw({ width, height, html, scale = 2.5, format }) {
      await tab.setViewportSize({ width: Math.ceil(width), height: Math.ceil(height) });
      await tab.evaluate(async (inner) => {
        document.getElementById('sheet')!.innerHTML = inner;
        await document.fonts.ready;
        await Promise.all([...document.images].map((image) => image.decode()));
      }, html);
      const { data } = await devtools.send('Page.captureScreenshot', {
        ...(format ? { format } : { format: 'webp', quality: 82 }),
        clip: { x: 0, y: 0, width, height, scale },
      });
      return Buffer.from(data, 'base64');
    },
    close: () => browser.close(),
  };
}
