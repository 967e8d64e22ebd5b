// Writes Lottie files: pictures and plain shapes that move. Nothing in them is code, so any player may play them.

/** A value, or the values it passes through: [frame, value]. */
export type Moving<T> = T | [frame: number, value: T][];
export type Point = [x: number, y: number];

export interface Motion {
  /** Where the layer's centre is. */
  at: Moving<Point>;
  /** In percent. */
  scale?: Moving<number>;
  /** In degrees. */
  turn?: Moving<number>;
  /** In percent. */
  seen?: Moving<number>;
  /** Keeps one speed; else every move starts and ends gently. */
  steady?: boolean;
}

export type Layer = { motion: Motion } & Look;

type Look =
  // So many pixels, of which `density` stand for one unit.
  | { kind: 'picture'; width: number; height: number; density: number; webp: Buffer; type?: 'png' }
  | { kind: 'bar'; width: number; height: number; round: number; colour: string }
  | { kind: 'ring'; size: number; colour: string }
  // A line through points around the layer's centre, drawn from one frame to another.
  | { kind: 'stroke'; points: Point[]; colour: string; line: number; from: number; to: number };

const FRAMES = 30;
/**
 * A Lottie property that keeps one value; `a: 1` in `animated` marks a list of keyframes instead.
 */
const still = (k: unknown) => ({ a: 0, k });

/**
 * A Point is an array too, so the first element decides: [10, 20] is a value, [[0, [10, 20]]] a
 * path. An empty array counts as a value.
 */
function isPath<T>(value: Moving<T>): value is [number, T][] {
  return Array.isArray(value) && Array.isArray(value[0]);
}

/**
 * `write` turns each value into the form the file needs, whether it stands still or is one of
 * several keyframes.
 */
function animated<T extends number | Point>(value: Moving<T>, write: (value: T) => unknown, steady = false) {
  if (!isPath(value)) return still(write(value));
  const keys = value.map(([t, one]) => {
    const s = write(one);
    // Handles at (0, 0) and (1, 1) make the easing curve a straight line, hence one speed. With x
    // at 0.5 it is flat at both ends.
    const curve = { i: { x: steady ? 1 : 0.5, y: 1 }, o: { x: steady ? 0 : 0.5, y: 0 } };
    // Zero tangents keep a moving point on a straight line between its places. For a number this
    // is false, and spreading false adds nothing.
    const straight = Array.isArray(one) && { to: [0, 0, 0], ti: [0, 0, 0] };
    return { t, s: Array.isArray(s) ? s : [s], ...curve, ...straight };
  });
  return { a: 1, k: keys };
}

/**
 * Lottie counts colour channels from 0 to 1: '#FF8000' becomes [1, 0.502, 0, 1]. It needs all six
 * digits; '#fff' would leave NaN in the last channel.
 */
function colourOf(hex: string): number[] {
  const parts = [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255);
  return [...parts.map((part) => Math.round(part * 1000) / 1000), 1];
}

/**
 * The transform that a shape group carries, here one that changes nothing, as the layer's own `ks`
 * does the moving.
 */
const place = {
  ty: 'tr',
  p: still([0, 0]),
  a: still([0, 0]),
  s: still([100, 100]),
  r: still(0),
  o: still(100),
  sk: still(0),
  sa: still(0),
};
const fill = (colour: string) => ({ ty: 'fl', c: still(colourOf(colour)), o: still(100), r: 1 });
const line = (colour: string, width: number) => ({
  ty: 'st',
  c: still(colourOf(colour)),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
});

/**
 * The order within each list matters: a fill or line paints the shapes before it, and the trim
 * must follow the path it cuts.
 */
function shapesOf(layer: Exclude<Layer, { kind: 'picture' }>): unknown[] {
  switch (layer.kind) {
    case 'bar':
      return [
        { ty: 'rc', d: 1, s: still([layer.width, layer.height]), p: still([0, 0]), r: still(layer.round) },
        fill(layer.colour),
      ];
    case 'ring':
      return [{ ty: 'el', d: 1, s: still([layer.size, layer.size]), p: still([0, 0]) }, fill(layer.colour)];
    case 'stroke': {
      // Tangents are relative to their points, so zeros give straight segments.
      const flat = layer.points.map(() => [0, 0]);
      // The trim's end grows from 0 to 100 percent, so the line is hidden up to `from` and whole
      // after `to`. It eases even if the layer's motion is steady.
      const shown: Moving<number> = [
        [layer.from, 0],
        [layer.to, 100],
      ];
      return [
        { ty: 'sh', ks: still({ i: flat, o: flat, v: layer.points, c: false }) },
        { ty: 'tm', s: still(0), e: animated(shown, (share) => share), o: still(0), m: 1 },
        line(layer.colour, layer.line),
      ];
    }
  }
}

/** The file's text. The first layer lies on top. */
export function movie(
  width: number,
  height: number,
  seconds: number,
  layers: Layer[],
  frames = FRAMES,
): string {
  const end = seconds * frames;
  const assets: unknown[] = [];
  const written = layers.map((layer, index) => {
    const { at, scale = 100, turn = 0, seen = 100, steady } = layer.motion;
    // A picture's origin is its upper left corner, so its anchor moves to the middle: 400 by 200
    // gives [200, 100, 0]. Shapes are already drawn around zero.
    const half = layer.kind === 'picture' ? [layer.width / 2, layer.height / 2, 0] : [0, 0, 0];
    // Dividing the scale by this turns pixels into units: at density 2, a scale of 100 is written
    // as 50, and 400 pixels span 200 units.
    const density = layer.kind === 'picture' ? layer.density : 1;
    const common = {
      ddd: 0,
      ind: index + 1,
      sr: 1,
      ao: 0,
      ip: 0,
      op: end,
      st: 0,
      bm: 0,
      ks: {
        a: still(half),
        p: animated(at, ([x, y]) => [x, y, 0], steady),
        s: animated(scale, (share) => [share / density, share / density, 100], steady),
        r: animated(turn, (angle) => angle, steady),
        o: animated(seen, (share) => share, steady),
      },
    };
    if (layer.kind !== 'picture') {
      return { ...common, ty: 4, shapes: [{ ty: 'gr', it: [...shapesOf(layer), place] }] };
    }
    // The layer's index keeps ids unique, though shape layers leave gaps in the numbers.
    const id = `p${index}`;
    const p = `data:image/${layer.type ?? 'webp'};base64,${layer.webp.toString('base64')}`;
    assets.push({ id, w: layer.width, h: layer.height, u: '', e: 1, p });
    return { ...common, ty: 2, refId: id };
  });
  const head = { v: '5.7.4', fr: frames, ip: 0, op: end, w: width, h: height, ddd: 0, markers: [] };
  return JSON.stringify({ ...head, assets, layers: written });
}
