// Placed orders.
import type {
  InvoiceAnswer,
  OrderDetails,
  OrderHistoryPage,
  OrderRatingBody,
  RatingData,
} from '../records/order';
import { ApiEndpoints } from './ApiEndpoints';
import { get, post, put, withId } from './call';
import type { Caller, Id, Token } from './types';

export const fetchOrderHistory = ({ accessToken, page }: Caller & { page: number }) =>
  get<OrderHistoryPage>(ApiEndpoints.fetchOrderHistoryEndPoint, accessToken, { page_no: page });

export const fetchOrderDetails = ({ accessToken, orderId }: Caller & { orderId: Id }) =>
  get<OrderDetails>(withId(ApiEndpoints.fetchOrderDetailEndPoint, orderId), accessToken);

export const cancelOrder = ({ accessToken, orderId }: Caller & { orderId: Id }) =>
  put(withId(ApiEndpoints.cancelOrderEndPoint, orderId), accessToken, {});

/** Has a pending order delivered a day later, to the address that is saved next. */
export const moveOrderApi = (token: Token, order_id: Id, body: { from_app: boolean }) =>
  put(withId(ApiEndpoints.moveOrderApiEP, order_id, ''), token, body);

export const getInvoiceLink = ({ accessToken }: Caller, order_id: Id, invoice_type: string) =>
  get<InvoiceAnswer>(ApiEndpoints.orderInvoiceLinkEndPoint, accessToken, { order_id, invoice_type });

export const fetchOrderRatingData = (token: Token) =>
  get<{ data: RatingData }>(ApiEndpoints.orderRating, token);

export const setOrderRatingData = ({ accessToken, body }: Caller & { body: OrderRatingBody }) =>
  post(ApiEndpoints.orderRatingPostApi, accessToken, body);
