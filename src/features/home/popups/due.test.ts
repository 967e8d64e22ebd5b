import { expect, test } from 'vitest';
import { type HomeState, initialHomeState } from '../HomeVisit';
import { type Facts, isDue, type Popup } from './due';

const all: Popup[] = [
  'unserviceable',
  'membershipSuccess',
  'referral',
  'walkthrough',
  'societyCorrection',
  'twoSlot',
  'rating',
  'insufficientReward',
  'regularItem',
];
const customer: Facts = {
  isSignedIn: true,
  isServed: true,
  hasReferralText: true,
  isRewardShort: false,
  isRewardExplained: false,
  isNewcomer: true,
};
const rating = {
  isRatingDue: true,
  ratingdata: { Rating_list: [{ popup_name: 'product', questions: [], rating: [] }] },
} as Partial<HomeState>;
const society = { showSocietyPopup: true, societyCorrectionData: { apartment_check_popup_data: {} } };

test.each<[string, Partial<HomeState>, Partial<Facts>, Popup[]]>([
  ['nothing', {}, {}, []],
  ['the rating waits for the address', { ...rating, ...society }, {}, ['societyCorrection']],
  ['the address waits for the update', { ...society, updateFlag: 2 }, {}, []],
  [
    'the slots make room for the new member',
    { showTwoSlotPopUp: true, showMembershipSuccess: true },
    {},
    ['membershipSuccess'],
  ],
  ['the slots wait for the referral', { showTwoSlotPopUp: true, isReferralShow: true }, {}, ['referral']],
  [
    'the walkthrough waits for the referral',
    { showWalkthrough: true, isReferralShow: true },
    {},
    ['referral'],
  ],
  ['and follows it', { showWalkthrough: true }, {}, ['walkthrough']],
  ['unless the service says no', { showWalkthrough: true, showTooltipFromReferral: false }, {}, []],
  ['nobody to deliver what a referral brings', { isReferralShow: true }, { isServed: false }, []],
  [
    'under another screen',
    { isUnservisable: true, isReferralShow: true, ...rating, isInFocus: false },
    {},
    [],
  ],
  [
    'during the splash',
    { isUnservisable: true, ...rating, isReferralShow: true, splashVideoFinished: false },
    {},
    ['referral'],
  ],
  [
    'low reward money waits for no splash, but for the new member',
    { splashVideoFinished: false },
    { isRewardShort: true },
    ['insufficientReward'],
  ],
  [
    'and nothing covers it',
    { ...rating, ...society, showTwoSlotPopUp: true },
    { isRewardShort: true },
    ['insufficientReward'],
  ],
  ['who is welcomed first', { showMembershipSuccess: true }, { isRewardShort: true }, ['membershipSuccess']],
  ['and it is said once', { canShowInsufficientRewardModal: false }, { isRewardShort: true }, []],
  [
    'no question covers what the customer has opened',
    { ...rating, ...society, showTwoSlotPopUp: true, showRegularItemModal: true },
    {},
    ['regularItem'],
  ],
  ['nor a reward price that is being explained', rating, { isRewardExplained: true }, []],
  ['a guest', { ...rating, ...society }, { isSignedIn: false }, []],
])('%s', (_, state, facts, due) => {
  const home = { ...initialHomeState, splashVideoFinished: true, ...state };
  expect(all.filter((popup) => isDue(popup, home, { ...customer, ...facts }))).toEqual(due);
});
