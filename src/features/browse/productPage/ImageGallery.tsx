// The pictures and films of a product in full, to look at closely.
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { VideoWrapper } from '@/components/media/VideoWrapper';
import { ZoomView } from '@/components/media/ZoomView';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { IMG_TAVESCO_URL } from '@/core/config/AppUrls';
import { FILM_PLACEHOLDER } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { screenHeight, screenWidth } from '@/core/look/sizes';
import type { ScreenProps } from '@/core/navigation';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import { SnappingRow } from '@/platform/SnappingRow';
import { FILM, pageAt } from './media';

/**
 * Keeps two rows in step through `current`. A swipe in the large row is turned into a page number,
 * which marks a tile and moves the strip; a tap on a tile marks it and moves the large row.
 * `current` also tells films and zoomable pictures whether they are the one in view.
 */
export function ImageGallery({ route, navigation }: ScreenProps<'ImageGallery'>) {
  // Without an index the gallery opens at the first item. `start` has to reach the large row, the
  // strip and `current` alike, or they would disagree on the first drawing.
  const { items, index: start = 0, header } = route.params;
  const row = useRef<ScrollView>(null);
  const strip = useRef<ScrollView>(null);
  const [current, setCurrent] = useState(start);
  // While a picture is enlarged the row does not scroll, so a drag over it does not turn the page.
  const [isZoomed, setZoomed] = useState(false);
  // A first guess, used until the layout reports the real height of the main area.
  const [height, setHeight] = useState(screenHeight - 210);

  // Moves the mark and the strip but not the large row, so it can be called from that row's own
  // scrolling without disturbing the swipe.
  const show = (page: number) => {
    setCurrent(page);
    strip.current?.scrollTo({ x: stripOffset(page), animated: false });
  };
  return (
    <View style={styles.screen}>
      <CommonHeader navigation={navigation} screenName={header} changeStyle />
      <View style={styles.main} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <SnappingRow
          ref={row}
          step={screenWidth}
          stops={items.length}
          start={start}
          scrollEnabled={!isZoomed}
          onHold={() => {}}
          onScroll={({ nativeEvent }) => {
            const page = pageAt(nativeEvent.contentOffset.x, screenWidth, items.length);
            // Scroll events come many times during one swipe; only a change of page sets the state
            // and moves the strip.
            if (page !== current) show(page);
          }}
        >
          {items.map(({ type, link }, index) =>
            type === FILM ? (
              <View key={link} style={[styles.page, { height }]}>
                <VideoWrapper
                  videoUri={IMG_TAVESCO_URL + link}
                  imgUrl={FILM_PLACEHOLDER}
                  repeat
                  isVisible={index === current}
                  isInFocus
                  style={styles.film}
                />
              </View>
            ) : (
              <ZoomView
                key={link}
                isInFront={index === current}
                onZoom={setZoomed}
                style={[styles.page, { height }]}
              >
                <Picture
                  source={IMG_TAVESCO_URL + link}
                  label={`${header ?? ''} ${index + 1}`.trim()}
                  fit="contain"
                  placeholder={false}
                  style={styles.picture}
                />
              </ZoomView>
            ),
          )}
        </SnappingRow>
      </View>
      <View style={styles.strip}>
        <ScrollView
          ref={strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentOffset={{ x: stripOffset(start), y: 0 }}
          contentContainerStyle={styles.tiles}
        >
          {items.map(({ type, link }, index) => (
            <Touchable
              key={link}
              onPress={() => {
                // Marks the tile at once, without waiting for the large row to report its scroll.
                show(index);
                // Pages are exactly one screen wide, so item 2 on a screen 390 wide begins at 780.
                // This must agree with `step`.
                row.current?.scrollTo({ x: index * screenWidth, animated: false });
              }}
              accessibilityLabel={`${type === FILM ? 'Film' : 'Picture'} ${index + 1}`}
              aria-pressed={index === current}
              style={[styles.tile, index === current && styles.currentTile]}
            >
              {type === FILM ? (
                <Icon name="playFilled" size={24} color={Colors.frogGreen} />
              ) : (
                <Picture source={IMG_TAVESCO_URL + link} fit="contain" style={styles.small} />
              )}
            </Touchable>
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

/**
 * The tile size, gap and indent feed both the styles and `stripOffset`, so the strip stays centred
 * when they change. On a screen 390 wide, tile 3 gives 30 + 3 * 82 + 35 - 195 = 116, while tile 0
 * gives -130, which is raised to 0.
 */
const TILE = 70;
const GAP = 12;
const INDENT = 30;

/** Brings a tile to the middle. */
const stripOffset = (index: number) =>
  Math.max(0, INDENT + index * (TILE + GAP) + TILE / 2 - screenWidth / 2);

/**
 * The main area takes the height the strip of 110 leaves. Small pictures are 68 wide, because the
 * border takes 1 from each side of the 70.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  main: { flex: 1 },
  page: { width: screenWidth },
  film: { flex: 1, marginHorizontal: 16 },
  picture: { alignSelf: 'center', width: screenWidth - 32, height: screenWidth - 32, borderRadius: 10 },
  strip: { height: 110, borderTopWidth: 1, borderColor: Colors.whiteSeven },
  tiles: { alignItems: 'center', gap: GAP, paddingHorizontal: INDENT },
  tile: {
    width: TILE,
    height: TILE,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.grey13,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.whiteSeven,
  },
  currentTile: { borderColor: Colors.frogGreen },
  small: { width: TILE - 2, height: TILE - 2 },
});
