// Films from the farms, one after the other and with sound, and a strip to choose from.
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { IMG_STATIC } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { screenWidth } from '@/core/look/sizes';
import type { UspPage, UspVideo } from '@/core/records/feed';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import { useAppSelector } from '@/store';
import { Film } from './Film';

interface FilmsProps {
  story: UspPage;
  films: UspVideo[];
  /** The customer has come far enough down the page. */
  isNear: boolean;
}

export function Films({ story, films, isNear }: FilmsProps) {
  const isFocused = useIsFocused();
  const isOnline = useAppSelector(({ localReducer }) => localReducer.isInternetRechable);
  const [current, setCurrent] = useState(0);
  /** A film was so slow that the pictures have to do. */
  const [isTooSlow, setTooSlow] = useState(false);
  const { video_header_image, video_bg_color } = story;
  return (
    <View style={[styles.block, { backgroundColor: video_bg_color }]}>
      {video_header_image ? (
        <Picture source={IMG_STATIC + video_header_image} placeholder={false} style={styles.heading} />
      ) : null}
      <Film
        film={films[current]!}
        isPlaying={isNear && isFocused}
        isPicture={isTooSlow || !isOnline}
        repeat={films.length === 1}
        onSlow={() => setTooSlow(true)}
        onEnd={() => setCurrent((current + 1) % films.length)}
      />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={styles.strip}
      >
        {films.map(({ small_thumbnail, title }, index) => (
          <Touchable
            key={index}
            disabled={index === current}
            accessibilityLabel={`Film ${index + 1}: ${title ?? ''}`}
            onPress={() => setCurrent(index)}
            style={[styles.thumbnail, index === current && styles.current]}
          >
            <Picture source={IMG_STATIC + small_thumbnail} style={StyleSheet.absoluteFill} />
            {index !== current && (
              <View style={styles.cover}>
                <Icon name="playFilled" size={24} color={Colors.white} />
              </View>
            )}
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

const THUMBNAIL = (screenWidth - 85) / 3;

const styles = StyleSheet.create({
  block: { width: screenWidth - 32, marginTop: 20, paddingTop: 10, borderRadius: 16, alignItems: 'center' },
  heading: { width: screenWidth - 112, height: (screenWidth - 112) / 4.8 },
  row: { alignSelf: 'stretch' },
  strip: { gap: 13, paddingHorizontal: 16, paddingBottom: 16 },
  thumbnail: { width: THUMBNAIL, height: THUMBNAIL / 1.117, borderRadius: 16, overflow: 'hidden' },
  current: { borderWidth: 3, borderColor: Colors.frogGreen },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
