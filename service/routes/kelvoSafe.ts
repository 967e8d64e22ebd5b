// The page about produce that was tested in a laboratory.
import { actionIdValue } from '../../src/core/config/AppConstants.ts';
import type { SafeImageRow, SafeProduct } from '../../src/core/records/browse.ts';
import type { Handlers } from '../api.ts';
import { products, variantsOf } from '../world/shop/catalogue.ts';
import { labReport } from '../world/shop/origins.ts';

/**
 * The handler puts this list into its answer with a shorthand property, so the constant's name is
 * also the key that is sent.
 */
const Imagedata: SafeImageRow[] = [
  { image_url: 'safe-top.webp', image_aspect_ratio: 1.2 },
  { image_url: 'safe-steps.webp', image_aspect_ratio: 0.95 },
  { image_url: 'safe-products.webp', image_aspect_ratio: 4, products_list: true },
  {
    image_url: 'safe-order.webp',
    image_aspect_ratio: 3,
    action_id: actionIdValue.PLP,
    category_id: 1,
    content_id: 11,
  },
];

export const handlers: Handlers = {
  'GET kelvo/image/aspect/ratio/v1/': () => ({ data: { Imagedata } }),

  'GET kelvo/banners/safe/v5/': () => {
    // One pack stands for all sizes: the one with the lowest id. Of packs 11 and 12, 11 stays
    // because 12 is greater, and 12 goes because 11 is not. Without other sizes `every` is true
    // and the product stays.
    const tested = products.filter(
      ({ id, safe_icon }) => safe_icon && variantsOf(id).every((other) => other.id > id),
    );
    return {
      data: tested.map(
        ({ id, prod_id, name, image_id }): SafeProduct => ({
          id,
          prod_id,
          name,
          image_id,
          pdf_images: labReport,
        }),
      ),
    };
  },
};
