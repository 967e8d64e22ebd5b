// Large pictures of products, each with its price and a button over the lower edge: one design in three sizes.
import { useCallback } from 'react';
import { screenWidth } from '@/core/look/sizes';
import type { ProductCarouselWidget } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import { useAppStore } from '@/store';
import { CardRow } from '../frame/CardRow';
import { SeeMoreCard } from '../frame/SeeMoreCard';
import { WidgetPanel } from '../frame/WidgetPanel';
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

export function SquareCategory(props: CarouselProps) {
  return <ProductCarousel {...props} size={square} />;
}

export function SmallCategory(props: CarouselProps) {
  return <ProductCarousel {...props} size={medium} />;
}

export function LargeCategories(props: CarouselProps) {
  return <ProductCarousel {...props} size={large} />;
}

function ProductCarousel({ size, ...props }: CarouselProps & { size: CarouselCardSize }) {
  const { widget, host } = props;
  const { items = [], info } = widget.data ?? {};
  const store = useAppStore();
  const buttons = useCartButtons(props);
  const navToSubscription = useCallback((item: ProductItem) => subscribe(store, host, item), [store, host]);
  return (
    <WidgetPanel {...props} action={info?.action} btnClick={host.btnClick} hasOwnGround={!size.isLarge}>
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
            <SeeMoreCard {...props} text="See More" height={size.height} radius={10} />
          )
        }
      />
    </WidgetPanel>
  );
}
