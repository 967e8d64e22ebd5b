// When to come, where the service offers a choice.
import { StyleSheet, View } from 'react-native';
import { OptionBox } from '@/components/buttons/OptionBox';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { IMG } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { useWatched } from '@/core/state/watched';
import { saidAtOnce } from '@/platform/saidAtOnce';
import { type AddressForm, chooseSlot } from './form';

export function SlotView({ form }: { form: AddressForm }) {
  const { slots, state } = form;
  const chosen = useWatched(state, ({ slot }) => slot);
  const isMissing = useWatched(state, ({ isSlotMissing }) => isSlotMissing);
  if (!slots?.slot_list?.length) return null;
  return (
    <View>
      <NoScaleText value={slots.header_text} style={styles.heading} />
      <View role="radiogroup" accessibilityLabel={slots.header_text} style={styles.tiles}>
        {slots.slot_list.map(({ id, text, clickable }) => (
          <OptionBox
            key={id}
            label={text}
            isChosen={id === chosen}
            isOff={!clickable}
            onPress={() => chooseSlot(form, id)}
            style={[styles.tile, isMissing && clickable && styles.missing]}
          />
        ))}
      </View>
      {isMissing && (
        <View {...saidAtOnce} style={styles.error}>
          {slots.selection_error_icon ? (
            <Drawing source={IMG + slots.selection_error_icon} style={styles.icon} />
          ) : null}
          <NoScaleText value={slots.selection_error_text} style={styles.errorText} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: paragraph('bold', 'regular'),
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 10,
    marginTop: 10,
  },
  tile: { width: '48%' },
  missing: { borderStyle: 'dashed', borderColor: Colors.newRed },
  error: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 10 },
  icon: { width: 14, height: 14 },
  errorText: { flex: 1, ...text('regular', 'small', Colors.newRed) },
});
