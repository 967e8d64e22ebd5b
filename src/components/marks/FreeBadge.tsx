import { StyleSheet } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { NoScaleText } from '../texts/NoScaleText';

/** Over the upper left corner of what a member gets for nothing. */
export function FreeBadge({ isGrey }: { isGrey?: boolean }) {
  return <NoScaleText value="FREE" style={[styles.badge, isGrey && styles.grey]} />;
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderBottomRightRadius: 10,
    overflow: 'hidden',
    ...text('bold', 'small', Colors.white),
    lineHeight: 15,
    backgroundColor: Colors.violet1,
  },
  grey: { backgroundColor: Colors.greyBlack },
});
