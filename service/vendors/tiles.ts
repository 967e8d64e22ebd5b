// Map tiles for any place without any map data: /tiles/{z}/{x}/{y}.svg
import { type Incoming, notFound, type Reply, svg } from '../server.ts';
import { areas, type Point, societies } from '../world/places/places.ts';

export function tilesPlace({ path }: Incoming): Reply {
  // A path that does not match leaves all three undefined. They are still strings when tested, so
  // column "0" counts as present where the number 0 would not.
  const [, zoom, x, y] = /^\/tiles\/(\d{1,2})\/(\d{1,8})\/(\d{1,8})\.svg$/.exec(path) ?? [];
  return zoom && x && y ? svg(tile(Number(zoom), Number(x), Number(y))) : notFound;
}

/** Streets are laid in one world-wide grid, in pixels of this zoom, so that they meet at the edges of the tiles. */
const GRID_ZOOM = 16;
/**
 * A tile of zoom 16 is thus two blocks wide.
 */
const BLOCK = 128;
const TILE = 256;
const LAND = '#f2efe9';
/** From so many blocks on a tile is too small to show streets. */
const MOST_BLOCKS = 70;

/** Always the same number between 0 and 1 for the same three. */
function chance(a: number, b: number, c: number): number {
  // The sum is cut to 32 bits, and Math.imul keeps the next product exact in the same range. The
  // unsigned shift at the end makes the value non-negative, so the result stays below 1.
  let mixed = (a * 374761393 + b * 668265263 + c * 2147483647) | 0;
  mixed = Math.imul(mixed ^ (mixed >>> 13), 1274126177);
  return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 32;
}

/**
 * Moves each street by up to 25 pixels either way. Neighbours stay at least 128 - 50 = 78 apart
 * and never change order. Only the street's own number counts, so all tiles agree on its place.
 */
const streetX = (i: number) => i * BLOCK + (chance(i, 7, 1) - 0.5) * 50;
const streetY = (j: number) => j * BLOCK + (chance(3, j, 2) - 0.5) * 50;

export function tile(zoom: number, x: number, y: number): string {
  // The side of the tile in grid pixels: 256 at zoom 16, 1024 at zoom 14, 64 at zoom 18. The
  // viewBox scales it back to 256.
  const width = TILE * 2 ** (GRID_ZOOM - zoom);
  const left = x * width;
  const top = y * width;
  const frame = (content: string) =>
    `<svg xmlns="http://www.w3.org/2000/svg" width="${TILE}" height="${TILE}" viewBox="${left} ${top} ${width} ${width}"><rect x="${left}" y="${top}" width="${width}" height="${width}" fill="${LAND}"/>${content}</svg>`;

  const columns = blocks(left, width);
  const rows = blocks(top, width);
  /** Letters have the same size at every zoom. */
  const letter = 2 ** (GRID_ZOOM - zoom);
  // Reaches half a tile beyond each edge, so that a name or a society that spills over from a
  // neighbouring tile is drawn on both.
  const isNear = ([x, y]: Pixel) =>
    Math.abs(x - left - width / 2) < width && Math.abs(y - top - width / 2) < width;
  const areaNames = areas
    .map((area): [Pixel, string] => [pixelOf(area), area.name])
    .filter(([at]) => isNear(at));
  const names = areaNames.map(([at, name]) => text(at, name, 13 * letter, '#5b5446')).join('');
  // At zoom 11 there are 64 blocks and 3 extra, so streets are drawn. At zoom 10 there are 131,
  // which leaves only the names, and from zoom 8 down not even those.
  if (columns.length > MOST_BLOCKS) return frame(zoom > 8 ? names : '');

  const ground = columns.flatMap((i) => rows.map((j) => block(i, j, zoom >= 15))).join('');
  let minor = '';
  let major = '';
  for (const i of columns) {
    const street = `M${streetX(i)} ${top - 9}V${top + width + 9}`;
    // Every fifth column and every fourth row is a main road. The others appear from zoom 14.
    if (i % 5 === 0) major += street;
    else if (zoom >= 14) minor += street;
  }
  for (const j of rows) {
    const street = `M${left - 9} ${streetY(j)}H${left + width + 9}`;
    if (j % 4 === 0) major += street;
    else if (zoom >= 14) minor += street;
  }
  // Main roads come second to lie over the side streets at crossings.
  const streets = sideStreet(minor) + mainRoad(major);
  if (zoom < 15) return frame(ground + streets + names);
  // Drawn after the streets, since their fill has to cover the ones running through.
  const grounds = societies
    .filter((society) => isNear(pixelOf(society)))
    .map(({ outline }) => groundOf(outline, columns, rows));
  return frame(ground + streets + grounds.join('') + roadNames(columns, rows, letter) + names);
}

type Pixel = [x: number, y: number];

/**
 * The Web Mercator projection. The world is 256 * 2 ** 16 = 16777216 pixels wide, and 0, 0 falls
 * in its middle at 8388608. The second coordinate grows towards the south.
 */
function pixelOf({ latitude, longitude }: Point): Pixel {
  const world = TILE * 2 ** GRID_ZOOM;
  const north = Math.asinh(Math.tan((latitude * Math.PI) / 180)) / Math.PI;
  return [(world * (longitude + 180)) / 360, (world * (1 - north)) / 2];
}

/** No street leads through a society: they go around it, also a main road that would cross it. */
function groundOf(outline: Point[], columns: number[], rows: number[]): string {
  const corners = outline.map(pixelOf);
  // A street crosses when corners lie on both sides of it. Side 0 compares x for columns, side 1
  // compares y for rows.
  const isCrossed = (at: number, side: 0 | 1) =>
    corners.some((corner) => corner[side] < at) && corners.some((corner) => corner[side] > at);
  const isOnMainRoad =
    columns.some((i) => i % 5 === 0 && isCrossed(streetX(i), 0)) ||
    rows.some((j) => j % 4 === 0 && isCrossed(streetY(j), 1));
  const ring = `M${corners.map((corner) => corner.map((at) => at.toFixed(1)).join(' ')).join('L')}Z`;
  // The ring is stroked first and the ground laid over it, which hides the inner half of the road.
  return `${isOnMainRoad ? mainRoad(ring) : sideStreet(ring)}<path d="${ring}" fill="#e9e3d5"/>`;
}

const TO_THE_EAST = ['Mahatma Gandhi Road', 'Station Road', 'Lake Road', 'Temple Road'];
const TO_THE_NORTH = ['Nehru Marg', 'Ring Road', 'Tilak Road'];

/** Each main road says its name between two others. */
function roadNames(columns: number[], rows: number[], letter: number): string {
  const name = (at: Pixel, names: string[], road: number, angle?: number) =>
    text(at, names[road % names.length]!, 10 * letter, '#8a6d2f', angle);
  const at = (i: number, j: number) => {
    // Column 2 plus half a block is about midway between main columns 0 and 5. Likewise row 1 plus
    // a block, below, is about midway between main rows 0 and 4.
    if (j % 4 === 0 && i % 5 === 2) return name([streetX(i) + BLOCK / 2, streetY(j)], TO_THE_EAST, j / 4);
    if (i % 5 === 0 && j % 4 === 1) return name([streetX(i), streetY(j) + BLOCK], TO_THE_NORTH, i / 5, -90);
    return '';
  };
  return columns.flatMap((i) => rows.map((j) => at(i, j))).join('');
}

function text([x, y]: Pixel, words: string, size: number, colour: string, angle = 0): string {
  const place = `x="${x.toFixed(1)}" y="${y.toFixed(1)}" transform="rotate(${angle} ${x.toFixed(1)} ${y.toFixed(1)})"`;
  const looks = `font-family="Roboto, Arial, sans-serif" font-size="${size}" text-anchor="middle" dominant-baseline="central"`;
  const halo = `fill="${colour}" stroke="#ffffff" stroke-width="${size / 5}" stroke-linejoin="round" paint-order="stroke"`;
  return `<text ${place} ${looks} ${halo}>${words}</text>`;
}

/** The numbers of the blocks that a stretch touches, and one more at either end. */
function blocks(from: number, length: number): number[] {
  // A stretch from 256 with length 256 gives 1 to 5. The extra ones are needed because a street
  // may be shifted into the tile from outside.
  const first = Math.floor(from / BLOCK) - 1;
  const last = Math.ceil((from + length) / BLOCK) + 1;
  return Array.from({ length: last - first + 1 }, (_, i) => first + i);
}

/** What lies between the streets: a park, a lake, or houses. */
function block(i: number, j: number, withHouses: boolean): string {
  const left = streetX(i);
  const top = streetY(j);
  const width = streetX(i + 1) - left;
  const height = streetY(j + 1) - top;
  // About 9 in 100 blocks become parks and 2.5 in 100 lakes. This is settled before houses are
  // considered, so they stay the same at every zoom.
  const kind = chance(i, j, 3);
  if (kind < 0.09) return box(left, top, width, height, '#cfe8c6');
  if (kind < 0.115) return box(left, top, width, height, '#aad3df');
  if (!withHouses) return '';
  return [0, 1, 2, 3, 4]
    .map((n) => {
      const a = chance(i * 9 + n, j, 4);
      const b = chance(i, j * 9 + n, 5);
      // The margins keep houses inside their block: the farthest right edge is 12 + width - 45 +
      // 28, or 5 pixels short of the next street's line.
      const [x, y] = [left + 12 + a * (width - 45), top + 12 + b * (height - 40)];
      return box(x, y, 12 + a * 16, 10 + b * 16, '#dcd8d0');
    })
    .join('');
}

const box = (x: number, y: number, width: number, height: number, colour: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${colour}"/>`;

const road = (path: string, width: number, colour: string) =>
  `<path d="${path}" stroke="${colour}" stroke-width="${width}" stroke-linejoin="round" fill="none"/>`;

/**
 * The wider, darker stroke below shows as an edge of one pixel on either side.
 */
const sideStreet = (path: string) => road(path, 9, '#d9d5cc') + road(path, 7, '#ffffff');
const mainRoad = (path: string) => road(path, 16, '#e3b76a') + road(path, 13, '#fbdc9b');
