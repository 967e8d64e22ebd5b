// The coupon and packaging that the app shows for a cart. The cart's own check decides about both again.
import { type Handlers, signedIn } from '../api.ts';

export const handlers: Handlers = {
  'POST kelvoCart/save/v1/': (call) => {
    signedIn(call);
    return {};
  },
};
