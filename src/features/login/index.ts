// What other features draw of this one.
export { ReferralModal } from './referral/ReferralModal';
