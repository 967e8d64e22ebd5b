// The help centre, tickets, and frequent questions.
import { getBaseURL } from '../config/AppUrls';
import type {
  CaseEligibility,
  CaseHandoff,
  FaqList,
  HelpDashboard,
  HelpOrderDetail,
  HelpOrderList,
  HelpTicketDetail,
  HelpTicketList,
  IssueData,
  IssueFaqPage,
  ItemIssueOption,
  OrderNotDelivered,
  TicketFeedbackResult,
  TicketForm,
  TicketRaised,
  TicketRefund,
} from '../records/help';
import { ApiEndpoints } from './ApiEndpoints';
import { ask, get, post, put, remove, withId } from './call';
import { getMultipartHeader } from './headers';
import { request } from './request';
import type { ApiResponse, Caller, Id, Token } from './types';

export const fetchHelpCenterDashboard = ({ accessToken, widget_type }: Caller & { widget_type: 1 | 2 }) =>
  get<HelpDashboard>(ApiEndpoints.helpCenterDashboardApi, accessToken, { widget_type });

export const fetchHelpCenterOrderListing = ({ accessToken, page }: Caller & { page: number }) =>
  get<HelpOrderList>(ApiEndpoints.helpCenterOrderList, accessToken, { page });

/**
 * Only the value `partner` is passed on. With `case_type: 'order'` and order 7 the query is just
 * `?order_id=7`, the same as without a type.
 */
export const fetchHelpCenterOrderDetails = ({
  accessToken,
  orderId,
  case_type,
}: Caller & { orderId: Id; case_type?: string }) =>
  get<{ data: HelpOrderDetail }>(ApiEndpoints.helpCenterOrderDetails, accessToken, {
    order_id: orderId,
    ...(case_type === 'partner' && { case_type }),
  });

/** Whether something may still be said about an order or an item of it. */
export const fetchHelpCenterEligibility = ({
  accessToken,
  orderId,
  ticketType,
}: Caller & { orderId: Id; ticketType: string }) =>
  get<{ data: CaseEligibility }>(ApiEndpoints.helpCenterItemEligible, accessToken, {
    order_id: orderId,
    issue_type: ticketType,
  });

export const fetchHelpCenterFaqs = ({ accessToken, caseType }: Caller & { caseType: Id }) =>
  get<{ data: IssueFaqPage }>(ApiEndpoints.helpCenterFaqs, accessToken, { case_type: caseType });

/**
 * Uses the same path as `fetchHelpCenterUpdateCase`: POST opens a case, PUT changes one. It isn't
 * repeated by itself, so a lost answer doesn't open a second case.
 */
export const fetchHelpCenterCreateCase = ({
  accessToken,
  body,
}: Caller & {
  /**
   * Fields left `undefined` vanish from the JSON body. That differs from a query, where
   * `queryText` sends such keys with an empty value.
   */
  body: {
    order_id?: Id;
    action?: Id;
    description?: string;
    case_config_item_id?: Id;
    case_config_id?: Id;
  };
}) => post<{ data: CaseHandoff }>(ApiEndpoints.helpCenterCreateCase, accessToken, body);

/**
 * The ticket is named by its type and id together, and what should change about it stands apart in
 * `data`.
 */
export const fetchHelpCenterUpdateCase = ({
  accessToken,
  body,
}: Caller & { body: { ticket_type: Id; ticket_id: Id; data: { action?: Id; status?: Id } } }) =>
  put<{ data: CaseHandoff }>(ApiEndpoints.helpCenterCreateCase, accessToken, body);

/** `nSlotId` is where the last answer ended. */
export const fetchHelpCenterTicketListing = ({ accessToken, nSlotId }: Caller & { nSlotId: Id }) =>
  get<HelpTicketList>(ApiEndpoints.helpCenterTicketList, accessToken, { n_slot_id: nSlotId });

export const fetchHelpCenterTicketDetails = ({
  accessToken,
  ticketId,
  ticketType,
}: Caller & { ticketId: Id; ticketType: Id }) =>
  get<{ data: HelpTicketDetail }>(ApiEndpoints.helpCenterTicketDetails, accessToken, {
    ticket_id: ticketId,
    ticket_type: ticketType,
  });

/**
 * The body is built like that of `fetchHelpCenterUpdateCase`, with the ticket's type and id beside
 * `data`, but it goes to a path of its own and as a POST.
 */
export const submitFeedbackHelpCenter = ({
  accessToken,
  body,
}: Caller & {
  body: { ticket_type: Id; ticket_id: Id; data: { feedback_text?: string; feedback?: Id } };
}) => post(ApiEndpoints.helpCenterSubmitFeedback, accessToken, body);

/**
 * A POST because the items go along as a list in the body. It only asks, so `ask` lets it be
 * repeated.
 */
export const fetchOrderNotDeliveredEligibility = ({
  accessToken,
  body,
}: Caller & { body: { issue_type: string; items: unknown[]; order_id: Id } }) =>
  ask<OrderNotDelivered>(ApiEndpoints.helpCenerOrderNotDelivered, accessToken, body);

// Tickets

export const fetchOrderTicketDetails = ({
  accessToken,
  orderId,
  ticketType,
}: Caller & { orderId: Id; ticketType: string }) =>
  get<{ data: TicketForm }>(withId(ApiEndpoints.fetchOrderTicketDetailEndPoint, orderId), accessToken, {
    type: ticketType,
  });

/**
 * Goes through `post` with 0 repeats, since sending it twice could raise two tickets.
 */
export const createOrderTicketRequest = ({ accessToken, issueData }: Caller & { issueData: IssueData }) =>
  post<TicketRaised>(ApiEndpoints.createOrderTicketEndPont, accessToken, issueData);

export const submitFeedback = ({
  accessToken,
  data,
}: Caller & { data: { order_id: Id; type: string; value: Id; text?: string } }) =>
  post<TicketFeedbackResult>(ApiEndpoints.submitTicketFeedbackEndPont, accessToken, data);

export const fetchItemIssues = (token: Token, prod_id: Id, order_id: Id) =>
  get<{ data: ItemIssueOption[] }>(ApiEndpoints.fetchIssues, token, { prod_id, order_id });

export const fetchRefundItemInfo = (token: Token, ticket_id: Id) =>
  get<{ data: TicketRefund }>(ApiEndpoints.fetchRefundInfo, token, { ticket_id });

/**
 * Puts the fixed id 0 at the end of the path, without a closing slash: `cons/ticket/raise/v1/0`.
 * `withId` accepts 0, because it turns down only an empty id and the dot names.
 */
export const fetchYourTicketDetails = ({ accessToken }: Caller) =>
  get(withId(ApiEndpoints.fetchYourTicketDetailEndPoint, 0, ''), accessToken);

/**
 * Starts from the same path as `fetchYourTicketDetails`, but names the ticket in the query, as
 * `?ticket_id=7`. There it is encoded as a value and can't alter the path, so `withId` isn't
 * needed.
 */
export const ticketDeletion = ({ accessToken, ticket_id }: Caller & { ticket_id: Id }) =>
  remove(ApiEndpoints.fetchYourTicketDetailEndPoint, accessToken, { ticket_id });

/**
 * The page is called `page_no` here, not `page` as in `fetchHelpCenterOrderListing`.
 */
export const fetchOrderRelated = ({ accessToken, pageNo }: Caller & { pageNo: number }) =>
  get(ApiEndpoints.orderRelatedEndPoint, accessToken, { page_no: pageNo });

/** A photo as the camera hands it over. */
export interface UploadFile {
  /** Base64 */
  data: string;
  /**
   * The media type, such as `image/jpeg`; it is sent as `image_type`.
   */
  type: string;
  fileName: string;
}

/**
 * Goes to `request` directly, because `call` would turn the form into JSON text and send JSON
 * headers. `path` is joined to the API root as it stands, so it begins without a slash, as in
 * `cons/ticket/upload/v2/`.
 */
export async function UploadFileToUrl(file: UploadFile, path: string, token: Token) {
  // Only three fields are copied by hand; whatever else the camera's object carries, such as a
  // width, stays behind.
  const form = new FormData();
  // The photo goes in as its Base64 text, so this is an ordinary text field of the form and not a
  // file part.
  form.append('file', file.data);
  form.append('image_type', file.type);
  form.append('name', file.fileName);
  // It may be sent again: nobody sees a photo that arrived twice.
  const answer = await request(getBaseURL() + path, 'POST', form, getMultipartHeader(token));
  // Only a cast: nothing has checked that `image_id` is there, and a failed upload comes back
  // through this same line.
  return answer as ApiResponse<{ image_id: string }>;
}

// Frequent questions

export const fetchFaq = () => get<FaqList>(ApiEndpoints.fetchFaqEndPoint, null);

/**
 * The same kind of list as `fetchFaq`, but from a path of its own and with the caller's token,
 * where `fetchFaq` sends none.
 */
export const fetchPrivateFaq = (token: Token) => get<FaqList>(ApiEndpoints.fetchFaqPrivateEndPoint, token);
