import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { Colors } from '@/core/look/Colors';

const NONE = { top: 0, right: 0, bottom: 0, left: 0 };

/** Keeps everything in it clear of the phone's two bars, so that no screen has to. */
export function SafeArea({ children }: { children: ReactNode }) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <BetweenBars>{children}</BetweenBars>
    </SafeAreaProvider>
  );
}

function BetweenBars({ children }: { children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <>
      <View style={{ height: top, backgroundColor: Colors.cadmiumGreen }}>
        <StatusBar style="light" />
      </View>
      {/* The navigator would keep clear a second time. */}
      <SafeAreaInsetsContext.Provider value={NONE}>
        <View style={styles.fill}>{children}</View>
      </SafeAreaInsetsContext.Provider>
      <View style={{ height: bottom, backgroundColor: Colors.white }} />
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, overflow: 'hidden' } });
