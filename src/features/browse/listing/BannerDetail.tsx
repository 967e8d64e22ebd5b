// What a banner promises: its products, below its picture or film.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { FilmPage } from '@/components/media/FilmPage';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { BANNER_IMAG_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { BANNER_WIDTH, CAROUSEL_BANNER_ASPECT_RATIO } from '@/core/look/sizes';
import type { RouteParams, ScreenProps } from '@/core/navigation';
import type { BannerPage } from '@/core/records/browse';
import { useWatched } from '@/core/state/watched';
import { ViewCartStrip } from '@/features/cart';
import { Picture } from '@/platform/Picture';
import { useAppStore } from '@/store';
import { ledToBanner } from './attribution';
import { createBannerVisit } from './BannerVisit';
import { openHeaderBanner } from './openHeaderBanner';
import { Products } from './Products';
import { Tabs } from './Tabs';

export function BannerDetail({ route, navigation }: ScreenProps<'BannerDetail'>) {
  const store = useAppStore();
  const [visit] = useState(() => {
    const opened = createBannerVisit(store, route.params);
    opened.pages.reload();
    return opened;
  });
  const { tabs, selected, answer } = useWatched(visit.state, (now) => now);
  const details = answer?.banner_details;
  return (
    <View style={styles.page}>
      <CommonHeader
        navigation={navigation}
        screenName={details?.campaign_name || 'Deals For You'}
        changeStyle
      />
      {tabs?.length ? <Tabs tabs={tabs} selected={selected} select={visit.selectTab} /> : null}
      <Products
        pages={visit.pages}
        header={<Header params={route.params} details={details} />}
        bannerType={details?.banner_type}
        screen="DealsForYou"
        attribution={() => ({
          subCategoryName: selected?.name,
          ...ledToBanner(route.params.bannerDetail, store.getState().localReducer.addedFromEvent),
        })}
      />
      <ViewCartStrip />
    </View>
  );
}

interface HeaderProps {
  params: RouteParams['BannerDetail'];
  details?: BannerPage['banner_details'];
}

function Header({ params, details }: HeaderProps) {
  const store = useAppStore();
  const linked = params.associatedBannerDetails;
  const picture = params.fromCatDet ? undefined : pictureOf(details, linked?.image_id);
  const film = /(?:^|[/=])([\w-]+)$/.exec(details?.url ?? '')?.[1];
  if (picture) {
    const shown = (
      <Picture source={BANNER_IMAG_URL + picture} label={details?.campaign_name} style={styles.picture} />
    );
    if (!linked?.action_id) return <View style={styles.header}>{shown}</View>;
    return (
      <Touchable onPress={() => openHeaderBanner(store, linked)} style={styles.header}>
        {shown}
      </Touchable>
    );
  }
  return film ? <FilmPage videoId={film} style={styles.film} /> : null;
}

/** Banners have their own; lists made by hand take the one that led here. */
function pictureOf({ banner_type, image_id }: BannerPage['banner_details'] = {}, linked?: string) {
  if (banner_type === 'BANNER' || banner_type === 'IMAGE') return image_id === 'default' ? '' : image_id;
  return banner_type === 'VIRTUL' || banner_type === 'SUBSCR' ? linked : undefined;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  header: { alignSelf: 'center', marginTop: 10 },
  picture: { width: BANNER_WIDTH, height: BANNER_WIDTH / CAROUSEL_BANNER_ASPECT_RATIO, borderRadius: 14 },
  film: { flex: 0, flexBasis: 'auto', height: 270 },
});
