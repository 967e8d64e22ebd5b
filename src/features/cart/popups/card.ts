import { Colors } from '@/core/look/Colors';
import { screenWidth } from '@/core/look/sizes';

/** The ground of a popup, in the middle of the screen. */
export const popupCard = {
  alignSelf: 'center',
  width: screenWidth * 0.9,
  borderRadius: 20,
  backgroundColor: Colors.white,
} as const;
