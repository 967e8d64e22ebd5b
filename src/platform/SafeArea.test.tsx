import { Dimensions, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { expect, test, vi } from 'vitest';
import { draw } from '@/testing/draw';
import { frame } from './frame.ts';
import { SafeArea } from './SafeArea.tsx';

// A phone with three buttons.
vi.mock('react-native-safe-area-context', async (load) => {
  const real = await load<typeof import('react-native-safe-area-context')>();
  const bars = { top: 24, right: 0, bottom: 48, left: 0 };
  const SafeAreaProvider = ({ children }: { children: React.ReactNode }) => (
    <real.SafeAreaInsetsContext.Provider value={bars}>{children}</real.SafeAreaInsetsContext.Provider>
  );
  return { ...real, SafeAreaProvider, initialWindowMetrics: { insets: bars } };
});

function Screen() {
  const { top, bottom } = useSafeAreaInsets();
  return <Text>{`${top} ${bottom}`}</Text>;
}

test('a screen lies between the bars, and leaves no second room for them', async () => {
  const { children } = await draw(
    <SafeArea>
      <Screen />
    </SafeArea>,
  );
  const parts = [...(children[0]?.children ?? [])] as HTMLElement[];
  expect(parts.map(({ style, textContent }) => style.height || textContent)).toEqual(['24px', '0 0', '48px']);
});

test('sizes derive from what lies between the bars', () => {
  expect(frame.height).toBe(Dimensions.get('window').height - 24 - 48);
});
