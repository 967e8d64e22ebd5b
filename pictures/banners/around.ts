// The pictures around the feeds: footer, labels, the membership's marks, and the brand story.
import { type Film, films } from './films.ts';
import { heap, poster, type Shade, shades } from './layouts.ts';
import type { Sheet } from './studio.ts';

const { leaf, mint, sun, mango, sky, cream } = shades;

const label = (
  width: number,
  height: number,
  words: string,
  [light, deep, ink]: Shade,
  round = height / 2,
): Sheet => ({
  width,
  height,
  scale: 4,
  html: `<div style="width:${width}px;height:${height}px;border-radius:${round}px;background:linear-gradient(90deg,${light},${deep});
    color:${ink};display:flex;align-items:center;justify-content:center;font-weight:900;font-size:${height * 0.5}px;white-space:pre">${words}</div>`,
});

const sign = (name: string, size: number): Sheet => ({
  width: size,
  height: size,
  scale: 4,
  html: heap([name], size / 2, size / 2, size, 0),
});

const still = ({ width, height, frame }: Film): Sheet => ({ width, height, scale: 1.25, html: frame(0.3) });

/** The middle of a film's picture, for the strip below the player. */
function thumbnail({ width, height, frame }: Film): Sheet {
  const part = width / 1.117;
  const top = (height - part) * 0.55;
  return {
    width,
    height: part,
    scale: 0.8,
    html: `<div style="height:${part}px;overflow:hidden"><div style="margin-top:${-top}px">${frame(0.3)}</div></div>`,
  };
}

const step = (shade: Shade, ...produce: string[]): Sheet => {
  const [light, deep] = shade;
  return {
    width: 103.3,
    height: 82,
    html: `<div style="position:relative;width:104px;height:82px;overflow:hidden;background:linear-gradient(165deg,${light},${deep})">
      ${heap(produce, 52, 50, 58)}</div>`,
  };
};

const FEED = 'images/product-feed-banners';

const ofFilms = Object.entries(films).flatMap(([name, film]): [string, Sheet][] => [
  [`${FEED}/film-${name}.webp`, still(film)],
  ...(film.height > film.width
    ? ([
        [`static/film-${name}.webp`, still(film)],
        [`static/thumb-${name}.webp`, thumbnail(film)],
      ] as [string, Sheet][])
    : []),
]);

const drawn = (width: number, height: number, html: string): Sheet => ({ width, height, html });

export const around: [file: string, sheet: Sheet][] = [
  ...ofFilms,
  [
    `${FEED}/ring.webp`,
    {
      ...drawn(
        44,
        44,
        '<div style="width:44px;height:44px;border-radius:50%;background:linear-gradient(160deg,#B9E38D,#62BB09)"></div>',
      ),
      scale: 3,
    },
  ],
  [
    'images/widget/feed-footer.webp',
    drawn(
      360,
      168,
      `<div style="position:relative;width:360px;height:168px;overflow:hidden;color:${leaf[2]};background:linear-gradient(180deg,#fff,${leaf[1]})">
        ${heap(['carrot', 'brinjal', 'spinach', 'tomato', 'apple'], 292, 108, 112, 0.4)}
        <div style="position:absolute;left:20px;top:44px;font-weight:900;font-size:27px;line-height:1.05;opacity:.9">Good food,<br>good morning</div>
        <div style="position:absolute;left:20px;top:116px;font-weight:500;font-size:13px;opacity:.8">With love from our farmers</div></div>`,
    ),
  ],
  [
    'images/widget/reward-banner.webp',
    label(182, 24, '★  Pay less with rewards', ['#FFE27A', '#FFC83D', '#4F3A00']),
  ],
  ['images/today-only.webp', label(100, 31, 'Today only', ['#F8312F', '#D81E5B', '#FFFFFF'], 8)],
  ['static/lumeno.webp', label(64, 22, 'Lumeno', ['#5B2A9B', '#8146C9', '#FFFFFF'], 6)],
  ['images/membership_images_PNG/lumeno.webp', label(62, 18, 'Lumeno', ['#5B2A9B', '#8146C9', '#FFFFFF'], 5)],
  ['images/membership_images_PNG/watermark.webp', sign('crown', 28)],
  ['images/warning.webp', sign('bell', 24)],

  // The brand story
  [
    'static/story-top.webp',
    drawn(
      360,
      480,
      poster(360, 480, {
        shade: leaf,
        // Below the way back.
        title: '\n\nFrom the field\nto your door\nin 14 hours',
        note: 'Every single night',
        produce: ['capsicum', 'brinjal', 'basket', 'carrot', 'apple', 'tomato'],
      }),
    ),
  ],
  [
    'static/story-steps.webp',
    drawn(
      360,
      27.8,
      `<div style="height:28px;text-align:center;font-weight:900;font-size:19px;line-height:28px;color:${leaf[2]}">While you sleep</div>`,
    ),
  ],
  ['static/story-order.webp', step(sky, 'bags')],
  ['static/story-harvest.webp', step(leaf, 'carrot', 'tomato')],
  ['static/story-lab.webp', step(mint, 'microscope')],
  ['static/story-pack.webp', step(mango, 'basket')],
  ['static/story-door.webp', step(sun, 'home')],
  [
    'static/story-farmers.webp',
    drawn(
      328,
      420,
      poster(328, 420, {
        shade: cream,
        title: '600 farmers,\none promise',
        note: 'A fair price, paid the same day',
        produce: ['tractor', 'sun', 'farmer', 'tomato', 'greens', 'carrot'],
      }),
    ),
  ],
  [
    'static/story-films.webp',
    drawn(
      248,
      51.7,
      `<div style="height:52px;text-align:center;font-weight:900;font-size:24px;line-height:52px;color:#fff">See it for yourself</div>`,
    ),
  ],
];
