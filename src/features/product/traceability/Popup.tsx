// From the field to the door: the steps of one batch, those that are done in colour.
import { ScrollView, StyleSheet, View } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { ClosableSheet } from '@/components/overlays/ClosableSheet';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { NEW_BANNER } from '@/core/config/AppUrls';
import { TRACEABILITY_IMAGE_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import { goBack } from '@/core/navigation';
import type { TraceAnswer } from '@/core/records/browse';
import { Picture } from '@/platform/Picture';
import { TraceSteps } from './TraceSteps';

/**
 * `useTraceability` returns these same props beside its tap handler, so a required prop added here
 * must be supplied by that hook too.
 */
export interface PopupProps {
  isVisible: boolean;
  /** Without it the sheet shows that it's still waiting. */
  data: TraceAnswer | null;
  /**
   * Has to turn `isVisible` off, or leave the screen: the sheet keeps no state and can't close
   * itself.
   */
  hideTracePopup: () => void;
}

/**
 * Two props give three states: nothing while invisible, grey bars while visible without data, and
 * the batch once there is an answer.
 */
export function Popup({ isVisible, data, hideTracePopup }: PopupProps) {
  if (!isVisible) return null;
  return (
    <ClosableSheet label="Where it comes from" onClose={hideTracePopup} style={styles.card}>
      {data ? <Batch {...data} /> : <Waiting />}
    </ClosableSheet>
  );
}

/** The sheet as a screen of its own. */
export function PopupScreen() {
  // Visibility is fixed here, so closing means navigating back.
  return <Popup isVisible data={null} hideTracePopup={goBack} />;
}

/**
 * An answer without steps falls back to an empty list, which draws no rows under the headings.
 */
function Batch({ tracebility_icon, heading, sub_heading, tracebility_data_new = [], image }: TraceAnswer) {
  // One element serves both sides of the headings. Without a name it is null, or the bare
  // `NEW_BANNER` would be requested as a picture.
  const icon = tracebility_icon ? (
    <Drawing source={NEW_BANNER + tracebility_icon} style={styles.icon} />
  ) : null;
  // The footer picture comes first because it is positioned absolutely: what follows is painted
  // over it, and it takes no room in the layout.
  return (
    <>
      {image && <Picture source={TRACEABILITY_IMAGE_URL + image} placeholder={false} style={styles.footer} />}
      <View style={styles.header}>
        {icon}
        <View style={styles.headings}>
          <NoScaleText value={heading} style={styles.heading} />
          <NoScaleText value={sub_heading} style={[styles.heading, styles.bold]} />
        </View>
        {icon}
      </View>
      <ScrollView contentContainerStyle={styles.steps}>
        <TraceSteps steps={tracebility_data_new} />
      </ScrollView>
    </>
  );
}

/**
 * The heights are also the keys, so they must differ. With padding and gap they come to 20 + 40 +
 * 16 + 96 + 20 = 192, within the card's minimum of 200.
 */
function Waiting() {
  return (
    <View style={styles.waiting}>
      {[40, 96].map((height) => (
        <SkeltonComponent
          key={height}
          height={height}
          backgroundColor={Colors.whiteSix}
          shimmerColor={Colors.whiteEleven}
          style={styles.bar}
        />
      ))}
    </View>
  );
}

/**
 * The card has no padding, so that the footer can reach its edges; header, steps and waiting bars
 * bring their own. On a screen 400 wide the footer is 400 by 80.
 */
const styles = StyleSheet.create({
  card: { minHeight: 200, paddingVertical: 0, paddingHorizontal: 0, overflow: 'hidden' },
  footer: { position: 'absolute', bottom: 0, width: screenWidth, height: screenWidth / 5 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingTop: 20,
    paddingHorizontal: 16,
    paddingBottom: 24,
  },
  icon: { width: 22, height: 22 },
  headings: { flexShrink: 1 },
  heading: { textAlign: 'center', ...text('regular', 'medium') },
  bold: { fontFamily: FontFamily.bold },
  // The last step stands clear of the footer.
  steps: { paddingTop: 10, paddingLeft: 30, paddingRight: 16, paddingBottom: screenWidth / 10 },
  waiting: { padding: 20, gap: 16 },
  bar: { borderRadius: 10 },
});
