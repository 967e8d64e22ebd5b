// Makes the browser's copies of Roboto, a tenth of the full size: Latin letters, the rupee and the usual signs.
//   npm install --prefix scripts/pictures && npx tsx scripts/pictures/fonts.ts
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import subsetFont from 'subset-font';

const source = fileURLToPath(new URL('../../node_modules/@expo-google-fonts/roboto/', import.meta.url));
const folder = fileURLToPath(new URL('../public/fonts/', import.meta.url));

const faces = {
  'Roboto-Regular': '400Regular/Roboto_400Regular',
  'Roboto-Medium': '500Medium/Roboto_500Medium',
  'Roboto-Bold': '700Bold/Roboto_700Bold',
  'Roboto-Italic': '400Regular_Italic/Roboto_400Regular_Italic',
  'Roboto-BoldItalic': '700Bold_Italic/Roboto_700Bold_Italic',
};

const codes = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);
const letters = String.fromCharCode(...codes(0x20, 0x7e), ...codes(0xa0, 0xff));
const signs = '–—‘’“”•…₹€™−×✓→←';

mkdirSync(folder, { recursive: true });
for (const [name, file] of Object.entries(faces)) {
  const font = readFileSync(`${source}${file}.ttf`);
  // Without the alternate forms (small capitals, old figures), which no text asks for.
  const small = await subsetFont(font, letters + signs, { targetFormat: 'woff2', noLayoutClosure: true });
  writeFileSync(`${folder}${name}.woff2`, small);
  console.log(`${(small.length / 1000).toFixed(1)} kB  ${name}`);
}
