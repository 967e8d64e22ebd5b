// Placed orders and their tickets. Every answer is kept, also where nobody reads it here today: whoever asks gets it from
// `answerTo`.
import type { Answer } from './RequestWorkers';
import { createSlice } from './slice';
import { commonError, type SnackBar } from './toasts';

export interface OrderState {
  isLoading: boolean;
  snackBar: SnackBar | null;
  snackBarWithIcon: null;
  orderDetails: Answer<'FETCH_ORDER_DETAILS_REQUEST'> | null;
  /** An answer to a cancel has come, also a refusal: Home loads its feed again. */
  cancelOrder: boolean;
  cancelRes: Answer<'CANCEL_ORDER_REQUEST'> | null;
  ticketDetails: Answer<'FETCH_ORDER_TICKET_DETAILS_REQUEST'> | null;
  ticketSuccessInfo: Answer<'CREATE_ORDER_TICKET_REQUEST'> | null;
  ticketFeedbackInfo: Answer<'TICKET_FEEDBACK_REQUEST'> | null;
  areas: Answer<'FETCH_SECTORS_REQUEST'> | null;
}

export const initialOrderState: OrderState = {
  isLoading: false,
  snackBar: null,
  snackBarWithIcon: null,
  orderDetails: null,
  cancelOrder: false,
  cancelRes: null,
  ticketDetails: null,
  ticketSuccessInfo: null,
  ticketFeedbackInfo: null,
  areas: null,
};

export const orderReducer = createSlice(initialOrderState, {
  // Requests
  FETCH_ORDER_DETAILS_REQUEST: () => ({ orderDetails: null }),
  FETCH_ORDER_DETAILS_SUCCESS: (_, { result }) => ({ isLoading: false, orderDetails: result }),
  FETCH_ORDER_DETAILS_ERROR: () => ({ isLoading: false, orderDetails: null, snackBar: commonError() }),

  CANCEL_ORDER_REQUEST: () => ({ isLoading: true, cancelOrder: false, cancelRes: null }),
  CANCEL_ORDER_SUCCESS: (_, { result }) => ({ isLoading: false, cancelOrder: true, cancelRes: result }),
  CANCEL_ORDER_ERROR: () => ({
    isLoading: false,
    cancelOrder: false,
    cancelRes: null,
    snackBar: commonError(),
  }),

  FETCH_ORDER_TICKET_DETAILS_REQUEST: () => ({ isLoading: true, ticketDetails: null }),
  FETCH_ORDER_TICKET_DETAILS_SUCCESS: (_, { result }) => ({ isLoading: false, ticketDetails: result }),
  FETCH_ORDER_TICKET_DETAILS_ERROR: () => ({
    isLoading: false,
    ticketDetails: null,
    snackBar: commonError(),
  }),

  CREATE_ORDER_TICKET_REQUEST: () => ({ isLoading: true, ticketSuccessInfo: null }),
  CREATE_ORDER_TICKET_SUCCESS: (_, { result }) => ({ isLoading: false, ticketSuccessInfo: result }),
  CREATE_ORDER_TICKET_ERROR: () => ({ isLoading: false, ticketSuccessInfo: null, snackBar: commonError() }),

  TICKET_FEEDBACK_REQUEST: () => ({ isLoading: true, ticketFeedbackInfo: null }),
  TICKET_FEEDBACK_SUCCESS: (_, { result }) => ({ isLoading: false, ticketFeedbackInfo: result }),
  TICKET_FEEDBACK_ERROR: () => ({ isLoading: false, ticketFeedbackInfo: null, snackBar: commonError() }),

  // Whoever only looks may go back meanwhile.
  FETCH_SECTORS_REQUEST: () => ({ areas: null }),
  FETCH_SECTORS_SUCCESS: (_, { result }) => ({ areas: result }),
  FETCH_SECTORS_ERROR: () => ({ areas: null, snackBar: commonError() }),

  RESET_TICKET_SUCCESS_INFO: () => ({ ticketSuccessInfo: null }),
  RESET_TICKET_FEEDBACK: () => ({ isLoading: false, ticketFeedbackInfo: null }),
  RESET_CANCEL_ORDER: () => ({ cancelOrder: false, cancelRes: null }),

  HIDE_SNACK_BAR: () => ({ snackBar: null }),
  HIDE_SNACK_BAR_WITH_ICON: () => ({ snackBarWithIcon: null }),
});
