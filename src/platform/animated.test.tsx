import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { draw } from '@/testing/draw';
import { followPage, timing, Value, View } from './animated.web';
import { wantsLessMotion } from './lessMotion';

vi.mock('./lessMotion', () => ({ wantsLessMotion: vi.fn(() => false) }));

test('an element follows its values without being drawn again', async () => {
  const way = new Value(0);
  const page = await draw(
    <View
      testID="ball"
      style={[
        { width: 9 },
        [{ opacity: way }],
        {
          transform: [
            { translateX: way.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 100, 40] }) },
            { rotate: way.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '90deg'] }) },
          ],
        },
      ]}
    />,
  );
  const { style } = page.querySelector<HTMLElement>('[data-testid=ball]')!;
  const seen = () => [style.opacity, style.transform];
  expect(seen()).toEqual(['0', 'translateX(0px) rotate(0deg)']);
  way.setValue(0.5);
  expect(seen()).toEqual(['0.5', 'translateX(100px) rotate(45deg)']);
  way.setValue(1);
  expect(seen()).toEqual(['1', 'translateX(40px) rotate(90deg)']);
});

test('a motion tells whether it reached its end; a new one takes the value over', async () => {
  const place = new Value(0);
  const ends: boolean[] = [];
  const move = (toValue: number) =>
    new Promise<void>((done) =>
      timing(place, { toValue, duration: 30 }).start(({ finished }) => {
        ends.push(finished);
        done();
      }),
    );
  await act(async () => {
    await Promise.all([move(1), move(-1)]);
  });
  expect(ends).toEqual([false, true]);
  expect(place.now()).toBe(-1);
});

test('whoever wants less motion sees its end, and fades as ever', async () => {
  vi.mocked(wantsLessMotion).mockReturnValue(true);
  const [place, veil] = [new Value(0), new Value(0)];
  timing(veil, { toValue: 1, duration: 60_000, onlyFades: true }).start();
  await new Promise<void>((done) => timing(place, { toValue: 1, duration: 60_000 }).start(() => done()));
  expect(place.now()).toBe(1);
  expect(veil.now()).toBeLessThan(1);
  veil.halt();
});

test('a value follows a page down', () => {
  const way = new Value(0);
  followPage(way)({ nativeEvent: { contentOffset: { x: 3, y: 120 } } });
  expect(way.now()).toBe(120);
});
