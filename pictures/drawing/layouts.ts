// The one style of the shop's pictures: produce in a soft heap on a light gradient, and few words in Roboto.
// Everything is measured in the layout units of a phone that is 360 wide.
import type { Sheet } from './studio.ts';

/** The light and the deep end of a background, and the ink on it. */
export type Shade = readonly [light: string, deep: string, ink: string];

export const shades = {
  leaf: ['#EFF9E3', '#B9E38D', '#1D4A16'],
  mint: ['#E6F8F1', '#9FDFC6', '#0B4A3B'],
  sun: ['#FFF7DC', '#FFD66B', '#5A3A00'],
  mango: ['#FFF1DB', '#FFB968', '#6A2F00'],
  tomato: ['#FFEDE7', '#FFAC97', '#7A1B0C'],
  berry: ['#FCEAF3', '#F3A6CB', '#6D0F3F'],
  grape: ['#F1ECFF', '#C2AEFA', '#39207A'],
  sky: ['#E9F4FF', '#A5D1FB', '#0C3C6B'],
  cream: ['#FFFBF2', '#F1E2C4', '#4F3A1A'],
  gold: ['#FFE27A', '#FFC83D', '#4F3A00'],
  night: ['#1F5A2B', '#0E3318', '#FFFFFF'],
  violet: ['#5B2A9B', '#2C0F5C', '#FFFFFF'],
} satisfies Record<string, Shade>;

type Place = [x: number, y: number, size: number, turn: number];

/** How a heap of so many pieces stands, from the back to the front, in shares of its height. */
const heaps: Record<number, Place[]> = {
  1: [[0, 0, 0.92, 0]],
  2: [
    [-0.18, -0.08, 0.74, -8],
    [0.25, 0.14, 0.6, 8],
  ],
  3: [
    [0.04, -0.16, 0.7, 4],
    [-0.32, 0.13, 0.56, -12],
    [0.34, 0.17, 0.52, 10],
  ],
  4: [
    [-0.2, -0.18, 0.6, -8],
    [0.26, -0.16, 0.58, 10],
    [-0.4, 0.18, 0.48, -14],
    [0.08, 0.2, 0.54, 0],
  ],
  5: [
    [-0.2, -0.2, 0.56, -10],
    [0.24, -0.22, 0.6, 8],
    [-0.42, 0.16, 0.46, -14],
    [0.46, 0.13, 0.52, 12],
    [0.02, 0.18, 0.56, 0],
  ],
  6: [
    [-0.28, -0.17, 0.5, -10],
    [0.36, -0.19, 0.52, 12],
    [0.04, -0.26, 0.56, 0],
    [-0.46, 0.17, 0.42, -14],
    [0.48, 0.16, 0.46, 12],
    [0.02, 0.18, 0.52, 2],
  ],
};

/** How wide a heap is, in shares of its height. */
const spread = (names: string) =>
  2 * Math.max(...heaps[names.split(' ').length]!.map(([x, , size]) => Math.abs(x) + size / 2));

/** Pieces around a point, on a glow that lifts them off the background. Places and height are in px or any length of CSS. */
export function heap(
  names: string,
  x: number | string,
  y: number | string,
  height: number | string,
  glow = 0.7,
  upright = false,
): string {
  const css = (value: number | string) => (typeof value === 'number' ? `${value}px` : value);
  const shine = Math.round(glow * 255)
    .toString(16)
    .padStart(2, '0');
  const pieces = names.split(' ').map((name, i, { length }) => {
    const [dx, dy, size, turn] = heaps[length]![i]!;
    const [left, top] = upright ? [dy, dx] : [dx, dy];
    return `<img src="piece:${name}" style="position:absolute;width:${size}em;filter:drop-shadow(0 .025em .03em #0003);
      left:${left - size / 2}em;top:${top - size / 2}em;transform:rotate(${turn}deg)">`;
  });
  return `<div style="position:absolute;left:${css(x)};top:${css(y)};font-size:${css(height)}">
    <div style="position:absolute;left:-.72em;top:-.72em;width:1.44em;height:1.44em;border-radius:50%;
      background:radial-gradient(circle,#ffffff${shine},#ffffff00 68%)"></div>${pieces.join('')}</div>`;
}

/** A sheet with a style of its own. */
export const box = (width: number, height: number, style: string, inner = '', scale?: number): Sheet => ({
  width,
  height,
  html: `<div style="position:relative;width:${width}px;height:${height}px;overflow:hidden;${style}">${inner}</div>`,
  scale,
});

/** A sheet's ground, and the ink on it. The first `rest` percent keep the light end. */
export const fade = ([light, deep, ink]: Shade, turn = 100, rest = 15) =>
  `color:${ink};background:linear-gradient(${turn}deg,${light} ${rest}%,${deep})`;

/** Pieces alone, on the colour that the app draws behind them. */
export const pieces = (width: number, height: number, names: string, scale?: number): Sheet =>
  box(width, height, '', heap(names, width / 2, height / 2, height, 0), scale);

/** A text at its place. */
export const text = (left: number, top: number, size: number, words: string, weight = 900) =>
  `<div style="position:absolute;left:${left}px;top:${top}px;font-weight:${weight};font-size:${size}px;
    line-height:1.15;white-space:pre">${words}</div>`;

const title = (text: string, size: number) =>
  `<div style="font-weight:900;font-size:${size}px;line-height:1.08;letter-spacing:-.01em;white-space:pre">${text}</div>`;

const note = (text: string, size: number) =>
  text &&
  `<div style="font-weight:500;font-size:${size}px;line-height:1.25;margin-top:${size * 0.35}px;opacity:.88;
    white-space:pre">${text}</div>`;

/** A line break in a text is one in the picture. */
export type Words = readonly [shade: Shade, title: string, note: string, produce: string, button?: string];

/**
 * Words at the left, produce at the right: everything that is wider than high. The app may lay a label over the upper
 * right corner, or the dots of a carousel over the lower one.
 */
export function banner(width: number, height: number, words: Words, covered?: 'label' | 'dots'): Sheet {
  const [shade, text, below, produce, button] = words;
  const dark = shade[2] === '#FFFFFF';
  const flat = height < 90;
  const unit = flat ? 0.78 : Math.min(height, 170) / 138;
  const [middle, room] = covered ? { label: [60, 74], dots: [44, 76] }[covered] : [52, flat ? 104 : 94];
  const look = `padding:${5 * unit}px ${12 * unit}px;border-radius:20px;font-weight:700;font-size:${11.5 * unit}px;
    background:${dark ? '#FFD84D' : shade[2]};color:${dark ? shade[1] : '#fff'}`;
  return box(
    width,
    height,
    fade(shade),
    `<div style="display:flex;height:100%;padding-left:${16 * unit}px">
      <div style="position:relative;z-index:1;display:flex;flex-direction:column;justify-content:center;align-items:flex-start">
        ${title(text, 23 * unit)}${note(below, 12.5 * Math.max(unit, 0.92))}
        ${button && !flat ? `<div style="margin-top:${9 * unit}px;${look}">${button}</div>` : ''}
      </div>
      <div style="position:relative;flex:1;container-type:size;margin:0 ${6 * unit}px">
        ${heap(produce, flat ? `calc(100cqw - ${height * 0.72}px)` : '50cqw', `${middle}cqh`, `min(${room}cqh,${100 / spread(produce)}cqw)`, dark ? 0.2 : 0.7)}
      </div>
    </div>`,
  );
}

/** Words at the top, produce below: squares and everything that is taller. The app may cover its `foot`. */
export function poster(width: number, height: number, words: Words, foot = 0): Sheet {
  const [shade, text, below, produce] = words;
  const unit = Math.min(Math.min(width, height) / 160, 1.3);
  const lines = text.split('\n').length;
  const top = (12 + 20.5 * lines + (below ? 18 : 0)) * unit;
  const room = height - top - foot;
  const tall = height > width * 1.5;
  const wide = spread(produce);
  const size = tall ? Math.min(width * 0.96, room / wide) : Math.min(room, width / wide);
  return box(
    width,
    height,
    fade(shade, 165),
    `${heap(produce, width / 2, top + room * 0.5, size, 0.7, tall)}
    <div style="position:absolute;left:${12 * unit}px;top:${11 * unit}px">
      ${title(text, 19 * unit)}${note(below, 12 * unit)}
    </div>`,
  );
}

/** Produce alone: the app writes the name below. */
export function tile(width: number, height: number, [shade, produce]: [Shade, string]): Sheet {
  const size = Math.min(height * 1.04, (width * 0.98) / spread(produce));
  return box(width, height, fade(shade, 165), heap(produce, width / 2, height * 0.5, size));
}

/** One product as large as its card. The app writes the price and puts Add over the lower end. */
export function productCard(
  width: number,
  height: number,
  [shade, name, from, product]: [Shade, name: string, from: string, product: string],
): Sheet {
  const tall = height > width;
  const room = height - (tall ? 140 : 62);
  const picture = tall
    ? heap(product, width / 2, 66 + room / 2, width * 0.88)
    : heap(product, width - room / 2 - 8, 6 + room / 2, room);
  return box(
    width,
    height,
    fade(shade, 165),
    `${picture}
    <div style="position:absolute;left:16px;top:15px">${title(name, tall ? 24 : 17)}${note(from, tall ? 14 : 11.5)}</div>`,
  );
}

/** A flash deal: the app writes the price into the tag at the top, and puts Add into the lower right corner. */
export function dealCard(
  width: number,
  height: number,
  [shade, name, product]: [Shade, name: string, product: string],
): Sheet {
  return box(
    width,
    height,
    fade(shade, 180),
    `<div style="position:absolute;left:14px;width:116px;height:38px;border-radius:0 0 12px 12px;background:#770bb6"></div>
    ${heap(product, 72, 83, 92)}
    <div style="position:absolute;width:100%;top:126px;text-align:center">${title(name, 14)}</div>
    <div style="position:absolute;left:10px;bottom:9px;font-weight:700;font-size:11px;line-height:1.2">Today<br>only</div>`,
  );
}

/** A widget's heading as a picture: words between two heaps. */
export function heading(
  width: number,
  height: number,
  [shade, text, below, left, right]: [Shade, title: string, note: string, left: string, right: string],
): Sheet {
  const small = height < 60;
  const inset = height * (small ? 0.95 : 0.34);
  const size = height * (small ? 0.78 : 0.6);
  return box(
    width,
    height,
    `color:${shade[2]};text-align:center;background:linear-gradient(90deg,${shade[1]},${shade[0]} 30%,${shade[0]} 70%,${shade[1]})`,
    `${heap(left, inset, height * 0.52, size)}${heap(right, width - inset, height * 0.52, size)}
    <div style="position:relative;height:100%;display:flex;flex-direction:column;justify-content:center">
      ${title(text, small ? 17 : 23)}${note(below, 13)}
    </div>`,
  );
}

/** A text on a ground that is as round as a pill, unless `round` says less. */
export const label = (width: number, height: number, text: string, shade: Shade, round = height / 2): Sheet =>
  box(
    width,
    height,
    `border-radius:${round}px;${fade(shade, 90, 0)};display:flex;align-items:center;justify-content:center;
    font-weight:900;font-size:${height * 0.5}px;white-space:pre`,
    text,
    4,
  );

/** A text on one colour. */
export const plate = (
  width: number,
  height: number,
  text: string,
  [colour, ink]: [colour: string, ink: string],
  round: number,
  weight: 700 | 900,
  size: number,
): Sheet =>
  box(
    width,
    height,
    `border-radius:${round}px;background:${colour};color:${ink};font-weight:${weight};font-size:${size}px;
    line-height:${height}px;text-align:center`,
    text,
    4,
  );
