/*
 * Draws the savings card: the total on a picture or a plain colour, and a row of tiles that hangs
 * over its lower edge. The sizes derive from the screen's width and are worked out once, when the
 * module loads. The tiles are positioned absolutely and take no room of their own, so the card
 * adds a margin for the part that hangs out.
 */
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { SAVING_IMG } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { FontSize, text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import type { SavingList } from '@/core/records/wallet';
import { Picture } from '@/platform/Picture';

/**
 * Leaves 16 on either side. A screen 375 wide gives a card of 343 by 160.
 */
export const CARD_WIDTH = screenWidth - 32;
export const CARD_HEIGHT = CARD_WIDTH / 2.14375;
/**
 * On that card a tile is about 62 wide. Five tiles with four gaps of 6 take 334 and fit into 343;
 * a sixth would stick out.
 */
const TILE_WIDTH = CARD_WIDTH / 5.532;
/**
 * With 63 of it below the card, 21 remain on it.
 */
const TILE_HEIGHT = 84;
/** So far the tiles hang out of the card. */
const OVERHANG = 63;

interface SavingViewProps {
  /**
   * The rows are not read here, so a list of orders and one of months will both do.
   */
  list: SavingList<unknown>;
  background?: string;
}

/** What was saved altogether, and by what. */
export function SavingView({ list, background }: SavingViewProps) {
  const { total_saving, save_text, saving_tiles: tiles = [] } = list;
  // With tiles the card pads its bottom by those 21, which centres the total in the part they
  // leave free; without tiles neither margin nor padding is added. A tile's value longer than five
  // characters gets smaller type: "₹1234" keeps its size, "₹12345" doesn't.
  return (
    <View style={[styles.card, tiles.length > 0 && styles.withTiles]}>
      {background ? <Picture source={SAVING_IMG + background} style={styles.ground} /> : null}
      <View style={styles.sum}>
        <NoScaleText value={total_saving} style={styles.total} />
        <NoScaleText value={save_text} style={styles.caption} />
      </View>
      <View style={styles.tiles}>
        {tiles.map(({ id, text, value, img }, index) => (
          <View key={id ?? index} style={styles.tile}>
            {img ? <Picture source={SAVING_IMG + img} placeholder={false} style={styles.icon} /> : null}
            <NoScaleText value={text} numberOfLines={2} style={styles.text} />
            <NoScaleText value={value} style={[styles.value, value && value.length > 5 && styles.long]} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: CARD_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.lightgreen5,
  },
  withTiles: { marginBottom: OVERHANG, paddingBottom: TILE_HEIGHT - OVERHANG },
  ground: { ...StyleSheet.absoluteFill, borderRadius: 8 },
  sum: {
    width: '62%',
    alignItems: 'center',
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  total: { ...text('bold', 32, Colors.cadmiumGreen), lineHeight: 38 },
  caption: text('regular', 'regular', Colors.greyishBrownFour),
  tiles: { position: 'absolute', bottom: -OVERHANG, flexDirection: 'row', gap: 6 },
  tile: {
    width: TILE_WIDTH,
    height: TILE_HEIGHT,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: Colors.white,
    boxShadow: `0 1px 6px ${Colors.shadowColor}`,
  },
  icon: { width: 20, height: 20 },
  text: { ...text('regular', 'xSmall', Colors.greyishBrownFive), lineHeight: 12, textAlign: 'center' },
  value: text('bold', 'regular'),
  long: { fontSize: FontSize.small + 1 },
});
