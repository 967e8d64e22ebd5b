import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DashedLine } from '@/components/marks/DashedLine';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';
import { Card } from './Card';
import type { SectionProps } from './Section';

/** The first of the texts about a product, and the others for whoever wants to read on. */
export function ProductSummary({ section }: Pick<SectionProps<'product_details_section'>, 'section'>) {
  const [isExpanded, setExpanded] = useState(false);
  const { data, view_more_text, view_less_text } = section;
  const items = data?.items ?? [];
  return (
    <Card>
      <NoScaleText value="Product details" role="heading" aria-level={2} style={styles.heading} />
      <DashedLine dashLength={2} dashThickness={1.5} dashColor={Colors.greyishTwo} style={styles.rule} />
      {(isExpanded ? items : items.slice(0, 1)).map(({ title, description }, index) => (
        <View key={index} style={styles.item}>
          <NoScaleText value={title} style={styles.title} />
          <NoScaleText value={description} style={styles.description} />
        </View>
      ))}
      {items.length > 1 && (
        <Touchable
          onPress={() => setExpanded(!isExpanded)}
          aria-expanded={isExpanded}
          hitSlop={12}
          style={styles.toggle}
        >
          <NoScaleText value={isExpanded ? view_less_text : view_more_text} style={styles.toggleText} />
          <Icon name={isExpanded ? 'up' : 'down'} size={16} color={Colors.darkSkyBlueTwo} />
        </Touchable>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  heading: text('bold', 'medium'),
  rule: { marginVertical: 12 },
  item: { gap: 2, marginBottom: 8 },
  title: paragraph('medium', 'regular'),
  description: paragraph('regular', 'regular', Colors.warmGrey),
  toggle: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 4 },
  toggleText: text('medium', 'regular', Colors.darkSkyBlueTwo),
});
