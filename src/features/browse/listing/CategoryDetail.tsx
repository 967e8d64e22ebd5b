// The products of one category, part by part.
import { useCallback, useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { COMBO_IMAGE_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { screenWidth } from '@/core/look/sizes';
import type { ScreenProps } from '@/core/navigation';
import type { Category, ListingBanner, ListingRow, SubCategory } from '@/core/records/browse';
import { useWatched } from '@/core/state/watched';
import { ViewCartStrip } from '@/features/cart';
import { Picture } from '@/platform/Picture';
import { useAppStore } from '@/store';
import { AllCategories } from './AllCategories';
import { ledToCategory } from './attribution';
import { CategoryHeader } from './CategoryHeader';
import { createCategoryVisit } from './CategoryVisit';
import { openHeaderBanner } from './openHeaderBanner';
import { Products } from './Products';
import { SubCategories } from './SubCategories';

const BANNER_HEIGHT = screenWidth / 2.586;

export function CategoryDetail({ route, navigation }: ScreenProps<'CategoryDetail'>) {
  const store = useAppStore();
  const [visit] = useState(() => {
    const opened = createCategoryVisit(store, route.params);
    opened.pages.reload();
    return opened;
  });
  const { category, subCategory, banner, grid } = useWatched(visit.state, (now) => now);
  // Its parts come with the first answer.
  const isWaiting = useWatched(visit.pages.state, ({ status }) => status === 'loading') && !grid;
  const [showsAll, setShowsAll] = useState(false);
  const list = useRef<FlatList<ListingRow>>(null);
  const offset = useRef(0);

  const toTop = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  // A tile on another screen finds this page by what it shows, not by what it was opened with.
  const keepRoute = useCallback(() => {
    const { category, subCategory } = visit.state.now;
    navigation.setParams({ item: { id: category.id, name: category.name, sub_cat: subCategory?.id } });
  }, [navigation, visit]);

  const selectCategory = (next: Category) => {
    if (!visit.selectCategory(next)) return;
    toTop();
    keepRoute();
  };
  const selectSubCategory = useCallback(
    (next: SubCategory) => {
      if (!visit.selectSubCategory(next)) return;
      if (offset.current > BANNER_HEIGHT) list.current?.scrollToOffset({ offset: 0, animated: false });
      keepRoute();
    },
    [visit, keepRoute],
  );

  return (
    <View style={styles.page}>
      <CategoryHeader
        categoryName={category.name}
        categoryClicked={() => setShowsAll(!showsAll)}
        isCategoryModalVisible={showsAll}
      />
      <SubCategories
        all={category.sub_cat ?? (isWaiting ? undefined : NONE)}
        selected={subCategory}
        select={selectSubCategory}
      />
      <Products
        ref={list}
        pages={visit.pages}
        header={banner?.new_image_id ? <Banner banner={banner} /> : null}
        screen="Category Detail"
        attribution={() => ({
          categoryName: category.name,
          subCategoryName: subCategory?.name,
          ...ledToCategory(store.getState().localReducer.addedFromEvent),
        })}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
        }}
      />
      <ViewCartStrip isFromCategoryDetail fromOrderSuccessScr={!route.params.fromOrderSuccessScr} />
      {showsAll && grid?.all_category && (
        <AllCategories shop={grid} selectCategory={selectCategory} closeModal={() => setShowsAll(false)} />
      )}
    </View>
  );
}

function Banner({ banner }: { banner: ListingBanner }) {
  const store = useAppStore();
  return (
    <Touchable onPress={() => openHeaderBanner(store, banner, true)} accessibilityLabel="More about this">
      <Picture source={COMBO_IMAGE_URL + banner.new_image_id} fit="contain" style={styles.banner} />
    </Touchable>
  );
}

const NONE: SubCategory[] = [];

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  banner: { width: '100%', height: BANNER_HEIGHT },
});
