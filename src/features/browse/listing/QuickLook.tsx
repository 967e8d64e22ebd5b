// A quick look at a product, for a finger that rests on its card.
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '@/components/buttons/CloseButton';
import { TouchableCard } from '@/components/buttons/Touchable';
import { DashedLine } from '@/components/marks/DashedLine';
import { ProductBadges } from '@/components/marks/ProductBadges';
import { Overlay } from '@/components/overlays';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { longPressApiCall } from '@/core/api/products';
import { IMG, SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import type { ProductPreview, TraceStep } from '@/core/records/browse';
import type { ProductItem } from '@/core/records/product';
import { createNewest } from '@/core/state/newest';
import { Picture } from '@/platform/Picture';
import { selectAccessToken, useAppStore } from '@/store';
import { Bone } from '../shared/CardsPlaceholder';
import { WholePicture } from '../shared/WholePicture';

export function QuickLook({ item, close }: { item: ProductItem; close: () => void }) {
  const preview = usePreview(item);
  return (
    <Overlay label={item.name} onClose={close}>
      <TouchableCard onPress={close}>
        <CloseButton onPress={close} />
        <View style={styles.card}>
          <View>
            <Picture source={SMALL_IMAGE_URL + item.large_image_id} style={styles.picture} />
            <ProductBadges item={item} size={40} style={styles.badges} />
          </View>
          <NoScaleText value={item.name} numberOfLines={2} style={styles.name} />
          {preview ? (
            <>
              {preview.lab_test_image ? (
                <WholePicture source={IMG + preview.lab_test_image} style={styles.labTest} />
              ) : null}
              {preview.tracebility_info_list?.length ? (
                <Way heading={preview.heading} steps={preview.tracebility_info_list} />
              ) : null}
            </>
          ) : (
            <>
              <Bone height={70} width="100%" />
              <Bone height={70} width="100%" />
            </>
          )}
        </View>
      </TouchableCard>
    </Overlay>
  );
}

/** Nothing while it is on its way. */
function usePreview({ prod_id, trace_id }: ProductItem): ProductPreview | undefined {
  const store = useAppStore();
  const [preview, setPreview] = useState<ProductPreview>();
  useEffect(() => {
    const newest = createNewest();
    const accessToken = selectAccessToken(store.getState());
    reportEvent('LongPress', { prod_id });
    newest.of(longPressApiCall({ accessToken, prod_id, trace_id: trace_id ?? '' })).then((answer) => {
      if (answer) setPreview(answer);
    });
    return newest.drop;
  }, [store, prod_id, trace_id]);
  return preview;
}

function Way({ heading, steps }: { heading?: string; steps: TraceStep[] }) {
  const width = WIDTH / steps.length;
  return (
    <>
      <NoScaleText value={heading} style={styles.heading} />
      <View style={styles.way}>
        {steps.map((step, index) => (
          <View key={index} style={[styles.step, { width }]}>
            <Picture
              source={IMG + (step.is_active ? step.active_image : step.inactive_image)}
              style={styles.sign}
            />
            {index < steps.length - 1 && (
              <Link isDone={Boolean(step.is_active)} length={Math.max(0, width - SIGN)} />
            )}
            <NoScaleText
              value={step.title}
              style={[styles.title, { color: step.is_active ? step.color : Colors.darkGrey2 }]}
            />
            {step.is_active && step.timings ? (
              <View style={[styles.chip, { backgroundColor: step.bg_color }]}>
                <NoScaleText value={step.timings} style={[styles.time, { color: step.color }]} />
              </View>
            ) : null}
          </View>
        ))}
      </View>
    </>
  );
}

/** To the next step. */
function Link({ isDone, length }: { isDone: boolean; length: number }) {
  const color = isDone ? Colors.frogGreen : Colors.darkGrey2;
  return (
    <View style={[styles.link, { width: length }]}>
      <DashedLine dashLength={3} dashThickness={1.5} dashColor={color} style={styles.line} />
      <View style={[styles.dot, { backgroundColor: color }]} />
    </View>
  );
}

const WIDTH = screenWidth - 64;
const SIGN = 50;
const DOT = 16;

const styles = StyleSheet.create({
  card: { width: screenWidth - 32, padding: 16, gap: 12, borderRadius: 20, backgroundColor: Colors.white },
  picture: { width: WIDTH, height: WIDTH, borderRadius: 20 },
  badges: { position: 'absolute', right: 8, bottom: 8, flexDirection: 'row', gap: 8 },
  name: paragraph('bold', 'large'),
  labTest: { width: WIDTH, borderRadius: 12 },
  heading: text('bold', 'regular'),
  way: { flexDirection: 'row' },
  step: { alignItems: 'center', gap: 4, paddingHorizontal: 2 },
  sign: { width: SIGN, height: SIGN, borderRadius: SIGN / 2 },
  title: { textAlign: 'center', ...text('bold', 'xSmall') },
  chip: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 8 },
  time: { textAlign: 'center', ...text('regular', 'xxSmall') },
  link: {
    position: 'absolute',
    top: (SIGN - DOT) / 2,
    left: '50%',
    height: DOT,
    marginLeft: SIGN / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  line: { position: 'absolute', left: 0, right: 0 },
  dot: {
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    borderWidth: 4,
    borderColor: Colors.white,
    boxShadow: '0 2px 3px rgba(0, 0, 0, 0.06)',
  },
});
