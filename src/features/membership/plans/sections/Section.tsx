import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Drawing } from '@/components/media/Drawing';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { MEMBERSHIP_URL } from '@/core/config/LaterUrls';
import { navigateOnBannerClick } from '@/core/links/actionRouters';
import { Colors } from '@/core/look/Colors';
import { FontSize } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import { componentIDs, type MembershipSection } from '@/core/records/membership';
import { Picture } from '@/platform/Picture';
import { selectAccessToken, useAppStore } from '@/store';
import type { MembershipVisit, SectionOf } from '../MembershipVisit';
import { Plans } from './Plans';
import { Terms } from './Terms';

/** The head is drawn by the page; kinds that this version doesn't know are left out. */
export function Section({ section, visit }: { section: MembershipSection; visit: MembershipVisit }) {
  switch (section.section_id) {
    case componentIDs.HOWITWORK_COMPONENT:
      return <Picture source={MEMBERSHIP_URL + section.working_detail_img} style={styles.how} />;
    case componentIDs.BANNER_COMPONENT:
      return <Banner section={section} />;
    case componentIDs.MEMBERSHIP_COMPONENT:
    case componentIDs.RENEW_MEMBERSHIP:
      return <Plans section={section} visit={visit} />;
    case componentIDs.TNC_COMPONENT:
      return <Terms section={section} scrollToEnd={() => visit.scrollToEnd()} />;
    case componentIDs.ADDITIONALBENIFIT:
      return <Benefits section={section} />;
    default:
      return null;
  }
}

function Banner({ section }: { section: SectionOf<typeof componentIDs.BANNER_COMPONENT> }) {
  const store = useAppStore();
  const { banner_img, is_banner, width, height, action_details } = section;
  const shown = is_banner ? Math.min(width, screenWidth) : screenWidth;
  // Not `openBanner`: what needs the cart or a price zone isn't opened from here.
  const open = () =>
    navigateOnBannerClick({
      actionId: action_details?.action_id,
      accessToken: selectAccessToken(store.getState()),
      prodId: action_details?.additional_action_data,
    } as Parameters<typeof navigateOnBannerClick>[0]);
  return (
    <Touchable accessibilityLabel="Offer" disabled={!action_details} onPress={open} style={styles.banner}>
      <Picture
        source={MEMBERSHIP_URL + banner_img}
        style={{ width: shown, height: (shown * height) / width, borderRadius: is_banner ? 12 : 0 }}
      />
    </Touchable>
  );
}

function Benefits({ section }: { section: SectionOf<typeof componentIDs.ADDITIONALBENIFIT> }) {
  return (
    <>
      <Picture source={MEMBERSHIP_URL + section.heading_image} style={styles.heading} />
      <View style={styles.benefits}>
        {section.benefits_list?.map(({ img, bow_img, text }, index) => (
          <View key={index} style={styles.benefit}>
            <Drawing source={MEMBERSHIP_URL + img} style={styles.sign} />
            <View style={styles.words}>
              <HtmlComponent data={text} fontSize={FontSize.small} textColor={Colors.purple5} />
            </View>
            {bow_img ? <Drawing source={MEMBERSHIP_URL + bow_img} style={styles.bow} /> : null}
          </View>
        ))}
      </View>
    </>
  );
}

const TILE = (screenWidth - 36) / 2;

const styles = StyleSheet.create({
  how: { alignSelf: 'center', width: screenWidth - 18, height: (screenWidth - 18) * 0.763, borderRadius: 16 },
  banner: { alignSelf: 'center', marginTop: 20 },
  heading: { width: screenWidth, height: screenWidth / 8.33, marginTop: 24 },
  benefits: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 14, paddingHorizontal: 12 },
  benefit: {
    flexDirection: 'row',
    alignItems: 'center',
    width: TILE,
    minHeight: 72,
    padding: 8,
    gap: 6,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Colors.purple2,
    backgroundColor: Colors.white,
  },
  sign: { width: 40, height: 40 },
  words: { flex: 1 },
  bow: { position: 'absolute', top: -10, left: -8, width: 28, height: 28 },
});
