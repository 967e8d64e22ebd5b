// A page of the web inside a screen, with a wheel while it loads and another try when it can't be had.
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { WebPage } from '@/platform/WebPage';
import { TryAgain } from './TryAgain';

interface LoadedPageProps {
  /** A web address; the caller has made sure of that. */
  address: string;
  /** What a screen reader calls it. */
  label: string;
}

export function LoadedPage({ address, label }: LoadedPageProps) {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  if (state === 'failed') {
    return <TryAgain message="This page can't be opened just now." onPress={() => setState('loading')} />;
  }
  return (
    <View style={styles.place}>
      <WebPage
        address={address}
        label={label}
        onLoading={(isLoading) => !isLoading && setState((now) => (now === 'failed' ? now : 'ready'))}
        onError={() => setState('failed')}
      />
      {state === 'loading' && (
        <ActivityIndicator
          accessibilityLabel="Loading"
          size="large"
          color={Colors.frogGreen}
          style={StyleSheet.absoluteFill}
          pointerEvents="none"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ place: { flex: 1 } });
