// Every file that is drawn: where it lies, which list says what is on it, and what draws it.
import { chat } from './drawing/animations.ts';
import { shoot } from './drawing/film.ts';
import { cutFont } from './drawing/font.ts';
import { drawIcon } from './drawing/icon.ts';
import { mapPin, sign } from './drawing/pieces.ts';
import { drawScreens } from './drawing/screens.ts';
import { drawSolid } from './drawing/solids.ts';
import { draw as drawSheet, type Format, type Sheet } from './drawing/studio.ts';
import { account } from './lists/account.ts';
import { animations } from './lists/animations.ts';
import { appIcon } from './lists/appIcon.ts';
import { feed } from './lists/feed.ts';
import { films } from './lists/films.ts';
import { fonts } from './lists/fonts.ts';
import { icons } from './lists/icons.ts';
import { login } from './lists/login.ts';
import { town } from './lists/map.ts';
import { membership } from './lists/membership.ts';
import { orders } from './lists/orders.ts';
import { produce } from './lists/produce.ts';
import { products } from './lists/products.ts';
import { safety } from './lists/safety.ts';
import { shippedSigns, signs } from './lists/signs.ts';
import { story } from './lists/story.ts';

interface File {
  path: string;
  draw: () => Content | Promise<Content>;
}
type Content = Buffer | string;

/** A star stands for the names in the list. */
const each = <T>(
  path: string,
  list: Record<string, T>,
  draw: (what: T) => ReturnType<File['draw']>,
): File[] =>
  Object.entries(list).map(([name, what]) => ({ path: path.replace('*', name), draw: () => draw(what) }));

/** They are WebP pictures, unless a name ends otherwise. */
const sheets = (folder: string, list: Record<string, Sheet>): File[] =>
  Object.entries(list).map(([name, sheet]) => {
    const [stem, format = 'webp'] = name.split('.') as [string, Format?];
    return { path: `${folder}/${stem}.${format}`, draw: () => drawSheet(sheet, format) };
  });

const images = 'service/content/images';
const shipped = 'src/res/images';

export const files: File[] = [
  ...each(`${images}/prodsmall/*.webp`, produce, drawSolid),
  ...each(`${images}/*.webp`, signs, sign),
  ...each(`${images}/*.svg`, icons, drawIcon),
  ...sheets(images, { ...products, ...safety, ...orders, ...account, ...feed }),
  ...sheets(`${images}/membership_images_PNG`, membership),
  ...sheets('service/content', story),
  ...each('service/content/*.json', animations, (animation) => animation()),
  ...each('service/content/static/films/*.mp4', films, shoot),

  ...each(`${shipped}/*.webp`, shippedSigns, sign),
  ...each(`${shipped}/*.webp`, { map_pin: mapPin }, drawSolid),
  ...sheets(shipped, { ...login, ...appIcon, 'map_placeholder.jpg': town }),
  { path: 'src/res/redirect.json', draw: chat },
  ...each('public/fonts/*.woff2', fonts, cutFont),
  { path: 'pictures/screens.webp', draw: drawScreens },
];
