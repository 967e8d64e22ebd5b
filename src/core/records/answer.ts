/** What every answer of the API may carry beside its own fields. */
export interface Answered {
  success?: boolean;
  error?: AnswerError;
}

export interface AnswerError {
  message?: string;
  heading?: string;
  /** Its meaning belongs to each operation. */
  code?: number;
  /** 401: the sign-in has ended. */
  status_code?: number;
  /** The server's time in ms, to sign a refused request again. */
  timestamp?: number;
  developer_message?: string;
  developer_code?: number;
  buttons?: unknown;
  callback?: unknown;
  show_address_popup?: boolean;
  coupon_code?: string;
}
