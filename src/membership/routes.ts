/*
 * Ties three screen names to loaders that import a screen's module only when they are called;
 * Lumenova gets the shared placeholder screen.
 */
import type { Routes } from '@/core/navigation';

const onItsWay = async () => (await import('@/components/OnItsWay')).OnItsWay;

export const membershipRoutes: Routes<'Refer Your Neighbor' | 'ReferEarning' | 'Lumenova'> = {
  'Refer Your Neighbor': {
    load: async () => (await import('./referral/ReferralComponent')).ReferralComponent,
  },
  ReferEarning: { load: async () => (await import('./referral/earnings/ReferalEarning')).ReferalEarning },
  Lumenova: { load: onItsWay },
};
