// One question of the editor: when to come, how to deliver, or which bag.
import { StyleSheet, View } from 'react-native';
import { OptionBox } from '@/components/buttons/OptionBox';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { IMG } from '@/core/config/AppUrls';
import { paragraph, text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import type { PreferenceGroup, PreferenceOption } from '@/core/records/cart';
import { PREFERENCE_TYPE } from '@/core/records/cart';
import { Picture } from '@/platform/Picture';

interface PreferenceGroupProps {
  group: PreferenceGroup;
  chosen: number | null;
  /** Nothing in it can be chosen now. */
  isOff: boolean;
  onChoose: (id: number) => void;
}

export function PreferenceGroupView({ group, chosen, isOff, onChoose }: PreferenceGroupProps) {
  const { pref_type, pref_heading, pref_list = [], exception_dict: notice } = group;
  const isInstruction = pref_type === PREFERENCE_TYPE.Delivery_Instruction;
  const shown = isInstruction ? pref_list.filter(({ is_visible }) => is_visible) : pref_list;
  return (
    <View style={styles.group}>
      <NoScaleText value={pref_heading} style={styles.heading} />
      <View role="radiogroup" accessibilityLabel={pref_heading} style={styles.options}>
        {shown.map((option) => (
          <OptionBox
            key={option.id}
            label={pref_type === PREFERENCE_TYPE.Slot ? option.text : option.heading}
            note={pref_type === PREFERENCE_TYPE.Slot ? undefined : option.desc}
            isChosen={option.id === chosen}
            isHeading={isInstruction}
            isOff={isOff || !option.clickable}
            badge={isInstruction && <NewBadge option={option} />}
            onPress={() => onChoose(option.id)}
            style={isInstruction ? styles.whole : styles.half}
          />
        ))}
      </View>
      {notice?.text ? (
        <View style={[styles.notice, { backgroundColor: notice.bg_color }]}>
          {notice.icon ? <Drawing source={IMG + notice.icon} style={styles.noticeIcon} /> : null}
          <NoScaleText value={notice.text} style={[styles.noticeText, { color: notice.color }]} />
        </View>
      ) : null}
    </View>
  );
}

function NewBadge({ option: { new_pref_flag, new_pref_image } }: { option: PreferenceOption }) {
  if (!new_pref_flag) return null;
  return <Picture source={IMG + new_pref_image} label="New" placeholder={false} style={styles.badge} />;
}

const styles = StyleSheet.create({
  group: { gap: 10, paddingVertical: 16 },
  heading: text('bold', 'regular'),
  options: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10, columnGap: 16 },
  whole: { width: '100%' },
  half: { width: (screenWidth - 48) / 2 },
  badge: { width: 43, height: 14 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
  },
  noticeIcon: { width: 14, height: 14 },
  noticeText: { flex: 1, ...paragraph('regular', 'small') },
});
