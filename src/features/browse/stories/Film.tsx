import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { PercentageBar } from '@/components/marks/PercentageBar';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { IMG_STATIC } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import type { UspVideo } from '@/core/records/feed';
import { Gradient } from '@/platform/Gradient';
import { Picture } from '@/platform/Picture';
import { Video } from '@/platform/Video';

const SLOW_MS = 5000;
const WIDTH = screenWidth - 64;

interface FilmProps {
  film: UspVideo;
  isPlaying: boolean;
  /** Its picture stands in for it. */
  isPicture: boolean;
  repeat: boolean;
  /** It has neither come nor been given up for too long. */
  onSlow: () => void;
  onEnd: () => void;
}

/** With sound. Its picture lies over it until it is there. */
export function Film({ film, isPlaying, isPicture, repeat, onSlow, onEnd }: FilmProps) {
  const { video_url, large_thumbnail, title, sub_title } = film;
  const [isLoading, setLoading] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const [played, setPlayed] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the time runs on while films are changed
  useEffect(() => {
    if (!isLoading && !hasFailed) return;
    const timer = setTimeout(onSlow, SLOW_MS);
    return () => clearTimeout(timer);
  }, [isLoading, hasFailed]);

  return (
    <View style={styles.film}>
      {!isPicture && (
        <Video
          source={IMG_STATIC + video_url}
          fit="cover"
          keepsAwake
          repeat={repeat}
          paused={!isPlaying}
          onLoadStart={() => {
            setLoading(true);
            setPlayed(0);
          }}
          onLoad={() => {
            setLoading(false);
            setFailed(false);
          }}
          onError={() => setFailed(true)}
          onProgress={(time, duration) => setPlayed(duration > 0 ? (time * WIDTH) / duration : 0)}
          onEnd={onEnd}
          style={StyleSheet.absoluteFill}
        />
      )}
      {(isPicture || isLoading) && (
        <Picture source={IMG_STATIC + large_thumbnail} style={StyleSheet.absoluteFill} />
      )}
      {!isPicture && isLoading && hasFailed && (
        <ActivityIndicator
          accessibilityLabel="Loading"
          size={40}
          color={Colors.white}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Gradient colors={['rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0.9)']} style={styles.foot}>
        <PercentageBar
          width={WIDTH}
          percentage={played}
          height={3}
          backgroundColor="rgba(255, 255, 255, 0.3)"
          completedColor={Colors.white}
        />
        <View style={styles.texts}>
          {title ? <NoScaleText value={title} style={styles.title} /> : null}
          {sub_title ? <NoScaleText value={sub_title} style={styles.text} /> : null}
        </View>
      </Gradient>
    </View>
  );
}

const styles = StyleSheet.create({
  film: {
    width: WIDTH,
    height: WIDTH / 0.758,
    marginTop: 8,
    marginBottom: 20,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: Colors.darkBlack,
  },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  texts: { gap: 4, padding: 14 },
  title: text('bold', 'medium', Colors.white),
  text: text('regular', 'regular', Colors.white),
});
