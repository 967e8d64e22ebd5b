import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteParams } from '@/core/navigation';
import type { PdpSection } from '@/core/records/browse';
import { CommonCategory, Widget } from '@/features/widgets';
import { LabReport } from './LabReport';
import { OtherVariants } from './OtherVariants';
import { ProductInfo } from './ProductInfo';
import { ProductSummary } from './ProductSummary';
import type { ProductVisit } from './ProductVisit';
import { Traceability } from './Traceability';

export interface SectionProps<Kind extends PdpSection['section_type'] = PdpSection['section_type']> {
  section: Extract<PdpSection, { section_type: Kind }>;
  visit: ProductVisit;
}

interface AnySectionProps extends SectionProps {
  index: number;
  params: RouteParams['ProductDetail'];
  /** Leads to the section about the way from the field. */
  showOrigin: () => void;
}

export function Section({ section, index, visit, params, showOrigin }: AnySectionProps) {
  switch (section.section_type) {
    case 'product_info_section':
      return <ProductInfo section={section} visit={visit} params={params} showOrigin={showOrigin} />;
    case 'product_details_section':
      return <ProductSummary section={section} />;
    case 'tracebility_section':
      return <Traceability section={section} />;
    case 'lab_report_section':
      return <LabReport section={section} />;
    case 'other_variants_section':
      return <OtherVariants section={section} visit={visit} />;
    case 'product_listing_section':
      return <CommonCategory widget={section} index={index} host={visit} borderRadius={18} />;
    case 'widget_section':
      return <Banner section={section} index={index} visit={visit} />;
    default:
      return null;
  }
}

/** It may come without a kind, or with one that only feeds draw. */
function Banner({ section, index, visit }: SectionProps<'widget_section'> & { index: number }) {
  const widget = useMemo(
    () => ({ ...section, widget_type: 'dynamic_end_to_end_banner_wd' as const }),
    [section],
  );
  return (
    <View style={styles.fromEdgeToEdge}>
      <Widget widget={widget} index={index} host={visit} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Beyond the margins of the page.
  fromEdgeToEdge: { marginHorizontal: -5 },
});
