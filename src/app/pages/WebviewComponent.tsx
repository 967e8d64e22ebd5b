// Any page of the web, inside the app.
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { EmptyState } from '@/components/EmptyState';
import { Touchable } from '@/components/Touchable';
import { TryAgain } from '@/components/TryAgain';
import { Colors } from '@/core/Colors';
import { goBack, type ScreenProps } from '@/core/navigation';
import { Icon } from '@/platform/Icon';
import { mayOpen } from '@/platform/schemes';
import { WebPage } from '@/platform/WebPage';
import magnifier from '@/res/images/magnifier.webp';

export function WebviewComponent({ route }: ScreenProps<'WebviewComponent'>) {
  const link = route.params?.youtubeLink ?? '';
  // A link from outside may name anything, also a file on the phone.
  const address = mayOpen(link) ? link : undefined;
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');

  return (
    <View style={styles.screen}>
      <Touchable accessibilityLabel="Back" hitSlop={12} onPress={goBack} style={styles.back}>
        <Icon name="back" size={18} />
      </Touchable>
      {address && state !== 'failed' && (
        <WebPage
          address={address}
          label="Web page"
          onLoading={(isLoading) => !isLoading && setState((now) => (now === 'failed' ? now : 'ready'))}
          onError={() => setState('failed')}
        />
      )}
      {address && state === 'loading' && (
        <ActivityIndicator
          accessibilityLabel="Loading"
          size="large"
          color={Colors.frogGreen}
          style={StyleSheet.absoluteFill}
          pointerEvents="none"
        />
      )}
      {!address && <EmptyState picture={magnifier} title="This page can't be opened." />}
      {state === 'failed' && (
        <TryAgain message="This page can't be opened just now." onPress={() => setState('loading')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  back: {
    position: 'absolute',
    top: 16,
    left: 16,
    zIndex: 1,
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
  },
});
