/*
 * Reads the home feed, the search feed and the mini feeds through the service's own routes and
 * checks them as a whole: the files they name exist, taps have a target, and the membership and
 * deal widgets follow what the customer has done. `read` gathers the pages of one feed and
 * `everything` does so for a guest and for the signed-in customers. `within` then flattens the
 * answers into single records, which `filesOf` and `leadsSomewhere` judge one at a time. The tests
 * share one world in memory, which is reset before each of them.
 */
import { beforeEach, expect, test } from 'vitest';
import { actionIdValue, HeaderType, MEDIA_TYPE } from '../../../src/core/config/AppConstants.ts';
import type { FeedPage, FeedWidget } from '../../../src/core/records/feed.ts';
import { WidgetType } from '../../../src/core/records/feed.ts';
import { contentFile } from '../../contentHost.ts';
import { pagesPlace } from '../../pages.ts';
import { ask } from '../../testing/ask.ts';
import { order, requestFor } from '../../testing/shopping.ts';
import { startMembership } from '../members/membership.ts';
import { plans } from '../members/plans.ts';
import { resetWorld } from '../memory.ts';
import { allCustomers, customerOfToken, signIn } from '../people/customers.ts';
import { categories, plainProductOf } from '../shop/catalogue.ts';
import { collections } from '../shop/catalogueCollections.ts';
import { deals } from '../shop/catalogueOffers.ts';
import { miniFeeds } from './miniFeeds.ts';
import { SEARCH } from './searchFeed.ts';
import { story } from './story.ts';

type Fields = Record<string, unknown>;

/** The widgets of all pages, as the app comes to hold them. */
async function read(route: string, token?: string, feed_id = ''): Promise<FeedWidget[]> {
  const widgets: FeedWidget[] = [];
  // Eight pages at most are asked for. A feed whose eighth page still has `has_next` set ends in
  // the error below instead of an endless loop.
  for (let page = 1; page < 9; page += 1) {
    const answer = await ask<FeedPage>(`GET kelvo/${route}`, {
      token,
      query: { feed_id, page: String(page) },
    });
    expect(answer).toMatchObject({ success: true, current_page: page });
    // A page without data or without a list adds nothing, and the reading goes on.
    widgets.push(...(answer.data?.widget_list ?? []));
    if (!answer.has_next) return widgets;
  }
  throw new Error('This feed has no end.');
}

const home = (token?: string) => read('feed/v10/', token);

/** All feeds, of a guest and of people in every state. */
async function everything(): Promise<FeedWidget[]> {
  const tokens = allCustomers().map((customer) => signIn(customer).access_token);
  const corners = [SEARCH, ...miniFeeds.keys()].map(String);
  // `undefined` stands for the guest. With search and the four mini feeds, each reader causes six
  // reads, which run side by side; one that fails makes the whole call fail.
  const feeds = [undefined, ...tokens].flatMap((token) => [
    home(token),
    ...corners.map((id) => read('mini/feed/v10/', token, id)),
  ]);
  return (await Promise.all(feeds)).flat();
}

/** All records inside one, itself among them. */
function within(value: unknown): Fields[] {
  if (!value || typeof value !== 'object') return [];
  const inner = Object.values(value).flatMap(within);
  // An array is no record itself, but what it holds counts: `{ a: [{ b: 1 }] }` gives two records,
  // the outer one and `{ b: 1 }`.
  return Array.isArray(value) ? inner : [value as Fields, ...inner];
}

// Tests below start a membership, place an order and look customers up by their membership, so
// they rely on the starting world.
beforeEach(resetWorld);

test('the home feed holds every kind of widget that Home draws', async () => {
  const elsewhere: string[] = [
    WidgetType.SQUARE_BANNER_LIST_WGT,
    WidgetType.SLOT_UNSERVICEABLE_N_DEL_LOCATION_WGT,
    WidgetType.SUBSCR_BANNER,
    WidgetType.IMAGE_CAROUSEL_EXPAND_WGT,
    WidgetType.RECENT_SEARCH_PRODS_WD,
  ];
  // The sets must match both ways. A new kind in `WidgetType` fails this test until Home shows it
  // to a guest or it is listed above.
  const drawn = Object.values(WidgetType).filter((kind) => !elsewhere.includes(kind));
  expect(new Set((await home()).map(({ widget_type }) => widget_type))).toEqual(new Set(drawn));
});

const FEED = 'images/product-feed-banners/';
const PROMOTIONS = 'images/promotions/';
const CATEGORIES = 'images/category/';

/** Where the app looks for the file that a field names. */
const folders: Record<string, string> = {
  image: FEED,
  feed_prod_image_id: FEED,
  preview_thumbnail_img_id: FEED,
  thumbnail_img_id: FEED,
  tracebility_icon: FEED,
  gradiant_circle_img: FEED,
  icon_image_id: FEED,
  video_banner_image_id: FEED,
  small_image_id: 'images/prodsmall/',
  icon: 'images/prodsmall/',
  left_img: 'images/widget/',
  right_img: 'images/widget/',
  reward_banner: 'images/widget/',
  rect_strip_img: CATEGORIES,
  safe_icon: 'images/',
  small_icon: 'images/',
  lumeno_icon: 'images/',
  warning_icon: 'images/',
  lumeno_image_new: 'static/',
  watermark: 'images/membership_images_PNG/',
};

function filesOf(record: Fields): string[] {
  const { title_type, media_type, media, video_id, is_video } = record;
  // A field that is missing or empty names no file. An `icon` of `mint.webp` becomes
  // `images/prodsmall/mint.webp`.
  const files = Object.entries(folders).flatMap(([field, folder]) =>
    record[field] ? [`${folder}${record[field]}`] : [],
  );
  // For these two heading types the title holds the name of a picture, not words.
  if (title_type === HeaderType.Small_Visual_Heading || title_type === HeaderType.Large_Visual_Heading) {
    files.push(`${FEED}${record.title}`);
  }
  if (media_type === MEDIA_TYPE.LOTTIE) files.push(`lotties/${media}`);
  // A film is named by `media` or by `video_id`, depending on the record, and as a full address.
  // The host is cut off below, since `contentFile` is asked by path.
  const film = media_type === MEDIA_TYPE.VIDEO ? media : is_video && video_id;
  if (film) files.push(String(film).replace('http://service/content/', ''));
  // The same picture fields mean different folders: promotions for a banner, categories for a
  // category or a flash deal. For other records the folder is unknown here and the picture isn't
  // checked.
  const folder = record.banner_id
    ? PROMOTIONS
    : (record.category_bg_color || record.is_flash_deal) && CATEGORIES;
  const picture = record.new_image_id ?? record.image_id;
  if (folder && picture) files.push(`${folder}${picture}`);
  return files;
}

test('every picture, film and animation is on the content host', async () => {
  // Asked for separately because `read` keeps only the widgets, while the footer picture sits
  // beside them in the page's data.
  const { data } = await ask<FeedPage>('GET kelvo/feed/v10/');
  const files = new Set([
    ...(await everything()).flatMap(within).flatMap(filesOf),
    `images/widget/${data?.footer_image}`,
    ...[...miniFeeds.values()].flatMap(({ header }) => (header ? [FEED + header] : [])),
    ...within(story)
      .flatMap((part) => Object.values(part))
      .filter((value) => typeof value === 'string' && /\.(webp|mp4)$/.test(value))
      .map((name) => `static/${name}`),
  ]);
  const missing = [...files].filter((file) => !contentFile(file));
  // These two are gone, so that the app shows what stands in for them.
  expect(missing.sort()).toEqual(['lotties/gone.json', 'static/films/gone.mp4']);
});

const shelfIds = categories.flatMap(({ sub_cat = [] }) => sub_cat.map(({ id }) => id));
const isCategory = (id: unknown) => categories.some((category) => category.id === id);
const isCollection = (id: unknown) => collections.some((collection) => collection.id === id);

/**
 * Asks the web pages directly, without `ask`. An answer that sets no status counts as 200.
 */
const pageStatus = (path: string) =>
  pagesPlace({ method: 'GET', path, query: {}, headers: {}, body: Buffer.from('') }).status ?? 200;

/** What the app does with an element that carries each of these codes. */
const destinations: Record<number, (element: Fields) => boolean> = {
  // With a `category_id`, `content_id` is a shelf, and both must exist. Without one, `content_id`
  // is the category itself.
  [actionIdValue.PLP]: ({ category_id, content_id }) =>
    category_id ? isCategory(category_id) && shelfIds.includes(content_id as number) : isCategory(content_id),
  [actionIdValue.DEALS_FOR_YOU]: ({ content_id }) => isCollection(content_id),
  [actionIdValue.MINI_FEED]: ({ content_id }) => miniFeeds.has(content_id as number),
  [actionIdValue.HUNDRED_PERCENT_SAFE]: () => true,
  [actionIdValue.SUBSCRIPTION]: ({ content_id }) => Boolean(plainProductOf(content_id)?.is_subscriptable),
  // Only the path is looked up, so neither host nor query matters. An address that `URL` can't
  // parse throws and fails the test too.
  [actionIdValue.INAPP_WEBVIEW]: ({ content_id }) => pageStatus(new URL(String(content_id)).pathname) === 200,
};
/** Codes that open one and the same screen for every banner. */
const screens: unknown[] = [actionIdValue.Payment, actionIdValue.ReferralComponent, actionIdValue.MEMBERSHIP];

function leadsSomewhere(record: Fields): boolean {
  const { action_id, action_details, banner_id } = record;
  // A banner keeps its action in `action_details`, and its own `banner_id` is then the collection
  // to open. This has to come before the checks of `action_id`, which would let a banner without
  // one pass.
  if (action_details) {
    const action = (action_details as Fields).action_id;
    return action === actionIdValue.DEALS_FOR_YOU ? isCollection(banner_id) : screens.includes(action);
  }
  // The record inside a banner, which was looked at together with it.
  if (action_id === undefined || screens.includes(action_id)) return true;
  if (action_id === actionIdValue.DEALS_FOR_YOU && !('content_id' in record)) return true;
  // A code that has no entry in `destinations` counts as leading nowhere, so a new action needs a
  // rule here.
  return destinations[action_id as number]?.(record) ?? false;
}

function seesMore(widget: FeedWidget): boolean {
  const { show_see_more, category_id, content_id, data } = widget;
  if (!show_see_more) return true;
  // The app has a page for many films; three are seen on Home.
  if (widget.widget_type === 'videos_wd') return (widget.data?.items?.length ?? 0) > 3;
  // What the link opens depends on `info.action`: for `banner` the collection in `banner_info`,
  // otherwise the shelf that comes first in `content_id`, within `category_id`.
  const action = data?.info && 'action' in data.info ? data.info.action : undefined;
  if (action === 'banner') return isCollection(data?.banner_info?.banner_id);
  return isCategory(category_id) && shelfIds.includes(content_id?.[0] ?? 0);
}

test('every tap leads somewhere', async () => {
  const widgets = await everything();
  expect(within(widgets).filter((record) => !leadsSomewhere(record))).toEqual([]);
  expect(widgets.filter((widget) => !seesMore(widget))).toEqual([]);
});

/**
 * Without an argument this finds the first customer who has no membership.
 */
const tokenOf = (membership?: string) =>
  signIn(allCustomers().find((customer) => customer.membership === membership)!).access_token!;

async function infoOf(kind: FeedWidget['widget_type'], token?: string): Promise<unknown> {
  return (await home(token)).find(({ widget_type }) => widget_type === kind)?.data?.info;
}

// The first column picks the customer, the second lists only the fields that tell the state apart;
// further fields in `info` don't matter.
test.each([
  [undefined, { is_show_close_btn: true }],
  ['active', { membership_activated: true, is_show_refund: true }],
  ['usedUp', { membership_activated: true, membership_ext_msg: expect.stringContaining('midnight') }],
  ['expired', { is_show_renew: true, expiry_title: expect.stringContaining('Ended') }],
])('the membership widget for %s', async (membership, info) => {
  expect(await infoOf('membership_wd', tokenOf(membership))).toMatchObject(info);
});

test('a bought membership is celebrated once', async () => {
  const token = tokenOf();
  const celebrated = async () =>
    (await ask<FeedPage>('GET kelvo/feed/v10/', { token })).membership_lottie_value;
  expect(await celebrated()).toBe(0);
  startMembership(customerOfToken(token)!, plans[0]!);
  // The two calls are awaited one after the other, so the first gets the 1 and uses it up. Run
  // side by side, their order would not be certain.
  expect([await celebrated(), await celebrated()]).toEqual([1, 0]);
});

test('who has ordered the deals of the day gets no more of them', async () => {
  const token = tokenOf();
  expect(await infoOf('deal_wd', token)).toMatchObject({ flash_deal_limit: 2, deal_limit_exhaust: false });
  // Two deal lines use up the limit of 2 in `flashDeals`, which leaves 0 and sets
  // `deal_limit_exhaust`.
  const [one, other] = deals();
  await order(token, requestFor({ [one!.id]: 1, [other!.id]: 1, 3210: 1 }));
  expect(await infoOf('deal_wd', token)).toMatchObject({ deal_limit_exhaust: true });
});
