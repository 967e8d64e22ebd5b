// One product as a row of a list. It gets nothing that the cart changes: its buttons follow the cart by themselves.
import { memo } from 'react';
import { getRemoteValue } from '@/core/config/remoteConfig';
import { WidgetType } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import { useAppStore } from '@/store';
import type { CartTaps } from '../useCartTaps';
import { CardLayout } from './CardLayout';
import { CartControl } from './CartControl';
import { Claim, Origin, UnitPrice } from './Lines';
import { Prices } from './Prices';
import { PromoBanner } from './PromoBanner';
import { RewardPill } from './RewardPill';
import { Separator } from './Separator';
import { SubscribeChip } from './SubscribeChip';
import { Thumbnail } from './Thumbnail';
import { openCard, subscribe } from './taps';
import { useLongPress } from './useLongPress';

export interface ProductCardProps extends Partial<CartTaps> {
  item: ProductItem;
  /** "SUBSCR" for a list to subscribe from: it sells no single packs. */
  bannerType?: string;
  /** The list stands below the customer's subscriptions. */
  isFromMySubsRec?: boolean;
  /** Subscribing waits for the connection. */
  isOffline?: boolean;
  /** Results of a search promote no second product. */
  isSearch?: boolean;
  hasStory?: boolean;
  hasSeparator?: boolean;
  /** Opens the product's way from the field; without it the card only names the place. */
  traceablityClick?: (traceId: ProductItem['trace_id']) => void;
  onLongPress?: (item: ProductItem) => void;
}

export const ProductItemComponent = memo(function ProductItemComponent(props: ProductCardProps) {
  const { item, itemQtyAdded, itemQtyRemoved, traceablityClick } = props;
  const store = useAppStore();
  const onLongPress = useLongPress(item, props.onLongPress);
  const isOOS = Boolean(item.out_of_stock);
  const isSubscription = props.bannerType === WidgetType.SUBSCR_BANNER;
  const taps = itemQtyAdded && itemQtyRemoved && { itemQtyAdded, itemQtyRemoved };
  const isTraceable = item.trace_id && getRemoteValue('trace_click').text;
  return (
    <>
      <CardLayout
        name={item.name.trim()}
        opens={Boolean(item.is_pdp_enable)}
        onPress={() => openCard(store, item)}
        onLongPress={onLongPress}
        isDimmed={isOOS && !item.is_subscriptable}
        thumbnail={<Thumbnail item={item} hasRibbon hasBadges hasStory={props.hasStory} />}
        lines={
          <>
            <Origin
              item={item}
              isTraced={Boolean(traceablityClick)}
              onPress={isTraceable ? () => traceablityClick?.(item.trace_id) : undefined}
              hasArrow
            />
            <Claim item={item} />
            <UnitPrice item={item} />
          </>
        }
        prices={
          <>
            <Prices item={item} isSubscription={isSubscription} />
            <RewardPill item={item} disabled={isOOS && !item.is_subscriptable} />
          </>
        }
        controls={
          <>
            <SubscribeChip item={item} onPress={() => subscribe(store, item, props)} />
            {taps && !isSubscription && !isOOS && <CartControl item={item} {...taps} />}
          </>
        }
      />
      {taps && item.sub_prod && !props.isSearch && <PromoBanner item={item.sub_prod} {...taps} />}
      {props.hasSeparator && <Separator />}
    </>
  );
});
