// Above the subscriptions: a picture, the call for a recharge, and a friendly word when there are none.
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { SUBSCRIPTION_IMAGES } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { useNeededAnimation } from '@/core/look/fetchAnimations';
import { useWatched } from '@/core/state/watched';
import { Lottie } from '@/platform/Lottie';
import { Picture } from '@/platform/Picture';
import { look } from '../shared/look';
import { useTexts } from '../shared/texts';
import type { MyVisit } from './MyVisit';
import { RechargeBanner } from './RechargeBanner';

/**
 * The picture, the banner and the last part are decided separately, so one can be missing without
 * the others. The last part is the heading when there are cards, and otherwise the animation with
 * its text.
 */
export function ListTop({ visit }: { visit: MyVisit }) {
  const texts = useTexts();
  // May not be there yet. The view around it has the same fixed size, so the text below doesn't
  // jump when it arrives.
  const animation = useNeededAnimation('susbcriptionLottieJson');
  // A missing list, missing cards and an empty array all count as no subscriptions.
  const list = useWatched(visit.state, (now) => now.list);
  const recharge = useWatched(visit.state, (now) => now.recharge);
  return (
    <>
      {list?.top_subs_img ? (
        <Picture source={SUBSCRIPTION_IMAGES + list.top_subs_img} style={styles.picture} />
      ) : null}
      {recharge?.show_recharge_banner ? <RechargeBanner visit={visit} info={recharge} /> : null}
      {list?.card_info?.length ? (
        <NoScaleText
          value={texts.subscription_head || 'Your subscriptions'}
          style={[look.heading, styles.heading]}
        />
      ) : (
        <View style={styles.empty}>
          <View style={styles.animation}>
            {animation && <Lottie source={animation} loop style={styles.animation} />}
          </View>
          <View style={styles.pill}>
            <NoScaleText value={texts.no_subscription_text} style={styles.emptyText} />
          </View>
        </View>
      )}
    </>
  );
}

/**
 * The picture's ratio matches the height of the skeleton in MySubscription, screenWidth / 1.875.
 * At a width of 375 both are 200 high, so the page keeps its place when the list arrives.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 1.875 },
  heading: { marginTop: 24, marginBottom: 10 },
  empty: { alignItems: 'center', gap: 12, paddingTop: 32 },
  animation: { width: 106, height: 86 },
  pill: {
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderRadius: 20,
    backgroundColor: Colors.skyBlueLight2,
  },
  emptyText: text('bold', 'regular'),
});
