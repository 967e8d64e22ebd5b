// A picture from the content host or from the app. Give it a size: it keeps its place while it loads, with a
// soft ground behind, and shows `fallback` when it can't be had.
import { Image, type ImageStyle } from 'expo-image';
import type { ImageRequireSource, StyleProp } from 'react-native';
import { useFailedPicture } from './useFailedPicture';

/** An address, or a file that ships with the app. */
export type PictureSource = string | ImageRequireSource;

export interface PictureProps {
  source: PictureSource;
  fallback?: PictureSource;
  /** How the picture fills its place. */
  fit?: 'cover' | 'contain' | 'fill';
  /** False for pictures whose ground must show through from the start. */
  placeholder?: boolean;
  /** What a screen reader says; without it the picture is decoration. */
  label?: string;
  onLoad?: () => void;
  onError?: () => void;
  style?: StyleProp<ImageStyle>;
}

// One pixel of light grey.
const softGround = { blurhash: '00S6Pl' };

export function Picture(props: PictureProps) {
  const { source, fallback, fit = 'cover', placeholder = true, label, onLoad, onError, style } = props;
  const [failed, setFailed] = useFailedPicture();
  return (
    <Image
      source={failed === source ? fallback : source}
      contentFit={fit}
      placeholder={placeholder ? softGround : undefined}
      placeholderContentFit="fill"
      transition={150}
      accessible={Boolean(label)}
      accessibilityLabel={label}
      onLoad={onLoad}
      onError={() => {
        setFailed(source);
        onError?.();
      }}
      style={style}
    />
  );
}
