// Pieces of the 3D set as they are: a file's name, and the piece's.

/** On menus, cards and lists, where the service names them. */
export const signs: Record<string, string> = {
  'payments/bank': 'bank',
  'payments/card': 'card',
  'payments/upi': 'phone_pay',
  'payments/wallet': 'purse',
  'payments/meal_card': 'lunch_box',
  'payments/pay_later': 'hourglass',
  'payments/prefered': 'star',

  handshake: 'handshake',
  rider: 'scooter',
  rider_later: 'truck',
  partner: 'person',
  fresh: 'seedling',
  deal_badge: 'bolt',
  rating_header: 'bags',
  reward: 'coin',
  reward_look: 'eyes',
  reward_order: 'cart',
  saving_price: 'tag',
  saving_reward: 'coin',
  saving_coupon: 'ticket',
  saving_membership: 'crown',
  saving_referral: 'gift',
  saving_orders: 'basket',
  saving_banner: 'party',

  'membership_images_PNG/plan_basket': 'basket',
  'membership_images_PNG/plan_delivery': 'scooter',
  'membership_images_PNG/benefit_fresh': 'branch',
  'membership_images_PNG/benefit_early': 'clock',
  'membership_images_PNG/benefit_refund': 'coin',
  'membership_images_PNG/benefit_family': 'family',
  'membership_images_PNG/bow': 'bow',
  'membership_images_PNG/ledger_plan': 'crown',
};

/** On empty pages and the like, in the app itself. */
export const shippedSigns = Object.fromEntries(
  [
    ...['antenna', 'basket', 'bell', 'building', 'coin', 'face_popper', 'friends', 'magnifier', 'package'],
    ...['thumbs_down', 'thumbs_up'],
  ].map((name) => [name, name]),
);
