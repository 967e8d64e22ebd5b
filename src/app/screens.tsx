// Draws a route's screen as soon as its code is there. Code that was fetched before draws at once.
import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNoHastyTap } from '@/components/overlays';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { TryAgain } from '@/components/pages/TryAgain';
import { useNetworkReturn } from '@/components/pages/useNetworkReturn';
import { Colors } from '@/core/look/Colors';
import type { Route, RouteName, ScreenProps } from '@/core/navigation';
import { whenIdle } from '@/platform/idle';
import { neededCode } from '@/platform/newBuild';
import { routeTable } from './routeTable';

type AnyScreen = ComponentType<ScreenProps<RouteName>>;

const loaded = new Map<RouteName, AnyScreen>();

export async function load(name: RouteName): Promise<void> {
  const route = routeTable[name] as Route<RouteName>;
  if (!loaded.has(name)) loaded.set(name, await route.load());
}

/** Fetches the code of screens that the customer will probably open, one after another. */
export async function loadAhead(names: readonly RouteName[]): Promise<void> {
  for (const name of names) {
    await whenIdle();
    await load(name).catch(() => {});
  }
}

/** The component behind every route. */
export function Screen(props: ScreenProps<RouteName>) {
  const { name } = props.route;
  const [state, setState] = useState<'loading' | 'failed' | 'ready'>(loaded.has(name) ? 'ready' : 'loading');

  useEffect(() => {
    if (state !== 'loading') return;
    let gone = false;
    neededCode(load(name)).then(
      () => !gone && setState('ready'),
      () => !gone && setState('failed'),
    );
    return () => {
      gone = true;
    };
  }, [name, state]);

  const { next } = routeTable[name] as Route<RouteName>;
  useEffect(() => {
    if (state === 'ready' && next) loadAhead([next]);
  }, [state, next]);

  useNetworkReturn(() => {
    if (state === 'failed') setState('loading');
  });

  const Loaded = loaded.get(name);
  useNoHastyTap(Loaded !== undefined);
  if (Loaded) {
    return (
      // Home colours itself: the splash shows through while it sends a guest to the login.
      <View style={[styles.page, name === 'Home' && styles.clear]}>
        <Loaded {...props} />
      </View>
    );
  }
  const canGoBack = props.navigation.canGoBack();
  // Before the first screen, the splash still shows.
  if (state === 'loading' && !canGoBack) return null;
  return (
    <View style={styles.page}>
      {canGoBack && <CommonHeader navigation={props.navigation} changeStyle />}
      {state === 'failed' && (
        <TryAgain message="This page couldn't be loaded." onPress={() => setState('loading')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  clear: { backgroundColor: 'transparent' },
});
