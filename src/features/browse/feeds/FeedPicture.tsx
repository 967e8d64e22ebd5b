/*
 * Puts a picture as wide as the screen and the signs of the bar into one View, so that they scroll
 * together.
 */
import { StyleSheet, View } from 'react-native';
import { BarSigns } from '@/components/pages/BarOverPicture';
import { screenWidth } from '@/core/look/sizes';
import type { IconName } from '@/platform/IconPaths';
import { WholePicture } from '../shared/WholePicture';

/**
 * Made once, outside the component: BarSigns gets the same array at each render.
 */
const SIGNS: IconName[] = ['back', 'search'];

/** Heads a feed, below its bar. */
export function FeedPicture({ source }: { source: string }) {
  return (
    <View>
      <WholePicture source={source} usualRatio={1.8} style={styles.picture} />
      <BarSigns names={SIGNS} />
    </View>
  );
}

const styles = StyleSheet.create({ picture: { width: screenWidth } });
