// Everything about one product, in the order that the service gives it.
import { useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, ScrollView, StyleSheet, View } from 'react-native';
import { Boundary } from '@/components/pages/Boundary';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { TryAgain } from '@/components/pages/TryAgain';
import { useNetworkReturn } from '@/components/pages/useNetworkReturn';
import { Colors } from '@/core/look/Colors';
import type { ScreenProps } from '@/core/navigation';
import { useWatched } from '@/core/state/watched';
import { ViewCartStrip } from '@/features/cart';
import { focusAboveEnd } from '@/platform/focus';
import { useAppStore } from '@/store';
import { CardPopups } from '../shared/CardPopups';
import { STRIP_ROOM } from '../shared/ListFoot';
import { PagePlaceholder } from './PagePlaceholder';
import { createProductVisit } from './ProductVisit';
import { Section } from './Section';

export function ProductDetail({ route, navigation }: ScreenProps<'ProductDetail'>) {
  const store = useAppStore();
  const [visit] = useState(() => createProductVisit(store, route.params));
  useEffect(() => {
    visit.open();
    return visit.close;
  }, [visit]);
  const { status, details, message } = useWatched(visit.state, (now) => now);

  useNetworkReturn(() => {
    if (visit.state.now.status === 'failed') visit.load();
  });

  const list = useRef<ScrollView>(null);
  const origin = useRef<LayoutRectangle>(null);
  const height = useRef(0);
  const sections = details?.sections_data ?? [];
  const originAt = sections.findIndex(({ section_type }) => section_type === 'tracebility_section');
  // All sections are drawn at once, so it is known where this one stands.
  const showOrigin = () => {
    if (!origin.current) return;
    const middle = origin.current.y + origin.current.height / 2;
    list.current?.scrollTo({ y: Math.max(0, middle - height.current / 2) });
  };

  return (
    <View style={styles.screen}>
      <CommonHeader
        navigation={navigation}
        screenName={details?.prod_name ?? route.params.item?.name ?? (status === 'failed' ? 'Product' : '')}
        changeStyle
      />
      {status === 'ready' ? (
        <ScrollView
          ref={list}
          showsVerticalScrollIndicator={false}
          style={focusAboveEnd}
          onLayout={({ nativeEvent }) => {
            height.current = nativeEvent.layout.height;
          }}
          contentContainerStyle={styles.content}
        >
          <View
            onStartShouldSetResponderCapture={() => {
              visit.touched();
              return false;
            }}
            style={styles.sections}
          >
            {sections.map((section, index) => (
              <View
                key={index}
                onLayout={({ nativeEvent }) => {
                  if (index === originAt) origin.current = nativeEvent.layout;
                }}
              >
                <Boundary store={store}>
                  <Section
                    section={section}
                    index={index}
                    visit={visit}
                    params={route.params}
                    showOrigin={showOrigin}
                  />
                </Boundary>
              </View>
            ))}
          </View>
        </ScrollView>
      ) : status === 'failed' ? (
        <TryAgain message={message} onPress={visit.load} />
      ) : (
        <PagePlaceholder />
      )}
      <ViewCartStrip />
      <CardPopups />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.backGroundTheme },
  content: { paddingBottom: STRIP_ROOM },
  sections: { gap: 10, paddingTop: 5, paddingHorizontal: 5 },
});
