// Texts of several screens that don't come from the server.
export const COMMON_ERROR = 'Ohh! Something went wrong.';
export const NO_INTERNET = 'You are offline! Please check your internet connection.';
export const SLOW_INTERNET = 'Slow internet detected. This might take longer than usual!';
export const NOT_SERVED = 'We are not serving in your area.';
export const SESSION_EXPIRED = 'Your session expired, please login again!';
export const order_id = 'Order Id';
export const CLOSE_BTN_TEXT = 'Close';
