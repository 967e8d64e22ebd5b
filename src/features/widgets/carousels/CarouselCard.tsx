// One product as a picture. What it costs and the button lie over the picture's lower edge.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardButton, TouchableCard } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { NEW_BANNER } from '@/core/config/AppUrls';
import { FontFamily, FontSize, text } from '@/core/look/Fonts';
import type { ProductItem } from '@/core/records/product';
import { NewAddBtn } from '@/features/product';
import { Picture } from '@/platform/Picture';
import { openProduct } from '../products/openProduct';
import { RewardPill } from '../products/RewardPill';
import { SubscribeBtn } from '../products/SubscribeBtn';

export interface CarouselCardSize {
  width: number;
  height: number;
  radius: number;
  /** The picture isn't cropped. */
  showsWhole?: true;
  isLarge?: true;
}

interface CarouselCardProps {
  item: ProductItem;
  size: CarouselCardSize;
  isSubscription: boolean;
  navToSubscription: (item: ProductItem) => void;
  addProduct: (item: ProductItem) => void;
  removeProduct: (item: ProductItem) => void;
}

export const CarouselCard = memo(function CarouselCard(props: CarouselCardProps) {
  const { item, size, isSubscription, navToSubscription, addProduct, removeProduct } = props;
  const { width, height, radius, showsWhole, isLarge } = size;
  const type = isLarge ? large : small;
  const color = item.text_color;
  const price = isSubscription ? item.subscribed_price : item.price;
  return (
    <TouchableCard
      onPress={() => openProduct(item)}
      style={[styles.card, { width, height, borderRadius: radius, backgroundColor: item.feed_prod_bg_color }]}
    >
      <CardButton accessibilityLabel={item.name} style={StyleSheet.absoluteFill}>
        <Picture
          source={NEW_BANNER + item.feed_prod_image_id}
          fit={showsWhole ? 'contain' : 'cover'}
          placeholder={false}
          style={StyleSheet.absoluteFill}
        />
      </CardButton>
      <View style={styles.foot}>
        <View style={styles.prices}>
          <View style={styles.shrinks}>
            <View style={styles.priceLine}>
              <NoScaleText value={`₹${price ?? ''}`} style={[type.price, { color }]} />
              {Number(item.striked_price) > 0 && (
                <NoScaleText
                  value={isLarge ? item.striked_price : `₹${item.striked_price}`}
                  numberOfLines={1}
                  style={[type.struck, styles.struck, { color }]}
                />
              )}
            </View>
            <NoScaleText value={item.pack_qt} numberOfLines={1} style={[type.pack, styles.soft, { color }]} />
          </View>
          <RewardPill item={item} priceStyle={type.pill} />
        </View>
        {isSubscription ? (
          <SubscribeBtn
            item={item}
            onPress={navToSubscription}
            btnView={type.button}
            textStyle={type.buttonText}
          />
        ) : (
          <NewAddBtn
            item={item}
            addProduct={addProduct}
            removeProduct={removeProduct}
            btnView={type.button}
            textStyle={type.buttonText}
            bgColor={item.add_button_bg_color}
            textColor={item.add_button_color}
          />
        )}
      </View>
    </TouchableCard>
  );
});

const styles = StyleSheet.create({
  card: { overflow: 'hidden', justifyContent: 'flex-end' },
  foot: {
    margin: 16,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 8,
  },
  shrinks: { flexShrink: 1 },
  prices: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  priceLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', columnGap: 4 },
  struck: { flexShrink: 1, opacity: 0.8, textDecorationLine: 'line-through' },
  soft: { opacity: 0.8 },
});

const small = StyleSheet.create({
  price: text('bold', 'medium'),
  struck: text('regular', 'small'),
  pack: text('regular', 'small'),
  pill: {},
  button: { width: 75, height: 32, borderRadius: 6 },
  buttonText: { fontFamily: FontFamily.bold, fontSize: FontSize.small },
});

const large = StyleSheet.create({
  price: text('bold', 'xxxLarge'),
  struck: text('regular', 'large'),
  pack: text('regular', 'regular'),
  pill: { fontFamily: FontFamily.medium, fontSize: FontSize.xxLarge },
  button: { width: 90, height: 36, borderRadius: 6 },
  buttonText: { fontFamily: FontFamily.bold, fontSize: FontSize.medium },
});
