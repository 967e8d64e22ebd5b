// A plain lazy picture: the browser fetches it when it comes near the screen.
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/core/look/Colors';
import type { PictureProps, PictureSource } from './Picture';
import { useFailedPicture } from './useFailedPicture';

export function Picture(props: PictureProps) {
  const { source, fallback, fit = 'cover', placeholder = true, label, onLoad, onError, style } = props;
  const [failed, setFailed] = useFailedPicture();
  const address = addressOf(failed === source ? fallback : source);
  return (
    <View style={[styles.place, !address && placeholder && styles.ground, style as ViewStyle]}>
      {address && (
        <img
          key={address}
          src={address}
          alt={label ?? ''}
          loading="lazy"
          decoding="async"
          draggable={false}
          style={{ ...fill, objectFit: fit, backgroundColor: placeholder ? GROUND : undefined }}
          onLoad={(event) => {
            // Written past React: a feed of three hundred pictures needn't draw each of them twice.
            event.currentTarget.style.backgroundColor = 'transparent';
            onLoad?.();
          }}
          onError={() => {
            setFailed(source);
            onError?.();
          }}
        />
      )}
    </View>
  );
}

// The bundler gives a record for a file that ships with the app.
function addressOf(source: PictureSource | undefined): string | undefined {
  return typeof source === 'object' ? (source as { uri: string }).uri : (source as string | undefined);
}

const GROUND = Colors.whiteSix;
const fill = { display: 'block', width: '100%', height: '100%' } as const;

const styles = StyleSheet.create({
  place: { overflow: 'hidden' },
  ground: { backgroundColor: GROUND },
});
