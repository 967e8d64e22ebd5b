// One product: its page, its quick look, where it comes from, and what stands in for it.
import { packItems } from '../../src/core/cart/packItems.ts';
import type {
  PdpSection,
  ProductDetails,
  ProductPreview,
  TraceAnswer,
} from '../../src/core/records/browse.ts';
import type { ProductItem } from '../../src/core/records/product.ts';
import { type Handlers, Refusal } from '../api.ts';
import { readerOf } from '../contentAddress.ts';
import { hourText } from '../world/days.ts';
import type { Reader } from '../world/feed/pages.ts';
import { collection, film } from '../world/feed/widgets.ts';
import { DEAL_SIGN } from '../world/orders/cartsSummary.ts';
import { goodOf, products, variantsOf } from '../world/shop/catalogue.ts';
import { combos, productOf } from '../world/shop/catalogueOffers.ts';
import { seenBy } from '../world/shop/catalogueView.ts';
import { batchOf, labReport, stepsOf } from '../world/shop/origins.ts';

const FARM = '../farm.webp';
const FIELDS = 'fields.webp';

export const handlers: Handlers = {
  'GET kelvo/products/details/v1/': (call) => {
    const product = productOf(call.query.prod_id);
    // Refused before anything is built, since `sectionsOf` needs a real product.
    if (!product) throw new Refusal({ message: 'We no longer have this product.', code: 4040 });
    return {
      prod_name: product.name,
      sections_data: sectionsOf(product, readerOf(call)),
    } satisfies ProductDetails;
  },

  'GET kelvo/products/long/press/v1/': ({ query }) => {
    const batch = batchOf(query.trace_id);
    // The quick look does without a batch and answers with nothing, whereas the full page about
    // the origin, below, refuses.
    if (!batch) return {};
    return {
      heading: `From ${batch.source}`,
      lab_test_image: 'lab-tested.webp',
      tracebility_info_list: stepsOf(),
    } satisfies ProductPreview;
  },

  'GET kelvo/products/tracebility/v2/': ({ query }) => {
    const batch = batchOf(query.trace_id);
    if (!batch) throw new Refusal({ message: 'We could not find where this one was grown.', code: 4041 });
    return {
      tracebility_icon: FARM,
      heading: `Your ${batch.name}`,
      sub_heading: `from ${batch.source}`,
      tracebility_data_new: stepsOf(),
      image: FIELDS,
    } satisfies TraceAnswer;
  },

  'POST kelvo/products/harvesting/v1/': ({ body }) => {
    // The body may hold anything; what is not a list counts as an empty one and leads to an answer
    // without rows.
    const ids: unknown[] = Array.isArray(body.prod_ids) ? body.prod_ids : [];
    // This drops ids that match no product as well as products without a `trace_id`, so the
    // optional chaining below never meets an undefined product.
    const grown = ids.map(productOf).filter((product) => product?.trace_id);
    return {
      heading: 'Harvest time',
      header_img: 'farm.webp',
      harvesting_data: grown.map((product) => ({
        img: product?.small_image_id,
        harvesting_text: product?.name,
        harvesting_time: `Today, ${hourText(17)}`,
        timing_color: '#2F6B0F',
      })),
    };
  },

  'GET kelvo/products/membership/exausted/v6': ({ query }) => {
    // An unknown product and one without a `normal_product` end in the same refusal, because there
    // is nothing to offer at the usual price in either case.
    const normal_product = productOf(query.prod_id)?.normal_product;
    if (!normal_product) throw new Refusal({ message: 'We no longer have this product.', code: 4040 });
    return {
      is_membership_product: true,
      title: "You've used today's free items",
      sub_title: 'You get more tomorrow. Until then, you can buy this at the usual price.',
      normal_product,
    };
  },
};

/** The page from top to bottom; what a product doesn't have is left out. */
function sectionsOf(item: ProductItem, reader: Reader): PdpSection[] {
  const { customer } = reader;
  // From here on the customer's view of the product is used, not the bare `item`.
  const product = seenBy(customer)(item);
  // When the product's own id leads to no good, its `normal_product` may. If neither does, the
  // details and laboratory sections are left out.
  const good = goodOf(product.id) ?? goodOf(product.normal_product?.id);
  const variants = variantsOf(product.id).map(seenBy(customer));
  // Combos are compared with combos, other products with products, and within the same `subcat`.
  // When the good is known, its other packs are dropped, as they have a section of their own, and
  // another good is represented by the pack whose id is the good's id. Without a known good,
  // everything else in the `subcat` stays.
  const near = (product.is_combo ? combos : products).filter(
    // Of everything else one pack.
    ({ id, subcat }) =>
      id !== product.id &&
      subcat === product.subcat &&
      (!good || (goodOf(id) !== good && goodOf(id)?.id === id)),
  );
  // Type 1 stands for a picture and type 2 for a film, as the list of images below uses them.
  const picture = (file = '') => ({ type: 1, link: `images/prodsmall/${file}` });

  // The app gets the sections in the order of this list, so moving a push further down moves the
  // section on the page. The product itself comes first and needs no condition. Spreading `false`
  // or an empty list adds nothing, which is how the optional parts stay away.
  const sections: PdpSection[] = [
    {
      section_type: 'product_info_section',
      data: {
        items: [{ ...product, ...(product.is_combo && { combo_prod_list: packItems(product) }) }],
        info: {
          images: [
            picture(product.large_image_id),
            ...(product.video_id ? [{ type: 2, link: `static/films/${product.video_id}.mp4` }] : []),
            ...(good?.lab ? [{ type: 1, link: 'images/lab-tested.webp' }] : []),
          ],
          flash_deal_icon: DEAL_SIGN,
        },
      },
    },
  ];
  // A product sold in one size gets no empty heading.
  if (variants.length > 0) {
    sections.push({
      section_type: 'other_variants_section',
      title: 'Other pack sizes',
      data: { items: variants },
    });
  }
  if (good) {
    sections.push({
      section_type: 'product_details_section',
      view_more_text: 'Read more',
      view_less_text: 'Read less',
      data: {
        items: [
          { title: `${good.name} (${good.hindi})`, description: good.about },
          { title: 'Where it grows', description: good.source },
          { title: 'How to store it', description: keeping(good.shelf) },
        ],
      },
    });
  }
  // Origin and report come as a pair, and the same `lab` flag adds the laboratory picture to the
  // images above.
  if (good?.lab) {
    sections.push(
      {
        section_type: 'tracebility_section',
        data: {
          info: {
            tracebility_icon: FARM,
            heading: 'From the farm to your door',
            sub_heading: good.source,
            footer_image: FIELDS,
          },
          items: { tracebility_data_new: stepsOf() },
        },
      },
      {
        section_type: 'lab_report_section',
        data: {
          info: { lab_tested_image: { image_id: 'lab-tested.webp', aspect_ratio: 2.5 } },
          items: labReport,
        },
      },
    );
  }
  // The same `video_id` that put a film among the images also brings this widget, whose film is a
  // fixed one and not the product's own.
  if (product.video_id) {
    sections.push(
      {
        section_type: 'widget_section',
        widget_tag: 'pdp_kitchen',
        content_width: 16,
        content_height: 9,
        data: { items: [film(reader, 'kitchen', 'From basket to bowl', collection(511))] },
      },
      // A kind that this version of the app doesn't know: it leaves no gap.
      { section_type: 'recipes_section', data: {} } as unknown as PdpSection,
    );
  }
  // The list is cut to eight before `seenBy`, so views are made just for the products that are
  // sent.
  if (near.length > 0) {
    sections.push({
      section_type: 'product_listing_section',
      widget_type: 'cat_prod_wd',
      widget_tag: 'pdp_similar',
      title: 'You may also like',
      title_type: 1,
      data: { items: near.slice(0, 8).map(seenBy(customer)), info: { action: '' } },
    });
  }
  return sections;
}

function keeping(shelf: string): string {
  // The first match wins, so the order of the tests matters: a shelf name containing both 'herbs'
  // and 'season' would get the advice for herbs. The patterns match anywhere in the name and heed
  // upper and lower case. A shelf that none of them matches gets the last sentence.
  if (/leafy|herbs/.test(shelf)) return 'In the fridge, wrapped in a damp cloth. Best within two days.';
  if (/dairy|breakfast/.test(shelf)) return 'In the fridge. See the date on the pack.';
  if (/flowers/.test(shelf)) return 'Sprinkle with water and keep in the shade.';
  if (/fruits|season|citrus|melons|apples/.test(shelf)) return 'On the table until ripe, then in the fridge.';
  return 'In the fridge. Onions, potatoes and garlic in a dark, airy place.';
}
