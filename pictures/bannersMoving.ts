// Makes the films and animations of the feeds; needs ffmpeg:
//   npm install --prefix scripts/pictures && npx tsx scripts/pictures/bannersMoving.ts [part of a name]
import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { animations } from './banners/animations.ts';
import { type Film, films } from './banners/films.ts';
import { openStudio } from './banners/studio.ts';

const SECONDS = 5;
const FRAMES_A_SECOND = 15;

const content = fileURLToPath(new URL('../service/content/', import.meta.url));
const wanted = process.argv[2] ?? '';
const studio = await openStudio();

async function shoot(film: Film, target: string): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'film-'));
  const count = SECONDS * FRAMES_A_SECOND;
  for (let i = 0; i < count; i += 1) {
    const frame = await studio.draw({ ...film, html: film.frame(i / count), scale: 1.5 });
    writeFileSync(join(folder, `${String(i).padStart(3, '0')}.webp`), frame);
  }
  const input = ['-framerate', String(FRAMES_A_SECOND), '-i', join(folder, '%03d.webp')];
  const look = [
    '-c:v',
    'libx264',
    '-profile:v',
    'main',
    '-pix_fmt',
    'yuv420p',
    '-crf',
    '27',
    '-preset',
    'veryslow',
  ];
  execFileSync('ffmpeg', ['-y', '-v', 'error', ...input, ...look, '-movflags', '+faststart', target]);
  rmSync(folder, { recursive: true });
}

const works = [
  ...Object.entries(films).map(([name, film]) => ({
    file: `static/films/${name}.mp4`,
    make: (target: string) => shoot(film, target),
  })),
  ...Object.entries(animations).map(([file, draw]) => ({
    file,
    make: async (target: string) => writeFileSync(target, await draw(studio)),
  })),
];

for (const { file, make } of works.filter((work) => work.file.includes(wanted))) {
  mkdirSync(dirname(content + file), { recursive: true });
  await make(content + file);
  console.log(`${(statSync(content + file).size / 1000).toFixed(1).padStart(6)} kB  ${file}`);
}
await studio.close();
