// Makes the pictures of the feeds:
//   npm install --prefix scripts/pictures && npx tsx scripts/pictures/banners.ts [part of a name]
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { around } from './banners/around.ts';
import { pictures } from './banners/feed.ts';
import { openStudio } from './banners/studio.ts';

const content = fileURLToPath(new URL('../service/content/', import.meta.url));
const wanted = process.argv[2] ?? '';

const studio = await openStudio();
for (const [name, sheet] of [...pictures, ...around].filter(([file]) => file.includes(wanted))) {
  const picture = await studio.draw(sheet);
  mkdirSync(dirname(content + name), { recursive: true });
  writeFileSync(content + name, picture);
  console.log(`${(picture.length / 1000).toFixed(1).padStart(5)} kB  ${name}`);
}
await studio.close();
