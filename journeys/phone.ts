// The Android app without a phone: its own bundle runs here, with just enough of the native side around it to be drawn,
// tapped and answered. How the phone draws, and what it does by itself, isn't tested.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import vm from 'node:vm';
import { PHONE_OUT } from '../scripts/build.ts';

type Call = (...given: never[]) => unknown;
type Callback = (...told: unknown[]) => void;

interface Drawn {
  view: string;
  /** For its events. */
  target: unknown;
  props: Record<string, unknown>;
  children: Drawn[];
}

const PATIENCE = 40_000;
const sizes = { width: 1080, height: 2340, scale: 3, fontScale: 1 };
const insets = { top: 24, right: 0, bottom: 48, left: 0 };

/** What nothing in the app has caught. */
export const failures: unknown[] = [];

/** What the app needs of the native modules; all else that it calls does nothing. */
const modules: Record<string, Record<string, Call>> = {
  PlatformConstants: { getConstants: () => ({ Version: 35 }) },
  DeviceInfo: {
    getConstants: () => ({ Dimensions: { windowPhysicalPixels: sizes, screenPhysicalPixels: sizes } }),
  },
  SourceCode: { getConstants: () => ({ scriptURL: 'assets://index.android.bundle' }) },
  NativeMicrotasksCxx: { queueMicrotask },
  NativeIdleCallbacksCxx: { requestIdleCallback: (run: Callback) => setTimeout(run) },
  NativeAnimatedModule: {
    startAnimatingNode: (_id: number, _node: number, _motion: object, end: Callback) =>
      setTimeout(end, 50, { finished: true }),
  },
  RNCAsyncStorage: {
    multiGet: (keys: string[], tell: Callback) => tell(null, [[keys[0], null]]),
    multiSet: (_pairs: unknown, tell: Callback) => tell(null),
  },
  ExceptionsManager: { reportException: (failure: unknown) => failures.push(failure) },
  RNCNetInfo: { getCurrentState: async () => ({ isConnected: true, isInternetReachable: true }) },
  RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: { insets, frame: sizes } }) },
};
/** Those that the app does without when they are missing. */
const OPTIONAL = /^Ex|Performance|Unimodule|LocalStorage|SQLite/i;

function anything<T extends object>(own: T): T {
  return new Proxy(own, {
    get: (known, name) =>
      name in known || name === 'then'
        ? known[name as keyof T]
        : name === 'getConstants'
          ? () => ({})
          : async () => {},
  });
}

function nativeModule(name: string) {
  return modules[name] || !OPTIONAL.test(name) ? anything(modules[name] ?? {}) : null;
}

export class Phone {
  private screen: Drawn[] = [];
  private measured = new Set<unknown>();
  private taps = 0;
  private tell: (target: unknown, event: string, what: object) => void = () => {};

  /** `service` answers in place of the computer that an emulator runs on. */
  constructor(service: string) {
    const entries = new Map<string, () => { runApplication: Call }>();
    const clone = (one: Drawn, props: object = {}, children = one.children): Drawn => ({
      ...one,
      props: { ...one.props, ...props },
      children: [...children],
    });
    const world = vm.createContext({
      console: { ...console, log: () => {} },
      performance,
      setTimeout,
      clearTimeout,
      setInterval,
      clearInterval,
      TextEncoder,
      requestAnimationFrame: (draw: Callback) => setTimeout(draw, 16),
      cancelAnimationFrame: clearTimeout,
      HermesInternal: { hasPromise: () => true },
      RN$Bridgeless: true,
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
      RN$registerCallableModule: (name: string, entry: () => { runApplication: Call }) =>
        entries.set(name, entry),
      __turboModuleProxy: nativeModule,
      nativeModuleProxy: new Proxy({}, { get: (_, name) => nativeModule(String(name)) }),
      expo: expo(service),
      // React hands over each picture as a new tree.
      nativeFabricUIManager: anything({
        createNode: (_tag: number, view: string, _root: number, props: object, target: unknown) =>
          clone({ view, target, props: {}, children: [] }, props),
        cloneNode: clone,
        cloneNodeWithNewProps: clone,
        cloneNodeWithNewChildren: (one: Drawn, children: Drawn[] = []) => clone(one, {}, children),
        cloneNodeWithNewChildrenAndProps: (one: Drawn, children: Drawn[], props: object) =>
          Array.isArray(children) ? clone(one, props, children) : clone(one, children, []),
        appendChild: (one: Drawn, child: Drawn) => one.children.push(child) && one,
        createChildSet: () => [],
        appendChildToSet: (all: Drawn[], one: Drawn) => all.push(one),
        completeRoot: (_root: number, all: Drawn[]) => {
          this.screen = all;
          setTimeout(() => this.measure());
        },
        registerEventHandler: (tell: typeof this.tell) => {
          this.tell = tell;
        },
      }),
    });
    world.global = world;
    const { fileMetadata } = JSON.parse(readFileSync(join(PHONE_OUT, 'metadata.json'), 'utf8'));
    const bundle = join(PHONE_OUT, fileMetadata.android.bundle);
    vm.runInContext(readFileSync(bundle, 'utf8'), world, { filename: bundle });
    entries
      .get('AppRegistry')?.()
      .runApplication(...(['main', { rootTag: 1 }] as never[]));
  }

  /** Lists draw more when they know how much room there is. */
  private measure(): void {
    for (const { target, view, props } of this.drawn()) {
      if (!props.onLayout || this.measured.has(target)) continue;
      this.measured.add(target);
      const height = view === 'RCTScrollView' ? 780 : 100;
      this.tell(target, 'topLayout', { layout: { x: 0, y: 0, width: 360, height } });
    }
  }

  private drawn(from = this.screen): Drawn[] {
    return from.flatMap((one) => [one, ...this.drawn(one.children)]);
  }

  /** The topmost that says this. */
  private async find(words: string | RegExp, view?: string): Promise<unknown> {
    const textOf = ({ props, children }: Drawn): string =>
      `${props.text ?? ''}${children.map(textOf).join('')}`;
    const says = ({ props, ...one }: Drawn) =>
      [props.accessibilityLabel, props.placeholder, one.view === 'RCTText' && textOf({ props, ...one })].some(
        (text) => typeof text === 'string' && (words instanceof RegExp ? words.test(text) : words === text),
      );
    for (const end = Date.now() + PATIENCE; Date.now() < end; ) {
      const found = this.drawn().findLast((one) => (!view || one.view === view) && says(one));
      if (found) return found.target;
      await new Promise((done) => setTimeout(done, 20));
    }
    const seen = this.drawn().filter((one) => one.view === 'RCTText');
    throw new Error(`There is no ${words} among: ${seen.map(textOf).join(' | ')}`);
  }

  async see(words: string | RegExp): Promise<void> {
    await this.find(words);
  }

  async tap(words: string | RegExp): Promise<void> {
    const target = await this.find(words);
    // Where nothing is laid out, each tap gets a place of its own: none is a hasty second one.
    this.taps += 1;
    const touch = { identifier: 0, pageX: 5, pageY: 100 * this.taps, timestamp: Date.now() };
    this.tell(target, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    this.tell(target, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
  }

  /** Puts packs of a product that is on the screen into the cart. */
  async add(product: string, packs = 1): Promise<void> {
    await this.tap(`Add ${product}`);
    for (let pack = 1; pack < packs; pack++) await this.tap(`One more ${product}`);
  }

  async type(field: string, text: string): Promise<void> {
    this.tell(await this.find(field, 'AndroidTextInput'), 'topChange', { text, eventCount: 1 });
  }
}

/** What Expo's packages find on a phone. Only the network does more than nothing. */
function expo(service: string): object {
  class Shared {
    constructor() {
      // biome-ignore lint/correctness/noConstructorReturn: whatever else is asked of it does nothing
      return anything(this);
    }
  }
  class NativeResponse extends Shared {
    answer?: Response;
    get status() {
      return this.answer?.status;
    }
    get _rawHeaders() {
      return [...(this.answer?.headers ?? [])];
    }
    text() {
      return this.answer?.text();
    }
  }
  class NativeRequest extends Shared {
    response: NativeResponse;
    constructor(response: NativeResponse) {
      super();
      this.response = response;
    }
    async start(url: string, request: RequestInit, body: BodyInit) {
      this.response.answer = await fetch(url.replace('http://10.0.2.2:8080', service), { ...request, body });
    }
  }
  const found: Record<string, object> = {
    ExpoFetchModule: { NativeRequest, NativeResponse },
    FileSystem: { FileSystemFile: class extends Shared {}, FileSystemDirectory: class extends Shared {} },
    ExpoVideo: { VideoPlayer: class extends Shared {} },
    ExpoFontLoader: { getLoadedFonts: () => [] },
  };
  return {
    EventEmitter: Shared,
    SharedObject: Shared,
    SharedRef: Shared,
    modules: new Proxy(
      {},
      {
        get: (_, name) =>
          /Observe|Updates|ExpoGo|Logger|Metrics/.test(String(name))
            ? undefined
            : anything(found[String(name)] ?? {}),
      },
    ),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  };
}
