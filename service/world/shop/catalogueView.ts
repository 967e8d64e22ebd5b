// A product as one customer sees it in a list: subscribed to or not, with its story, and what is promoted under it.
import type { ProductItem } from '../../../src/core/records/product.ts';
import { subscriptionTo } from '../members/subscriptions.ts';
import type { Customer } from '../people/customers.ts';
import { plainProductOf } from './catalogue.ts';

/** Shown in a banner under the card of another product. */
const promotedUnder: Record<number, number> = { 1010: 2110, 1030: 1400, 3010: 5110, 3210: 3060 };

/** Films of the content host. */
const stories: Record<number, string> = { 1010: 'tomato', 2010: 'spinach', 3010: 'banana', 3510: 'mango' };

export function seenBy(customer: Customer | undefined): (product: ProductItem) => ProductItem {
  return (product) => {
    const subscription = subscriptionTo(customer, product.id);
    const promoted = plainProductOf(promotedUnder[product.id]);
    const story = stories[product.id];
    return {
      ...product,
      // A paused one leads to the customer's subscriptions, not to a new one.
      ...(subscription && {
        is_subscribed: !subscription.holiday,
        subscription_status: subscription.holiday ? 'paused' : 'active',
      }),
      ...(promoted && { sub_prod: { ...promoted, sub_prod_image_id: `promoted-${promoted.id}.webp` } }),
      ...(story && { video_id: story, video_link: `https://kelvo.test/stories/${story}` }),
    };
  };
}
