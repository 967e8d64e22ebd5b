// The membership's pages.
import { banner, box, fade, heading, heap, poster, type Shade, shades } from '../drawing/layouts.ts';
import type { Sheet } from '../drawing/studio.ts';

/**
 * Composes the sheets for the membership's pages from shared layouts, each with a shade, some
 * words and the names of pieces. Headings go through one helper that fixes their width and scale,
 * and the three numbered steps are turned into markup before the table takes them in. Sheets
 * without words are bare coloured grounds.
 */
const { leaf, grape, night, violet } = shades;

/**
 * The scale stands after the spread so that it replaces any that the layout brings.
 */
const head = (height: number, shade: Shade, text: string, left: string, right: string): Sheet => ({
  ...heading(360, height, [shade, text, '', left, right]),
  scale: 3,
});

/**
 * The words go into the page as markup, hence the br tags; the pieces are names parted by spaces.
 */
const steps = [
  ['Choose<br>a plan', 'crown coin'],
  ['Add free vegetables<br>to any order', 'tomato potato carrot'],
  ['Come back<br>tomorrow for more', 'party calendar'],
] as const;

/**
 * Three rows of 79 and the padding of 12 above and below make up the 261 given to membership_how,
 * so a fourth step needs a taller box. Each row is positioned, so that things placed absolutely
 * inside it count from the row and not from the box.
 */
const stepsDrawn = steps.map(
  ([text, pieces], i) =>
    `<div style="position:relative;display:flex;align-items:center;height:79px;font-weight:700;font-size:16px;line-height:21px">
    <div style="width:38px;height:38px;margin-right:14px;border-radius:50%;background:#fff;text-align:center;line-height:38px;font-weight:900">${i + 1}</div>
    ${text}${heap(pieces, 258, 40, 68)}</div>`,
);

export const membership: Record<string, Sheet> = {
  // The page's first section lies over its foot.
  membership_head: poster(
    360,
    280,
    [violet, '\n\nFree vegetables, every day', '', 'crown tomato potato carrot'],
    40,
  ),
  // Seen through the gaps between the sections.
  leaf: {
    width: 240,
    height: 240,
    html: `<img src="piece:branch" width="240" style="filter:brightness(0) invert(1);opacity:.55">`,
    scale: 1,
  },
  membership_how: box(
    342,
    261,
    `border-radius:16px;padding:12px 18px;${fade(grape, 165, 0)}`,
    stepsDrawn.join(''),
  ),
  membership_refer: banner(328, 120, [night, 'Share it', 'Earn with each neighbour', 'friends crown apple']),
  plan_price: box(117, 142, `border-radius:0 16px 0 58px;${fade(violet, 165, 0)}`),
  plan_card: box(338, 149, `border-radius:16px;${fade(grape, 100, 0)}`),
  heading_yours: head(24, grape, 'Your membership', 'crown', 'crown'),
  heading_plans: head(24, grape, 'Choose a plan', 'crown', 'crown'),
  heading_renew: head(24, grape, 'Stay a member', 'crown', 'crown'),
  heading_more: head(43, leaf, 'And there is more', 'gift', 'apple'),
};
