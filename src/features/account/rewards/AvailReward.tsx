// How reward money is used, for those who want to know.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DashedRule } from '@/components/marks/DashedRule';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { RewardPageInfo } from '@/core/records/wallet';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';

/**
 * The props are the non-null form of reward_availing, so the caller has to check that it is there,
 * as RewardWallet does before spreading it. A missing body becomes an empty list, and the opened
 * card then shows its head alone.
 */
export function AvailReward({ title, body = [] }: NonNullable<RewardPageInfo['reward_availing']>) {
  // Closed at first, and closed again after a remount, since the state lives here.
  const [isOpen, setOpen] = useState(false);
  // Closed sections are not rendered at all, so their pictures mount only on opening. Sections and
  // paragraphs are keyed by place, as they bring no id. Inside the paragraphs' callback, text is
  // the string and hides the imported font function.
  return (
    <View style={styles.card}>
      <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.head}>
        <NoScaleText value={title} style={styles.title} />
        <Icon name={isOpen ? 'up' : 'down'} size={20} color={Colors.black6} />
      </Touchable>
      {isOpen &&
        body.map(({ icon, title: heading, body: paragraphs = [] }, index) => (
          <View key={index} style={styles.section}>
            <DashedRule />
            <View style={styles.heading}>
              {icon ? <Picture source={icon} placeholder={false} style={styles.icon} /> : null}
              <NoScaleText value={heading} style={styles.headingText} />
            </View>
            {paragraphs.map((text, place) => (
              <NoScaleText key={place} value={text} style={styles.text} />
            ))}
          </View>
        ))}
    </View>
  );
}

/**
 * The title's flex of 1 pushes the arrow to the far edge.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: Colors.white,
    boxShadow: `0 1px 6px ${Colors.shadowColor}`,
  },
  head: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, ...text('bold', 'medium') },
  section: { gap: 12, paddingBottom: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  headingText: { flex: 1, ...text('bold', 'regular', Colors.cadmiumGreen) },
  text: paragraph('regular', 'regular', Colors.greyishBrownFive),
});
