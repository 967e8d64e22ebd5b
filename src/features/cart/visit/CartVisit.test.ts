import '@/testing/api';
import { describe, expect, test, vi } from 'vitest';
import { LATER_MS } from '@/core/analytics/AnalyticsEvent';
import { CleverTapEvent } from '@/core/analytics/services';
import { autoPartnerAssign, fetchCartIdRequest } from '@/core/api';
import { type CartSummary, EXCEPTION } from '@/core/records/cart';
import type { RechargeStatus } from '@/core/records/payment';
import { openPayment } from '@/features/payment';
import { ActionCreators, selectCart, selectIsCartLocked } from '@/store';
import { addressCompleted } from './address';
import type { PopupFlag } from './CartVisit';
import { couponPressed } from './coupons';
import { flashDealAdd, newItemQtyAdded, newItemQtyRemoved } from './lineChanges';
import { callValidateApiAndClearCartT2 } from './nextDay';
import { cancelConfirmOrder, cancelPartnerLeavePopup, proceedToOrder } from './order';
import { selectPrice } from './packaging';
import { closePopup, popups } from './popups';
import { slotUpdatedFunc } from './preferences';
import {
  accepted,
  checks,
  close,
  enter,
  enterPriced,
  message,
  navigation,
  orders,
  placed,
  priced,
  product,
  quantities,
  settle,
  store,
  visit,
} from './testVisit';

vi.mock('@/features/payment', () => ({ openPayment: vi.fn() }));
vi.mock('@/core/analytics/services');

describe('an order', () => {
  test('is sent once, however often the button is tapped, and empties the cart', async () => {
    await enterPriced();
    visit.checkoutHandler();
    visit.checkoutHandler();
    visit.confirmCheckoutNew();
    expect(orders).toHaveLength(1);
    expect(orders[0]).toMatchObject({
      screen: 3,
      body: { items: [{ prod_id: 1, quantity: 3 }], slot_id: 7, packaging_charge: 6 },
    });
    expect(orders[0].body.cart_id).toMatch(/^\d+$/);

    await orders[0].answer(placed);
    visit.checkoutHandler();
    expect(orders).toHaveLength(1);
    expect(quantities()).toEqual({});
    expect(store.getState().appReducer.cartId).toBeNull();
    expect(navigation.replace).toHaveBeenCalledExactlyOnceWith('RateUs', { data: placed });
  });

  test('takes the Cart with it, and leaves the page that a link has opened above', async () => {
    await enterPriced();
    visit.checkoutHandler();
    vi.spyOn(navigation, 'isFocused').mockReturnValueOnce(false);
    await orders[0].answer(placed);
    expect(navigation.replace).not.toHaveBeenCalled();
    expect(navigation.push).toHaveBeenCalledExactlyOnceWith('RateUs', { data: placed });
    expect(navigation.dispatch).toHaveBeenCalledExactlyOnceWith(
      expect.objectContaining({ type: 'POP', target: 'stack' }),
    );
  });

  test.each([
    ['follows the completed address by itself', accepted({ 1: 3 }), 1],
    ['waits for a tap when the cart was refused', { success: false, error: { code: 5003 } }, 0],
    ['waits for a tap when the answer was lost', {}, 0],
  ])('%s', async (_, answer, sent) => {
    await enterPriced();
    addressCompleted(visit);
    await checks[1].answer(answer);
    expect(orders).toHaveLength(sent);
    visit.callNewCartValidationApi();
    await checks[2].answer(accepted({ 1: 3 }));
    expect(orders).toHaveLength(sent);
  });

  test('is not sent before the button is free, and checks that come back meanwhile do not free it', async () => {
    await enter();
    visit.checkoutHandler();
    expect(orders).toHaveLength(0);
    await checks[0].answer(accepted({ 1: 3 }));
    visit.checkoutHandler();
    // The connection has returned.
    store.dispatch(ActionCreators.shouldRefreshFeed({ shouldRefreshFeed: true, isFromNetInfo: true }));
    await checks[1].answer(accepted({ 1: 3 }));
    expect([visit.placeOrderDisabled, selectIsCartLocked(store.getState())]).toEqual([true, true]);
    expect(orders).toHaveLength(1);
  });

  test.each([
    ['the connection is lost', {}],
    ['the service says nothing of the order', { success: true }],
    ['the call fails', new Error('broken')],
  ])('can be sent again when %s, as the same one', async (_, answer) => {
    await enterPriced();
    visit.checkoutHandler();
    await orders[0].answer(answer);
    // Until the service has been asked whether it has arrived.
    visit.checkoutHandler();
    expect(orders).toHaveLength(1);
    await checks[1].answer(accepted({ 1: 3 }));
    expect(message()).toBe('Ohh! Something went wrong.');
    expect(quantities()).toEqual({ 1: 3 });
    visit.checkoutHandler();
    expect(orders).toHaveLength(2);
    expect(orders[1].body).toEqual(orders[0].body);
  });

  test('that was placed, though its answer is lost, is told at once', async () => {
    await enterPriced();
    visit.checkoutHandler();
    await orders[0].answer({});
    await checks[1].answer({ success: false, error: { code: 5011 } });
    expect([visit.state.now.orderAlreadyPlacedModal, message()]).toEqual([true, undefined]);
  });

  test('waits until another delivery date is agreed to, and tells it once', async () => {
    await enterPriced({ 1: 3 }, { delivery_info: { show_delivery_date: true } });
    visit.checkoutHandler();
    expect([orders.length, visit.state.now.isPartnerHoliday]).toEqual([0, true]);
    cancelPartnerLeavePopup(visit);
    expect([selectIsCartLocked(store.getState()), visit.state.now.isPartnerHoliday]).toEqual([false, false]);
    visit.checkoutHandler();
    expect([orders.length, visit.state.now.isPartnerHoliday]).toEqual([1, false]);
  });

  test('locks the buttons, also when a check has freed them while the customer was asked', async () => {
    const delivery_info = { show_delivery_date: true };
    await enterPriced({ 1: 3 }, { delivery_info });
    visit.checkoutHandler();
    store.dispatch(ActionCreators.shouldRefreshFeed({ shouldRefreshFeed: true, isFromNetInfo: true }));
    await checks[1].answer(accepted({ 1: 3 }, { delivery_info }));
    proceedToOrder(visit);
    newItemQtyAdded(visit, product(1));
    newItemQtyRemoved(visit, product(1));
    selectPrice(visit, 12);
    couponPressed(visit, { id: 2, coupon_code: 'NEW' });
    expect([orders.length, checks.length, visit.state.now.isPartnerHoliday]).toEqual([1, 2, false]);
  });

  test('waits for the answer to a question', async () => {
    await enterPriced({ 1: 3 }, { message: 'Sure?' });
    const isAsked = () => {
      visit.checkoutHandler();
      return visit.state.now.isCheckout;
    };
    expect(isAsked()).toBe(true);
    cancelConfirmOrder(visit);
    expect([orders.length, visit.state.now.isCheckout]).toEqual([0, false]);
    expect(isAsked()).toBe(true);
    visit.confirmCheckoutNew();
    expect([orders.length, visit.state.now.isCheckout]).toEqual([1, false]);
  });

  test('is not for guests, who may look at their cart', async () => {
    store.dispatch(ActionCreators.setUserContext({}));
    await enterPriced();
    expect(navigation.dispatch).not.toHaveBeenCalled();
    visit.checkoutHandler();
    expect([orders.length, navigation.dispatch.mock.calls.length]).toEqual([0, 1]);
    expect(message()).toBe('Please log in to place your order.');
    expect(quantities()).toEqual({ 1: 3 });
  });

  test('is given up when the session ends', async () => {
    await enterPriced();
    visit.checkoutHandler();
    await orders[0].answer({ success: false, error: { status_code: 401 } });
    expect(navigation.dispatch).toHaveBeenCalledOnce();
  });
});

describe('a recharge', () => {
  const short = { success: false, error: { code: 5010 } };
  const ended = async (status: RechargeStatus, call = -1) => {
    vi.mocked(openPayment).mock.calls.at(call)?.[2]?.(status);
    await settle();
  };

  test('that an order has asked for lets it follow by itself, once', async () => {
    await enterPriced({ 1: 3 }, { to_pay_amount: 20 });
    visit.checkoutHandler();
    await orders[0].answer(short);
    expect(openPayment).toHaveBeenCalledExactlyOnceWith(
      store,
      expect.objectContaining({ isFromCart: true, amt: 20, isOfferApplied: false }),
      expect.any(Function),
    );
    await ended({ success: false });
    expect(orders).toHaveLength(1);
    await ended({ success: true });
    await ended({ success: true });
    expect(orders).toHaveLength(2);

    // From now on a refusal, and a further recharge, only have the button tell what is still to be paid.
    const known = checks.length;
    await orders[1].answer(short);
    expect(checks).toHaveLength(known + 1);
    await ended({ success: true });
    expect([orders.length, checks.length]).toEqual([2, known + 2]);
  });

  test('that somebody else has asked for orders nothing', async () => {
    store.dispatch({ type: 'FETCH_PAYMENT_STATUS_SUCCESS', result: { success: true } });
    await enterPriced();
    store.dispatch({ type: 'FETCH_PAYMENT_STATUS_SUCCESS', result: { success: true } });
    await settle();
    expect(orders).toHaveLength(0);
  });

  test('asks for what is missing by now, which the wallet may have brought down', async () => {
    await enterPriced({ 1: 3 }, { to_pay_amount: 116 });
    visit.checkoutHandler();
    await orders[0].answer({ ...short, cart_response: priced({ 1: 3 }, { to_pay_amount: 40 }) });
    expect(vi.mocked(openPayment).mock.lastCall?.[1]).toMatchObject({ amt: 40 });
  });

  test('orders nothing when the cart has changed meanwhile', async () => {
    await enterPriced();
    visit.checkoutHandler();
    await orders[0].answer(short);
    // Back from the payment screen, before it has heard how the payment ended.
    newItemQtyAdded(visit, product(1));
    await checks[1].answer(accepted({ 1: 4 }));
    await ended({ success: true });
    expect(orders).toHaveLength(1);
    await vi.advanceTimersByTimeAsync(LATER_MS);
    expect(CleverTapEvent).toHaveBeenCalledWith('Add money response', null, {
      screen: 'Cart',
      status: 'success',
    });
  });

  test('that ends after the Cart was left orders nothing', async () => {
    await enterPriced();
    visit.checkoutHandler();
    await orders[0].answer(short);
    close();
    await ended({ success: true });
    expect(orders).toHaveLength(1);
  });
});

test('a returned connection has the cart checked again, also when Home has taken the news first', async () => {
  const refresh = (isFromNetInfo: boolean) =>
    store.dispatch(ActionCreators.shouldRefreshFeed({ shouldRefreshFeed: isFromNetInfo, isFromNetInfo }));
  const stop = store.subscribe(() => store.getState().localReducer.isFromNetInfo && refresh(false));
  await enterPriced();
  refresh(true);
  expect(checks.map(({ screen }) => screen)).toEqual([1, 2]);
  stop();
});

describe('an answer that comes late', () => {
  test('changes nothing once the Cart has closed', async () => {
    await enter({ 1: 3 });
    close();
    store.dispatch(
      ActionCreators.updateCartItems({ cartItems: { 2: { item: product(2), qty: 1 } }, cartValue: 10 }),
    );
    await checks[0].answer(accepted({}));
    expect(quantities()).toEqual({ 2: 1 });
    expect(navigation.dispatch).not.toHaveBeenCalled();
  });

  test('does not bring ordered lines back', async () => {
    await enterPriced();
    visit.checkoutHandler();
    store.dispatch(ActionCreators.shouldRefreshFeed({ shouldRefreshFeed: true, isFromNetInfo: true }));
    await orders[0].answer(placed);
    await checks[1].answer(accepted({ 1: 3 }));
    expect(quantities()).toEqual({});
  });

  test('does not undo a newer change', async () => {
    await enterPriced({ 1: 3, 2: 1 });
    newItemQtyAdded(visit, product(1));
    // Locked: this tap would build on the old lines.
    newItemQtyAdded(visit, product(2));
    store.dispatch(ActionCreators.shouldRefreshFeed({ shouldRefreshFeed: true, isFromNetInfo: true }));
    const [, added, returned] = checks;
    expect(checks).toHaveLength(3);
    expect(returned.body.items.map(({ quantity }) => quantity)).toEqual([4, 1]);
    await returned.answer(accepted({ 1: 4, 2: 1 }));
    await added.answer(accepted({ 1: 3, 2: 1 }));
    expect(quantities()).toEqual({ 1: 4, 2: 1 });
  });
});

describe('what is refused', () => {
  const isOpen = (flag: PopupFlag | 'isModalVisible' | 'editSlot') => visit.state.now[flag];

  // After a check the loop has taken over the cart already; after an order the code decides.
  const cases: [reason: keyof typeof EXCEPTION, afterCheck: string, afterOrder: string, rebuilds: boolean][] =
    [
      ['AddressExp', 'changeAddressError', 'changeAddressError', false],
      ['MaxQuantExeededExp', '', 'maxQuantExceedLimitErr', true],
      ['LimitedStockExp', 'limitedStockErr', 'limitedStockErr', true],
      ['OutOfStockExp', '', 'isModalVisible', true],
      ['CouponExp', '', 'showCartCouponErr', true],
      ['SlotPriceChangeExp', 'isPriceAndSlotAlertVisible', 'isPriceAndSlotAlertVisible', true],
      ['PriceChangeExp', '', 'isPriceAlertVisible', true],
      ['SlotChangeExp', 'hasSlotChanged', 'hasSlotChanged', true],
      ['MinOrderValueExp', '', 'minOrderError', false],
      ['OrderAlreadyPlacedExp', 'orderAlreadyPlacedModal', 'orderAlreadyPlacedModal', false],
      ['IncompleteAddressExp', 'completeAddressFirst', 'completeAddressFirst', false],
      ['CouponNotAvailableException', '', 'showCartCouponErr', false],
      ['MultipleSlotException', 'editSlot', 'editSlot', false],
      ['MembershipExpiredException', 'membershipException', 'membershipException', true],
      ['MembershipItemLimitExceededException', 'membershipException', 'membershipException', true],
      ['DeliveryPreference', 'editSlot', 'editSlot', false],
    ];
  const flags = [
    'isModalVisible',
    'changeAddressError',
    'completeAddressFirst',
    'editSlot',
    'showCartCouponErr',
    ...popups.map(({ flag }) => flag),
  ];
  const openFlags = () => flags.filter((flag) => isOpen(flag as PopupFlag)).join();

  test.each(cases)('%s', async (reason, afterCheck, afterOrder, rebuilds) => {
    const refusal = {
      success: false,
      use_cart_resp: true,
      cart_response: priced({ 1: 2 }),
      error: { code: EXCEPTION[reason], heading: 'Sorry', message: 'No.' },
    };
    await enter({ 1: 3 });
    await checks[0].answer(refusal);
    expect(openFlags()).toBe(afterCheck);
    expect(quantities()).toEqual({ 1: 2 });
    close();

    await enterPriced({ 1: 3 });
    visit.checkoutHandler();
    await orders[0].answer(refusal);
    expect(openFlags()).toBe(afterOrder);
    expect(quantities()).toEqual({ 1: rebuilds ? 2 : 3 });
    const isSheet = ['isModalVisible', 'editSlot'].includes(afterOrder);
    expect(visit.state.now.errorMsg).toBe(isSheet ? '' : 'No.');
    // Whatever it was, the customer can try again.
    expect([visit.placeOrderDisabled, selectIsCartLocked(store.getState())]).toEqual([false, false]);
  });

  test('without a known reason, or with half a cart, is told all the same', async () => {
    await enterPriced();
    visit.checkoutHandler();
    await orders[0].answer({ success: false, error: { code: 4711, message: 'Not today.' } });
    expect(message()).toBe('Not today.');
    const half = { ...priced({ 1: 2 }), t2_cart: undefined } as unknown as CartSummary;
    visit.checkoutHandler();
    await orders[1].answer({
      success: false,
      use_cart_resp: true,
      cart_response: half,
      error: { code: 5004 },
    });
    expect([openFlags(), quantities()]).toEqual(['oosErrInPlaceOrder', { 1: 3 }]);
  });

  test('an order that exists already leaves an empty cart behind', async () => {
    await enter();
    await checks[0].answer({ success: false, error: { code: 5011 } });
    closePopup(visit, popups[0]);
    expect([quantities(), navigation.dispatch.mock.calls.length]).toEqual([{}, 1]);
  });

  test('a missing partner is looked for once, and again only when the answer was lost', async () => {
    const looks = vi.mocked(autoPartnerAssign).mockResolvedValueOnce({}).mockResolvedValue({ success: true });
    const nobody = { success: false, error: { code: 5013, message: 'Nobody is near.' } };
    await enter();
    await checks[0].answer(nobody);
    expect([message(), navigation.dispatch.mock.calls.length]).toEqual(['Ohh! Something went wrong.', 0]);
    visit.callNewCartValidationApi();
    await checks[1].answer(nobody);
    await checks[2].answer(nobody);
    expect([looks.mock.calls.length, message()]).toEqual([2, 'Nobody is near.']);
    expect(navigation.dispatch).toHaveBeenCalledOnce();
  });
});

describe('the Cart', () => {
  test('closes when it is empty, once, but not over what is sold out or a message for members', async () => {
    const member = { success: false, use_cart_resp: true, error: { code: 5019 } };
    await enter();
    await checks[0].answer(accepted({}, { stock_out_items: [product(1)] }));
    expect(navigation.dispatch).not.toHaveBeenCalled();
    close();

    await enter();
    await checks[0].answer({ ...member, cart_response: priced({}) });
    expect(navigation.dispatch).not.toHaveBeenCalled();
    const popup = popups.find(({ flag }) => flag === 'membershipException');
    closePopup(visit, popup!);
    expect(navigation.dispatch).toHaveBeenCalledOnce();
    close();

    await enter();
    await checks[0].answer(accepted({}));
    expect(navigation.dispatch).toHaveBeenCalledTimes(2);
    close();

    await enter();
    await checks[0].answer({ ...accepted({}), error: { code: 5016, message: 'Closed.' } });
    expect(navigation.dispatch).toHaveBeenCalledTimes(3);
  });

  test('leaves the buttons of the shop free, also when it closes while it is being checked', async () => {
    await enter();
    expect(selectIsCartLocked(store.getState())).toBe(true);
    close();
    expect(selectIsCartLocked(store.getState())).toBe(false);
  });

  test.each([
    ['packs', newItemQtyAdded, { max_quant_limit: 3 }, 'Cannot add more than 3 pack'],
    [
      "a member's free grams",
      newItemQtyAdded,
      { is_membership_item: true, in_gram_value: 250, max_avail_quant: 1000 },
      'Max quantity reached as per your membership plan. You can add more packs at normal price.',
    ],
    ['deals', flashDealAdd, { is_flash_deal: true }, 'Cannot avail more than 1 deal'],
  ])('asks for no more %s than a customer may have', async (_, add, limited, refusal) => {
    const info = { deal_limit_apply: true, flash_deal_limit: 1 };
    store.dispatch(ActionCreators.setFlashDealData({ info }));
    await enterPriced({ 1: 3 }, { current_membership_quantity: 1000 });
    const item = product(1, { flashIcon: 'deal.svg' });
    store.dispatch(ActionCreators.updateCartItems({ cartItems: { 1: { item, qty: 3 } } }));
    add(visit, { ...item, ...limited });
    expect([checks.length, message()]).toEqual([1, refusal]);
  });

  test('keeps the next day apart, and takes it out with the free items that come then', async () => {
    const { t1_cart: later } = priced({ 2: 1 });
    const gift = { ...product(8, { is_referral_item: true }), quantity: 1 };
    const t2_cart = { ...later, active_items: [...later.active_items, gift], items_total_with_reward: 4 };
    await enterPriced({ 1: 3 }, { t2_cart });
    expect(selectCart(store.getState())).toMatchObject({
      cartValue: 40,
      cartValueWithReward: 34,
      cartValueWithRewardT1: 30,
    });
    const isBusy = () => store.getState().appReducer.isLoading;
    callValidateApiAndClearCartT2(visit);
    expect(isBusy()).toBe(true);
    expect(checks[1].body).toMatchObject({
      items: [{ prod_id: 1 }],
      t2_items: [{ prod_id: 2 }, { prod_id: 8 }],
      remove_all: true,
      referral_removed_items: [{ prod_id: 8 }],
    });
    await checks[1].answer({});
    expect(isBusy()).toBe(false);
  });

  test('adds a deal like any other product', async () => {
    await enterPriced();
    flashDealAdd(visit, product(2, { is_flash_deal: true }));
    expect(checks[1].body.items.map(({ prod_id }) => prod_id)).toEqual([1, 2]);
  });

  test('leaves a copy with the service, to be taken up on another phone', async () => {
    store.dispatch(ActionCreators.updateCartId('4-1'));
    await enter();
    const copy = { cart_id: '4-1', items: [{ prod_id: 1, quantity: 3 }] };
    expect(vi.mocked(fetchCartIdRequest).mock.lastCall).toMatchObject([copy]);
  });

  test('leads Home when nothing lies below it', async () => {
    vi.spyOn(navigation, 'canGoBack').mockReturnValueOnce(false);
    await enterPriced({ 1: 1 });
    newItemQtyRemoved(visit, product(1));
    expect(navigation.navigate).toHaveBeenCalledExactlyOnceWith('Home');
  });

  test('closes with its last pack, without asking the service', async () => {
    await enterPriced({ 1: 1 });
    newItemQtyRemoved(visit, product(2));
    expect(navigation.dispatch).not.toHaveBeenCalled();
    newItemQtyRemoved(visit, product(1));
    expect([checks.length, quantities(), navigation.dispatch.mock.calls.length]).toEqual([1, {}, 1]);
  });

  test('asks once more for an answer that it cannot use, then says so', async () => {
    await enter();
    newItemQtyAdded(visit, product(1));
    const half = { success: true, data: { t1_cart: priced({ 1: 3 }).t1_cart } as CartSummary };
    await checks[0].answer(half);
    expect(checks.map(({ screen }) => screen)).toEqual([1, 1]);
    await checks[1].answer(half);
    expect([checks.length, message()]).toEqual([2, 'Ohh! Something went wrong.']);
    expect(selectIsCartLocked(store.getState())).toBe(false);
  });

  test('is priced again with new delivery preferences before it can be ordered', async () => {
    await enterPriced();
    visit.checkoutHandler();
    await orders[0].answer({ success: false, error: { code: 5021 } });
    expect(visit.state.now).toMatchObject({ editSlot: true, isPreferenceModalFromException: true });
    slotUpdatedFunc(visit);
    visit.checkoutHandler();
    expect([checks.length, orders.length, visit.state.now.showPreferenceLoader]).toEqual([2, 1, true]);
    await checks[1].answer({});
    expect(visit.state.now.showPreferenceLoader).toBe(false);
    visit.checkoutHandler();
    expect(orders).toHaveLength(2);
  });

  test('orders the packaging that is on the bill, whatever was tapped and not answered', async () => {
    await enterPriced();
    selectPrice(visit, 12);
    expect(checks[1].body.packaging_charge).toBe(12);
    visit.checkoutHandler();
    expect(orders).toHaveLength(0);
    await checks[1].answer({});
    visit.checkoutHandler();
    expect(orders[0].body.packaging_charge).toBe(6);
  });

  test('orders nothing that another tab has added, until it is on the bill', async () => {
    await enterPriced({ 1: 3 });
    const { appReducer } = store.getState();
    const cartItems = { 1: { item: product(1), qty: 3 }, 2: { item: product(2), qty: 5 } };
    store.dispatch({ type: 'RESTORED', appReducer: { ...appReducer, cart: { cartItems } } });
    await checks[1].answer({});
    visit.checkoutHandler();
    expect([checks.length, orders.length]).toEqual([3, 0]);
    await checks[2].answer(accepted({ 1: 3, 2: 5 }));
    visit.checkoutHandler();
    expect(orders[0].body.items).toMatchObject([{ quantity: 3 }, { quantity: 5 }]);
  });

  test('counts the grams of a change that came to nothing back', async () => {
    const spinach = product(5, { is_membership_item: true, in_gram_value: 250, max_avail_quant: 1000 });
    const grams = () => store.getState().appReducer.dailyMembershipQuantityAvailed;
    await enterPriced({ 1: 3 }, { current_membership_quantity: 750 });
    newItemQtyAdded(visit, spinach);
    expect(grams()).toBe(1000);
    await checks[1].answer({});
    expect([grams(), quantities()]).toEqual([0, { 1: 3 }]);
  });
});
