// A pack that is sold like one product. The first product in it stands for the pack where one has to.
import { memo } from 'react';
import { useAppStore } from '@/store';
import { CardLayout } from './CardLayout';
import { CartControl } from './CartControl';
import { Claim, Origin, UnitPrice } from './Lines';
import { Prices } from './Prices';
import type { ProductCardProps } from './ProductItemComponent';
import { RewardPill } from './RewardPill';
import { Separator } from './Separator';
import { SubscribeChip } from './SubscribeChip';
import { Thumbnail } from './Thumbnail';
import { openCard, showWay, subscribe } from './taps';
import { useLongPress } from './useLongPress';

interface SingleComboCardProps extends ProductCardProps {
  /** The `prod_id` of that first product. */
  firstId?: number;
}

export const SingleComboCard = memo(function SingleComboCard(props: SingleComboCardProps) {
  // The default covers an empty pack, for which `ProductCard` passes undefined: the pack's own
  // `prod_id` is used then. The number serves both the bubble and the subscription, while the
  // cart, the detail page and the reward pill work with the pack itself.
  const { item, firstId = item.prod_id, itemQtyAdded, itemQtyRemoved, traceablityClick } = props;
  const store = useAppStore();
  const onLongPress = useLongPress(item, props.onLongPress);
  const isOOS = Boolean(item.out_of_stock);
  // Without stock the button goes, but the subscribe chip stays and can still be tapped.
  const sells = Boolean(item.show_add_btn) && !isOOS;
  // `isTraced` is always set, so the product's `show_tracebility` alone chooses between the traced
  // line and the place. Since `firstId` is the bubble's number, a pack whose first product is 12
  // opens its bubble together with product 12's own card, if both have one. The separator is part
  // of the card here and doesn't depend on `hasSeparator`.
  return (
    <>
      <CardLayout
        name={item.name}
        opens={Boolean(item.is_pdp_enable)}
        onPress={() => openCard(store, item)}
        onLongPress={onLongPress}
        isDimmed={isOOS}
        thumbnail={<Thumbnail item={item} hasBadges={!isOOS} hasStory bubbleId={firstId} />}
        lines={
          <>
            <Origin item={item} isTraced onPress={() => showWay(item, traceablityClick)} />
            <Claim item={item} />
            <UnitPrice item={item} />
          </>
        }
        prices={
          <>
            <Prices item={item} />
            <RewardPill item={item} type="Category Combo" disabled={isOOS} />
          </>
        }
        controls={
          <>
            <SubscribeChip item={item} isShort onPress={() => subscribe(store, item, { prodId: firstId })} />
            {sells && <CartControl item={item} itemQtyAdded={itemQtyAdded} itemQtyRemoved={itemQtyRemoved} />}
          </>
        }
      />
      <Separator />
    </>
  );
});
