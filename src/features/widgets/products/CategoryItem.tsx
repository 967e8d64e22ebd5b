// The product cards of a row. They get nothing that the cart changes: the button follows the cart by itself.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { TouchableCard } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { ProductItem } from '@/core/records/product';
import { Icon } from '@/platform/Icon';
import { BtnComponent } from './BtnComponent';
import { ImageUI } from './ImageUI';
import { ProdInfo } from './ProdInfo';

/** Lines that a name takes, unless the row says otherwise. */
export const maxLineLength = 1;

interface CategoryItemProps {
  item: ProductItem;
  addProduct: (item: ProductItem) => void;
  removeProduct: (item: ProductItem) => void;
  /** Without it the card itself can't be tapped. */
  openProduct?: (item: ProductItem) => void;
  isSubscriptionWd?: boolean;
  navToSubscription?: (item: ProductItem) => void;
  maxLine?: number;
}

/**
 * Memoised with a shallow comparison, so a row that renders again redraws only the cards of which
 * a prop has a new identity. The row must therefore hand down the same `item` and the same
 * handlers each time; an inline arrow as `addProduct` would redraw every card.
 */
export const CategoryItem = memo(function CategoryItem(props: CategoryItemProps) {
  return <Card {...props} isOOS={Boolean(props.item.out_of_stock)} size={cardSize(props.maxLine)} />;
});

/** Tells what is good about the product. It takes no tap of its own, and is always drawn as in stock. */
export const CategoryItemWithDescription = memo(function CategoryItemWithDescription(
  props: Omit<CategoryItemProps, 'openProduct'> & { descTextColor?: string },
) {
  // `props` is spread first, so that `isOOS`, `size` and `itemDesc` here win. A product without
  // attributes passes an empty string and not undefined: `ProdInfo` takes undefined for a card
  // without a description and would drop the line that the taller size counts on.
  return (
    <Card
      {...props}
      isOOS={false}
      size={cardSize(props.maxLine, true)}
      itemDesc={props.item.product_attributes ?? ''}
    />
  );
});

/**
 * These heights go with the fixed line heights in `ProdInfo`. A plain card has 276 - 22 padding -
 * 2 border - 120 picture - 83 text = 49 left at its end, where the foot lies. Only a `maxLine` of
 * exactly 2 adds the 16: `cardSize(2)` is 144 by 292 and `cardSize(2, true)` is 160 by 332.
 */
export function cardSize(maxLine = maxLineLength, isDescribed = false) {
  const height = (isDescribed ? 316 : 276) + (maxLine === 2 ? 16 : 0);
  // 144 is the picture's 120 plus 11 of padding and 1 of border on either side.
  return { width: isDescribed ? 160 : 144, height };
}

interface CardProps extends CategoryItemProps {
  size: { width: number; height: number };
  isOOS: boolean;
  itemDesc?: string;
  descTextColor?: string;
}

function Card(props: CardProps) {
  const { item, size, isOOS, itemDesc, descTextColor, openProduct, maxLine = maxLineLength } = props;
  const { isSubscriptionWd = false } = props;
  const content = (
    <>
      <ImageUI item={item} isOOS={isOOS} />
      {!isOOS && <Strips item={item} isSubscriptionWd={isSubscriptionWd} />}
      <ProdInfo
        item={item}
        isOOS={isOOS}
        isSubscriptionWd={isSubscriptionWd}
        maxLine={maxLine}
        itemDesc={itemDesc}
        descTextColor={descTextColor}
        opens={Boolean(openProduct && item.is_pdp_enable)}
      />
      <View style={styles.foot}>
        {isOOS ? (
          <NoScaleText value={item.out_of_stock_text || 'Out of stock'} style={styles.outOfStock} />
        ) : (
          <BtnComponent
            item={item}
            isSubscriptionWd={isSubscriptionWd}
            navToSubscription={props.navToSubscription}
            addProduct={props.addProduct}
            removeProduct={props.removeProduct}
          />
        )}
      </View>
    </>
  );
  // Only the wrapper differs. With a handler the whole card takes taps, even for a product without
  // a page, because `openProduct` checks `is_pdp_enable` itself; `opens` above needs both.
  if (!openProduct) return <View style={[styles.card, size]}>{content}</View>;
  return (
    <TouchableCard onPress={() => openProduct(item)} style={[styles.card, size]}>
      {content}
    </TouchableCard>
  );
}

/**
 * Draws one strip at most. In a subscription row the subscription's offer goes first, and the
 * ordinary one still shows where that is missing or empty. Outside such a row
 * `subscribed_offer_text` is ignored.
 */
function Strips({ item, isSubscriptionWd }: { item: ProductItem; isSubscriptionWd: boolean }) {
  if (isSubscriptionWd && item.subscribed_offer_text) {
    return (
      <View style={[styles.strip, styles.subscriptionStrip]}>
        <Icon name="repeat" size={10} color={Colors.white} />
        <NoScaleText value={item.subscribed_offer_text} numberOfLines={1} style={styles.subscriptionText} />
      </View>
    );
  }
  if (!item.offer_text) return null;
  return (
    <View style={styles.strip}>
      <NoScaleText value={item.offer_text} numberOfLines={1} style={styles.offerText} />
    </View>
  );
}

/**
 * The strip's -1 offsets lay it over the card's border of 1, and its top left radius repeats the
 * card's 10, so both corners coincide. The foot's insets of 11 repeat the padding, which doesn't
 * move an absolutely placed view; change them together.
 */
const styles = StyleSheet.create({
  card: {
    padding: 11,
    borderWidth: 1,
    borderColor: Colors.whiteTen,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  strip: {
    position: 'absolute',
    top: -1,
    left: -1,
    minWidth: 66,
    maxWidth: '90%',
    height: 18,
    paddingHorizontal: 6,
    borderTopLeftRadius: 10,
    borderBottomRightRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.darkRed,
  },
  offerText: text('medium', 'small', Colors.white),
  subscriptionStrip: { flexDirection: 'row', gap: 4, backgroundColor: Colors.skyBlueDark },
  subscriptionText: { flexShrink: 1, ...text('medium', 'xSmall', Colors.white) },
  foot: { position: 'absolute', left: 11, right: 11, bottom: 11, alignItems: 'flex-start' },
  outOfStock: {
    alignSelf: 'center',
    width: 120,
    height: 20,
    lineHeight: 20,
    borderRadius: 18,
    overflow: 'hidden',
    textAlign: 'center',
    ...text('regularItalic', 'xSmall', Colors.white),
    backgroundColor: Colors.greyishTwo,
  },
});
