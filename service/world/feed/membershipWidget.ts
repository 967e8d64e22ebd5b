// The daily membership on Home: an advert to everybody else, a shelf of free produce to members.
import type { MembershipWidget, MembershipWidgetInfo } from '../../../src/core/records/feed.ts';
import { dateText, dayAfter, daysBetween } from '../days.ts';
import { gramsTakenToday, isMember, membershipOf } from '../members/membership.ts';
import { remembered } from '../memory.ts';
import { DAILY_GRAMS } from '../orders/charges.ts';
import type { Customer } from '../people/customers.ts';
import { memberProducts } from '../shop/catalogueOffers.ts';
import { counted } from '../texts.ts';

/** So many days before its end a membership can be renewed on Home. */
const RENEWAL_DAYS = 5;

export function membershipWidget(customer: Customer | undefined): MembershipWidget[] {
  const info = infoFor(customer);
  return [
    {
      widget_type: 'membership_wd',
      text_color: '#5B2A9B',
      bg_color_1: '#FFFFFF',
      bg_color_2: '#EFE6FF',
      data: {
        items: [...memberProducts],
        info: {
          is_show_header: true,
          lumeno_image_new: 'lumeno.webp',
          border_color: '#D9C8F5',
          item_border_color: '#D9C8F5',
          is_show_watermark: true,
          watermark: 'watermark.webp',
          ...info,
        },
      },
    },
  ];
}

function infoFor(customer: Customer | undefined): MembershipWidgetInfo {
  const membership = customer && membershipOf(customer);
  if (!membership) {
    return {
      activate_btn_text: 'Know how',
      is_show_close_btn: true,
      close_btn_click_text: 'You can join anytime. ',
    };
  }
  if (!isMember(customer)) {
    return {
      is_show_renew: true,
      title: 'Ended',
      expiry_title: `Ended on <strong>${dateText(membership.until - 1)}</strong>`,
    };
  }
  const taken = gramsTakenToday(customer);
  const daysLeft = daysBetween(Date.now(), membership.until);
  const ending = daysLeft <= RENEWAL_DAYS && !membership.renewal;
  return {
    membership_activated: true,
    title: 'Active',
    is_show_renew: ending,
    expiry_title: ending ? `Ends in <strong>${counted(daysLeft, 'day')}</strong>` : '',
    // Who has taken nothing today may still change their mind, from the second day on.
    is_show_refund: taken === 0 && !ending && membership.from < dayAfter(Date.now()),
    ...(taken >= DAILY_GRAMS && {
      membership_ext_msg: 'You have used all your free items for today. You get more after midnight.',
      warning_icon: 'warning.webp',
    }),
  };
}

const celebrated = remembered(() => new Set<string>());

/** Tells once that a membership, or its renewal, was bought today. */
export function hasJustJoined(customer: Customer | undefined): boolean {
  const membership = customer && membershipOf(customer);
  if (!membership) return false;
  const { id, from, renewal } = membership;
  const purchase = `${id}:${renewal?.id ?? ''}`;
  if ((from < dayAfter(Date.now()) && !renewal) || celebrated.now.has(purchase)) return false;
  celebrated.now.add(purchase);
  return true;
}
