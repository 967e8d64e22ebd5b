// A page whose white sheet lies over the lower edge of a map. The map takes the room that the sheet leaves.
import type { ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View, type ViewProps } from 'react-native';
import { Colors } from '@/core/look/Colors';
import type { UserLocation } from '@/core/records/address';
import { MapPreview } from './MapPreview';

interface UnderMapProps extends Pick<ScrollViewProps, 'onLayout'> {
  ref?: Ref<ScrollView>;
  point: UserLocation;
  onSheetLayout?: ViewProps['onLayout'];
  children: ReactNode;
}

export function UnderMap({ ref, point, onLayout, onSheetLayout, children }: UnderMapProps) {
  return (
    <ScrollView
      ref={ref}
      onLayout={onLayout}
      bounces={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
    >
      <View style={styles.map}>
        <MapPreview latitude={Number(point.latitude) || 0} longitude={Number(point.longitude) || 0} />
      </View>
      <View onLayout={onSheetLayout} style={styles.sheet}>
        {children}
      </View>
    </ScrollView>
  );
}

const OVERLAP = 30;

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  map: { flexGrow: 1, minHeight: 160 },
  sheet: {
    marginTop: -OVERLAP,
    gap: 16,
    padding: 16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.white,
  },
});
