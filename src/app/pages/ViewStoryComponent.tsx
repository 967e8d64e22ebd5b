// The film about a product, with a way to tell others of it.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { FilmPage } from '@/components/media/FilmPage';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { sendOnWhatsApp } from '@/core/handOffs';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import { goBack, type ScreenProps } from '@/core/navigation';
import { Icon } from '@/platform/Icon';
import { isIos } from '@/platform/os';

export function ViewStoryComponent({ route }: ScreenProps<'ViewStoryComponent'>) {
  const { productName, link, videoId } = route.params ?? {};

  function share() {
    if (!link) return;
    sendOnWhatsApp(link);
    reportEvent('Video Whatsapp share');
  }

  return (
    <View style={styles.screen}>
      <Touchable accessibilityLabel="Close" onPress={goBack} style={styles.close}>
        <Icon name="close" size={20} color={Colors.white} />
      </Touchable>
      <View role="heading">
        <NoScaleText value="Watch the Story of" style={styles.title} />
        <NoScaleText value={productName} style={[styles.title, styles.name]} />
      </View>
      <View style={styles.film}>{videoId && <FilmPage videoId={videoId} style={styles.player} />}</View>
      <Touchable onPress={share} style={styles.share}>
        <NoScaleText value="Share this on Whatsapp" style={styles.shareText} />
        <Icon name="whatsapp" size={18} color={Colors.white} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: 150, backgroundColor: Colors.black },
  title: { ...text('regular', 'xLarge', Colors.white), textAlign: 'center' },
  name: { marginTop: 4, marginHorizontal: 16, fontFamily: FontFamily.medium },
  film: { flexShrink: 1, height: 270, marginTop: 24 },
  player: { backgroundColor: Colors.black },
  share: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 14,
  },
  shareText: { ...text('regular', 15, Colors.white), textDecorationLine: 'underline' },
  close: {
    position: 'absolute',
    top: isIos ? 40 : 20,
    right: 15,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
