import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import { navigate } from '@/core/navigation';
import type { SafeProduct } from '@/core/records/browse';
import { Picture } from '@/platform/Picture';

/** The products that were tested, each with the way to its report. */
export function SafeProducts({ products }: { products: SafeProduct[] }) {
  function openReport({ prod_id, name, pdf_images }: SafeProduct, index: number) {
    reportEvent('Safe Produce View Report', { productId: prod_id, name, rank: index + 1 });
    navigate('ViewPDFScreen', { pdfData: pdf_images });
  }
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {products.map((product, index) => {
        const hasReport = Boolean(product.pdf_images?.length);
        return (
          <View key={product.id} style={styles.card}>
            <Picture source={SMALL_IMAGE_URL + product.image_id} fit="contain" style={styles.picture} />
            <Touchable disabled={!hasReport} onPress={() => openReport(product, index)}>
              <NoScaleText value={product.name} numberOfLines={1} ellipsizeMode="tail" style={styles.name} />
              <View style={[styles.button, !hasReport && styles.missing]}>
                <NoScaleText value="View Report" style={styles.buttonText} />
              </View>
            </Touchable>
          </View>
        );
      })}
    </ScrollView>
  );
}

/** Room for most names, also on a narrow phone. */
const CARD = Math.max(118, screenWidth / 2 - 49);
const CONTENT = CARD - 24;

const styles = StyleSheet.create({
  row: { gap: 12, paddingLeft: 17.5, paddingRight: 30 },
  card: { width: CARD, padding: 12, borderRadius: 10, backgroundColor: Colors.white },
  picture: { width: CONTENT, height: CONTENT, borderRadius: 6 },
  name: {
    marginTop: 10,
    marginBottom: 12,
    ...text('regular', 'small', Colors.darkGreen),
    textAlign: 'center',
  },
  button: { height: 32, borderRadius: 6, justifyContent: 'center', backgroundColor: Colors.cadmiumGreen },
  missing: { opacity: 0.3 },
  buttonText: { ...text('bold', 'small', Colors.white), textAlign: 'center' },
});
