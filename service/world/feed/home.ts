// The home feed, page by page, in the order in which a customer walks through the shop.
import { actionIdValue } from '../../../src/core/config/AppConstants.ts';
import type { BannerElement } from '../../../src/core/records/feed.ts';
import { hourText } from '../days.ts';
import { categories } from '../shop/catalogue.ts';
import { OFFERS } from '../shop/catalogueCollections.ts';
import { flashDeals } from './flashDeals.ts';
import { membershipWidget } from './membershipWidget.ts';
import { BREAKFAST, FARMS, JUICE, regions, SALAD } from './miniFeeds.ts';
import type { Page, Reader } from './pages.ts';
import {
  animation,
  category,
  collection,
  drawn,
  film,
  filmed,
  from,
  heading,
  invitation,
  largePicture,
  loop,
  miniFeed,
  promotion,
  screen,
  seeAll,
  shelf,
  slimPicture,
  subscription,
  these,
  tile,
  webPage,
} from './widgets.ts';

/**
 * The first opens from a tile through `screen`, the other three from banners through `invitation`.
 * The feed test lists those three as screens that need no collection, so another code used in a
 * banner has to be added there.
 */
const { HUNDRED_PERCENT_SAFE, MEMBERSHIP, Payment, ReferralComponent } = actionIdValue;

/** A guest sees the shop; who has signed in also sees what an account is good for. */
function promotions({ customer }: Reader): BannerElement[] {
  // The banner's own fields come first and the associated ones are laid over them. `OFFERS` is
  // used twice, as the id of the associated banner and for the `collection` its items are taken
  // from, so the two must stay the same.
  const offers: BannerElement = {
    ...promotion(509, 'fruit-basket'),
    associated_banner_id: OFFERS,
    associated_banner_details: {
      banner_type: 'LOTTIE',
      new_image_id: 'today-only.webp',
      items: collection(OFFERS),
    },
  };
  // These three lead for everybody, in this order. Where a promotion opens a collection, its
  // number is that collection's id, and the feed test fails for a number that `collections`
  // doesn't have.
  const forAll = [promotion(508, 'fresh-from-the-field'), offers, promotion(505, 'morning-milk')];
  // Either way the carousel holds five banners: 508, 509 and 505, then 601 and 602 for a customer,
  // or 507 and 506 for a guest. The wallet and the referral need an account, so a guest gets two
  // more collections in their place.
  return customer
    ? [
        ...forAll,
        invitation(601, 'Recharge', 'more-in-the-wallet', Payment),
        invitation(602, 'Refer', 'bring-a-neighbour', ReferralComponent),
      ]
    : [...forAll, promotion(507, 'exotic-week'), promotion(506, 'tested-safe')];
}

/**
 * `flashDeals` and `membershipWidget` return lists and are spread in, so a day without deals
 * leaves no empty widget behind. In a `4_box_wd` the digits of a key are the boxes that a tile
 * covers: 12 is one wide tile over boxes 1 and 2, above 3 and 4. Each box is covered once. Integer
 * keys are walked in ascending order, here 3, 4, 12, whatever the order in which they are written.
 * The category pictures climb out of the widget folder with `../` to reach those of the products.
 */
const today: Page = (reader) => [
  { widget_type: 'banners_list_wd', data: { items: promotions(reader), info: loop } },
  {
    widget_type: 'cat_list_wd',
    title: 'Shop by category',
    data: {
      items: categories.slice(0, 6),
      info: { left_img: '../prodsmall/mint.webp', right_img: '../prodsmall/mint.webp' },
    },
  },
  ...flashDeals(reader.customer),
  {
    widget_type: 'cat_prod_wd',
    ...heading('Fresh every morning', `Picked in the evening, at your door by ${hourText(8)}`),
    ...seeAll('everyday'),
    data: {
      items: from(reader, 'everyday').slice(0, 10),
      info: { action: 'category', background_color: '#FFFFFF' },
    },
  },
  ...membershipWidget(reader.customer),
  {
    widget_type: 'square_prod_wd',
    ...heading('Fruit at its best'),
    ...seeAll('daily-fruits'),
    data: {
      items: drawn(reader, 'square', 3310, 3060, 3210, 3030, 3070, 3090),
      info: { action: 'category' },
    },
  },
  {
    widget_type: '4_box_wd',
    ...slimPicture('today'),
    data: {
      items: {
        12: tile('box-fruits-wide', 'Sweet today', category(3)),
        3: tile('box-curry', 'Curry base', shelf('everyday')),
        4: tile('box-greens', 'Greens', category(2)),
      },
    },
  },
  {
    widget_type: 'cat_prod_wd',
    ...heading('Use your reward money'),
    show_see_more: true,
    bg_color_1: '#FFF9D9',
    bg_color_2: '#FFFFFF',
    data: {
      items: these(reader, 2010, 3010, 1200, 4010, 3410, 1300, 3520, 5020, 1400),
      info: { action: 'banner', background_color: '#FFF9D9', reward_banner: 'reward-banner.webp' },
      banner_info: promotion(512, 'more-in-the-wallet'),
    },
  },
];

/**
 * `filmStrip` is declared further down. That works because it is read only when this function
 * runs, after the module has loaded; a page built while loading would throw. The strip of films
 * may show its link because it has four films: the feed test wants more than three. Widgets whose
 * `info.action` is `banner` take the target of their link from `banner_info`, so the two belong
 * together. Several kinds of widget, such as `6_mix_wd` and `subscription_wd`, stand on Home only
 * here, and the test that Home holds each kind fails without them.
 */
const kitchen: Page = (reader) => [
  {
    widget_type: 'videos_wd',
    ...slimPicture('farm'),
    show_see_more: true,
    data: { items: filmed(reader, 1010, 2010, 3010, 3510), info: filmStrip },
  },
  {
    widget_type: 'small_img_wd',
    data: {
      items: [
        tile('strip-coconut', 'Fresh coconuts', shelf('daily-fruits')),
        tile('strip-halwa', 'Halwa season', shelf('roots')),
        tile('strip-milk', 'Milk every morning', subscription(5010)),
      ],
      info: loop,
    },
  },
  {
    widget_type: '6_mix_wd',
    ...largePicture('cook'),
    bg_color_1: '#FFF7DC',
    bg_color_2: '#FFFFFF',
    data: {
      items: [
        tile('cook-sambar', 'Sambar', shelf('everyday')),
        tile('cook-palak-paneer', 'Palak paneer', shelf('leafy')),
        tile('cook-bharta', 'Baingan bharta', shelf('everyday')),
        tile('cook-halwa', 'Gajar halwa', shelf('roots')),
        tile('cook-pav-bhaji', 'Pav bhaji', shelf('beans')),
        tile('cook-salad', 'Salad', miniFeed(SALAD)),
      ],
    },
  },
  {
    widget_type: 'subscription_wd',
    ...heading('Delivered every morning', 'Pause anytime'),
    show_see_more: true,
    bg_color_1: '#EAF3FF',
    bg_color_2: '#FFFFFF',
    data: {
      items: these(reader, 5010, 5110, 5120, 3010, 5020, 2010, 1080, 3100, 2110, 6010),
      info: { action: 'banner', background_color: '#EAF3FF' },
      banner_info: promotion(505, 'morning-milk'),
    },
  },
  { widget_type: 'image_list_wd', data: { items: [promotion(511, 'salad-bar-wide')] } },
  {
    widget_type: 'cat_prod_wd',
    ...heading('Tested in our lab', 'Every batch, before it leaves'),
    show_see_more: true,
    show_quality_attributes: true,
    data: {
      items: these(reader, 2010, 3210, 1500, 3070, 1300, 3060, 1400),
      info: { action: 'banner', background_color: '#FFFFFF', desc_text_color: '#3F7D16' },
      banner_info: promotion(506, 'tested-safe'),
    },
  },
  {
    widget_type: '3_element_dynamic_wd',
    ...heading('Pocket-friendly picks'),
    data: {
      items: [
        tile('under-30', 'Under ₹30', collection(502)),
        tile('under-50', 'Under ₹50', collection(503)),
        tile('under-99', 'Under ₹99', collection(504)),
      ],
    },
  },
  {
    widget_type: 'medium_prod_wd',
    ...heading('Breakfast, sorted'),
    ...seeAll('breakfast'),
    data: { items: drawn(reader, 'medium', 5010, 5110, 5120, 5020, 5130), info: { action: 'category' } },
  },
  {
    widget_type: 'image_carousal_left_wd',
    ...heading('Only for a few weeks'),
    content_width: 2,
    content_height: 1,
    is_carousal_auto: true,
    auto_scroll_timer: 4000,
    bottom_padding: 16,
    data: {
      items: [
        tile('slide-mango', 'The first Alphonsos', shelf('season')),
        tile('slide-strawberry', 'Strawberries and cream', shelf('season')),
        tile('slide-peas', 'Sweet peas', shelf('beans')),
        tile('slide-grapes', 'Grapes of Nashik', shelf('daily-fruits')),
      ],
    },
  },
  {
    widget_type: 'image_video_wd',
    ...heading('See it, then taste it'),
    ...seeAll('season'),
    bottom_padding: 16,
    data: { items: filmed(reader, 3510, 3520, 3010, 3540, 1010, 3560), info: { action: 'category' } },
  },
  {
    widget_type: '4_mix_wd',
    ...heading('More to explore'),
    data: {
      items: [
        tile('corner-breakfast', 'Breakfast', miniFeed(BREAKFAST)),
        tile('corner-salad', 'Salad bar', miniFeed(SALAD)),
        tile('corner-juice', 'Juice corner', miniFeed(JUICE)),
        tile('corner-pooja', 'Pooja flowers', shelf('flowers')),
      ],
    },
  },
];

/**
 * The `banners_list_wd` near the end depends on the reader: a customer is invited to the
 * membership screen, a guest sees the best offers. `regions` is the very list that the salad bar
 * shows, so a change to it shows in both feeds. The three films of the week have no link, as three
 * are too few for one. The melon shelf is filled up with two more products, 3090 and 3100, which
 * are added whatever the shelf holds. The shelf that is delivered a day later has an empty action,
 * and without `show_see_more` it needs no target.
 */
const beyond: Page = (reader) => [
  {
    widget_type: 'static_carousal_auto_wd',
    bottom_padding: 16,
    data: {
      items: [
        tile('wide-weekly', 'A week of vegetables', category(7)),
        tile('wide-melons', 'Cool as a melon', shelf('melons')),
        tile('wide-flowers', 'Flowers for the pooja', collection(510)),
      ],
    },
  },
  {
    widget_type: 'large_prod_wd',
    ...largePicture('exotic'),
    ...seeAll('exotic-fruits'),
    data: { items: drawn(reader, 'large', 4110, 3510, 4130), info: { action: 'category' } },
  },
  {
    widget_type: 'dynamic_banner_wd',
    content_width: 2,
    content_height: 1,
    bottom_padding: 16,
    data: { items: [animation('ride-home', 'ride-home', 'We ride, you sleep', collection(508))] },
  },
  {
    widget_type: 'cat_prod_wd',
    ...heading('Cool as a melon'),
    ...seeAll('melons'),
    data: { items: [...from(reader, 'melons'), ...these(reader, 3090, 3100)], info: { action: 'category' } },
  },
  {
    widget_type: 'mix_random_wd',
    ...heading('From where it grows best'),
    data: { items: regions },
  },
  {
    widget_type: 'video_carousal_wd',
    ...heading('Farm diaries'),
    content_width: 16,
    content_height: 9,
    is_carousal_auto: true,
    show_video_timeline: true,
    show_sound_control: true,
    bottom_padding: 16,
    data: {
      items: [
        film(reader, 'farm', 'A morning in Kolar', miniFeed(FARMS)),
        film(reader, 'kitchen', 'From basket to bowl', miniFeed(SALAD)),
      ],
    },
  },
  {
    widget_type: 'cat_prod_wd',
    ...heading('Delivered a day later', 'These travel a little farther'),
    data: { items: these(reader, 4110, 4050, 4130), info: { action: '' } },
  },
  {
    widget_type: 'image_carousal_wd',
    ...heading('Our promise'),
    content_width: 2,
    content_height: 1,
    bg_color_1: '#E6F8F1',
    bg_color_2: '#FFFFFF',
    bottom_padding: 16,
    data: {
      items: [
        tile('lab-tested', 'Tested, batch by batch', screen(HUNDRED_PERCENT_SAFE)),
        tile('slide-story', 'From the field to your door', webPage(reader, 'story.html')),
      ],
      info: loop,
    },
  },
  {
    widget_type: 'videos_wd',
    ...heading('Farmers of the week'),
    data: { items: filmed(reader, 3510, 2010, 1010), info: filmStrip },
  },
  {
    widget_type: 'large_img_wd',
    data: { items: [tile('square-breakfast', 'A Sunday breakfast', miniFeed(BREAKFAST))] },
  },
  {
    widget_type: 'cat_prod_wd',
    ...heading('Kids love these'),
    ...seeAll('daily-fruits'),
    data: { items: these(reader, 3520, 3010, 3310, 3070, 3090, 3410), info: { action: 'category' } },
  },
  {
    widget_type: 'banners_list_wd',
    data: {
      items: [
        reader.customer
          ? invitation(603, 'Membership', 'lumeno', MEMBERSHIP)
          : promotion(OFFERS, 'best-offers'),
      ],
      info: loop,
    },
  },
  {
    widget_type: 'dynamic_end_to_end_banner_wd',
    content_width: 16,
    content_height: 9,
    bottom_padding: 16,
    data: { items: [film(reader, 'kitchen', 'From basket to bowl', miniFeed(SALAD))] },
  },
  {
    widget_type: 'end_to_end_banner_wd',
    data: { items: [tile('whole-farmers', '600 farmers', miniFeed(FARMS))] },
  },
];

/** The look of the strips of films, and of the page that shows all of one. */
const filmStrip = {
  gradiant_circle_img: 'ring.webp',
  prod_img_bg_color: '#FFFFFF',
  icon_image_id: '../farm.webp',
  harvest_header_text1: 'Straight from the farm',
  harvest_header_text2: 'filmed by our farmers',
};

/**
 * The order here is the order of the feed. The list holds the functions, not their results, so a
 * page is built for the reader who asks and takes up the deals and membership of that moment. The
 * feed test reads eight pages at most, so a feed that grows beyond that fails there.
 */
export const homePages: readonly Page[] = [today, kitchen, beyond];
