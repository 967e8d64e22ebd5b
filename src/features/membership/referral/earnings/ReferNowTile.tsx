/*
 * Draws a tappable tile that invites the customer to refer again, in two sizes. With isAlone it
 * takes the width its parent gives and the large picture; otherwise it gets a fixed width, so that
 * a neighbour fits beside it, and the small picture. The tile holds no state: what a tap does is
 * up to the caller's onPress.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { REFER_AND_EARN } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import type { NextOrderEarningsInfo } from '@/core/records/referral';
import { Icon } from '@/platform/Icon';

interface ReferNowTileProps {
  /**
   * The record's field may be missing, so the caller has to check for it before drawing the tile.
   */
  tile: NonNullable<NextOrderEarningsInfo['next_order_refer_now_tile']>;
  /** Nothing stands beside it: it is as wide as its place. */
  isAlone?: boolean;
  onPress: () => void;
}

/** The picture lies over the edge between its two halves. */
export function ReferNowTile({ tile, isAlone, onPress }: ReferNowTileProps) {
  // Order matters: the ground comes first and is taken out of the layout, so the picture that
  // follows is painted over it.
  return (
    <Touchable onPress={onPress} style={[styles.tile, !isAlone && styles.beside]}>
      <View style={styles.ground} />
      <Drawing source={REFER_AND_EARN + tile.image} style={isAlone ? styles.large : styles.small} />
      <NoScaleText value={tile.description} style={styles.text} />
      <View style={styles.arrow}>
        <Icon name="forward" size={16} color={Colors.white} />
      </View>
    </Touchable>
  );
}

/**
 * On a screen 360 wide, a tile with a neighbour is (360 - 60) / 2 = 150 wide, or 174 with its
 * margins. The ground's height is a share of the tile's: with a description of two lines the large
 * tile is 16 + 122 + 10 + 36 + 10 + 28 + 16 = 238 high, so the green ends near 86, within the
 * picture that spans 16 to 138.
 */
const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    paddingTop: 16,
    paddingBottom: 16,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  beside: { width: (screenWidth - 60) / 2, marginHorizontal: 12, justifyContent: 'center' },
  ground: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: '36%',
    backgroundColor: Colors.cadmiumGreen,
  },
  large: { width: 162, height: 122 },
  small: { width: 116, height: 88 },
  text: {
    marginVertical: 10,
    paddingHorizontal: 10,
    textAlign: 'center',
    ...text('bold', 'regular', Colors.cadmiumGreen),
    lineHeight: 18,
  },
  arrow: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.cadmiumGreen,
  },
});
