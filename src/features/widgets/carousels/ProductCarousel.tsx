// Large pictures of products, each with its price and a button over the lower edge: one design in three sizes.
import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { screenWidth } from '@/core/look/sizes';
import type { ProductCarouselWidget } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import { useAppStore } from '@/store';
import { CardRow } from '../frame/CardRow';
import { CategoryWidgetHeader } from '../frame/CategoryWidgetHeader';
import { SeeMoreCard } from '../frame/SeeMoreCard';
import { seeMoreOfRow } from '../frame/taps';
import { WidgetGround } from '../frame/WidgetGround';
import type { WidgetProps } from '../host';
import { subscribe } from '../products/subscribe';
import { useCartButtons } from '../products/useCartButtons';
import { CarouselCard, type CarouselCardSize } from './CarouselCard';

type CarouselProps = WidgetProps<ProductCarouselWidget>;

const square: CarouselCardSize = { width: 260, height: 220, radius: 12 };
const medium: CarouselCardSize = { width: 260, height: 163, radius: 12, showsWhole: true };
const large: CarouselCardSize = {
  width: screenWidth - 47,
  height: (screenWidth - 47) / 0.7523,
  radius: 20,
  isLarge: true,
};

export const SquareCategory = memo(function SquareCategory(props: CarouselProps) {
  return <ProductCarousel {...props} size={square} />;
});

export const SmallCategory = memo(function SmallCategory(props: CarouselProps) {
  return <ProductCarousel {...props} size={medium} />;
});

export const LargeCategories = memo(function LargeCategories(props: CarouselProps) {
  return <ProductCarousel {...props} size={large} />;
});

function ProductCarousel({ size, ...props }: CarouselProps & { size: CarouselCardSize }) {
  const { widget, host } = props;
  const { items = [], info } = widget.data ?? {};
  const store = useAppStore();
  const buttons = useCartButtons(props);
  const navToSubscription = useCallback((item: ProductItem) => subscribe(store, host, item), [store, host]);
  return (
    <View style={styles.widget}>
      <CategoryWidgetHeader {...props} action={info?.action} btnClick={host.btnClick} />
      <WidgetGround widget={widget} hasOwnColors={!size.isLarge}>
        <CardRow
          items={items}
          cardWidth={size.width}
          gap={16}
          renderItem={(item) => (
            <CarouselCard
              item={item}
              size={size}
              isSubscription={Boolean(widget.show_subs_btn)}
              navToSubscription={navToSubscription}
              {...buttons}
            />
          )}
          after={
            Boolean(widget.show_see_more) && (
              <SeeMoreCard
                text="See More"
                height={size.height}
                radius={10}
                onPress={() => seeMoreOfRow(store, props, info?.action)}
              />
            )
          }
        />
      </WidgetGround>
    </View>
  );
}

const styles = StyleSheet.create({ widget: { marginBottom: 16 } });
