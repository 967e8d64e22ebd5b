import { useLater } from '@/components/pages/useLater';
import type { LoginData } from '@/core/records/session';

export interface ReferralModalProps {
  /** `referral_text` of the login configuration. */
  data: NonNullable<LoginData['referral_text']>;
  /** To start with, if there is one. */
  name?: string;
  /** The customer is done with it. False: no walkthrough may follow. */
  hideReferralModal: (showTooltip?: boolean) => void;
}

const fetchSheet = async () => (await import('./ReferralSheet')).ReferralSheet;

/** Asks a new customer for a name and a referral code, for as long as it is drawn. */
export function ReferralModal(props: ReferralModalProps) {
  const ReferralSheet = useLater(true, fetchSheet);
  return ReferralSheet ? <ReferralSheet {...props} /> : null;
}
