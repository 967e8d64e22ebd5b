// What has happened to the order, and what comes next.
import { ScrollView, StyleSheet, View } from 'react-native';
import { DashedLine } from '@/components/marks/DashedLine';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { useAnimation } from '@/core/look/animations';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import type { OrderTimeline } from '@/core/records/order';
import { Icon } from '@/platform/Icon';
import { Lottie } from '@/platform/Lottie';
import { Picture } from '@/platform/Picture';

type Step = NonNullable<OrderTimeline['time_line']>[number];
type Box = NonNullable<Step['details']>[number];

export function TimeLine({ data: { time_line: steps = [] } }: { data: OrderTimeline }) {
  return (
    <View style={styles.card}>
      {steps.map((step, index) => (
        <StepRow key={index} step={step} isLast={index === steps.length - 1} />
      ))}
    </View>
  );
}

function StepRow({ step, isLast }: { step: Step; isLast: boolean }) {
  const { text, type, details = [], is_marked: isDone } = step;
  return (
    <View style={styles.step}>
      <View style={styles.left}>
        <Marker step={step} />
        {!isLast && (
          <DashedLine
            axis="vertical"
            dashLength={1.5}
            dashThickness={1}
            dashColor={Colors.warmGrey}
            style={styles.connector}
          />
        )}
      </View>
      <View style={[styles.right, isLast && styles.last]}>
        <NoScaleText value={text} style={[styles.text, isDone ? styles.done : null]} />
        {type && details.length > 0 ? <Details boxes={details} /> : null}
      </View>
    </View>
  );
}

function Marker({ step: { show_lottie, is_marked } }: { step: Step }) {
  const greenDot = useAnimation('greenDotLottie');
  return (
    <View style={styles.marker}>
      {show_lottie && greenDot ? (
        <Lottie source={greenDot} style={styles.dot} />
      ) : (
        <View style={[styles.badge, is_marked ? styles.doneBadge : null]}>
          {is_marked ? (
            <Icon name="check" size={11} strokeWidth={3} color={Colors.white} />
          ) : (
            <View style={styles.pending} />
          )}
        </View>
      )}
    </View>
  );
}

function Details({ boxes }: { boxes: Box[] }) {
  const isAlone = boxes.length === 1;
  return (
    <ScrollView
      horizontal
      bounces={false}
      scrollEnabled={!isAlone}
      showsHorizontalScrollIndicator={false}
      style={styles.boxes}
      contentContainerStyle={[styles.row, styles.ends]}
    >
      {boxes.map((box, index) => (
        <View key={index} style={styles.row}>
          {index > 0 && (
            <View style={styles.separator}>
              <Icon name="right" size={10} strokeWidth={3} color={Colors.greyishTwo} />
            </View>
          )}
          <DetailsBox box={box} isAlone={isAlone} />
        </View>
      ))}
    </ScrollView>
  );
}

function DetailsBox({ box: { text, items = [] }, isAlone }: { box: Box; isAlone: boolean }) {
  const room = isAlone ? 6 : 4;
  const more = items.length - room;
  return (
    <View style={[styles.box, isAlone ? styles.wide : more <= 0 && styles.half]}>
      <NoScaleText value={text} style={styles.caption} />
      <View style={styles.items}>
        {items
          .slice(0, room)
          .map(({ image }, index) =>
            image ? (
              <Picture key={index} source={SMALL_IMAGE_URL + image} fit="contain" style={styles.picture} />
            ) : null,
          )}
        {more > 0 && (
          <View style={styles.more}>
            <NoScaleText value={`+${more}`} style={styles.caption} />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    padding: 16,
    paddingBottom: 0,
    borderRadius: 14,
    backgroundColor: Colors.white,
    boxShadow: `0 1px 8px ${Colors.shadowColor}`,
  },
  step: { flexDirection: 'row' },
  left: { width: 33 },
  marker: { width: 25, height: 20, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 25, height: 25 },
  badge: {
    width: 17,
    height: 17,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    boxShadow: `0 1px 4px ${Colors.shadowColor}`,
  },
  doneBadge: { backgroundColor: Colors.frogGreen },
  pending: { width: 7, height: 7, borderRadius: 4, backgroundColor: Colors.greyC4 },
  connector: { flex: 1, marginLeft: 12, marginVertical: 3 },
  right: { flex: 1, gap: 8, paddingBottom: 18 },
  last: { paddingBottom: 17 },
  text: paragraph('bold', 'regular', Colors.warmGreyTwo),
  done: { color: Colors.cadmiumGreen },
  boxes: { width: screenWidth * 0.79, marginLeft: -13 },
  row: { flexDirection: 'row', alignItems: 'center' },
  ends: { paddingLeft: 13, paddingRight: 20 },
  separator: { width: 14, alignItems: 'center' },
  box: { gap: 6, padding: 8, borderRadius: 8, backgroundColor: Colors.whiteNine },
  wide: { width: screenWidth * 0.72 },
  half: { width: screenWidth * 0.47 },
  caption: text('regular', 'small', Colors.grey7),
  items: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  picture: { width: 30, height: 30, borderWidth: 1, borderRadius: 6, borderColor: Colors.bordere3 },
  more: { paddingHorizontal: 6, paddingVertical: 3, borderRadius: 9, backgroundColor: Colors.white },
});
