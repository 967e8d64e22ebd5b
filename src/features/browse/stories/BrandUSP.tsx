// What the shop promises, as one long page: pictures, the way from the field to the door, and films from the farms.
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BarOverPicture, BarSigns, createBar } from '@/components/pages/BarOverPicture';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { TryAgain } from '@/components/pages/TryAgain';
import { useAskedUntilAnswered } from '@/components/pages/useAskedUntilAnswered';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { getUspApi } from '@/core/api/feed';
import { IMG_STATIC } from '@/core/config/LaterUrls';
import { screenWidth } from '@/core/look/sizes';
import type { ScreenProps } from '@/core/navigation';
import type { UspPage } from '@/core/records/feed';
import { Picture } from '@/platform/Picture';
import { selectAccessToken, useAppSelector } from '@/store';
import { Bone } from '../shared/CardsPlaceholder';
import { Films } from './Films';
import { Timeline } from './Timeline';

const PICTURE_HEIGHT = screenWidth / 0.756;

export function BrandUSP({ navigation }: ScreenProps<'BrandUSP'>) {
  const accessToken = useAppSelector(selectAccessToken);
  const { answer, isLost, ask } = useAskedUntilAnswered(
    useCallback(async () => {
      const answer = await getUspApi(accessToken);
      // Without its content there is no page.
      return { ...answer, success: Boolean(answer.success && Object.keys(answer.data ?? {}).length) };
    }, [accessToken]),
  );
  const story = answer?.data;

  useEffect(() => {
    reportEvent('USP_screen_view');
  }, []);

  const header = <CommonHeader navigation={navigation} screenName={story?.header_text} changeStyle />;
  if (!story) {
    return (
      <View style={styles.page}>
        {header}
        {isLost ? <TryAgain onPress={ask} /> : <Bone width={screenWidth} height={PICTURE_HEIGHT} />}
      </View>
    );
  }
  return <Story story={story} header={header} />;
}

function Story({ story, header }: { story: UspPage; header: React.ReactElement }) {
  const { image_1, image_2, content_header_image, content_list = [], video_content_list = [] } = story;
  const [bar] = useState(() => createBar(PICTURE_HEIGHT));
  const [isPastPicture, setPastPicture] = useState(false);
  return (
    <View style={styles.page}>
      {image_1 ? <BarOverPicture bar={bar}>{header}</BarOverPicture> : header}
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          const { y } = nativeEvent.contentOffset;
          bar.scrolled(y);
          setPastPicture(y > PICTURE_HEIGHT);
        }}
        contentContainerStyle={styles.content}
      >
        {image_1 ? (
          <View>
            <Picture source={IMG_STATIC + image_1} style={styles.top} />
            <BarSigns names={['back']} />
          </View>
        ) : null}
        {content_header_image ? (
          <Picture source={IMG_STATIC + content_header_image} placeholder={false} style={styles.heading} />
        ) : null}
        <Timeline steps={content_list} />
        {image_2 ? <Picture source={IMG_STATIC + image_2} style={styles.second} /> : null}
        {video_content_list.length > 0 && (
          <Films story={story} films={video_content_list} isNear={isPastPicture} />
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { alignItems: 'center', paddingBottom: 47 },
  top: { width: screenWidth, height: screenWidth / 0.75 },
  heading: { width: screenWidth, height: screenWidth / 12.931, marginTop: 30, marginBottom: 20 },
  second: { width: screenWidth - 32, height: (screenWidth - 32) / 0.781, marginTop: 32, borderRadius: 16 },
});
