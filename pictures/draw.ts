// Draws the demo shop again: its pictures, icons, animations, films and fonts, and the screens in the README. What it
// draws is committed, so no other code needs this folder.
//
//   npm run pictures -- milk     draws every file with "milk" in its path; without a word, all of them
//
// lists/ says what there is, files.ts where it goes, drawing/ how it is drawn, shapes/ what each fruit looks like.
// A fruit is drawn when it is first needed, and again when its shape has changed: no order has to be kept.
import { execSync } from 'node:child_process';
import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const here = import.meta.dirname;

if (!existsSync(join(here, 'node_modules'))) {
  console.log('Installing what only the pictures need.');
  execSync('npm install --omit=peer --no-package-lock', { cwd: here, stdio: 'inherit' });
}

// Only now: they need these packages.
const { files } = await import('./files.ts');
const { browser } = await import('./drawing/browser.ts');
const { canFilm } = await import('./drawing/film.ts');

const word = process.argv[2] ?? '';
const wanted = files.filter(({ path }) => path.includes(word));
if (!wanted.length) console.log(`No file has "${word}" in its path.`);

for (const { path, draw } of wanted) {
  if (path.endsWith('.mp4') && !canFilm()) {
    console.log(`        -  ${path}: left as it is, since films need ffmpeg`);
    continue;
  }
  const content = await draw();
  const file = join(here, '..', path);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, content);
  console.log(`${(content.length / 1000).toFixed(1).padStart(6)} kB  ${path}`);
}
await browser.close();
