/*
 * Draws what weightRules makes of a product and its answer: the message about its weight, the
 * question whether to go on, the photo button and the number of photos still due. It keeps no
 * state; taps go to the complaint, and the changed answer comes back through the props.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily } from '@/core/look/Fonts';
import type { TicketOrderItem } from '@/core/records/help';
import { look } from '../parts/look';
import type { Answer, ItemComplaint } from './itemComplaint';
import { PhotoButton } from './PhotoButton';
import { weightRules } from './weight';

interface WeightBlockProps {
  item: TicketOrderItem;
  answer: Answer;
  complaint: ItemComplaint;
}

/** Below the issue of a part of a pack. */
export function WeightBlock({ item, answer, complaint }: WeightBlockProps) {
  const rules = weightRules(item, answer);
  // Null means that weight plays no part here, and nothing is drawn, not even an empty block with
  // its gap.
  if (!rules) return null;
  // The four are looked at separately, so several parts can show together. "Yes" passes on the id
  // alone, while "No" toggles the product, which is chosen already, and so takes it out of the
  // complaint.
  const { showsWeight, asks, takesPhotos, pending } = rules;
  return (
    <View style={styles.block}>
      {showsWeight && item.weight_msg ? <WeightMessage item={item} /> : null}
      {asks && (
        <>
          <NoScaleText value="Do you still want to continue?" style={[look.title, look.centred]} />
          <View style={styles.buttons}>
            <Button outlined text="Yes" onPress={() => complaint.goOn(item.id)} style={styles.button} />
            <Button text="No" onPress={() => complaint.toggle(item)} style={styles.button} />
          </View>
        </>
      )}
      {takesPhotos && <PhotoButton onPhoto={(photo) => complaint.addPhoto(item.id, photo)} />}
      {pending > 0 && (
        <NoScaleText
          value={`Upload separate image for each pack. ${pending} image pending`}
          style={[look.note, look.centred, styles.pending]}
        />
      )}
    </View>
  );
}

/**
 * Drawn only when there is a weight_msg. The second line hangs on weight_msg_key2: without it
 * weight_msg_key3 isn't shown either.
 */
function WeightMessage({ item }: { item: TicketOrderItem }) {
  // One colour from the service serves both text and border; the fill has its own.
  const color = item.weight_msg_border_color_code;
  const text = [look.note, look.centred, { color }];
  return (
    <View style={[styles.box, { borderColor: color, backgroundColor: item.weight_msg_color_code }]}>
      <NoScaleText value={item.weight_msg} style={text} />
      {item.weight_msg_key2 ? (
        <View style={styles.second}>
          <NoScaleText value={item.weight_msg_key2} style={text} />
          <NoScaleText value={item.weight_msg_key3} style={[text, styles.bold]} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * `second` wraps, so its two texts stand side by side when they fit and below each other when not.
 */
const styles = StyleSheet.create({
  block: { gap: 12 },
  box: { gap: 2, padding: 10, borderWidth: 1, borderRadius: 8, borderStyle: 'dashed' },
  second: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 4 },
  bold: { fontFamily: FontFamily.bold },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  pending: { color: Colors.newRed },
});
