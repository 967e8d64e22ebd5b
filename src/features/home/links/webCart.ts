// A cart that was filled on the web site and goes on in the app, together with the customer whose it is.
import { showDialog } from '@/components/overlays';
import { showAlert } from '@/core/alert';
import { identifyUser } from '@/core/analytics/signInEvents';
import { generateCartData } from '@/core/api/cart';
import { type CartLines, changeLine, lineKey } from '@/core/cart';
import { IS_TEST_MODE_ON } from '@/core/config/AppUrls';
import { navigate } from '@/core/navigation';
import type { CartLine, ProductItem } from '@/core/records/product';
import { replaceCart } from '@/features/product';
import { ActionCreators, selectSlot } from '@/store';
import { getCurrentSlot } from '../delivery/slots';
import type { HomeVisit } from '../HomeVisit';

interface CartLink {
  access_token: string;
  user_id: string;
  cart_id: string;
}

export async function setOrderData(
  home: HomeVisit,
  { access_token, user_id, cart_id }: CartLink,
): Promise<void> {
  const { success, user_context: user, is_new, data = [] } = await generateCartData(access_token, cart_id);
  const phone = user?.phone?.[0];
  // The link comes from outside: it mustn't sign anybody in as somebody else than it says.
  if (!success || !phone || String(user.user_id) !== user_id) return;
  const takeOver = () => {
    home.store.dispatch(ActionCreators.setUserContext(user));
    identifyUser(user_id, phone, {
      Name: user.name ?? '',
      loginType: 'Web To Cart Login',
      isNewUser: is_new ? '1' : '0',
      loginFlow: 'new',
    });
    if (data.length > 0) setCartItemFromWeb(home, data);
  };
  // Whoever made the link may have put an account of their own into it, to get what the guest pays in.
  showDialog({
    title: `Is ${phone.replace(/\d{5}$/, ' $&')} your number?`,
    message: "You'll be signed in with it.",
    buttons: [{ text: 'No' }, { text: 'Yes', onPress: takeOver }],
  });
}

/** `products` has one entry for every pack. */
function setCartItemFromWeb(home: HomeVisit, products: ProductItem[]): void {
  const lines = products.reduce<CartLines>((cart, item) => changeLine(cart, item, 1).cartItems, {});
  const deals = products
    .filter((item) => item.normal_product)
    .map((item) => lines[lineKey(item)] as CartLine);
  replaceCart(home.store, lines, deals);
  goToCart(home);
}

function goToCart(home: HomeVisit): void {
  const { store } = home;
  if (selectSlot(store.getState())?.id) navigate('Cart', { isCheckoutProgress: true });
  else {
    if (IS_TEST_MODE_ON) showAlert('Slot id not found');
    getCurrentSlot(home);
  }
  store.dispatch(ActionCreators.setRefreshForCartTimestamp(Date.now()));
}
