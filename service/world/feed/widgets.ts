// The words that the feeds are written in: headings, picks from the catalogue, and what a tap opens.
import { actionIdValue, HeaderType, MEDIA_TYPE } from '../../../src/core/config/AppConstants.ts';
import type {
  BannerElement,
  CarouselInfo,
  WidgetElement,
  WidgetHeading,
} from '../../../src/core/records/feed.ts';
import type { ProductItem } from '../../../src/core/records/product.ts';
import { goodOf, plainProductOf, products, shelves } from '../shop/catalogue.ts';
import { collectionOf } from '../shop/catalogueCollections.ts';
import { seenBy } from '../shop/catalogueView.ts';
import type { Reader } from './pages.ts';

// Products

/** One pack of everything on these shelves. */
export const from = ({ customer }: Reader, ...keys: string[]): ProductItem[] =>
  products
    .filter(({ id }) => goodOf(id)?.id === id && keys.includes(goodOf(id)!.shelf))
    .map(seenBy(customer));

export const these = ({ customer }: Reader, ...ids: number[]): ProductItem[] =>
  ids.map((id) => plainProductOf(id)!).map(seenBy(customer));

/** With pictures that were drawn for this size of card. */
export const drawn = (reader: Reader, size: 'square' | 'medium' | 'large', ...ids: number[]): ProductItem[] =>
  these(reader, ...ids).map((product) => ({ ...product, feed_prod_image_id: `${size}-${product.id}.webp` }));

/** With a film to play, if there is one; without it the product's picture stands in its place. */
export function filmed(reader: Reader, ...ids: number[]): ProductItem[] {
  return these(reader, ...ids).map((product) => {
    const { video_id: film } = product;
    if (!film) return product;
    const poster = `film-${film}.webp`;
    const address = filmAddress(reader, film);
    const place = product.prod_source?.split(',')[0];
    return {
      ...product,
      is_video: true,
      preview_video_id: address,
      preview_thumbnail_img_id: poster,
      video_id: address,
      thumbnail_img_id: poster,
      trac_text_new: place,
      // Shorter than elsewhere, for cards this narrow.
      tracebility_text: `From ${place}`,
    };
  });
}

const filmAddress = ({ address }: Reader, film: string) => `${address}/content/static/films/${film}.mp4`;

// Headings

export const heading = (title: string, sub_title?: string): WidgetHeading => ({
  title_type: sub_title ? HeaderType.Textual_Heading_With_Subtitle : HeaderType.Textual_Heading,
  title,
  ...(sub_title && { sub_title }),
});

export const slimPicture = (name: string): WidgetHeading => ({
  title_type: HeaderType.Small_Visual_Heading,
  title: `heading-${name}.webp`,
});

export const largePicture = (name: string): WidgetHeading => ({
  title_type: HeaderType.Large_Visual_Heading,
  title: `heading-${name}.webp`,
  title_width: 360,
  title_height: 134.4,
});

// What a tap opens

type Target = Pick<WidgetElement, 'action_id' | 'content_id' | 'category_id'>;

export const category = (id: number): Target => ({ action_id: actionIdValue.PLP, content_id: id });

export function shelf(key: string): Target {
  const { id, category: category_id } = shelves.get(key)!;
  return { action_id: actionIdValue.PLP, category_id, content_id: id };
}

export const collection = (id: number): Target => ({
  action_id: actionIdValue.DEALS_FOR_YOU,
  content_id: id,
});

export const miniFeed = (id: number): Target => ({ action_id: actionIdValue.MINI_FEED, content_id: id });
export const subscription = (id: number): Target => ({
  action_id: actionIdValue.SUBSCRIPTION,
  content_id: id,
});
export const screen = (action_id: number): Target => ({ action_id });
export const webPage = ({ address }: Reader, name: string): Target => ({
  action_id: actionIdValue.INAPP_WEBVIEW,
  content_id: `${address}/pages/${name}`,
});

/** See More of a product row, to a category or one of its shelves. */
export function seeAll(key: string) {
  const { id, category: category_id } = shelves.get(key)!;
  return { show_see_more: true, category_id, content_id: [id] };
}

// Elements

export const tile = (image: string, name: string, target: Target): WidgetElement => ({
  image: `${image}.webp`,
  name,
  media_type: MEDIA_TYPE.IMAGE,
  ...target,
});

export const film = (reader: Reader, file: string, name: string, target: Target): WidgetElement => ({
  ...tile(`film-${file}`, name, target),
  media_type: MEDIA_TYPE.VIDEO,
  media: filmAddress(reader, file),
});

export const animation = (file: string, image: string, name: string, target: Target): WidgetElement => ({
  ...tile(image, name, target),
  media_type: MEDIA_TYPE.LOTTIE,
  media: `${file}.json`,
});

/** A picture of the carousel, for a collection of products. */
export const promotion = (id: number, picture: string): BannerElement => ({
  ...invitation(id, collectionOf(id).name, picture, actionIdValue.DEALS_FOR_YOU),
  banner_type: 'BANNER',
});

/** One that opens a screen of the app. */
export const invitation = (
  id: number,
  campaign_name: string,
  picture: string,
  action_id: number,
): BannerElement => ({
  id,
  banner_id: id,
  banner_type: 'IMAGE',
  campaign_name,
  image_id: `${picture}.webp`,
  new_image_id: `${picture}.webp`,
  landing_page: 'app',
  action_details: { action_id },
});

/** Few slides are copied once to each side, so that the carousel always has neighbours to show. */
export const loop: CarouselInfo = { loopClonesPerSide: 5, length_check_Val: 5 };
