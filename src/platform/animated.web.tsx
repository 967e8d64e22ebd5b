// React Native's `Animated` is a tenth of the first page's code in a browser, and draws a view anew for each frame.
// This does what the app needs of it, and writes to the page's elements themselves.
import { type ComponentProps, type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View as PlainView } from 'react-native';

export { ScrollView } from 'react-native';

import type { Timing } from './animated';
import { wantsLessMotion } from './lessMotion';

interface Range {
  inputRange: number[];
  outputRange: number[] | string[];
}

export class Value {
  private readonly listeners = new Map<string, (state: { value: number }) => void>();
  private lastId = 0;
  /** Ends the motion that is under way. */
  halt = () => {};
  private value: number;

  constructor(value: number) {
    this.value = value;
  }

  now(): number {
    return this.value;
  }

  setValue(value: number): void {
    this.halt();
    this.moveTo(value);
  }

  moveTo(value: number): void {
    this.value = value;
    for (const listener of [...this.listeners.values()]) listener({ value });
  }

  addListener(listener: (state: { value: number }) => void): string {
    const id = String(++this.lastId);
    this.listeners.set(id, listener);
    return id;
  }

  removeListener(id: string): void {
    this.listeners.delete(id);
  }

  interpolate(range: Range): Reckoned {
    return new Reckoned(this, range);
  }
}

/** Follows a value along a range of numbers, or of texts like "90deg". */
class Reckoned {
  readonly source: Value;
  private readonly range: Range;

  constructor(source: Value, range: Range) {
    this.source = source;
    this.range = range;
  }

  now(): number | string {
    const { inputRange, outputRange } = this.range;
    const value = this.source.now();
    const next = inputRange.findIndex((mark, i) => i > 0 && value <= mark);
    const to = next < 0 ? inputRange.length - 1 : next;
    const [start = 0, end = 0] = inputRange.slice(to - 1);
    const [from = 0, until = 0] = outputRange.slice(to - 1).map((mark) => Number.parseFloat(String(mark)));
    const reached = from + ((until - from) * (value - start)) / (end - start);
    const [unit] = /[a-z%]*$/.exec(String(outputRange[0])) ?? [];
    return unit ? reached + unit : reached;
  }
}

/** Slow at both ends. */
const smooth = (part: number) => (part < 0.5 ? 2 * part * part : 1 - 2 * (1 - part) * (1 - part));

export function timing(value: Value, { toValue, easing = smooth, onlyFades, ...config }: Timing) {
  const duration = onlyFades || !wantsLessMotion() ? config.duration : 1;
  let halt = () => {};
  return {
    start(then?: (end: { finished: boolean }) => void) {
      value.halt();
      const from = value.now();
      const begin = performance.now();
      const end = (finished: boolean) => {
        cancelAnimationFrame(frame);
        halt = () => {};
        value.halt = halt;
        then?.({ finished });
      };
      const step = () => {
        const part = Math.min(1, (performance.now() - begin) / duration);
        value.moveTo(from + (toValue - from) * easing(part));
        if (part < 1) frame = requestAnimationFrame(step);
        else end(true);
      };
      let frame = requestAnimationFrame(step);
      halt = () => end(false);
      value.halt = halt;
    },
    stop: () => halt(),
  };
}

interface ScrollEvent {
  nativeEvent: { contentOffset: { x: number; y: number } };
}

export function followRow(offset: Value) {
  return ({ nativeEvent }: ScrollEvent) => offset.setValue(nativeEvent.contentOffset.x);
}

export function followPage(offset: Value) {
  return ({ nativeEvent }: ScrollEvent) => offset.setValue(nativeEvent.contentOffset.y);
}

interface Style {
  opacity?: unknown;
  transform?: Record<string, unknown>[];
}

type ViewProps = Omit<ComponentProps<typeof PlainView>, 'style'> & { style?: unknown; ref?: Ref<PlainView> };

export function View({ style, ref, ...rest }: ViewProps) {
  const element = useRef<PlainView>(null);
  useImperativeHandle(ref, () => element.current as PlainView);
  const styles = [style].flat(5).filter(Boolean) as Style[];

  useLayoutEffect(() => {
    const { style: written } = element.current as unknown as HTMLElement;
    const stops = styles.flatMap((part) =>
      sourcesOf(part).map((source) => {
        const id = source.addListener(() => write(atPresent(part), written));
        return () => source.removeListener(id);
      }),
    );
    return () => {
      for (const stop of stops) stop();
    };
  });
  return <PlainView ref={element} style={styles.map(atPresent) as object[]} {...rest} />;
}

function sourcesOf({ opacity, transform }: Style): Value[] {
  const parts = [opacity, ...(transform ?? []).flatMap((one) => Object.values(one))];
  return [...new Set(parts.flatMap((part) => (isMoving(part) ? sourceOf(part) : [])))];
}

const isMoving = (part: unknown) => part instanceof Value || part instanceof Reckoned;
const sourceOf = (part: Value | Reckoned) => (part instanceof Value ? part : part.source);
const presentOf = (part: unknown) => (isMoving(part) ? part.now() : part);

/** A style that doesn't move stays the same object: such ones have a class of their own in the page. */
function atPresent(style: Style): Style {
  if (sourcesOf(style).length === 0) return style;
  const present = { ...style };
  if (style.opacity !== undefined) present.opacity = presentOf(style.opacity);
  if (style.transform) {
    present.transform = style.transform.map((one) =>
      Object.fromEntries(Object.entries(one).map(([name, part]) => [name, presentOf(part)])),
    );
  }
  return present;
}

function write({ opacity, transform }: Style, written: CSSStyleDeclaration): void {
  if (opacity !== undefined) written.opacity = String(opacity);
  if (!transform) return;
  const functions = transform.flatMap((one) => Object.entries(one));
  written.transform = functions
    .map(
      ([name, part]) => `${name}(${part}${typeof part === 'number' && /^translate/.test(name) ? 'px' : ''})`,
    )
    .join(' ');
}
