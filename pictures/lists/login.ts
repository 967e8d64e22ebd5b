// The four scenes of the login screen: the farm, the choice, the ride, the doorstep. Short screens cut off their upper
// third, and the logo lies over what is left: nothing stands there.
import { circle, ground, path, piece, rect, scene } from '../drawing/scene.ts';
import type { Sheet } from '../drawing/studio.ts';

/**
 * Paints four upright scenes of one size out of gradients, plain shapes and ready-made pieces.
 * Each scene hands over a table of named colour pairs and a list of SVG fragments, which point
 * back to the pairs as url(#name). Later fragments cover earlier ones, so every list runs from the
 * sky or wall at the back to the things in front. Small helpers produce the repeated parts:
 * boards, furrows, a ring of fruit, blocks of flats. The table at the end gives each scene its
 * file name.
 */
const WIDTH = 720;
/**
 * Both measures are also written out inside the shapes: paths end in V1029, the road is 770 + 259
 * and the floor 800 + 229. A change here must be carried into those numbers, or a strip at the
 * foot stays bare.
 */
const HEIGHT = 1029;

/**
 * Shared by the pieces in the distance and by the leaf and the heart that serve as emblems on the
 * box and the bag.
 */
const far = { flat: true };

/** A wooden crate, 540 wide, that hides what stands behind it. */
function crate(x: number, y: number): string {
  // Tops of the three boards, measured from the crate's own top. Boards are 48 high and 54 apart,
  // so the dark back shows through gaps of 6.
  const rows = [0, 54, 108];
  // Back, boards, posts, nails: each layer must follow the one it lies on. The nails sit at 38 and
  // 502, the middle of the posts (18 + 20 and 482 + 20), and at half the height of each board. The
  // wood and post gradients have to be named by the scene that uses the crate; of the four, only
  // the farm does so.
  return [
    rect(x, y, 540, 160, '#8a5a2f', 14),
    ...rows.map((row) => rect(x, y + row, 540, 48, 'url(#wood)', 10)),
    ...[18, 482].map((post) => rect(x + post, y - 6, 40, 172, 'url(#post)', 8)),
    ...rows.flatMap((row) => [38, 502].map((nail) => circle(x + nail, y + row + 24, 5, '#7a4c25'))),
  ].join('');
}

/**
 * A line in the field that fans out towards the viewer, given its distance from the middle. With a
 * shift of 260 it starts at x 425, bends by way of 490 and ends at 776. It begins at y 625, just
 * under the field's upper edge, and runs on to 1040, past the foot of the sheet, so that no end
 * shows.
 */
const furrow = (shift: number) =>
  `<path d="M${360 + shift / 4} 625 Q${360 + shift / 2} 800 ${360 + shift * 1.6} 1040" stroke="#357c24"
    stroke-width="9" fill="none" opacity="0.35"/>`;

/**
 * The crate follows the vegetables, so that it covers whatever of them reaches below 815 and they
 * seem to stand in it. The sunflower and the lemon come after it and lie in front.
 */
const farm = scene(
  WIDTH,
  HEIGHT,
  {
    sky: ['#bfe9f5', '#fdf6dc'],
    sun: ['#ffe07a', '#ffc04d'],
    hills: ['#b9e08c', '#9fd071'],
    meadow: ['#8bcb52', '#57a82f'],
    field: ['#6fbd3d', '#3f8f2a'],
    wood: ['#e9b878', '#cf9150'],
    post: ['#d99f5f', '#b97a3e'],
  },
  [
    rect(0, 0, WIDTH, HEIGHT, 'url(#sky)'),
    circle(500, 430, 230, '#fff4c2', 0.5),
    circle(500, 420, 92, 'url(#sun)'),
    piece('cloud', 130, 380, 130, far),
    path('M0 470 C160 380 300 400 430 450 S640 500 720 420 V1029 H0 Z', 'url(#hills)'),
    piece('tree', 90, 420, 130, far),
    piece('tree', 170, 440, 96, far),
    piece('home', 590, 425, 150, far),
    path('M0 560 C200 480 420 560 720 500 V1029 H0 Z', 'url(#meadow)'),
    piece('tractor', 250, 480, 120, far),
    path('M0 660 C240 600 480 640 720 610 V1029 H0 Z', 'url(#field)'),
    ...[-260, -130, 0, 130, 260, 390, 520].map(furrow),
    ground(360, 980, 640, 0.4),
    piece('corn', 185, 672, 230, { turn: -24 }),
    piece('mango', 345, 640, 250, { turn: 4 }),
    piece('brinjal', 530, 665, 225, { turn: 34 }),
    piece('carrot', 268, 728, 210, { turn: -10 }),
    piece('broccoli', 445, 712, 215, { turn: 8 }),
    piece('tomato', 160, 762, 180, { turn: -10 }),
    piece('capsicum', 562, 752, 190, { turn: 14 }),
    piece('tomato', 360, 768, 180, { turn: 6 }),
    crate(90, 815),
    piece('sunflower', 52, 930, 150),
    piece('lemon', 664, 950, 110, { turn: 16 }),
  ],
);

/**
 * Eight names, because the ring places them 45 degrees apart; another number of fruits needs
 * another step. Their order is the order around the mango, clockwise from the top.
 */
const fruit = ['apple', 'grapes', 'orange', 'watermelon', 'avocado', 'strawberry', 'banana', 'pineapple'];
const ring = fruit.map((name, index) => {
  // The -90 turns the start to the top, as y grows downwards: the apple (0) lands at 360, 426 and
  // the orange (2) at 622, 672.
  const angle = ((index * 45 - 90) * Math.PI) / 180;
  // Neighbours lean opposite ways; as the count is even, this also holds where the last fruit
  // meets the first.
  const turn = index % 2 ? 10 : -10;
  return piece(name, 360 + 262 * Math.cos(angle), 672 + 246 * Math.sin(angle), 182, { turn });
});
/**
 * The plate, the mango and the ring share a middle near 360, 672; moving one means moving the
 * others.
 */
const choice = scene(WIDTH, HEIGHT, { warm: ['#ffe9b0', '#ffb36b'], plate: ['#fffdf5', '#ffe7c2'] }, [
  rect(0, 0, WIDTH, HEIGHT, 'url(#warm)'),
  circle(360, 680, 470, '#fff', 0.16),
  circle(360, 680, 360, '#fff', 0.2),
  ground(360, 822, 340, 0.2),
  circle(360, 672, 160, 'url(#plate)'),
  piece('mango', 360, 668, 230),
  ...ring,
]);

/** A block of flats with some windows lit. */
function flats(x: number, width: number, height: number, wall: string, roof: string): string {
  // Blocks of any height stand on the same line, 710. The wall is drawn 20 further down, where the
  // grass, painted later, hides its foot.
  const y = 710 - height;
  // A window takes 38 across, 24 of glass and 14 of gap, and 52 down. A block 150 wide and 330
  // high gets 3 columns and 5 rows.
  const columns = Math.floor((width - 20) / 38);
  const rows = Math.floor((height - 30) / 52);
  // The 14 gives back the gap after the last column, so that the windows are centred: at width 150
  // they begin 25 from the left and end 25 from the right.
  const left = x + (width - columns * 38 + 14) / 2;
  const windows = Array.from({ length: rows * columns }, (_, index) => {
    const [column, row] = [index % columns, Math.floor(index / columns)];
    // A fixed pattern instead of chance, so the picture comes out the same on each run. At width
    // 150 the third window of the top row is lit: 14 + 0 + 150 = 164, which 4 divides.
    const lit = (column * 7 + row * 5 + width) % 4 === 0;
    return rect(
      left + column * 38,
      y + 26 + row * 52,
      24,
      30,
      lit ? '#ffe9a8' : '#ffffff',
      5,
      lit ? 1 : 0.55,
    );
  });
  return [
    rect(x, y, width, height + 20, wall, 12),
    rect(x - 6, y - 8, width + 12, 16, roof, 8),
    ...windows,
  ].join('');
}

/**
 * Grass after the flats, road after the grass, kerb over the road's upper edge. The produce
 * precedes the box and its lid, which hide what reaches below 540, and the scooter comes last, in
 * front of the box.
 */
const ride = scene(
  WIDTH,
  HEIGHT,
  {
    dawn: ['#9fdcd2', '#fff1d8'],
    grass: ['#8ed05c', '#62b534'],
    road: ['#5c6b73', '#47545c'],
    box: ['#7ccf2c', '#4f9d10'],
    lid: ['#94de48', '#6cbd20'],
  },
  [
    rect(0, 0, WIDTH, HEIGHT, 'url(#dawn)'),
    circle(380, 430, 270, '#fff', 0.28),
    piece('cloud', 96, 340, 150, far),
    flats(30, 150, 330, '#f6c8a4', '#e5a67c'),
    flats(560, 140, 380, '#c7b8ea', '#a896d8'),
    flats(200, 170, 410, '#a9d3ee', '#86b9dc'),
    flats(390, 150, 290, '#f7dd97', '#e6c268'),
    path('M0 690 C180 660 540 660 720 690 V820 H0 Z', 'url(#grass)'),
    piece('tree', 70, 650, 150, far),
    piece('tree', 655, 655, 140, far),
    piece('palm', 560, 620, 150, far),
    rect(0, 770, WIDTH, 259, 'url(#road)'),
    rect(0, 758, WIDTH, 16, '#e8e4d8'),
    ...[-40, 130, 300, 470, 640].map((x) => rect(x, 940, 100, 12, '#ffffff', 6, 0.75)),
    ground(370, 872, 450, 0.55),
    piece('lettuce', 194, 510, 130, { turn: -14 }),
    piece('carrot', 278, 512, 130, { turn: 14 }),
    piece('apple', 234, 530, 104),
    rect(142, 548, 184, 164, 'url(#box)', 16),
    rect(134, 540, 200, 32, 'url(#lid)', 12),
    circle(234, 636, 36, '#ffffff', 0.92),
    piece('leaf', 234, 636, 52, far),
    piece('scooter', 380, 672, 430, { flip: true }),
  ],
);

/**
 * The floor covers the lowest 16 of door and frame, which both end at 816. The fruit is drawn
 * before the bag and so looks out of its mouth at 628; the fold repeats the bag's upper edge and
 * follows its sloping sides.
 */
const doorstep = scene(
  WIDTH,
  HEIGHT,
  {
    wall: ['#ffe3d3', '#ffcdb2'],
    door: ['#2c8f5b', '#14683d'],
    panel: ['#3ba46d', '#1d7a4a'],
    floor: ['#e7d3bd', '#cfb193'],
    mat: ['#c9854e', '#a5632f'],
    bag: ['#e9c393', '#cf9f66'],
    fold: ['#d9ae78', '#c3915a'],
  },
  [
    rect(0, 0, WIDTH, HEIGHT, 'url(#wall)'),
    circle(360, 380, 420, '#fff', 0.18),
    rect(168, 176, 384, 640, '#fffaf2', 26),
    rect(192, 200, 336, 616, 'url(#door)', 16),
    ...[222, 376].flatMap((x) => [
      rect(x, 234, 122, 170, 'url(#panel)', 12),
      rect(x, 434, 122, 262, 'url(#panel)', 12),
    ]),
    circle(500, 470, 15, '#ffd35c'),
    rect(596, 300, 54, 84, '#fffaf2', 12),
    circle(623, 342, 13, '#ffb347'),
    rect(0, 800, WIDTH, 229, 'url(#floor)'),
    rect(0, 794, WIDTH, 12, '#fff4e8'),
    path('M130 930 L200 850 H520 L590 930 Z', 'url(#mat)'),
    piece('plant', 92, 720, 220),
    piece('plant', 640, 740, 170),
    ground(360, 905, 380, 0.45),
    piece('pineapple', 300, 520, 210, { turn: -14 }),
    piece('lettuce', 420, 530, 200, { turn: 12 }),
    piece('banana', 478, 590, 150, { turn: 30 }),
    piece('carrot', 262, 572, 156, { turn: -20 }),
    piece('apple', 350, 594, 150),
    path('M212 628 H508 L494 900 Q493 912 480 912 H240 Q227 912 226 900 Z', 'url(#bag)'),
    path('M212 628 H508 L505 668 H215 Z', 'url(#fold)'),
    circle(360, 780, 66, '#ffffff', 0.9),
    piece('heart', 360, 784, 86, far),
    piece('tomato', 160, 890, 110, { turn: -12 }),
    piece('lemon', 574, 896, 104, { turn: 14 }),
  ],
);

/**
 * The extension is part of the key.
 */
export const login: Record<string, Sheet> = {
  'login_img_one.jpg': farm,
  'login_img_two.jpg': choice,
  'login_img_three.jpg': ride,
  'login_img_four.jpg': doorstep,
};
