import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteName, ScreenProps } from '@/core/navigation';

const SHIELD_MS = 300;
let isFirst = true;

/**
 * Lies over a screen for a moment when it comes to the front: the second tap of somebody in a hurry was meant for what
 * stood there before. The first screen of all has nothing before it.
 */
export function TapShield({ navigation }: Pick<ScreenProps<RouteName>, 'navigation'>) {
  const [isUp, setUp] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const stop = navigation.addListener('focus', () => {
      if (!isFirst) {
        setUp(true);
        clearTimeout(timer);
        timer = setTimeout(setUp, SHIELD_MS, false);
      }
      isFirst = false;
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [navigation]);

  return isUp && <View aria-hidden onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill} />;
}
