import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { lineOrTwo } from '@/core/look/sizes';
import type { CaseAction } from '@/core/records/help';
import { look } from '../parts/look';

/** What support can do about an issue, in the colours of the service. */
export function ActionButton({ action, onPress }: { action: CaseAction; onPress: () => void }) {
  const { icon, title, bg_color: backgroundColor, color } = action;
  return (
    <Touchable onPress={onPress} style={[styles.button, { backgroundColor, borderColor: color }]}>
      {icon ? <Drawing source={icon} style={styles.icon} /> : null}
      <NoScaleText value={title} numberOfLines={lineOrTwo} style={[look.title, styles.title, { color }]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 22,
  },
  icon: { width: 18, height: 18 },
  title: { flexShrink: 1 },
});
