/*
 * Draws a picture as wide as the screen, with two signs, at a height that follows from its own
 * proportions once they are known.
 */
import { useEffect, useState } from 'react';
import { Image, View } from 'react-native';
import { screenWidth } from '@/core/sizes';
import type { IconName } from '@/platform/IconPaths';
import { Picture } from '@/platform/Picture';
import { BarSigns } from '../BarOverPicture';

/** Of most such pictures, until this one tells. */
const USUAL_RATIO = 1.8;
const SIGNS: IconName[] = ['back', 'search'];

/** Heads a feed, below its bar. */
export function FeedPicture({ source }: { source: string }) {
  // Width over height: a screen of 360 starts with a picture 200 high, and one measured at 1200 by
  // 400 makes it 120.
  const [ratio, setRatio] = useState(USUAL_RATIO);
  useEffect(() => {
    // A failed measurement leaves the ratio as it was.
    Image.getSize(
      source,
      (width, height) => setRatio(width / height),
      () => {},
    );
  }, [source]);
  return (
    <View>
      <Picture source={source} fit="contain" style={{ width: screenWidth, height: screenWidth / ratio }} />
      <BarSigns names={SIGNS} />
    </View>
  );
}
