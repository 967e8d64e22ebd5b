import {
  createContext,
  type ReactNode,
  type RefObject,
  useCallback,
  useContext,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { navigationRef } from '@/core/navigation';
import { TapCover } from '@/platform/TapCover';
import { topLayer } from './layers';

/** So long nothing that has just come is read, let alone decided; nor is what a closing sheet uncovers. */
const NEW_MS = 700;
/** The screen that the customer goes back to is known: a quick Back, Back counts. */
const KNOWN_MS = 400;
/** A finger doesn't come down twice on the same point. */
const REACH = 30;

/** Without a place: wherever the tap was. */
const CoverLastTap = createContext((_time: number, _place?: Place) => {});

/** The layer that something is drawn on; none for what is on a screen. */
export const OwnLayer = createContext<string | undefined>(undefined);

/** On the phone's screen. */
interface Point {
  x: number;
  y: number;
}

/** A button on the screen. */
type Place = Pick<Element, 'getBoundingClientRect'>;

interface HastyTapsProps {
  /** What lies on top. */
  layer?: string;
  children: ReactNode;
}

/**
 * Hasty fingers tap again, and on a slow line just when the next screen or sheet comes. That tap isn't meant for what
 * stands there now: from the moment when it shows, the place of the last tap takes none for a while.
 */
export function HastyTaps({ layer, children }: HastyTapsProps) {
  const last = useRef<Point>(null);
  const [known] = useState(() => new Set<string | undefined>());
  const lastLayer = useRef<string>(undefined);
  const [spot, setSpot] = useState<Point & { time: number }>();
  const screen = useScreenKey();

  const cover = useCallback((time: number, place?: Place) => {
    if (!last.current || (place && !isIn(last.current, place))) return;
    const next = { ...last.current, time };
    // One tap may close a sheet and go back as well.
    setSpot((now) => (now?.x === next.x && now.y === next.y && now.time > time ? now : next));
  }, []);

  useEffect(() => {
    const isBack = layer === lastLayer.current && known.has(screen);
    cover(isBack ? KNOWN_MS : NEW_MS);
    lastLayer.current = layer;
    known.add(screen);
  }, [layer, screen, known, cover]);

  useEffect(() => {
    if (!spot) return;
    // It may run out just when the next one has come.
    const timer = setTimeout(setSpot, spot.time, (now: typeof spot | undefined) =>
      now === spot ? undefined : now,
    );
    return () => clearTimeout(timer);
  }, [spot]);

  const noteTouch = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    last.current = { x: pageX, y: pageY };
    // No button hears of a touch that is taken here. Lists follow the finger all the same.
    return spot !== undefined && Math.hypot(pageX - spot.x, pageY - spot.y) < REACH;
  };

  return (
    <View onStartShouldSetResponderCapture={noteTouch} style={StyleSheet.absoluteFill}>
      <CoverLastTap value={cover}>{children}</CoverLastTap>
      {spot && <TapCover x={spot.x} y={spot.y} reach={REACH} />}
    </View>
  );
}

/** For what comes later than its screen or sheet: from the moment when it first shows, no hasty tap reaches it. */
export function useNoHastyTap(isShown = true): void {
  const cover = useContext(CoverLastTap);
  const wasShown = useRef(false);
  useEffect(() => {
    if (!isShown || wasShown.current) return;
    wasShown.current = true;
    cover(NEW_MS);
  }, [isShown, cover]);
}

/**
 * For a button: each time that it can be pressed anew, or says something new, no hasty tap reaches it. While it can't be
 * pressed it has no `words`. Taps elsewhere go on, as on the stepper that has changed the price. Returns its `ref`.
 */
export function useNewWords(words: string | undefined): RefObject<View | null> {
  const cover = useContext(CoverLastTap);
  const layer = useContext(OwnLayer);
  const button = useRef<View & Place>(null);
  // Before the words can be seen. Below a sheet they can't be, and no tap reaches them.
  useLayoutEffect(() => {
    if (words !== undefined && button.current && topLayer()?.id === layer) cover(NEW_MS, button.current);
  }, [words, layer, cover]);
  return button;
}

const isIn = (tap: Point, button: Place): boolean => {
  const { x, y, width, height } = button.getBoundingClientRect();
  return tap.x >= x && tap.x <= x + width && tap.y >= y && tap.y <= y + height;
};

function useScreenKey(): string | undefined {
  const [key, setKey] = useState<string>();
  useEffect(() => navigationRef.addListener('state', () => setKey(navigationRef.getCurrentRoute()?.key)), []);
  return key;
}
