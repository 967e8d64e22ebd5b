import type { Routes } from '@/core/navigation';

export const membershipRoutes: Routes<'Refer Your Neighbor' | 'ReferEarning' | 'Lumenova'> = {
  'Refer Your Neighbor': {
    load: async () => (await import('./referral/ReferralComponent')).ReferralComponent,
  },
  ReferEarning: { load: async () => (await import('./referral/earnings/ReferalEarning')).ReferalEarning },
  Lumenova: { load: async () => (await import('./plans/Membership')).Membership },
};
