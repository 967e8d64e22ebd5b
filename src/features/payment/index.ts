// What other features use of the payment screen.
export { openPayment } from './openPayment';
