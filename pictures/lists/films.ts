// Short films that begin where they end.
import type { Film } from '../drawing/film.ts';
import { type Shade, shades } from '../drawing/layouts.ts';

const wave = (time: number, late = 0) => Math.sin((time - late) * 2 * Math.PI);

const stage = (width: number, height: number, ground: string, inner: string) =>
  `<div style="position:relative;width:${width}px;height:${height}px;overflow:hidden;background:${ground}">${inner}</div>`;

const thing = (name: string, x: number, y: number, size: number, turn = 0) =>
  `<img src="piece:${name}" style="position:absolute;width:${size}px;left:${x - size / 2}px;top:${y - size / 2}px;
    transform:rotate(${turn}deg);filter:drop-shadow(0 ${size * 0.04}px ${size * 0.04}px #0003)">`;

const line = (text: string, y: number, size: number, weight: number) =>
  `<div style="position:absolute;width:100%;top:${y}px;text-align:center;font-size:${size}px;font-weight:${weight};
    line-height:1.1;white-space:pre">${text}</div>`;

/** A product that turns in the light while others of its kind fall behind it. Some places cut off a part at both ends. */
function portrait([light, deep, ink]: Shade, product: string, title: string, note: string): Film {
  const [width, height] = [360, 640];
  const falling = [
    [50, 0.1, 70],
    [310, 0.35, 84],
    [120, 0.6, 60],
    [250, 0.85, 66],
  ] as const;
  return {
    width,
    height,
    frame(time) {
      const rain = falling.map(([x, late, size]) => {
        const way = (time + late) % 1;
        return `<div style="opacity:.55">${thing(product, x, way * (height + 160) - 80, size, way * 360)}</div>`;
      });
      const glow = 55 + 8 * wave(time);
      return stage(
        width,
        height,
        `radial-gradient(circle at 50% 52%,#fff,transparent ${glow}%),linear-gradient(180deg,${light},${deep})`,
        `<div style="color:${ink}">${rain.join('')}
          ${thing(product, 180, 335 + 14 * wave(time), 270, 8 * wave(time, 0.25))}
          ${line(title, 98, 44, 900)}${line(note, 148, 21, 500)}</div>`,
      );
    },
  };
}

const hill = (x: number, y: number, width: number, height: number, colour: string) =>
  `<div style="position:absolute;left:${x}px;top:${y}px;width:${width}px;height:${height}px;border-radius:50%;background:${colour}"></div>`;

/** The sun comes up over the fields, and a tractor crosses them. */
const farm: Film = {
  width: 640,
  height: 360,
  frame(time) {
    const rows = ['tomato', 'carrot', 'greens', 'cauliflower', 'tomato', 'brinjal', 'greens', 'capsicum'];
    const crops = rows.map((name, i) =>
      thing(name, 40 + i * 80, 322 + 3 * wave(time, i / 8), 62, 4 * wave(time, i / 8)),
    );
    return stage(
      640,
      360,
      'linear-gradient(180deg,#BFE3FF,#FFF1CF 62%)',
      `${thing('sun', 560, 92 - 10 * wave(time, 0.25), 110, time * 45)}
       ${hill(-120, 190, 520, 300, '#9BD07A')}${hill(260, 170, 560, 340, '#86C363')}
       ${thing('tractor', 700 - time * 760, 212 + 2 * wave((time * 12) % 1), 104)}
       ${hill(-80, 262, 800, 260, '#6FB24D')}${crops.join('')}
       <div style="color:#1D4A16">${line('A morning in Kolar', 36, 38, 900)}</div>`,
    );
  },
};

/** One thing after another drops into the bowl. */
const kitchen: Film = {
  width: 640,
  height: 360,
  frame(time) {
    const list = ['lettuce', 'tomato', 'cucumber', 'red-capsicum', 'avocado', 'carrot'];
    const drops = list.map((name, i) => {
      const way = (time + i / list.length) % 1;
      const x = 320 + (i - 1) * 60 * (1 - way);
      return way < 0.8 ? thing(name, x, -50 + 290 * way ** 2 * 1.4, 84, way * 200) : '';
    });
    return stage(
      640,
      360,
      'linear-gradient(180deg,#F4FBEA,#BFE59A)',
      `${hill(120, 286, 400, 44, '#00000014')}${drops.join('')}${thing('salad', 320, 248 + 3 * wave((time * 6) % 1), 200)}
       <div style="color:#1D4A16;width:220px;position:absolute;left:24px;top:96px;font-weight:900;font-size:36px;line-height:1.05">From basket<br>to bowl</div>`,
    );
  },
};

/** Coins out of the purse take a part of the price away. */
const rewards: Film = {
  width: 640,
  height: 360,
  frame(time) {
    const [light, deep, ink] = shades.sun;
    const coins = [0, 0.07, 0.14].map((late) => {
      const way = (time - 0.1 - late) / 0.25;
      return way > 0 && way < 1
        ? thing('coin', 150 + 290 * way, 240 - 300 * way * (1 - way), 56, way * 360)
        : '';
    });
    const isPaid = time > 0.45 && time < 0.96;
    const price = isPaid
      ? '<s style="opacity:.5;font-weight:500">₹110</s> <span style="background:#FFE600;border-radius:12px;padding:2px 12px">₹95</span>'
      : '₹110';
    return stage(
      640,
      360,
      `linear-gradient(180deg,${light},${deep})`,
      `${hill(30, 288, 200, 30, '#00000014')}${hill(390, 268, 180, 26, '#00000014')}
       ${thing('purse', 130, 232 + 3 * wave(time * 2), 150)}${thing('pomegranate', 480, 204, 150 + (isPaid ? 8 : 0))}${coins.join('')}
       <div style="color:${ink}">${line('How rewards work', 32, 38, 900)}${line('Reward money pays part of the price', 80, 23, 500)}
       <div style="position:absolute;left:360px;width:240px;top:286px;text-align:center;font-size:34px;font-weight:900">${price}</div></div>`,
    );
  },
};

export const films: Record<string, Film> = {
  tomato: portrait(shades.tomato, 'tomato', 'Tomato', 'red on the plant'),
  spinach: portrait(shades.leaf, 'spinach', 'Spinach', 'cut at dusk'),
  banana: portrait(shades.sun, 'banana', 'Banana', 'ripened slowly'),
  mango: portrait(shades.mango, 'mango', 'Alphonso', 'from Ratnagiri'),
  farm,
  kitchen,
  rewards,
};
