import { AppState, type AppStateStatus } from 'react-native';
import { expect, test, vi } from 'vitest';
import { watchAppState } from './appState';

test.each<[string, AppStateStatus, AppStateStatus[], string[]]>([
  ['another app', 'active', ['inactive', 'background', 'inactive', 'active'], ['background', 'active']],
  ['a glance at the notifications', 'active', ['inactive', 'active'], []],
  ['a start behind another app', 'background', ['inactive', 'active'], ['active']],
])('what counts as leaving and coming back: %s', (_, first, states, told) => {
  vi.spyOn(AppState, 'currentState', 'get').mockReturnValue(first);
  const listen = vi.spyOn(AppState, 'addEventListener');
  const heard: string[] = [];
  watchAppState((state) => heard.push(state));
  for (const state of states) listen.mock.lastCall?.[1](state);
  expect(heard).toEqual(told);
});
