// Around the feeds: footer, labels, stills of the films, and the brand story.
import type { Film } from '../drawing/film.ts';
import { box, fade, heap, label, pieces, poster, type Shade, shades } from '../drawing/layouts.ts';
import type { Sheet } from '../drawing/studio.ts';
import { films } from './films.ts';

/**
 * Each shade is a triple: the first two entries serve as the ends of a gradient, and the third as
 * the colour of the text on it.
 */
const { leaf, mint, sun, mango, sky, cream } = shades;
/**
 * White as the third entry keeps words readable on both violets. The two labels and the card that
 * say Lumeno share this shade, so a change here shows in all of them.
 */
const violet: Shade = ['#5B2A9B', '#8146C9', '#FFFFFF'];

/** A film's picture for the moment before it plays. */
const still = ({ width, height, frame }: Film): Sheet => ({ width, height, scale: 1.25, html: frame(0.3) });

/** The middle of a film's picture, for the strip below the player. */
function thumbnail({ width, height, frame }: Film): Sheet {
  // The strip is 1.117 times as wide as it is high: a film 360 wide gives a part about 322 high.
  const part = width / 1.117;
  // Of the height that is left over, 55% is cut above and 45% below. For 360 by 640 that is (640 -
  // 322.3) * 0.55, so about 175 px go from the top. A film must be higher than the part, or the
  // shift turns the other way.
  const top = (height - part) * 0.55;
  // The whole frame is drawn and pulled up by the negative margin. It is the same moment, 0.3, as
  // in the still, so the two pictures of a film match.
  return box(width, part, '', `<div style="margin-top:${-top}px">${frame(0.3)}</div>`, 0.8);
}

/**
 * A film gives one entry, or three when it is higher than wide; a square one gives one. The inner
 * brackets matter: flatMap opens one level, which leaves the pairs of name and sheet that
 * Object.fromEntries needs.
 */
const ofFilms = Object.entries(films).flatMap(([name, film]) => [
  [`images/product-feed-banners/film-${name}`, still(film)],
  ...(film.height > film.width
    ? [
        [`static/film-${name}`, still(film)],
        [`static/thumb-${name}`, thumbnail(film)],
      ]
    : []),
]);

/**
 * The width comes after the spread because it replaces the box's own 104: the drawing stays 104
 * wide while the sheet is 103.3.
 */
const step = (shade: Shade, produce: string): Sheet => ({
  ...box(104, 82, fade(shade, 165, 0), heap(produce, 52, 50, 58)),
  width: 103.3,
});

/** A line of a page that is made of pictures. */
const line = (width: number, height: number, size: number, colour: string, text: string): Sheet =>
  box(
    width,
    height,
    `color:${colour};text-align:center;font-weight:900;font-size:${size}px;line-height:${Math.ceil(height)}px`,
    text,
  );

/**
 * Keys are paths without an extension. The films are spread first, so an entry written below under
 * the same key would replace a film's. Heights such as 27.8 and 51.7 stay as they are for the
 * sheet, while the text in it gets a whole line height, 28 and 52.
 */
export const story: Record<string, Sheet> = {
  ...Object.fromEntries(ofFilms),

  'images/product-feed-banners/ring': box(
    44,
    44,
    'border-radius:50%;background:linear-gradient(160deg,#B9E38D,#62BB09)',
    '',
    3,
  ),
  'images/widget/feed-footer': box(
    360,
    168,
    `color:${leaf[2]};background:linear-gradient(180deg,#fff,${leaf[1]})`,
    `${heap('carrot brinjal spinach tomato apple', 292, 108, 112, 0.4)}
    <div style="position:absolute;left:20px;top:44px;font-weight:900;font-size:27px;line-height:1.05;opacity:.9">Good food,<br>good morning</div>
    <div style="position:absolute;left:20px;top:116px;font-weight:500;font-size:13px;opacity:.8">With love from our farmers</div>`,
  ),
  'images/widget/reward-banner': label(182, 24, '★  Pay less with rewards', shades.gold),
  'images/today-only': label(100, 31, 'Today only', ['#F8312F', '#D81E5B', '#FFFFFF'], 8),
  'static/lumeno': label(64, 22, 'Lumeno', violet, 6),
  'images/membership_images_PNG/lumeno': label(62, 18, 'Lumeno', violet, 5),
  'images/membership_images_PNG/watermark': pieces(28, 28, 'crown', 4),
  'images/warning': pieces(24, 24, 'bell', 4),

  // Its words begin below the way back.
  'static/story-top': poster(360, 480, [
    leaf,
    '\n\nFrom the field\nto your door\nin 14 hours',
    'Every single night',
    'capsicum brinjal basket carrot apple tomato',
  ]),
  'static/story-steps': line(360, 27.8, 19, leaf[2], 'While you sleep'),
  'static/story-order': step(sky, 'bags'),
  'static/story-harvest': step(leaf, 'carrot tomato'),
  'static/story-lab': step(mint, 'microscope'),
  'static/story-pack': step(mango, 'basket'),
  'static/story-door': step(sun, 'home'),
  'static/story-farmers': poster(328, 420, [
    cream,
    '600 farmers,\none promise',
    'A fair price, paid the same day',
    'tractor sun farmer tomato greens carrot',
  ]),
  'static/story-films': line(248, 51.7, 24, '#fff', 'See it for yourself'),
};
