import '@/testing/api';
import { act, type ReactElement, useEffect } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { navigate } from '@/core/navigation';
import type { FeedWidget, WidgetElement } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import { watched } from '@/core/state/watched';
import type { VideoProps } from '@/platform/Video';
import { ActionCreators as make, type Store } from '@/store';
import { drawInApp, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import type { WidgetHost } from '../host';
import { createVisibleRows, type VisibleRows } from '../visibleRows';
import type { MediaRecord } from './heights';
import { Media } from './Media';
import { MediaWidget } from './MediaWidget';

/**
 * Hoisted, because the `vi.mock` factories run before the ordinary constants of this module exist,
 * and they need a place to share with the tests.
 */
const phone = vi.hoisted(() => ({
  /** The players that exist. */
  players: new Map<string, VideoProps>(),
  /** What the strip tells when it has come to rest. */
  rest: (_seen: number[]) => {},
  scrollTo: vi.fn(),
  // Replaced by the row's own `onHold` whenever the snapping row is drawn; true means a finger is
  // down.
  hold: (_isHeld: boolean) => {},
}));

// The rest of the module stays real; only `navigate` becomes a spy.
vi.mock('@/core/navigation', async (original) => ({ ...(await original<object>()), navigate: vi.fn() }));
vi.mock('@react-navigation/native', async (original) => ({
  ...(await original<object>()),
  // The arrow puts off reading `navigation` until a component draws, as that constant is not yet
  // initialised when the factory is hoisted.
  useNavigation: () => navigation,
}));
// The word becomes the page's text, which is how the banner test tells an animation from a
// picture.
vi.mock('@/platform/Lottie', () => ({ Lottie: () => 'animation' }));
vi.mock('@/platform/Video', () => ({
  Video: (props: VideoProps) => {
    // Without a dependency list this runs after every draw, so the map holds the newest props and
    // callbacks. The cleanup takes out the old entry first, and on unmount it leaves none, so the
    // map's size is the number of mounted players as long as their sources differ.
    useEffect(() => {
      phone.players.set(props.source, props);
      return () => void phone.players.delete(props.source);
    });
    return null;
  },
}));
// A page without a layout can't tell what is in sight.
vi.mock('@/components/lists/List', () => ({
  List: (props: {
    data: ProductItem[];
    renderItem: (row: { item: ProductItem; index: number }) => ReactElement;
    onViewableItemsChanged: (change: { viewableItems: { index: number }[] }) => void;
  }) => {
    // Turns plain positions into the list's own event: `rest([0, 2])` reports the first and third
    // cards as in sight.
    phone.rest = (seen) => props.onViewableItemsChanged({ viewableItems: seen.map((index) => ({ index })) });
    return props.data.map((item, index) => <div key={item.id}>{props.renderItem({ item, index })}</div>);
  },
}));
vi.mock('@/platform/SnappingRow', () => ({
  SnappingRow: ({ ref, onHold, onScroll, step, children }: SnappingRow) => {
    phone.hold = onHold;
    // Set while drawing, so the widget can scroll as soon as it is mounted.
    ref.current = {
      scrollTo({ x }) {
        // Noted as a page and not as a distance: an x of two steps is recorded as 2.
        phone.scrollTo(x / step);
        // A scroll arrives at once. Without this event the widget would not hear that its place
        // has changed.
        onScroll({ nativeEvent: { contentOffset: { x } } });
      },
    };
    return children;
  },
}));
interface SnappingRow {
  ref: { current: { scrollTo: (place: { x: number }) => void } };
  onHold: (isHeld: boolean) => void;
  onScroll: (event: object) => void;
  step: number;
  children: ReactElement[];
}

const screen = watched({ isInFront: true });
const navigation = {
  isFocused: () => screen.now.isInFront,
  // The event's name is ignored, so a listener hears of every change of `screen`, whichever event
  // it asked for.
  addListener: (_event: string, listener: () => void) => screen.subscribe(listener),
};
let store: Store;
let visibleRows: VisibleRows;
let host: WidgetHost;

// The clock is faked last, so that the new store is awaited in real time. Row 4 is in sight
// because `show` draws its widget at index 4.
beforeEach(async () => {
  vi.clearAllMocks();
  screen.set({ isInFront: true });
  store = await newStore();
  visibleRows = createVisibleRows();
  visibleRows.set([4]);
  host = { screen: 'feed', addProduct: vi.fn(), removeProduct: vi.fn(), visibleRows };
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Longer than the 250 ms for which `useRowRests` wants a row to stay. The async `act` also lets
 * promises settle before the test goes on.
 */
const rests = () => act(async () => void vi.advanceTimersByTime(300));

async function show(widget: FeedWidget): Promise<HTMLElement> {
  const page = await drawInApp(<Media widget={widget as MediaRecord} index={4} host={host} />, store);
  await rests();
  return page;
}

/**
 * A paused player is left out here but still counts in `phone.players.size`; the tests use both to
 * tell resting from being gone.
 */
const playing = () => [...phone.players.values()].filter(({ paused }) => !paused).map(({ source }) => source);

/**
 * Without a film the card is a plain picture, as `is_video` is then false.
 */
const filmed = (id: number, film?: string): ProductItem => ({
  id,
  prod_id: id,
  name: `Product ${id}`,
  price: 10,
  is_video: Boolean(film),
  preview_video_id: film,
});
const films = [filmed(1, 'a'), filmed(2, 'b'), filmed(3, 'c')];

/** A list of cards: the strip rests with these wholly in sight. */
type Step = 'end' | 'break' | number[];

// Each step pairs an event with the one source that plays after it, or with none. In the first
// strip nothing has been seen yet, so the first end stays on a. After a rest with 0 and 1 in sight
// an end moves to b, and the next end stays there because card 2 is not seen. A rest with nothing
// in sight keeps the current card in `videos_wd`, but goes back to the first in `image_video_wd`.
test.each<[FeedWidget['widget_type'], ProductItem[], [Step, plays?: string][]]>([
  [
    'videos_wd',
    films,
    [
      ['end', 'a'],
      [[0, 1], 'a'],
      ['end', 'b'],
      ['end', 'b'],
      [[1, 2], 'b'],
      ['break', 'c'],
      [[], 'c'],
      [[0, 2], 'a'],
    ],
  ],
  // Round to the first one, where that can be seen.
  [
    'videos_wd',
    films.slice(0, 2),
    [
      [[0, 1], 'a'],
      ['end', 'b'],
      ['end', 'a'],
    ],
  ],
  [
    'image_video_wd',
    films,
    [
      [[0, 1, 2], 'a'],
      ['end', 'b'],
      ['break', 'c'],
      ['end', 'c'],
      [[], 'a'],
    ],
  ],
  // A picture takes its turn, too, and keeps it.
  ['image_video_wd', [filmed(1, 'a'), filmed(2), filmed(3, 'c')], [[[0, 1, 2], 'a'], ['end'], [[2], 'c']]],
])('%s plays one video at a time, and only what can be seen', async (widget_type, items, steps) => {
  await show({ widget_type, data: { items } } as FeedWidget);
  const played = [];
  for (const [step] of steps) {
    // Read again at each step, as the player changes with the turn. There may be none while a
    // picture has its turn, hence the optional calls below.
    const [player] = phone.players.values();
    act(() => {
      if (step === 'end') player?.onEnd?.();
      else if (step === 'break') player?.onError?.();
      else phone.rest(step);
    });
    played.push(playing());
    // Stricter than one playing at a time: not even a paused second player may be mounted.
    expect(phone.players.size).toBeLessThan(2);
  }
  expect(played).toEqual(steps.map(([, plays]) => (plays ? [plays] : [])));
});

/**
 * The name equals the source, so a test can tap a slide by the same letter by which it finds the
 * player.
 */
const slide = (media: string): WidgetElement => ({ name: media, media, media_type: 1 });

test.each<FeedWidget>([
  { widget_type: 'videos_wd', data: { items: films } },
  { widget_type: 'image_video_wd', data: { items: films } },
  { widget_type: 'video_carousal_wd', data: { items: [slide('a'), slide('b')] } },
  { widget_type: 'dynamic_banner_wd', data: { items: [slide('a')] } },
  { widget_type: 'dynamic_end_to_end_banner_wd', data: { items: [slide('a')] } },
])('$widget_type has no player out of sight, and rests behind another screen', async (widget) => {
  // The widget sits at index 4, so with only row 3 in sight it has to stay without a player even
  // after the rest time.
  visibleRows.set([3]);
  await show(widget);
  expect(phone.players.size).toBe(0);
  act(() => visibleRows.set([4]));
  // It may only be passing by.
  expect(phone.players.size).toBe(0);
  await rests();
  expect(playing()).toEqual(['a']);
  screen.set({ isInFront: false });
  await rests();
  // Behind another screen the player is kept but paused, unlike out of sight, where there is none.
  expect([phone.players.size, playing()]).toEqual([1, []]);
});

test('a carousel moves on at the end of a video, but not under a finger, and stays at the last', async () => {
  const items = [slide('a'), slide('b'), slide('c')];
  await show({ widget_type: 'video_carousal_wd', is_carousal_auto: true, data: { items } });
  // Looks up the player at each call, because every move of the carousel puts another one in the
  // map.
  const end = () => act(() => [...phone.players.values()][0]?.onEnd?.());
  end();
  expect(playing()).toEqual(['b']);
  act(() => phone.hold(true));
  // The end that comes under the finger is not lost: letting go below moves on to c without
  // another end.
  end();
  expect(playing()).toEqual(['b']);
  act(() => phone.hold(false));
  expect(playing()).toEqual(['c']);
  // The last slide repeats, so its end must not scroll; that leaves just the moves to pages 1 and
  // 2.
  expect(phone.players.get('c')?.repeat).toBe(true);
  end();
  expect(phone.scrollTo.mock.calls).toEqual([[1], [2]]);
});

// The status is that of the animation's file. With 404 the banner has to fall back on its picture,
// which every case provides.
test.each<[what: string, WidgetElement, file: number, shows: object]>([
  ['a picture', { media_type: 0 }, 200, { picture: true, animation: false }],
  ['an animation', { media_type: 2, media: 'ride.json' }, 200, { picture: false, animation: true }],
  ['a lost animation', { media_type: 2, media: 'ride.json' }, 404, { picture: true, animation: false }],
])('a banner shows %s', async (_, element, status, shows) => {
  vi.stubGlobal('fetch', async () => new Response('{}', { status }));
  // Keeps an expected warning about the lost file out of the test's output.
  vi.spyOn(console, 'warn').mockReturnValue();
  const page = await show({
    widget_type: 'dynamic_banner_wd',
    data: { items: [{ image: 'ride.webp', ...element }] },
  });
  const animation = page.textContent === 'animation';
  expect({ picture: page.querySelector('img') !== null, animation }).toEqual(shows);
});

// Sound starts only if it is both wished and can be turned off: a wish without a button stays
// mute.
test.each<[wish: boolean, hasButton: boolean, muted: boolean]>([
  [true, true, false],
  [false, true, true],
  [true, false, true],
])('sound wished: %s, with a button: %s', async (play_video_sound, show_sound_control, muted) => {
  const data = { items: [slide('a')] };
  await show({ widget_type: 'dynamic_banner_wd', play_video_sound, show_sound_control, data });
  expect(phone.players.get('a')?.muted).toBe(muted);
  if (!show_sound_control) return;
  // The label says what a tap will do, so a muted video offers "Sound on".
  await tap(muted ? 'Sound on' : 'Sound off');
  expect(phone.players.get('a')?.muted).toBe(!muted);
  // The button lies on a banner that opens something itself, and its tap must not reach that.
  expect(navigate).not.toHaveBeenCalled();
});

test.each<[FeedWidget['widget_type'], object]>([
  ['video_carousal_wd', { rank: 1, element_name: 'b' }],
  ['dynamic_banner_wd', {}],
])('%s leaves for the listing it opens: %o', async (widget_type, told) => {
  const items = widget_type === 'video_carousal_wd' ? [slide('a'), slide('b')] : [slide('b')];
  await show({ widget_type, data: { items } } as FeedWidget);
  await tap('b');
  // `vertical_rank` counts from one, so index 4 gives 5, while a slide's `rank` counts from zero,
  // so the second slide gives 1. A single banner tells neither rank nor element name.
  const attribution = { banner_type: 'CUSTOM', widget_type, vertical_rank: 5, feed_name: null, ...told };
  expect(store.getState().localReducer.addedFromEvent).toEqual(attribution);
});

test.each(['videos_wd', 'image_video_wd'] as const)('%s prints nothing for what is missing', async (kind) => {
  // There is no picture, pack size or struck price here, and the flag is on with nothing to go
  // with it. The exact text below would show any stray "undefined", "null" or 0.
  const item: ProductItem = { id: 1, prod_id: 1, name: 'Okra', price: 20, show_tracebility: true };
  const page = await show({ widget_type: kind, data: { items: [item] } });
  expect(page.textContent).toBe('Okra₹20Add');
});

test('the videos of a shop without a connection are pictures, and open nothing', async () => {
  // Set before drawing. The card can still be tapped, but `openFilm` returns before it reports or
  // navigates.
  store.dispatch(make.setInternetState(false));
  await show({ widget_type: 'videos_wd', data: { items: films } });
  await tap('The video of Product 1');
  expect(phone.players.size).toBe(0);
  expect(navigate).not.toHaveBeenCalled();
});

/**
 * Draws the outer widget, not `Media` itself. Awaiting the same import inside `act` gives a view
 * that is loaded late the time to appear.
 */
async function showRow(widget: FeedWidget): Promise<HTMLElement> {
  const page = await drawInApp(<MediaWidget widget={widget as MediaRecord} index={4} host={host} />, store);
  await act(() => import('./Media'));
  return page;
}

// An unknown media type, an empty list that still asks for See More, and records without any data.
test.each<FeedWidget>([
  { widget_type: 'dynamic_banner_wd', data: { items: [{ image: 'a.webp', media_type: 9 }] } },
  { widget_type: 'image_video_wd', show_see_more: true, data: { items: [] } },
  { widget_type: 'video_carousal_wd' },
  { widget_type: 'videos_wd' },
])('%o has nothing to show', async (widget) => {
  const page = await showRow(widget);
  expect(page.querySelector('img, [role=button]')).toBeNull();
});

test.each([
  [3, 0],
  [4, 1],
])('See More of %i videos opens %i pages', async (count, pages) => {
  const items = Array.from({ length: count }, (_, index) => filmed(index));
  const heading = { title_type: 1, title: 'Farms', show_see_more: true };
  const widget: FeedWidget = { widget_type: 'videos_wd', ...heading, data: { items } };
  await showRow(widget);
  await tap('See More: Farms');
  // With 0 pages the filled array is empty, so the same line also proves that nothing was opened.
  // The page is given the whole widget, not just its items.
  expect(vi.mocked(navigate).mock.calls).toEqual(Array(pages).fill(['VideoDetail', { items: widget }]));
});
