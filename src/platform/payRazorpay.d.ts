// The package brings no types.
declare module 'react-native-razorpay' {
  interface Refused {
    details?: { metadata?: { payment_id?: string } };
  }

  const RazorpayCheckout: {
    /** Rejects with `Refused`. */
    open(options: object): Promise<{ razorpay_order_id: string }>;
  };

  export type { Refused };
  export default RazorpayCheckout;
}
