// How the shop's produce is tested, told in pictures. Below one of them stand the products with their reports.
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { List } from '@/components/lists/List';
import { useNoProgressBar } from '@/components/overlays/useNoProgressBar';
import { BackOverPicture } from '@/components/pages/BarOverPicture';
import { TryAgain } from '@/components/pages/TryAgain';
import { useAskedUntilAnswered } from '@/components/pages/useAskedUntilAnswered';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { fetchHundredPercentSafeImg, fetchHundredPercentSafeProduct } from '@/core/api/products';
import { IMG } from '@/core/config/AppUrls';
import { navigateOnCategoryClick } from '@/core/links/actionRouters';
import { Colors } from '@/core/look/Colors';
import { screenWidth } from '@/core/look/sizes';
import type { ScreenProps } from '@/core/navigation';
import type { SafeImageRow, SafeProduct } from '@/core/records/browse';
import { Picture } from '@/platform/Picture';
import {
  ActionCreators,
  answerTo,
  selectAccessToken,
  selectPricingZoneId,
  useAppSelector,
  useAppStore,
} from '@/store';
import { SafePlaceholder } from './SafePlaceholder';
import { SafeProducts } from './SafeProducts';

const NO_PRODUCTS: SafeProduct[] = [];

export function HundredPercentSafe({ navigation, route }: ScreenProps<'HundredPercentSafe'>) {
  const store = useAppStore();
  const ownZone = useAppSelector(selectPricingZoneId);
  const zone = route.params?.value?.pricing_zone_id || ownZone;
  const askForZone = useCallback(async () => {
    const accessToken = selectAccessToken(store.getState()) ?? null;
    const { header_data } = await answerTo(store, ActionCreators.drawerDataRequest(accessToken));
    return { success: Boolean(header_data?.pricing_zone_id) };
  }, [store]);
  const askForPictures = useCallback(async () => {
    const answer = await fetchHundredPercentSafeImg(selectAccessToken(store.getState()), zone ?? '');
    // Without a picture there is no page.
    return { ...answer, success: Boolean(answer.success && answer.data?.Imagedata?.length) };
  }, [store, zone]);
  const askForProducts = useCallback(
    () => fetchHundredPercentSafeProduct(selectAccessToken(store.getState()), zone ?? ''),
    [store, zone],
  );
  const { answer: tested } = useAskedUntilAnswered(zone ? askForProducts : undefined);
  const pictures = useAskedUntilAnswered(zone ? askForPictures : undefined);
  // The menu names the zone. Its answer may have been lost before the page was opened.
  const menu = useAskedUntilAnswered(zone ? undefined : askForZone);
  const { isLost, ask } = zone ? pictures : menu;
  const rows = pictures.answer?.data?.Imagedata;
  useNoProgressBar();

  function open(row: SafeImageRow) {
    reportEvent('Safe Produce Order Now');
    navigateOnCategoryClick(row, Number(zone), selectAccessToken(store.getState()));
  }

  return (
    <View style={styles.page}>
      {/* The page has no title that could be seen. */}
      <View accessible role="heading" accessibilityLabel="Tested produce" style={styles.title} />
      {isLost ? (
        <View style={styles.lost}>
          <TryAgain onPress={ask} />
        </View>
      ) : !rows ? (
        <SafePlaceholder />
      ) : (
        <List
          data={rows}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => (
            <Row row={item} products={tested?.data ?? NO_PRODUCTS} onPress={() => open(item)} />
          )}
          bounces={false}
        />
      )}
      <BackOverPicture onPress={navigation.goBack} />
    </View>
  );
}

interface RowProps {
  row: SafeImageRow;
  products: SafeProduct[];
  onPress: () => void;
}

function Row({ row, products, onPress }: RowProps) {
  const height = screenWidth / (row.image_aspect_ratio || 1);
  const picture = <Picture source={IMG + row.image_url} style={{ width: screenWidth, height }} />;
  if (row.products_list) {
    return products.length > 0 ? (
      <>
        {picture}
        <SafeProducts products={products} />
      </>
    ) : null;
  }
  if (!row.action_id) return picture;
  return (
    <Touchable accessibilityLabel="Order now" onPress={onPress}>
      {picture}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.cadmiumGreen },
  title: { position: 'absolute', width: 1, height: 1 },
  lost: { flex: 1, backgroundColor: Colors.white },
});
