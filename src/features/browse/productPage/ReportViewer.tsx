// A laboratory's report, page below page, to read closely.
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ZoomView } from '@/components/media/ZoomView';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { IMG } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { screenWidth } from '@/core/look/sizes';
import type { ScreenProps } from '@/core/navigation';
import { Picture } from '@/platform/Picture';

export function ReportViewer({ route, navigation }: ScreenProps<'ViewPDFScreen'>) {
  const [isZoomed, setZoomed] = useState(false);
  const pages = (route.params.pdfData ?? []).filter(({ image_id }) => image_id);
  return (
    <View style={styles.screen}>
      <CommonHeader navigation={navigation} screenName="Lab Report" changeStyle />
      <ZoomView onZoom={setZoomed} style={styles.place}>
        <FlatList
          data={pages}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item, index }) => (
            <Picture
              source={IMG + item.image_id}
              label={`Page ${index + 1} of ${pages.length}`}
              style={{ width: screenWidth, height: screenWidth / (item.aspect_ratio || USUAL_RATIO) }}
            />
          )}
          scrollEnabled={!isZoomed}
          contentContainerStyle={styles.pages}
        />
      </ZoomView>
    </View>
  );
}

const USUAL_RATIO = 0.7;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  place: { flex: 1 },
  pages: { paddingBottom: 30 },
});
