import { expect, test } from 'vitest';
import { namesWithRoom } from './mapNames';

test('names on a map cover neither each other nor the pin', () => {
  const view = { latitude: 28, longitude: 77, span: 0.01 };
  const named = (name: string, north: number, east: number, isUnderPin = false) => ({
    name,
    point: { latitude: 28 + north, longitude: 77 + east },
    outline: [],
    isUnderPin,
  });
  const societies = [
    named('Neem Grove', 0.004, 0),
    named('Beside it', 0.0041, 0.0005),
    named('Far from it', 0.004, 0.003),
    named('Behind the pin', 0.001, 0),
    named('Holds the pin', -0.004, 0, true),
  ];
  const shown = [...namesWithRoom(societies, view, 500)].map(({ name }) => name);
  expect(shown).toEqual(['Neem Grove', 'Far from it']);
});
