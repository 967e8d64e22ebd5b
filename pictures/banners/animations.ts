// The app's animations, by the names that it asks the content host for.
import { type Shade, shades } from './layouts.ts';
import { type Layer, type Motion, type Moving, movie, type Point } from './motion.ts';
import { piece } from './pieces.ts';
import type { Studio } from './studio.ts';

type Draw = (studio: Studio) => Promise<string>;

const GREEN = '#62BB09';

async function sprite(
  studio: Studio,
  width: number,
  height: number,
  html: string,
  motion: Motion,
  density = 3,
): Promise<Layer> {
  const webp = await studio.draw({ width, height, html, scale: density });
  return { kind: 'picture', width: width * density, height: height * density, density, webp, motion };
}

/** One of the 3D pieces, as sharp as they come. */
const thing = (studio: Studio, name: string, size: number, motion: Motion) =>
  sprite(studio, size, size, `<img src="${piece(name)}" width="${size}">`, motion, Math.min(3, 256 / size));

const text = (
  studio: Studio,
  width: number,
  height: number,
  words: string,
  style: string,
  motion: Motion,
) => {
  const box = `width:${width}px;height:${height}px;display:flex;align-items:center;justify-content:center;white-space:pre`;
  return sprite(studio, width, height, `<div style="${box};${style}">${words}</div>`, motion);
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
const sign =
  (name: string, size: number): Draw =>
  async (studio) =>
    movie(size, size, 1, [
      await thing(studio, name, size * 0.92, {
        at: [size / 2, size / 2],
        scale: beat(84, 30),
        turn: sway(7, 30),
      }),
    ]);

/** A tick that draws itself in a disc. */
const tick =
  (size: number, seconds: number): Draw =>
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
const confetti =
  (height: number, seconds: number): Draw =>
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
const gleaming =
  (width: number, height: number, words: string, [light, deep, ink]: Shade): Draw =>
  async (studio) => {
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
      await sprite(studio, height, height * 0.86, gleam, { at: run, seen }, 1),
      await text(studio, width, height, words, ground, { at: [width / 2, height / 2] }),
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
const ride =
  (width: number, height: number, shade: Shade, title: string, note: string): Draw =>
  async (studio) => {
    const end = 90;
    const size = height * 0.72;
    const at: Point = [width - size * 0.75, height * 0.52];
    const unit = Math.max(height / 164, 0.7);
    const words = `<div style="width:${width}px;height:${height}px;padding:0 ${19 * unit}px;display:flex;flex-direction:column;
      justify-content:center;color:${shade[2]};line-height:1.1"><b style="font-weight:900;font-size:${28 * unit}px;white-space:pre">${title}</b>
      <span style="font-weight:500;font-size:${15 * unit}px;margin-top:${6 * unit}px;white-space:pre">${note}</span></div>`;
    const middle: Point = [width / 2, height / 2];
    return movie(width, height, 3, [
      await thing(studio, 'scooter', size, { at: hover(at, height * 0.03, end), turn: sway(2.5, end) }),
      await sprite(studio, width, height, words, { at: middle }),
      ...road(height * 0.9, width, end),
      await sprite(studio, width, height, scenery(width, height, shade), { at: middle }, 1),
    ]);
  };

/** What stands in the middle, and what hovers around it. */
const group =
  (width: number, height: number, middle: string, around: string[]): Draw =>
  async (studio) => {
    const end = 60;
    const places: Point[] = [
      [width * 0.2, height * 0.66],
      [width * 0.8, height * 0.7],
      [width * 0.78, height * 0.24],
    ];
    const layers: Layer[] = [];
    for (const [i, name] of around.entries()) {
      const at = hover(places[i]!, height * 0.07 * (i % 2 ? -1 : 1), end);
      layers.push(await thing(studio, name, height * 0.42, { at }));
    }
    const at: Point = [width / 2, height / 2];
    return movie(width, height, 2, [
      ...layers,
      await thing(studio, middle, height * 0.8, { at, turn: sway(4, end) }),
    ]);
  };

/** Stars that come and go over a picture, beside its words. */
const twinkling =
  (width: number, height: number, places: Point[]): Draw =>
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
const membership: Draw = async (studio) => {
  const [width, height, end] = [210, 71.55, 90];
  const words = `<div style="width:140px;height:60px;color:#5B2A9B;line-height:1.1;padding-top:9px">
    <b style="font-weight:900;font-size:25px">Lumeno</b><br><span style="font-weight:500;font-size:12.5px">1 kg free, every day</span></div>`;
  return movie(width, height, 3, [
    await thing(studio, 'crown', 50, { at: hover([32, 37], 4, end), turn: sway(5, end) }),
    await sprite(studio, 140, 60, words, { at: [137, 36] }),
  ]);
};

/** A dot that calls: here is where the order stands. */
const beacon: Draw = async () =>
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

const { sky, leaf, night, violet } = shades;
const gold: Shade = ['#FFE27A', '#FFC83D', '#4F3A00'];

export const animations: Record<string, Draw> = {
  'static/App_Lottie_F2H.json': ride(328, 76.3, leaf, 'Fresh by 8 AM,\nevery day', ''),
  'static/Subscrption_Lottie.json': group(106, 86, 'calendar', ['milk', 'egg', 'banana']),
  'static/Alert_Lottie.json': sign('truck', 22),
  'static/lotties/green_dot_animation.json': beacon,
  'static/lotties/Lumeno_Membership_Lottie.json': twinkling(360, 280, [
    [92, 176],
    [284, 146],
    [150, 148],
    [262, 224],
    [112, 226],
    [206, 140],
  ]),
  'static/lotties/membership.json': membership,
  'static/lotties/helpcentertick.json': tick(75, 8),
  'static/lotties/Success_Lottie.json': tick(100, 5),
  'static/lotties/Confetti_Blast.json': confetti(500, 3),
  'static/lotties/know_how_.json': gleaming(92, 28, 'Know how', violet),
  'static/lotties/renew_now.json': gleaming(96, 28, 'Renew now', violet),
  'images/flash_deal.json': sign('bolt', 22),
  'images/Order_Success.json': tick(60, 2),
  'images/rne/ConfettiLottie.json': confetti(780, 4),
  'images/rne/FreeLottieSize50x16.json': gleaming(50, 16, 'FREE', night),
  'images/rne/ReferralEarningLottieSweepVersion.json': gleaming(152, 36, 'Referral earnings', gold),
  'lotties/ride-home.json': ride(328, 164, sky, 'We ride,\nyou sleep', 'Order till midnight'),
};
