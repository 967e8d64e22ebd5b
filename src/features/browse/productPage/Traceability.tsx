import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { NEW_BANNER } from '@/core/config/AppUrls';
import { TRACEABILITY_IMAGE_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import { TraceSteps } from '@/features/product/traceability';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import { Card } from './Card';
import type { SectionProps } from './Section';

/** The way from the field to the door. */
export function Traceability({ section }: Pick<SectionProps<'tracebility_section'>, 'section'>) {
  const [isOpen, setOpen] = useState(true);
  const { info, items } = section.data ?? {};
  return (
    <Card style={styles.card}>
      {isOpen && info?.footer_image ? (
        <Picture
          source={TRACEABILITY_IMAGE_URL + info.footer_image}
          placeholder={false}
          style={styles.footer}
        />
      ) : null}
      <View style={[styles.header, isOpen && styles.open]}>
        <Drawing source={NEW_BANNER + info?.tracebility_icon} style={styles.icon} />
        <View role="heading" aria-level={2} style={styles.headings}>
          <NoScaleText value={info?.heading} style={styles.heading} />
          <NoScaleText value={info?.sub_heading} style={[styles.heading, styles.bold]} />
        </View>
        <Touchable
          onPress={() => setOpen(!isOpen)}
          accessibilityLabel="Its way to you"
          aria-expanded={isOpen}
          hitSlop={12}
          style={styles.arrow}
        >
          <Icon name={isOpen ? 'up' : 'down'} size={16} />
        </Touchable>
      </View>
      {isOpen && (
        <View style={styles.steps}>
          <TraceSteps steps={items?.tracebility_data_new ?? []} />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, borderRadius: 18, overflow: 'hidden' },
  footer: { position: 'absolute', bottom: 0, width: '100%', aspectRatio: 5 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 20,
    paddingLeft: 30,
    paddingRight: 16,
  },
  open: { paddingBottom: 36 },
  icon: { width: 22, height: 22 },
  headings: { flex: 1 },
  heading: { ...text('regular', 'medium'), lineHeight: 20 },
  bold: { fontFamily: FontFamily.bold },
  arrow: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.whiteSeven,
  },
  steps: { paddingLeft: 30, paddingRight: 16, paddingBottom: 30 },
});
