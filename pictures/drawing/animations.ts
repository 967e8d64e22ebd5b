// What moves in the app's animations.
import type { Shade } from './layouts.ts';
import { type Layer, type Motion, type Moving, movie, type Point } from './motion.ts';
import { draw } from './studio.ts';

/** Writes the Lottie file. */
export type Animation = () => Promise<string> | string;

const GREEN = '#62BB09';

async function sprite(
  width: number,
  height: number,
  html: string,
  motion: Motion,
  density = 3,
): Promise<Layer> {
  const webp = await draw({ width, height, html, scale: density });
  return { kind: 'picture', width: width * density, height: height * density, density, webp, motion };
}

/** One of the 3D pieces, as sharp as they come. */
const thing = (name: string, size: number, motion: Motion) =>
  sprite(size, size, `<img src="piece:${name}" width="${size}">`, motion, Math.min(3, 256 / size));

const text = (width: number, height: number, words: string, style: string, motion: Motion) => {
  const box = `width:${width}px;height:${height}px;display:flex;align-items:center;justify-content:center;white-space:pre`;
  return sprite(width, height, `<div style="${box};${style}">${words}</div>`, motion);
};

/** Up and down, and back to where it began. */
const hover = ([x, y]: Point, by: number, end: number): Moving<Point> => [
  [0, [x, y]],
  [end / 2, [x, y - by]],
  [end, [x, y]],
];
const sway = (by: number, end: number): Moving<number> => [
  [0, 0],
  [end / 4, -by],
  [(end * 3) / 4, by],
  [end, 0],
];
const beat = (by: number, end: number): Moving<number> => [
  [0, 100],
  [end / 2, by],
  [end, 100],
];

/** A piece that breathes: the small signs beside a text. */
export const sign =
  (name: string, size: number): Animation =>
  async () =>
    movie(size, size, 1, [
      await thing(name, size * 0.92, {
        at: [size / 2, size / 2],
        scale: beat(84, 30),
        turn: sway(7, 30),
      }),
    ]);

/** A tick that draws itself in a disc. */
export const tick =
  (size: number, seconds: number): Animation =>
  async () => {
    const centre: Point = [size / 2, size / 2];
    const grow: Moving<number> = [
      [0, 0],
      [12, 108],
      [18, 100],
    ];
    const points: Point[] = [
      [-size * 0.17, size * 0.01],
      [-size * 0.04, size * 0.14],
      [size * 0.19, -size * 0.12],
    ];
    return movie(size, size, seconds, [
      {
        kind: 'stroke',
        points,
        colour: '#FFFFFF',
        line: size * 0.075,
        from: 12,
        to: 26,
        motion: { at: centre },
      },
      { kind: 'ring', size: size * 0.8, colour: GREEN, motion: { at: centre, scale: grow } },
    ]);
  };

/** Scraps of paper that fall over the whole width. */
export const confetti =
  (height: number, seconds: number): Animation =>
  async () => {
    const colours = ['#62BB09', '#FFC83D', '#F8312F', '#8D65C5', '#0084CE', '#FF822D'];
    const end = seconds * 30;
    const scraps = Array.from({ length: 44 }, (_, i): Layer => {
      const x = (i * 83 + (i % 7) * 31) % 360;
      const late = (i * 19) % Math.round(end * 0.45);
      const drift = ((i * 37) % 80) - 40;
      const at: Moving<Point> = [
        [late, [x, -20]],
        [late + end * (0.4 + (i % 4) * 0.05), [x + drift, height + 20]],
      ];
      const turn: Moving<number> = [
        [0, i * 40],
        [end, i * 40 + 540],
      ];
      return {
        kind: 'bar',
        width: 6 + (i % 3) * 2,
        height: 10 + (i % 4) * 2,
        round: i % 5 === 0 ? 6 : 1.5,
        colour: colours[i % colours.length]!,
        motion: { at, turn, steady: true },
      };
    });
    return movie(360, height, seconds, scraps);
  };

/** A button or label with a gleam that runs over it. */
export const gleaming =
  (width: number, height: number, words: string, [light, deep, ink]: Shade): Animation =>
  async () => {
    const size = height * 0.46;
    const ground = `border-radius:${height / 2}px;background:linear-gradient(90deg,${light},${deep});color:${ink};font-weight:700;font-size:${size}px`;
    const gleam = `<div style="width:100%;height:100%;background:linear-gradient(100deg,#fff0 20%,#ffffff90 50%,#fff0 80%)"></div>`;
    // Where the label's ends are round, the gleam would lie beside them.
    const end = height * 0.75;
    const run: Moving<Point> = [
      [0, [end, height / 2]],
      [36, [width - end, height / 2]],
    ];
    const seen: Moving<number> = [
      [0, 0],
      [8, 100],
      [28, 100],
      [36, 0],
    ];
    return movie(width, height, 2, [
      await sprite(height, height * 0.86, gleam, { at: run, seen }, 1),
      await text(width, height, words, ground, { at: [width / 2, height / 2] }),
    ]);
  };

const road = (y: number, width: number, end: number): Layer[] =>
  Array.from({ length: Math.ceil(width / 60) + 2 }, (_, i) => ({
    kind: 'bar',
    width: 30,
    height: 4,
    round: 2,
    colour: '#FFFFFF',
    motion: {
      at: [
        [0, [i * 60, y]],
        [end, [i * 60 - 120, y]],
      ],
      steady: true,
    },
  }));

const scenery = (width: number, height: number, [light, deep]: Shade) =>
  `<div style="width:${width}px;height:${height}px;background:linear-gradient(100deg,${light} 15%,${deep})"></div>`;

/** The scooter on its way, with words beside it. */
export const ride =
  (width: number, height: number, shade: Shade, title: string, note: string): Animation =>
  async () => {
    const end = 90;
    const size = height * 0.72;
    const at: Point = [width - size * 0.75, height * 0.52];
    const unit = Math.max(height / 164, 0.7);
    const words = `<div style="width:${width}px;height:${height}px;padding:0 ${19 * unit}px;display:flex;flex-direction:column;
      justify-content:center;color:${shade[2]};line-height:1.1"><b style="font-weight:900;font-size:${28 * unit}px;white-space:pre">${title}</b>
      <span style="font-weight:500;font-size:${15 * unit}px;margin-top:${6 * unit}px;white-space:pre">${note}</span></div>`;
    const middle: Point = [width / 2, height / 2];
    return movie(width, height, 3, [
      await thing('scooter', size, { at: hover(at, height * 0.03, end), turn: sway(2.5, end) }),
      await sprite(width, height, words, { at: middle }),
      ...road(height * 0.9, width, end),
      await sprite(width, height, scenery(width, height, shade), { at: middle }, 1),
    ]);
  };

/** What stands in the middle, and what hovers around it. */
export const group =
  (width: number, height: number, middle: string, around: string): Animation =>
  async () => {
    const end = 60;
    const places: Point[] = [
      [width * 0.2, height * 0.66],
      [width * 0.8, height * 0.7],
      [width * 0.78, height * 0.24],
    ];
    const layers: Layer[] = [];
    for (const [i, name] of around.split(' ').entries()) {
      const at = hover(places[i]!, height * 0.07 * (i % 2 ? -1 : 1), end);
      layers.push(await thing(name, height * 0.42, { at }));
    }
    const at: Point = [width / 2, height / 2];
    return movie(width, height, 2, [
      ...layers,
      await thing(middle, height * 0.8, { at, turn: sway(4, end) }),
    ]);
  };

/** Stars that come and go over a picture, beside its words. */
export const twinkling =
  (width: number, height: number, places: Point[]): Animation =>
  async () =>
    movie(
      width,
      height,
      4,
      places.flatMap((at, index): Layer[] => {
        const begin = index * 14;
        const upFrom = (least: number): Moving<number> => [
          [begin, least],
          [begin + 12, 100],
          [begin + 34, least],
        ];
        const arm = 5 + (index % 3);
        const look = { colour: '#FFFFFF', round: 1, motion: { at, seen: upFrom(0), scale: upFrom(30) } };
        return [
          { kind: 'bar', width: 2, height: 2 * arm, ...look },
          { kind: 'bar', width: 2 * arm, height: 2, ...look },
        ];
      }),
    );

/** The membership's name, with its crown. */
export const membership: Animation = async () => {
  const [width, height, end] = [210, 71.55, 90];
  const words = `<div style="width:140px;height:60px;color:#5B2A9B;line-height:1.1;padding-top:9px">
    <b style="font-weight:900;font-size:25px">Lumeno</b><br><span style="font-weight:500;font-size:12.5px">1 kg free, every day</span></div>`;
  return movie(width, height, 3, [
    await thing('crown', 50, { at: hover([32, 37], 4, end), turn: sway(5, end) }),
    await sprite(140, 60, words, { at: [137, 36] }),
  ]);
};

/** A dot that calls: here is where the order stands. */
export const beacon: Animation = async () =>
  movie(25, 25, 1, [
    { kind: 'ring', size: 10, colour: GREEN, motion: { at: [12.5, 12.5] } },
    {
      kind: 'ring',
      size: 24,
      colour: GREEN,
      motion: {
        at: [12.5, 12.5],
        scale: [
          [0, 40],
          [29, 100],
        ],
        seen: [
          [0, 55],
          [29, 0],
        ],
      },
    },
  ]);

/** Of the speech bubble's picture, in pixels. */
const BUBBLE = 760;
const bubble = `<svg width="${BUBBLE}" height="${BUBBLE}" viewBox="0 0 24 24">
  <path fill="#fff" d="M12 4c5 0 8.500 3.200 8.500 7.200s-3.500 7.200-8.500 7.200c-1 0-2-.130-2.900-.400L5 20l1-3.200
    C4.400 15.500 3.500 13.500 3.500 11.200 3.500 7.200 7 4 12 4z"/></svg>`;

/** Somebody writes: plays for a moment while a chat opens. */
export const chat: Animation = async () => {
  const [size, frames] = [80, 60];
  const centre: Point = [size / 2, size / 2];
  const dots = [-9, 0, 9].map((x, index): Layer => {
    const start = 8 + index * 10;
    const [left, top] = [centre[0] + x, centre[1] - 2];
    const hop: Moving<Point> = [
      [start, [left, top]],
      [start + 8, [left, top - 4]],
      [start + 16, [left, top]],
    ];
    return { kind: 'ring', size: 5, colour: GREEN, motion: { at: hop } };
  });
  const picture = await draw({ width: BUBBLE, height: BUBBLE, html: bubble, scale: 1 }, 'png');
  return movie(
    size,
    size,
    1,
    [
      ...dots,
      {
        kind: 'picture',
        width: BUBBLE,
        height: BUBBLE,
        density: BUBBLE / 56,
        webp: picture,
        type: 'png',
        motion: { at: centre },
      },
      { kind: 'ring', size: 72, colour: GREEN, motion: { at: centre, scale: beat(108, frames) } },
    ],
    frames,
  );
};
