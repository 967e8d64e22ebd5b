/*
 * Shows the section's picture as a single button that opens `ViewPDFScreen` with the section's
 * items.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { IMG } from '@/core/config/AppUrls';
import { navigate } from '@/core/navigation';
import { Picture } from '@/platform/Picture';
import type { SectionProps } from './Section';

export function LabReport({ section }: Pick<SectionProps<'lab_report_section'>, 'section'>) {
  // A section without data still draws, and opens the screen with an empty list.
  const { info, items = [] } = section.data ?? {};
  // The height follows from the ratio; a missing or zero one falls back to 1, a square.
  const { image_id, aspect_ratio } = info?.lab_tested_image ?? {};
  return (
    <Touchable
      onPress={() => navigate('ViewPDFScreen', { pdfData: items })}
      accessibilityLabel="Lab report"
      style={styles.card}
    >
      <Picture source={IMG + image_id} style={{ width: '100%', aspectRatio: aspect_ratio || 1 }} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ card: { borderRadius: 12, overflow: 'hidden' } });
