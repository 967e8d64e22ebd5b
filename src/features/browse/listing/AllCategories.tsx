// Every category of the shop, to go on with.
import { ScrollView, StyleSheet } from 'react-native';
import { ClosableSheet } from '@/components/overlays/ClosableSheet';
import { screenHeight } from '@/core/look/sizes';
import type { Category, ProductPage } from '@/core/records/browse';
import { CategoryGrid } from '@/features/widgets';

interface AllCategoriesProps {
  shop: ProductPage;
  selectCategory: (category: Category) => void;
  closeModal: () => void;
}

export function AllCategories({ shop, selectCategory, closeModal }: AllCategoriesProps) {
  const { all_category = [], cat_widget_title, left_img, right_img } = shop;
  const select = (category: Category) => {
    selectCategory(category);
    closeModal();
  };
  return (
    <ClosableSheet label="All Categories" onClose={closeModal} style={styles.sheet}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <CategoryGrid
          title={cat_widget_title}
          categories={all_category}
          left_img={left_img}
          right_img={right_img}
          selectCategory={select}
        />
      </ScrollView>
    </ClosableSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { height: screenHeight * 0.75, paddingVertical: 0, paddingHorizontal: 0 },
  content: { paddingBottom: 24 },
});
