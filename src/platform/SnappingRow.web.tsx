// react-native-web has no `snapToInterval`: here the row rests at marks, which stand at every `step`.
import { memo, useLayoutEffect } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';
import type { SnappingRowProps } from './SnappingRow';

export function SnappingRow(props: SnappingRowProps) {
  const { ref, step, stops, start = 0, onHold, children, ...rest } = props;

  // biome-ignore lint/correctness/useExhaustiveDependencies: only before it is first seen
  useLayoutEffect(() => {
    const row = ref.current as unknown as HTMLElement;
    // For the mouse (mouse.web.ts).
    row.dataset.step = String(step);
    // On a page that another one covers, the row has no size yet, and can't be moved before it has.
    const size = new ResizeObserver(() => {
      if (row.clientWidth === 0) return;
      row.scrollLeft = start * step;
      size.disconnect();
    });
    size.observe(row);
    return () => size.disconnect();
  }, []);

  /** What the keyboard is at, if that's in here. A click focuses too, but doesn't make it visible. */
  const focused = () => (ref.current as unknown as HTMLElement).querySelector(':focus-visible');

  // It comes to the middle, and the row stays there.
  const takeKeyboard = () => {
    const button = focused();
    if (!button) return;
    onHold(true);
    const row = ref.current as unknown as HTMLElement;
    const way = middleOf(button) - middleOf(row);
    row.scrollLeft = Math.round((row.scrollLeft + way) / step) * step;
  };
  const hold = () => {
    onHold(true);
    const held = new AbortController();
    const letGo = () => {
      held.abort();
      onHold(focused() !== null);
    };
    // A mouse may leave the row before its button is released.
    for (const end of ['touchend', 'touchcancel', 'mouseup']) {
      window.addEventListener(end, letGo, { signal: held.signal });
    }
  };

  return (
    <ScrollView
      ref={ref}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onPointerDown={hold}
      onFocus={takeKeyboard}
      onBlur={() => onHold(false)}
      style={snapping}
      {...rest}
    >
      {children}
      <Stops step={step} stops={stops} />
    </ScrollView>
  );
}

function middleOf(element: Element): number {
  const { left, width } = element.getBoundingClientRect();
  return left + width / 2;
}

const Stops = memo(function Stops({ step, stops }: Pick<SnappingRowProps, 'step' | 'stops'>) {
  return Array.from({ length: stops }, (_, stop) => (
    <div key={stop} style={{ ...mark, left: stop * step }} />
  ));
});

// Names of CSS, which the types of React Native don't have.
const snapping = { scrollSnapType: 'x mandatory' } as ViewStyle;
const mark = {
  position: 'absolute',
  width: 1,
  height: 1,
  pointerEvents: 'none',
  scrollSnapAlign: 'start',
  scrollSnapStop: 'always',
} as const;
