import { View } from 'react-native';
import { BarSigns } from '@/components/pages/BarOverPicture';
import { screenWidth } from '@/core/look/sizes';
import type { IconName } from '@/platform/IconPaths';
import { Picture } from '@/platform/Picture';
import { useAspectRatio } from '../useAspectRatio';

/** Of most such pictures, until this one tells. */
const USUAL_RATIO = 1.8;
const SIGNS: IconName[] = ['back', 'search'];

/** Heads a feed, below its bar. */
export function FeedPicture({ source }: { source: string }) {
  const aspectRatio = useAspectRatio(source, USUAL_RATIO);
  return (
    <View>
      <Picture source={source} fit="contain" style={{ width: screenWidth, aspectRatio }} />
      <BarSigns names={SIGNS} />
    </View>
  );
}
