// All categories of the shop, three in a row.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { CATEGORY_IMG_URL, WIDGET_IMAGES } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import type { CategoryGridInfo, CategoryGridWidget, CategoryTile } from '@/core/records/feed';
import { Picture } from '@/platform/Picture';
import type { WidgetProps } from '../host';

/**
 * Hands the widget's data to `CategoryGrid`, which knows nothing of widgets or hosts. A widget
 * without data draws the title alone, and a host without `selectCategory` makes the taps do
 * nothing.
 */
export function Categories({ widget, host }: WidgetProps<CategoryGridWidget>) {
  const { items = [], info } = widget.data ?? {};
  return (
    <View style={styles.widget}>
      <CategoryGrid
        title={widget.title}
        categories={items}
        {...info}
        selectCategory={(category) => host.selectCategory?.(category)}
      />
    </View>
  );
}

/**
 * Generic so that `selectCategory` gives back the very type that came in as `categories`,
 * including fields that the tiles don't use.
 */
interface CategoryGridProps<Category> extends CategoryGridInfo {
  title?: string;
  categories: readonly Category[];
  selectCategory: (category: Category) => void;
}

/**
 * The default title stands in only for a missing one; an empty string stays empty. Tiles are keyed
 * by `id`, so ids must be unique within the list.
 */
export function CategoryGrid<Category extends CategoryTile>(props: CategoryGridProps<Category>) {
  const { title = 'All Categories', categories, left_img, right_img, selectCategory } = props;
  return (
    <>
      <View style={styles.titleRow}>
        <SidePicture name={left_img} />
        <NoScaleText role="heading" aria-level={2} value={title} style={styles.title} />
        <SidePicture name={right_img} />
      </View>
      <View style={styles.tiles}>
        {categories.map((category) => (
          <CategoryView key={category.id} category={category} onPress={() => selectCategory(category)} />
        ))}
      </View>
    </>
  );
}

/**
 * A missing or empty name draws nothing at all, so the title doesn't keep room for a picture.
 */
function SidePicture({ name }: { name?: string }) {
  return name ? (
    <Picture source={WIDGET_IMAGES + name} placeholder={false} style={styles.sidePicture} />
  ) : null;
}

/**
 * The offer needs both its text and its strip picture. The strip is stretched over the whole 90 by
 * 20, and the text comes after it so as to lie on top. Colours for the name and the offer fall
 * back to black and white.
 */
function CategoryView({ category, onPress }: { category: CategoryTile; onPress: () => void }) {
  const { name, offer_text, rect_strip_img } = category;
  return (
    <Touchable onPress={onPress} testID="CategoryListWidgetItemTouchable" style={styles.tile}>
      <View style={[styles.pictureBox, { backgroundColor: category.category_bg_color }]}>
        <Picture
          source={CATEGORY_IMG_URL + category.new_image_id}
          placeholder={false}
          style={styles.picture}
        />
        {offer_text && rect_strip_img ? (
          <View style={styles.offer}>
            <Picture
              source={CATEGORY_IMG_URL + rect_strip_img}
              fit="fill"
              placeholder={false}
              style={StyleSheet.absoluteFill}
            />
            <NoScaleText
              value={offer_text}
              numberOfLines={1}
              style={[styles.offerText, { color: category.offer_text_color || Colors.white }]}
            />
          </View>
        ) : null}
      </View>
      <View style={[styles.nameBox, { backgroundColor: category.category_txt_bg_color }]}>
        <NoScaleText
          value={name}
          numberOfLines={2}
          style={[styles.name, { color: category.text_color_new || Colors.black }]}
        />
      </View>
    </Touchable>
  );
}

/** Smaller where three wouldn't leave a gap. */
const SIDE = Math.min(106, (screenWidth - 4 * 8) / 3);
/** As much beside the tiles as between them. */
const GAP = (screenWidth - 3 * SIDE) / 4;

/**
 * On a screen 360 wide, `SIDE` is 106 and `GAP` (360 - 318) / 4 = 10.5; on one of 320 they are 96
 * and 8. Below 350 the tiles start to shrink. The left padding, three tiles and two gaps leave
 * just one `GAP` on the right, too little for a fourth tile, so rows wrap after three without any
 * right padding. The sizes are worked out once, when the module loads.
 */
const styles = StyleSheet.create({
  widget: { marginBottom: 20, backgroundColor: Colors.white },
  titleRow: { marginTop: 12, flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  title: { marginHorizontal: 10, ...text('bold', 'medium') },
  sidePicture: { width: 20, height: 20 },
  tiles: {
    marginTop: 12,
    paddingLeft: GAP,
    flexDirection: 'row',
    flexWrap: 'wrap',
    // Not spread evenly by the row: the tiles of a short last one stay in their columns.
    columnGap: GAP,
    rowGap: 10,
  },
  tile: { width: SIDE },
  pictureBox: { height: SIDE, borderTopLeftRadius: 8, borderTopRightRadius: 8, overflow: 'hidden' },
  picture: { width: SIDE, height: SIDE },
  offer: { position: 'absolute', bottom: 0, left: 0, width: 90, height: 20 },
  offerText: { marginHorizontal: 8, marginTop: 2, ...text('bold', 'xSmall') },
  nameBox: {
    height: 40,
    padding: 5,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { textAlign: 'center', ...text('bold', 'small'), lineHeight: 15 },
});
