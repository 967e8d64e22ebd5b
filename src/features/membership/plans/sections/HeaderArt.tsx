/*
 * Shows the section's picture across the whole screen width at the given height. If the section
 * asks for an animation and `useAnimation` has one, it is laid over the picture in the same size;
 * otherwise the picture stands alone.
 */
import { View } from 'react-native';
import { MEMBERSHIP_URL } from '@/core/config/LaterUrls';
import { useAnimation } from '@/core/look/animations';
import { screenWidth } from '@/core/look/sizes';
import type { componentIDs } from '@/core/records/membership';
import { Lottie } from '@/platform/Lottie';
import { Picture } from '@/platform/Picture';
import type { SectionOf } from '../MembershipVisit';

interface HeaderArtProps {
  section: SectionOf<typeof componentIDs.HEADER_COMPONENT>;
  height: number;
}

/**
 * Takes the animation out of the flow; it would otherwise be placed below the picture.
 */
const OVER_ALL = { position: 'absolute', top: 0, left: 0 } as const;

export function HeaderArt({ section, height }: HeaderArtProps) {
  const animation = useAnimation('membershipImgLottie');
  const size = { width: screenWidth, height };
  return (
    <View style={size}>
      <Picture source={MEMBERSHIP_URL + section.background_img} style={size} />
      {section.is_lottie && animation && <Lottie source={animation} style={{ ...OVER_ALL, ...size }} />}
    </View>
  );
}
