// Makes the pictures that ship with the app:
//   npm install --prefix scripts/pictures && npx tsx scripts/pictures/app.ts [part of a name]
import { copyFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { openBrowser } from '../scripts/chromium.ts';
import { choice, doorstep, farm, LOGIN_HEIGHT, LOGIN_WIDTH, ride } from './app/login.ts';
import { MAP_HEIGHT, MAP_WIDTH, town } from './app/map.ts';
import { redirect } from './app/redirect.ts';
import { frontLayer, launcherIcon, signSize, splashSign } from './app/sign.ts';
import { fileOf } from './banners/pieces.ts';
import { drawSolid } from './solids.ts';

interface Drawing {
  svg: () => string;
  width: number;
  height: number;
}

const login = (svg: () => string): Drawing => ({ svg, width: LOGIN_WIDTH, height: LOGIN_HEIGHT });

const drawings: Record<string, Drawing> = {
  'login_img_one.jpg': login(farm),
  'login_img_two.jpg': login(choice),
  'login_img_three.jpg': login(ride),
  'login_img_four.jpg': login(doorstep),
  'map_placeholder.jpg': { svg: town, width: MAP_WIDTH, height: MAP_HEIGHT },
  'icon.png': { svg: launcherIcon, ...signSize },
  'icon-front.png': { svg: frontLayer, ...signSize },
  'splash.png': { svg: splashSign, ...signSize },
};

// Pieces that stand alone, on empty pages for example.
const pieces = [
  'antenna',
  'basket',
  'bell',
  'building',
  'coin',
  'face_popper',
  'friends',
  'magnifier',
  'package',
  'thumbs_down',
  'thumbs_up',
];

const folder = fileURLToPath(new URL('../src/res/images/', import.meta.url));
const wanted = process.argv[2] ?? '';

for (const name of pieces) copyFileSync(fileOf(name), `${folder}${name}.webp`);

const browser = await openBrowser();
const page = await browser.newPage();

writeFileSync(`${folder}../redirect.json`, await redirect(page));

const [mapPin] = await drawSolid(page, { shape: 'map-pin' }, [256]);
writeFileSync(`${folder}map_pin.webp`, mapPin!);

for (const [name, { svg, width, height }] of Object.entries(drawings)) {
  if (!name.includes(wanted)) continue;
  await page.setViewportSize({ width, height });
  await page.setContent(`<style>body { margin: 0 } svg { display: block }</style>${svg()}`);
  const picture = await page.screenshot(
    name.endsWith('.jpg') ? { type: 'jpeg', quality: 80 } : { type: 'png', omitBackground: true },
  );
  writeFileSync(folder + name, picture);
  console.log(`${(picture.length / 1000).toFixed(1).padStart(6)} kB  ${name}`);
}
await browser.close();
