// What Home does with taps in its feed and header.
import { openBanner } from '@/components/shared/openBanner';
import { reportEvent, reportToFirebase } from '@/core/analytics/AnalyticsEvent';
import { navigate, openDrawer } from '@/core/navigation';
import type { BannerElement, CategoryTile } from '@/core/records/feed';
import { mayOpen } from '@/platform/schemes';
import { selectConsumerId } from '@/store';
import { loadLogin } from '../guests';
import type { HomeVisit } from '../HomeVisit';

/** `rank`: the banner's place in its carousel, from 1. */
export function knowMoreClick(home: HomeVisit, banner?: BannerElement, rank?: number): void {
  if (!banner) return;
  if (rank !== undefined) {
    reportEvent('Banner Click', {
      screen: 'Home',
      bannerId: banner.banner_id,
      bannerType: banner.banner_type,
      rank,
      campaignName: banner.campaign_name,
    });
  }
  openBanner(home.store, {
    actionId: banner.action_details?.action_id,
    prodId: banner.action_details?.addition_action_data,
    data: banner,
  });
}

/** A banner with a web page of its own. */
export function bannerClick({ link }: BannerElement): void {
  if (link && mayOpen(link)) navigate('WebviewComponent', { youtubeLink: link });
}

export function goToCategoryDetailPage(category: CategoryTile): void {
  if (!category.id) return;
  reportEvent('category click', { screen: 'Home', categoryName: category.name ?? '' });
  navigate('CategoryDetail', { item: category });
}

export function openMenu(home: HomeVisit): void {
  openDrawer();
  reportTap(home, 'Hamburger Click', 'Hamburger_Click');
}

/** Both services hear of taps in the header, each by a name of its own. */
export function reportTap({ store }: HomeVisit, eventName: string, event: string): void {
  const data = { screen: 'FeedDashboard', consumerId: selectConsumerId(store.getState()) ?? null };
  reportEvent(eventName, data);
  reportToFirebase(event, data);
}

export function signIn(home: HomeVisit): void {
  reportEvent('Sign-in/Signup click');
  loadLogin(home);
}
