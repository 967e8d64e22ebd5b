/*
 * Renders a page at 75 evenly spaced times, one after another, and stores each picture under its
 * number in a temporary folder. ffmpeg then joins them in that order into one MP4, whose bytes are
 * returned once the folder is gone.
 */
import { execFileSync, spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { draw, type Sheet } from './studio.ts';

/** A page that is drawn once for every frame. */
export interface Film extends Omit<Sheet, 'html'> {
  /** `time` runs from 0 to 1. */
  frame: (time: number) => string;
}

const SECONDS = 5;
const FRAMES_A_SECOND = 15;

const LOOK =
  '-c:v libx264 -profile:v main -pix_fmt yuv420p -crf 27 -preset veryslow -movflags +faststart'.split(' ');

/**
 * Without ffmpeg, spawnSync gives a null status instead of throwing, so this is false.
 */
export const canFilm = () => spawnSync('ffmpeg', ['-version']).status === 0;

/** The film as an MP4 file. */
export async function shoot(film: Film): Promise<Buffer> {
  const folder = mkdtempSync(join(tmpdir(), 'film-'));
  const count = SECONDS * FRAMES_A_SECOND;
  for (let i = 0; i < count; i += 1) {
    // Time runs from 0 to 74/75, so a film that ends as it began repeats no frame when looped.
    const frame = await draw({ ...film, html: film.frame(i / count), scale: 1.5 });
    writeFileSync(join(folder, `${String(i).padStart(3, '0')}.webp`), frame);
  }
  const target = join(folder, 'film.mp4');
  const input = ['-framerate', String(FRAMES_A_SECOND), '-i', join(folder, '%03d.webp')];
  execFileSync('ffmpeg', ['-v', 'error', ...input, ...LOOK, target]);
  const made = readFileSync(target);
  rmSync(folder, { recursive: true });
  return made;
}
