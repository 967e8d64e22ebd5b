// The order history: looking at orders, cancelling, rating, invoices.
import type { OrderRatingBody, RatingCard, RatingData } from '../../src/core/records/order.ts';
import { type Handlers, Refusal, signedIn } from '../api.ts';
import { orderAsked } from '../asked.ts';
import { wholeAddress } from '../contentAddress.ts';
import { pageOf } from '../paging.ts';
import { dayText } from '../world/days.ts';
import { productsOfCart } from '../world/orders/cartsKept.ts';
import { wasOrdered } from '../world/orders/cartsProblems.ts';
import { type Order, refundedFor, stageOf } from '../world/orders/order.ts';
import { cancelOrder, deliverLater, ordersOf, rateOrder } from '../world/orders/orders.ts';
import { invoiceName } from '../world/orders/ordersInvoice.ts';
import { cardOf, sectionsOf } from '../world/orders/ordersView.ts';
import { preferenceHeader } from '../world/orders/preferences.ts';
import { signIn } from '../world/people/customers.ts';
import { scenario } from '../world/scenario.ts';
import { productOf } from '../world/shop/catalogueOffers.ts';
import { noteSearch } from '../world/shop/recentSearches.ts';

/** The question how an order was; a test can have the partner's questions all on one card. */
function questionAbout(order: Order): RatingData {
  // The amount serves twice below: a sum over 0 switches the refund line on, and the same sum is
  // printed in it. With 0 the text still reads ₹0, so the app has to go by weight_refund_show.
  const refund = refundedFor(order);
  const oneCard = scenario.now.ratingOnOneCard ?? false;
  const card = { can_show: true, cancel_button: true, image: 'rating_header.webp' };
  // Takes the shared header fields from card and adds its own. When oneCard is false the last
  // spread adds no keys at all, so one_card_view and questions are absent rather than false or
  // empty.
  const partner: RatingCard = {
    ...card,
    popup_name: 'partner',
    heading: 'How was your delivery partner?',
    rating: ['1', '2', '3', '4', '5'],
    redirect_issues_rating: 3,
    header_text: 'What went wrong?',
    issues: [
      { id: 1, text: 'Came late' },
      { id: 2, text: 'Left it at the wrong place' },
      { id: 3, text: 'Was not polite' },
      { id: 6, text: 'Something else' },
    ],
    textbox_limit: 150,
    issue_selection_error: 'Please choose what went wrong',
    comment_error: 'Please tell us what went wrong',
    ...(oneCard && {
      one_card_view: true,
      questions: [
        { id: 0, text: 'Was your order on time?', options: ['Yes', 'No'] },
        { id: 1, text: 'Was it delivered to your door?', options: ['Yes', 'No'] },
      ],
    }),
  };
  // Built on every call, though it goes out only without the single card. The product card asks
  // one question per order line, so an order of three lines gives three. The shape of rating
  // differs from card to card: objects here, strings for the partner, plain numbers overall.
  const cards: RatingCard[] = [
    {
      ...card,
      popup_name: 'product',
      heading: 'How fresh was it?',
      questions: order.lines.map(({ product }) => ({
        id: product.id,
        name: product.name,
        small_image_id: product.small_image_id,
      })),
      rating: [
        { id: 1, value: 'Not good' },
        { id: 2, value: 'Okay' },
        { id: 3, value: 'Loved it' },
      ],
    },
    partner,
    {
      ...card,
      popup_name: 'overall',
      heading: 'Would you recommend us to your neighbours?',
      rating: [1, 2, 3, 4, 5],
    },
  ];
  // One record serves both forms; only Rating_list differs, with the partner card alone or all
  // three cards in the order in which they stand above.
  return {
    can_show: true,
    order_id: order.id,
    playstore_redirection: true,
    order_details: `Order ${order.id}`,
    delivery_details: `Delivered on ${dayText(order.arrivesAt)}`,
    weight_refund_show: refund > 0,
    weight_refund_text: 'Refund for lower weight',
    weight_refund_amout: `₹${refund}`,
    Rating_list: oneCard ? [partner] : cards,
  };
}

/**
 * Each key is the method and path of a call. A handler returns the answer's own fields, and
 * refuses by throwing a Refusal whose message is meant for the customer to read.
 */
export const handlers: Handlers = {
  'GET myorders/consumer/consumer/orders/v2/': (call) => {
    const customer = signedIn(call);
    // The page number sent back is the one that pageOf settled on, not the raw text of the query,
    // so number, items and has_next belong together.
    const { number, items, more } = pageOf(ordersOf(customer), call.query.page_no);
    return { ...preferenceHeader(customer), orders: items.map(cardOf), page: number, has_next: more };
  },

  'GET myorders/consumer/consumer/order/v6/:id/': (call) => ({
    data: sectionsOf(signedIn(call), orderAsked(call, call.params.id)),
  }),

  'PUT myorders/consumer/cancel/order/v3/:id/': (call) => {
    // Orders are looked up through orderAsked wherever a call names one; only the place of the id
    // changes: the path here, the query for invoices, the body for ratings.
    const order = orderAsked(call, call.params.id);
    // cancelOrder both tries and reports: a true result means that it is done, and an empty answer
    // is enough for the app.
    if (cancelOrder(signedIn(call), order)) return {};
    // Reached only after the attempt came back false. A set cancelledAt then tells a repeated
    // request from one that came too late.
    const message = order.cancelledAt
      ? 'This order is already cancelled.'
      : 'This order is already on its way and can no longer be cancelled.';
    throw new Refusal({ message });
  },

  'PUT myorders/consumer/move/order/v1/:id': (call) => {
    // As with cancelling, the attempt itself decides, so no stage is compared here and the refusal
    // follows from a false result.
    if (deliverLater(orderAsked(call, call.params.id))) return {};
    throw new Refusal({ message: 'This order is already on its way to your old address.' });
  },

  'GET myorders/consumer/order/invoice/new/v1': (call) => {
    const order = orderAsked(call, call.query.order_id);
    // Has to come before the invoice is named, as an order in an earlier stage has none to offer
    // yet.
    if (stageOf(order) !== 'delivered')
      throw new Refusal({ message: 'Your invoice will be ready once the order is delivered.' });
    return { data: invoiceName(order, call.query.invoice_type), message: 'Your invoice is saved.' };
  },

  'GET myorders/consumer/total/order/rating/v3': (call) => {
    // Stops at the first delivered order in the sequence of ordersOf. Whether it was asked about
    // is looked at only afterwards, so a customer who has answered for that one is not led on to
    // the next delivered order.
    const last = ordersOf(signedIn(call)).find((order) => stageOf(order) === 'delivered');
    // Without a delivered order last is undefined and takes the same way as one already asked
    // about: can_show is false and the list is empty, so the app still gets a list to read.
    return { data: last && !last.asked ? questionAbout(last) : { can_show: false, Rating_list: [] } };
  },

  'POST myorders/consumer/total/order/rating/v3': (call) => {
    const order = orderAsked(call, call.body.order_id);
    // Checked before rateOrder, so that a refused rating leaves the order as it was.
    if (stageOf(order) !== 'delivered')
      throw new Refusal({ message: 'You can rate an order once it is delivered.' });
    // Partial because the app may leave fields out; rateOrder has to cope with those missing.
    rateOrder(order, call.body as Partial<OrderRatingBody>);
    return {};
  },

  'GET myorders/consumer/cart/order/confirm/v1/': (call) => ({
    is_cart_order_placed: wasOrdered(signedIn(call), call.query.cart_id),
  }),

  'GET myorders/consumer/generate/cart/v2/:id': (call) => {
    const customer = signedIn(call);
    const data = productsOfCart(customer, call.params.id ?? '');
    // Only a falsy result is refused; an empty array would count as found and go out as data. The
    // code 4040 lets the app tell this refusal from those that carry a message alone.
    if (!data) throw new Refusal({ message: 'This cart is no longer available.', code: 4040 });
    // signIn runs after the cart was found, so a refused request never gets that far.
    return { data, user_context: signIn(customer), is_new: false };
  },

  'POST myorders/consumer/searched/products/v1/': ({ customer, body }) => {
    // Only the first entry of the list counts. Anything that is not an array is taken as an empty
    // one, which leaves found undefined instead of failing on the destructuring.
    const [found] = Array.isArray(body.prod_list) ? body.prod_list : [];
    const product = productOf(found?.prod_id);
    // Reads the customer straight from the call instead of through signedIn, so a guest's search
    // is passed over without a refusal. An unknown product is passed over too, and the answer is
    // the same empty record either way.
    if (customer && product) noteSearch(customer, { name: product.name, icon: product.small_image_id });
    return {};
  },

  'GET myorders/consumer/share/messages/v1/': (call) => ({
    flash_share_msg: 'Farm-fresh deals, only till midnight! Take a look: ',
    flash_deeplink: wholeAddress(call, ''),
  }),
};
