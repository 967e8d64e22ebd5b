// Plays for a moment while a chat opens.
import type { Page } from 'playwright-core';
import { type Moving, movie, type Point } from '../banners/motion.ts';

const SIZE = 80;
/** Of the bubble's picture, in pixels. */
const PICTURE = 760;
const FRAMES = 60;

const bubble = `<svg width="${PICTURE}" height="${PICTURE}" viewBox="0 0 24 24">
  <path fill="#fff" d="M12 4c5 0 8.500 3.200 8.500 7.200s-3.500 7.200-8.500 7.200c-1 0-2-.130-2.900-.400L5 20l1-3.200
    C4.400 15.500 3.500 13.500 3.500 11.200 3.500 7.200 7 4 12 4z"/></svg>`;

export async function redirect(page: Page): Promise<string> {
  await page.setViewportSize({ width: PICTURE, height: PICTURE });
  await page.setContent(`<style>body { margin: 0 } svg { display: block }</style>${bubble}`);
  const png = await page.screenshot({ type: 'png', omitBackground: true });
  const centre: Point = [SIZE / 2, SIZE / 2];
  const beat: Moving<number> = [
    [0, 100],
    [FRAMES / 2, 108],
    [FRAMES, 100],
  ];
  const dots = [-9, 0, 9].map((x, index) => {
    const start = 8 + index * 10;
    const y = centre[1] - 2;
    const hop: Moving<Point> = [
      [start, [centre[0] + x, y]],
      [start + 8, [centre[0] + x, y - 4]],
      [start + 16, [centre[0] + x, y]],
    ];
    return { kind: 'ring', size: 5, colour: '#62BB09', motion: { at: hop } } as const;
  });
  return movie(
    SIZE,
    SIZE,
    1,
    [
      ...dots,
      {
        kind: 'picture',
        width: PICTURE,
        height: PICTURE,
        density: PICTURE / 56,
        webp: png,
        type: 'png',
        motion: { at: centre },
      },
      { kind: 'ring', size: 72, colour: '#62BB09', motion: { at: centre, scale: beat } },
    ],
    FRAMES,
  );
}
