// The brand's promise, as the service has it on the first delivery slot. A tap tells the story behind it.
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { useLater } from '@/components/pages/useLater';
import { actionIdValue, UspSlotViewID } from '@/core/config/AppConstants';
import { NEW_BANNER } from '@/core/config/AppUrls';
import { TOP_BRAND_USP_HEIGHT, TOP_BRAND_USP_WIDTH } from '@/core/look/sizes';
import { navigate } from '@/core/navigation';
import type { UspData } from '@/core/records/feed';
import { bannerClicked, setBannerClicked } from '@/features/widgets';
import { Lottie } from '@/platform/Lottie';
import { openAddress } from '@/platform/opener';
import { Picture } from '@/platform/Picture';
import { mayOpen } from '@/platform/schemes';
import { selectAccessToken, selectSlot, useAppSelector, useAppStore } from '@/store';

const fetchVideo = async () => (await import('@/components/media/VideoWrapper')).VideoWrapper;

export function TopBrandUspComponent() {
  const store = useAppStore();
  const slot = useAppSelector(selectSlot);
  const usp = slot?.usp_data;
  if (!usp) return null;

  const open = () => {
    const { is_web_view, url, webView_id } = usp;
    if (!is_web_view || !url || !selectAccessToken(store.getState())) {
      if (bannerClicked.val) return;
      setBannerClicked();
      navigate('BrandUSP');
    } else if (webView_id === actionIdValue.OUTSIDE_WEBVIEW) openAddress(url);
    else if (mayOpen(url)) navigate('WebviewComponent', { youtubeLink: url });
  };
  return (
    <View style={[styles.band, { backgroundColor: slot.new_color }]}>
      <Touchable onPress={open} accessibilityLabel="Our promise" style={styles.box}>
        <UspMedia usp={usp} />
      </Touchable>
    </View>
  );
}

function UspMedia({ usp }: { usp: UspData }) {
  const animation = useAppSelector(({ localReducer }) => localReducer.uspLottie);
  const isFocused = useIsFocused();
  const VideoWrapper = useLater(usp.type === UspSlotViewID.VIDEO, fetchVideo);
  if (usp.type === UspSlotViewID.LOTTIE) {
    return animation ? <Lottie source={animation} style={styles.media} /> : null;
  }
  const media = NEW_BANNER + usp.content_data;
  if (usp.type === UspSlotViewID.IMAGE) return <Picture source={media} style={styles.media} />;
  const placeholder = NEW_BANNER + usp.placeholder_img;
  if (!VideoWrapper) return <Picture source={placeholder} style={styles.media} />;
  return (
    <VideoWrapper
      videoUri={media}
      imgUrl={placeholder}
      repeat
      isVisible
      isInFocus={isFocused}
      resizeMode="cover"
      style={styles.media}
    />
  );
}

const styles = StyleSheet.create({
  band: { paddingVertical: 12, alignItems: 'center' },
  box: {
    width: TOP_BRAND_USP_WIDTH,
    height: TOP_BRAND_USP_HEIGHT,
    borderRadius: 10,
    overflow: 'hidden',
  },
  media: { width: '100%', height: '100%' },
});
