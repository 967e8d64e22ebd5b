// The side menu: for a guest what needs no sign-in, for a customer everything.
import type { DrawerData, DrawerItem, DrawerSection } from '../../src/core/records/menu.ts';
import { DrawerConstant as item } from '../../src/core/records/menu.ts';
import { isMember } from './members/membership.ts';
import { type Customer, pricingZoneOf } from './people/customers.ts';
import { scenario } from './scenario.ts';

/**
 * Both the guest menu and the customer menu hold this one object, so a change here shows in both.
 */
const help: DrawerItem = {
  id: item.HELP_CENTRE,
  icon: 'menu_help.svg',
  title: 'Help Center',
  sub_title: 'Orders, refunds and more',
};
/**
 * Shared in the same way as the help entry. Neither menu copies it, so code that changed the
 * object while answering one caller would change it for later ones too.
 */
const areas: DrawerItem = { id: item.SERVICEABLE_AREA, icon: 'menu_areas.svg', title: 'Where we deliver' };

/**
 * Nothing in it depends on who asks, so it is built once when the module loads, and each guest
 * gets this same array. A customer's sections are built anew on every call.
 */
const guestMenu: DrawerSection[] = [
  {
    is_horizontal: false,
    icon_list: [
      { id: item.UPDATE_ADDRESS, icon: 'menu_address.svg', title: 'Delivery location' },
      areas,
      help,
    ],
  },
];

/** `picture` makes a whole address of a picture's name. */
export function menuOf(customer: Customer | undefined, picture: (name: string) => string): DrawerData {
  // Built per call because it needs `picture`, and used by both answers below. Most menu icons
  // stay bare names; of the list entries, only the coin beside the referral goes through
  // `picture`.
  const profile_data = {
    bg_img: picture('profile_ground.webp'),
    bg_img_aspect_ratio: 2.5,
    profile_img: picture('menu_user.svg'),
  };
  // A guest's answer has no `consumer_info`, address or membership state. The pricing zone is
  // still asked for, with undefined in place of a customer.
  if (!customer) {
    return {
      hamburger_data: guestMenu,
      header_data: {
        title: 'Kelvo',
        heading: 'Farm-fresh every morning',
        user_ico_img: 'menu_user.svg',
        pricing_zone_id: pricingZoneOf(undefined),
        is_mmi_enabled: Boolean(scenario.now.mapmyIndia),
      },
      profile_data,
    };
  }
  // `partner` may be missing: the menu then says that none is assigned yet, and `agent_id` becomes
  // 0.
  const { id, name, phone, partner, address } = customer;
  // `isMember` decides both the membership entry and `membership_state`, so the two agree. An
  // empty name falls back to the title guests see, because `||` is used and not `??`. The phone
  // number is cut after five digits: 9000000001 is shown as +91 90000 00001.
  return {
    hamburger_data: [
      {
        is_horizontal: true,
        icon_list: [
          { id: item.MY_WALLET, icon: 'menu_wallet.svg', title: 'Wallet' },
          { id: item.REWARD_WALLET, icon: 'menu_rewards.svg', title: 'Rewards' },
          { id: item.ORDER_HISTORY, icon: 'menu_orders.svg', title: 'My orders' },
          { id: item.SUBSCRIPTION, icon: 'menu_subscriptions.svg', title: 'Subscriptions' },
        ],
      },
      {
        is_horizontal: false,
        icon_list: [
          {
            id: item.MY_MEMBERSHIP,
            icon: 'menu_membership.svg',
            title: 'Daily membership',
            ...(isMember(customer)
              ? { sub_title: 'Active' }
              : {
                  sub_title: 'Free fruits and vegetables, every day',
                  right_icon: 'know_how_.json',
                  right_icon_type: 2,
                }),
          },
          {
            id: item.REFER_AND_EARN,
            icon: 'menu_refer.svg',
            title: 'Refer and earn',
            sub_title: 'Invite your neighbours',
            right_icon: picture('rne/coin.webp'),
            right_icon_type: 1,
            right_icon_aspect_ratio: 1,
          },
          { id: item.MY_SAVINGS, icon: 'menu_savings.svg', title: 'My savings' },
          { id: item.INBOX, icon: 'menu_inbox.svg', title: 'Inbox' },
        ],
      },
      {
        is_horizontal: false,
        icon_list: [
          { id: item.UPDATE_ADDRESS, icon: 'menu_address.svg', title: 'Delivery address' },
          {
            id: item.DELIVERY_PARTNER,
            icon: 'menu_partner.svg',
            title: 'Delivery partner',
            sub_title: partner?.shopName ?? 'Not assigned yet',
          },
          areas,
        ],
      },
      {
        is_horizontal: false,
        icon_list: [help, { id: item.LOGOUT, icon: 'menu_logout.svg', title: 'Log out' }],
      },
    ],
    header_data: {
      title: name || 'Kelvo',
      heading: `+91 ${phone.slice(0, 5)} ${phone.slice(5)}`,
      user_ico_img: 'menu_user.svg',
      safe_image_id: 'safe_produce.webp',
      address,
      pricing_zone_id: pricingZoneOf(customer),
      membership_state: isMember(customer) ? 'active' : 'none',
      is_mmi_enabled: Boolean(scenario.now.mapmyIndia),
    },
    consumer_info: { id, name, phone, agent_id: partner?.id ?? 0 },
    profile_data,
  };
}
