/*
 * Sets each variant of a section in a bordered frame under the section's title and leaves its
 * content to `PriceBlock`, which also receives the visit. Without items only the heading is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { Card } from './Card';
import { PriceBlock } from './PriceBlock';
import type { SectionProps } from './Section';

/** The product in other packs. */
export function OtherVariants({ section, visit }: SectionProps<'other_variants_section'>) {
  return (
    <Card>
      <NoScaleText value={section.title} role="heading" aria-level={2} style={styles.heading} />
      {section.data?.items?.map((variant) => (
        <View key={variant.id} style={styles.variant}>
          <PriceBlock item={variant} visit={visit} borderRadius={12} />
        </View>
      ))}
    </Card>
  );
}

/**
 * The frame's radius of 12 matches the one passed to `PriceBlock`; change them together.
 */
const styles = StyleSheet.create({
  heading: text('bold', 'medium'),
  variant: {
    marginTop: 12,
    paddingBottom: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.whiteTen,
  },
});
