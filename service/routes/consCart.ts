// Copies of carts, and the customer's delivery preferences.
import { actionIdValue } from '../../src/core/config/AppConstants.ts';
import type { PreferenceUpdateBody } from '../../src/core/records/cart.ts';
import { PREFERENCE_SCREEN } from '../../src/core/records/cart.ts';
import type { OrderSuccessPreferences } from '../../src/core/records/order.ts';
import { type Handlers, Refusal, signedIn } from '../api.ts';
import { pageOf } from '../paging.ts';
import { keepCart } from '../world/orders/cartsKept.ts';
import { ordersOf } from '../world/orders/orders.ts';
import { cardOf } from '../world/orders/ordersView.ts';
import {
  choiceOf,
  preferenceData,
  preferenceEditor,
  preferencePopup,
  savePreferences,
} from '../world/orders/preferences.ts';
import { scenario } from '../world/scenario.ts';

/** The choices on offer have changed: the app loads them again. */
const CHOICES_CHANGED = 2424;

/** Below the placed order: a picture that leads somewhere, or a film when a test wants one. */
function banner(hasChosen: boolean): Partial<OrderSuccessPreferences> {
  // Without a setting in the scenario the banner stays a picture.
  const film = scenario.now.orderFilm ?? false;
  return {
    is_pref_show: true,
    banner_details: {
      banner: 'order_banner.webp',
      small_banner: hasChosen ? '' : 'order_banner_small.webp',
      video_show: film,
      thumbnail: 'order_film.webp',
      you_tube_link: 'farm',
      action_details: { action_id: actionIdValue.ReferralComponent },
    },
  };
}

export const handlers: Handlers = {
  'POST cons/cart/v1/': (call) => {
    // A missing cart id is kept as an empty text; the items are passed on just as they came.
    keepCart(signedIn(call), String(call.body.cart_id ?? ''), call.body.items);
    return {};
  },

  'GET cons/cart/delivery/preferences/v2/': (call) => {
    const customer = signedIn(call);
    // A missing screen type becomes NaN, which equals no screen, so the call goes on to the editor
    // and not to the popup.
    const screen = Number(call.query.screen_type);
    if (screen === PREFERENCE_SCREEN.HomeScreen) return { data: preferencePopup(customer) };
    return { data: { delivery_preferences: preferenceEditor(customer, screen) } };
  },

  'GET cons/cart/consumer/preferences/v3/': (call) => {
    const customer = signedIn(call);
    const shown = preferenceData(customer);
    // "due" means that the customer still has to choose. It decides two fields below: the stored
    // instruction is held back as null, and the small banner keeps its picture. Once a choice is
    // made, the instruction is sent and the small banner is empty.
    const { due, instruction } = choiceOf(customer);
    // The order of the spreads counts: the shared preference data comes first, so the fields
    // written out here and those of the banner win over fields of the same name.
    const data: OrderSuccessPreferences = {
      ...shown,
      preference_list: shown.consumer_preferences_data,
      submit_button_text: 'Continue shopping',
      lottie_link: 'Order_Success.json',
      handshake_delivery_msg: 'Your delivery code for our partner is in My orders.',
      hanshake_delivery_icon: 'handshake.webp',
      address_flag: true,
      delivery_preference: due ? null : instruction,
      ...banner(!due),
    };
    return { data };
  },

  'POST cons/cart/consumer/preferences/v3/': (call) => {
    // A falsy result means that the choice was not taken. The refusal then carries the code on
    // which the app loads the choices again, so that number must stay the one the app knows.
    if (savePreferences(signedIn(call), call.body as Partial<PreferenceUpdateBody>)) return {};
    throw new Refusal({
      message: 'Our delivery slots have just changed. Please choose again.',
      code: CHOICES_CHANGED,
    });
  },

  'GET cons/cart/consumer/orders/help_centre/v1/': (call) => {
    // Pages hold ten orders. With 23 of them, page 3 brings the last three and "has_next" is
    // false. A missing or unreadable page number counts as 1, and a page past the end is empty.
    // The page sent back is the corrected number, not the one asked for.
    const { number, items, more } = pageOf(ordersOf(signedIn(call)), call.query.page_no);
    return { orders: items.map(cardOf), page: number, has_next: more };
  },
};
