import { legacy_createStore as createStore } from 'redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DrawerConstant as item } from '@/core/records/menu';
import { ActionCreators as make, type Store, selectAccessToken } from '@/store';
import { rootReducer } from '@/store/rootReducer';
import { headerClick, itemPressed } from './menuTaps';

const { navigate, openAddress, showDialog } = vi.hoisted(() => ({
  navigate: vi.fn(),
  openAddress: vi.fn(),
  showDialog: vi.fn(),
}));
vi.mock('@/core/navigation', () => ({ navigate }));
vi.mock('@/platform/opener', () => ({ openAddress }));
vi.mock('@/components/overlays', () => ({ showDialog }));

const network = vi.fn<typeof fetch>(async () => new Response('{"success":true}'));
const closeDrawer = vi.fn();

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', network);
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.clearAllMocks();
});

function storeOf(isCustomer: boolean): Store {
  const store = createStore(rootReducer);
  if (isCustomer) store.dispatch(make.setUserContext({ access_token: 'secret' }));
  return store;
}

/** What is reported, in order; "name {data}". */
async function reports(): Promise<string[]> {
  await vi.runAllTimersAsync();
  return network.mock.calls
    .filter(([url]) => String(url).endsWith('/events'))
    .map(([, options]) => {
      const { event, data } = JSON.parse(String(options?.body));
      const { platform, ...own } = data;
      expect(platform).toBe('android');
      return `${event} ${JSON.stringify(own)}`;
    });
}

test.each<[keyof typeof item, string | null, string | null]>([
  // item          a guest gets               a customer gets
  ['HELP_CENTRE', 'HelpCenter', 'HelpCenter'],
  ['REFER_AND_EARN', null, 'Refer Your Neighbor'],
  ['MY_WALLET', null, 'CashWallet'],
  ['REWARD_WALLET', null, 'RewardWallet'],
  ['MY_SAVINGS', null, 'MySavings'],
  ['SUBSCRIPTION', null, 'MySubscription'],
  ['ORDER_HISTORY', null, 'Orders'],
  ['UPDATE_ADDRESS', 'DeliveryLocationOptions', 'DeliveryLocationScreen'],
  ['SERVICEABLE_AREA', 'WeDeliver', 'WeDeliver'],
  ['DELIVERY_PARTNER', 'DeliveryLocationOptions', 'DeliveryLocationOptions'],
  ['INBOX', null, 'AppInbox'],
  ['LOGIN', 'NewLogin', 'NewLogin'],
  ['DELETE', null, null],
  ['MY_MEMBERSHIP', null, 'Lumenova'],
  ['PROFILE', 'Profile', 'Profile'],
])('%s opens %s for a guest and %s for a customer', async (name, ...screens) => {
  for (const [isCustomer, screen] of [false, true].map((who, index) => [who, screens[index]] as const)) {
    navigate.mockClear();
    network.mockClear();
    itemPressed(item[name], storeOf(isCustomer), closeDrawer);
    expect(navigate.mock.calls).toEqual(screen ? [[screen]] : []);
    expect((await reports()).length > 0).toBe(screen !== null);
  }
});

const screen = '{"screen":"Hamberger"}';

test.each([
  [item.HELP_CENTRE, ['Hamberger Help Centre Clicked {}', `Hamberger_Help_Centre_Clicked ${screen}`]],
  [
    item.MY_MEMBERSHIP,
    ['Hamburger Membership Clicked {"membership_state":""}', `Hamberger_Membership_Clicked ${screen}`],
  ],
  [item.DELIVERY_PARTNER, ['Drawer_Delivery_Location_Click {"screen":"Drawer","location":"Click here"}']],
])('a customer’s tap on item %i is reported as %j', async (id, sent) => {
  itemPressed(id, storeOf(true), closeDrawer);
  expect(await reports()).toEqual(sent);
});

test.each([
  [{ id: 3, shop_name: 'Hari', whatsapp_link: 'https://chat.whatsapp.com/x' }, 'the group'],
  [{ id: 3, shop_name: 'Hari', whatsapp_link: '' }, 'a message'],
  [{ id: 0, shop_name: 'Hari' }, 'the delivery location'],
])('the partner %j leads to %s', (agent_info, shown) => {
  const store = storeOf(true);
  store.dispatch({ type: 'FETCH_AGENT_DETAIL_SUCCESS', result: { agent_info } });
  itemPressed(item.DELIVERY_PARTNER, store, closeDrawer);
  expect([openAddress, showDialog, navigate].map((way) => way.mock.calls.length)).toEqual(
    ['the group', 'a message', 'the delivery location'].map((way) => Number(way === shown)),
  );
});

test('the promise of safe produce needs a customer with a price zone', async () => {
  for (const isCustomer of [false, true]) {
    for (const pricing_zone_id of [undefined, 4]) {
      const store = storeOf(isCustomer);
      store.dispatch({
        type: 'SET_DRAWER_SUCCESS',
        result: { success: true, header_data: { pricing_zone_id } },
      });
      headerClick(store);
    }
  }
  expect(navigate.mock.calls).toEqual([['HundredPercentSafe']]);
  expect(await reports()).toEqual(['Safe Produce Hamburger Click {}']);
});

test('"Log out" closes the menu and signs out', () => {
  const store = storeOf(true);
  itemPressed(item.LOGOUT, store, closeDrawer);
  expect(closeDrawer).toHaveBeenCalled();
  expect(selectAccessToken(store.getState())).toBeUndefined();
});
