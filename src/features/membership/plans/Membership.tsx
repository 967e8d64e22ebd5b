// The page of the paid daily membership: sections that the service sends, over leaves that move a little slower than
// the page, below a bar that comes with the first scroll.
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { Boundary } from '@/components/pages/Boundary';
import { GhostLoader } from '@/components/pages/GhostLoader';
import { useNetworkReturn } from '@/components/pages/useNetworkReturn';
import { Colors } from '@/core/look/Colors';
import { COMMON_HEADER_HEIGHT, screenWidth } from '@/core/look/sizes';
import type { ScreenProps } from '@/core/navigation';
import { componentIDs } from '@/core/records/membership';
import { useWatched } from '@/core/state/watched';
import * as Animated from '@/platform/animated';
import { Gradient } from '@/platform/Gradient';
import { useAppStore } from '@/store';
import { BuyBar } from './BuyBar';
import { Leaves } from './Leaves';
import { MembershipHeader } from './MembershipHeader';
import { createMembershipVisit, load, openMembership, type SectionOf } from './MembershipVisit';
import { ProceedModal } from './purchase/ProceedModal';
import { HeaderArt } from './sections/HeaderArt';
import { Section } from './sections/Section';

export function Membership({ navigation }: ScreenProps<'Lumenova'>) {
  const store = useAppStore();
  const [visit] = useState(() => createMembershipVisit(store, navigation));
  useFocusEffect(useCallback(() => openMembership(visit), [visit]));
  useNetworkReturn(() => load(visit));
  const page = useRef<ScrollView>(null);
  const [offset] = useState(() => new Animated.Value(0));
  const details = useWatched(visit.state, (state) => state.details);
  const sections = useWatched(visit.state, (state) => state.sections);
  const asks = useWatched(visit.state, (state) => state.asks);

  const first = sections[0];
  const art = first?.section_id === componentIDs.HEADER_COMPONENT ? (first as Art) : undefined;
  const artHeight = art ? (screenWidth * art.height) / art.width : 0;
  useEffect(() => {
    visit.scrollToEnd = () => page.current?.scrollToEnd({ animated: true });
    visit.scrollToCard = (top) =>
      page.current?.scrollTo({ y: artHeight + top - OVERLAP - COMMON_HEADER_HEIGHT - 16, animated: true });
  }, [visit, artHeight]);
  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        ref={page}
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.followPage(offset)}
        style={styles.screen}
      >
        {art && <HeaderArt section={art} height={artHeight} />}
        {details ? (
          <Gradient
            colors={[Colors.lightPurple, Colors.white]}
            style={[styles.backdrop, art ? styles.overArt : styles.noArt]}
          >
            <Leaves pictures={details.parallax_images ?? []} offset={offset} />
            {sections.map((section, index) => (
              <Boundary key={`${section.section_id} ${index}`} store={store} of={section}>
                <Section section={section} visit={visit} />
              </Boundary>
            ))}
          </Gradient>
        ) : (
          [411, 200, 400].map((height) => <GhostLoader key={height} height={height} style={styles.ghost} />)
        )}
      </Animated.ScrollView>
      <MembershipHeader screenName="Lumeno Membership" offset={offset} artHeight={artHeight} />
      <BuyBar visit={visit} />
      {asks && <ProceedModal data={asks} visit={visit} />}
    </View>
  );
}

/** How far the sections reach over the picture. */
const OVERLAP = 34;

type Art = SectionOf<typeof componentIDs.HEADER_COMPONENT>;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  backdrop: { paddingTop: 20, paddingBottom: 20, overflow: 'hidden' },
  noArt: { paddingTop: 56 },
  overArt: { marginTop: -OVERLAP, borderTopLeftRadius: 28, borderTopRightRadius: 28 },
  ghost: { marginTop: 0, marginBottom: 12, borderRadius: 0 },
});
