// The photos of a complaint, each with a cross.
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Colors } from '@/core/look/Colors';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import { ActionCreators, useAppDispatch, useAppSelector } from '@/store';
import type { Photo } from './photos';

interface PhotoStripProps {
  photos: Photo[];
  onRemove: (uri: string | undefined) => void;
  /** The form doesn't ask before a photo goes. */
  atOnce?: boolean;
}

export function PhotoStrip({ photos, onRemove, atOnce }: PhotoStripProps) {
  const dispatch = useAppDispatch();
  const request = useAppSelector(({ localReducer }) => localReducer.deleteImgData);
  // What was confirmed before this strip showed was meant for another one.
  const [before] = useState(request);
  const remove = useEffectEvent(onRemove);
  useEffect(() => {
    if (request !== before && request?.shouldDelete) remove(request.uri);
  }, [request, before]);

  return (
    <View style={styles.strip}>
      {photos.map(({ uri, path, address }, index) => (
        <View key={uri} style={styles.place}>
          <Picture source={uri} label={`Photo ${index + 1}`} style={styles.photo} />
          {!address && (
            <ActivityIndicator
              accessibilityLabel="On its way"
              color={Colors.white}
              style={[styles.photo, styles.veil]}
            />
          )}
          <Touchable
            accessibilityLabel={`Delete photo ${index + 1}`}
            hitSlop={12}
            onPress={() =>
              atOnce ? onRemove(uri) : dispatch(ActionCreators.setDeleteImgData({ show: true, uri, path }))
            }
            style={styles.cross}
          >
            <Icon name="close" size={12} color={Colors.white} strokeWidth={3} />
          </Touchable>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12, paddingTop: 6 },
  place: { width: 85, height: 61 },
  photo: { width: 85, height: 61, borderRadius: 8 },
  veil: { position: 'absolute', backgroundColor: Colors.transparentColor },
  cross: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black,
  },
});
