import { StyleSheet } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { MEMBERSHIP_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import { componentIDs } from '@/core/records/membership';
import { Picture } from '@/platform/Picture';
import type { MembershipVisit, PlanSection } from '../MembershipVisit';
import { PlanCard } from './PlanCard';

/** The plans to join with, or to stay with. */
export function Plans({ section, visit }: { section: PlanSection; visit: MembershipVisit }) {
  return (
    <>
      <Picture source={MEMBERSHIP_URL + section.heading_img} style={styles.heading} />
      {section.section_id === componentIDs.RENEW_MEMBERSHIP && (
        <NoScaleText value={section.renewal_start_date_text} style={styles.start} />
      )}
      {section.plan_details?.map((plan, position) => (
        <PlanCard key={position} plan={plan} position={position} section={section.section_id} visit={visit} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  heading: { width: screenWidth, height: screenWidth / 15, marginTop: 24, marginBottom: 4 },
  start: { marginTop: 8, textAlign: 'center', ...paragraph('medium', 'small', Colors.purple7) },
});
