/** A product that is free on some orders; `used`: how many of them were placed before. */
export interface Gift {
  product: number;
  orders: number;
  used?: number;
}

/** Somebody to sign in as. What is left out is as for an ordinary customer with a served, complete address. */
export interface Person {
  phone: string;
  name: string;
  /** What signing in as this person shows; printed on the start page. */
  shows: string;
  /** Rupees in the cash wallet, the reward wallet and the meal card. */
  wallet?: number;
  rewards?: number;
  mealCard?: number;
  /** How the code is asked for and checked. */
  signIn?: 'staleOnce' | 'alwaysStale' | 'failsLate' | 'firstCheckRefused' | 'limitReached' | 'noToken';
  isNew?: boolean;
  referralFlow?: boolean;
  address?: 'none' | 'incomplete' | 'refusedAtOrder';
  /** 'assignable': the one who delivered has left, which only an order shows. 'unassigned': Home has one assigned. */
  partner?: 'none' | 'assignable' | 'unassigned';
  /** Asked on Home whether the address lies in a society. */
  correctionDue?: boolean;
  membership?: 'active' | 'usedUp' | 'ending' | 'expired';
  /** How many past orders there are; 3 unless given. */
  orders?: number;
  /** The last order has a pack, a deal, a subscribed product, and three packs of one thing. */
  hasMixedOrder?: boolean;
  /** Has complained again and again. */
  hasManyTickets?: boolean;
  ratingDue?: boolean;
  /** 'pending': everything that an order can hold, and it can still be cancelled. 'single': one product, not rated yet. */
  lastOrder?: 'pending' | 'single';
  /** When the delivery preferences are asked for, and whether the choices change meanwhile. */
  preferencesDue?: 'beforeOrder' | 'withOrder' | 'changedMeanwhile' | 'onHome';
  /** Gets products for bringing neighbours, and has two. */
  referralItems?: boolean;
  /** What a neighbour brings; reward money unless given. "recharge": more of it for a recharge. */
  scheme?: 'recharge' | 'coupon' | 'reward' | 'product';
  /** What neighbours have brought already. The money is in the reward wallet, as far as past orders have left it. */
  earned?: { money?: number; coupons?: number; gifts?: Gift[] };
  /** The cart that this person brings was already ordered on another phone. */
  orderedElsewhere?: boolean;
}

/** The code that signs in everybody. */
export const DEMO_CODE = '1234';

export const people: readonly Person[] = [
  {
    phone: '9000000001',
    name: 'Asha Rao',
    shows: 'a settled customer with money in both wallets',
    wallet: 1500,
    rewards: 120,
    mealCard: 300,
  },
  {
    phone: '9000000002',
    name: '',
    shows: 'a new customer, asked for a name and a referral code',
    isNew: true,
    referralFlow: true,
    rewards: 20,
    orders: 0,
  },
  {
    phone: '9000000003',
    name: 'Vikram Shah',
    shows: 'a phone whose clock is wrong: the code is asked for twice',
    signIn: 'staleOnce',
    wallet: 200,
  },
  {
    phone: '9000000004',
    name: 'Nisha Gill',
    shows: 'a code that can never be asked for',
    signIn: 'alwaysStale',
  },
  {
    phone: '9000000005',
    name: 'Rahul Jain',
    shows: 'a code request that fails after three seconds',
    signIn: 'failsLate',
  },
  {
    phone: '9000000006',
    name: 'Meera Iyer',
    shows: 'a first check that is refused, the next one works',
    signIn: 'firstCheckRefused',
    wallet: 200,
  },
  {
    phone: '9000000007',
    name: 'Karan Mehta',
    shows: 'the limit of sign-ups is reached',
    signIn: 'limitReached',
  },
  {
    phone: '9000000008',
    name: 'Divya Nair',
    shows: 'an address where nobody delivers yet',
    partner: 'none',
    wallet: 200,
  },
  {
    phone: '9000000009',
    name: 'Arjun Das',
    shows: 'a sign-in that the service never finishes',
    signIn: 'noToken',
  },
  { phone: '9000000011', name: 'Pooja Verma', shows: 'a wallet that is too short to order: ₹50', wallet: 50 },
  {
    phone: '9000000012',
    name: 'Sanjay Kulkarni',
    shows: 'a wallet that just covers a small order: ₹166',
    wallet: 166,
  },
  {
    phone: '9000000013',
    name: 'Leela Menon',
    shows: 'reward money that runs short while shopping',
    wallet: 500,
    rewards: 8,
  },
  {
    phone: '9000000014',
    name: 'Imran Khan',
    shows: 'a customer without a single order',
    wallet: 300,
    orders: 0,
  },
  { phone: '9000000015', name: 'Sunita Bose', shows: 'a long order history', wallet: 800, orders: 24 },
  {
    phone: '9000000016',
    name: 'Rohit Pillai',
    shows: 'an order waiting to be rated',
    wallet: 400,
    ratingDue: true,
  },
  { phone: '9000000017', name: 'Anita Desai', shows: 'a daily member', wallet: 600, membership: 'active' },
  {
    phone: '9000000018',
    name: 'Gaurav Sethi',
    shows: 'a membership that has ended',
    wallet: 600,
    membership: 'expired',
  },
  {
    phone: '9000000019',
    name: 'Farah Sheikh',
    shows: "a member who has used up today's share",
    wallet: 600,
    membership: 'usedUp',
  },
  {
    phone: '9000000021',
    name: 'Neha Kapoor',
    shows: 'an address without a flat number',
    wallet: 500,
    address: 'incomplete',
  },
  {
    phone: '9000000022',
    name: 'Tarun Bhatt',
    shows: 'an address that is refused when ordering',
    wallet: 500,
    address: 'refusedAtOrder',
  },
  {
    phone: '9000000023',
    name: 'Ritu Saxena',
    shows: 'no delivery partner yet, one can be found',
    wallet: 500,
    partner: 'assignable',
  },
  {
    phone: '9000000025',
    name: 'Manoj Reddy',
    shows: 'asked for delivery preferences before ordering',
    wallet: 500,
    preferencesDue: 'beforeOrder',
  },
  {
    phone: '9000000026',
    name: 'Kavita Joshi',
    shows: 'asked for delivery preferences with the order',
    wallet: 500,
    preferencesDue: 'withOrder',
  },
  {
    phone: '9000000027',
    name: 'Deepak Chawla',
    shows: 'delivery choices that change while choosing',
    wallet: 500,
    preferencesDue: 'changedMeanwhile',
  },
  {
    phone: '9000000028',
    name: 'Shreya Ghosh',
    shows: 'asked for slot and bag on Home',
    wallet: 500,
    preferencesDue: 'onHome',
  },
  {
    phone: '9000000029',
    name: 'Varun Malhotra',
    shows: 'free items earned by referring neighbours',
    wallet: 500,
    referralItems: true,
  },
  {
    phone: '9000000030',
    name: 'Priya Thomas',
    shows: 'a cart that was ordered on another phone',
    wallet: 500,
    orderedElsewhere: true,
  },
  {
    phone: '9000000031',
    name: 'Joseph Dsouza',
    shows: 'a customer who has not chosen a place yet',
    wallet: 100,
    address: 'none',
    orders: 0,
  },
  {
    phone: '9000000032',
    name: 'Geeta Pawar',
    shows: 'asked on Home whether the address is right',
    wallet: 500,
    correctionDue: true,
  },
  {
    phone: '9000000033',
    name: 'Naveen Hegde',
    shows: 'gets a delivery partner as soon as Home opens',
    wallet: 500,
    partner: 'unassigned',
  },
  {
    phone: '9000000060',
    name: 'Kamala Pillai',
    shows: 'an order that can still be cancelled',
    wallet: 500,
    mealCard: 50,
    lastOrder: 'pending',
  },
  {
    phone: '9000000061',
    name: 'Harish Rana',
    shows: 'a last order of a single product',
    wallet: 300,
    lastOrder: 'single',
  },
  {
    phone: '9000000080',
    name: 'Ramesh Naidu',
    shows: "subscriptions that the wallet doesn't cover",
    wallet: 60,
  },
  {
    phone: '9000000081',
    name: 'Lata Kamath',
    shows: 'milk for a month, bought at once',
    wallet: 40,
  },
  {
    phone: '9000000082',
    name: 'Omar Sheikh',
    shows: 'a skipped delivery, and an address without a flat number',
    wallet: 500,
    address: 'incomplete',
  },
  {
    phone: '9000000100',
    name: 'Lakshmi Menon',
    shows: 'a membership that ends in three days',
    wallet: 900,
    membership: 'ending',
  },
  {
    phone: '9000000101',
    name: 'Kabir Anand',
    shows: 'earns more for neighbours who recharge in time',
    wallet: 500,
    scheme: 'recharge',
  },
  {
    phone: '9000000102',
    name: 'Sarita Pandit',
    shows: 'earns coupons for neighbours, and has one',
    wallet: 500,
    scheme: 'coupon',
    earned: { coupons: 1 },
  },
  {
    phone: '9000000103',
    name: 'Mohan Tiwari',
    shows: 'has earned money and a free product, both partly used',
    wallet: 500,
    rewards: 120,
    scheme: 'reward',
    earned: { money: 100, gifts: [{ product: 2110, orders: 3, used: 1 }] },
  },
  {
    phone: '9000000104',
    name: 'Zoya Ansari',
    shows: 'has earned a product that is out of stock',
    wallet: 500,
    scheme: 'product',
    earned: { gifts: [{ product: 3420, orders: 1 }] },
  },
  {
    phone: '9000000110',
    name: 'Rekha Nambiar',
    shows: 'an order of every kind of product, to complain about',
    wallet: 600,
    hasMixedOrder: true,
  },
  {
    phone: '9000000111',
    name: 'Harish Bhandari',
    shows: 'a dozen complaints, solved and open',
    wallet: 600,
    orders: 24,
    hasManyTickets: true,
  },
  {
    phone: '9000000120',
    name: 'Usha Varma',
    shows: 'all that Home asks and tells, one after the other',
    wallet: 600,
    rewards: 8,
    membership: 'active',
    correctionDue: true,
    preferencesDue: 'onHome',
    ratingDue: true,
  },
];
