// A pack of several products: complaints are about what came in it.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Colors } from '@/core/look/Colors';
import type { TicketOrderItem } from '@/core/records/help';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import { ItemRow } from './ItemRow';
import type { ItemComplaint } from './itemComplaint';
import { ProductLine } from './ProductLine';

export const PackRows = memo(({ item, complaint }: { item: TicketOrderItem; complaint: ItemComplaint }) => {
  const isOpen = useWatched(complaint.state, ({ showsParts }) => showsParts);
  const parts = item.combo_prods ?? [];
  return (
    <View style={styles.pack}>
      <Touchable aria-expanded={isOpen} onPress={complaint.toggleParts}>
        <ProductLine item={item}>
          <Icon name={isOpen ? 'up' : 'down'} size={25} color={Colors.warmGrey} />
        </ProductLine>
      </Touchable>
      {isOpen && parts.length > 0 && (
        <View style={styles.parts}>
          {parts.map((part, index) => (
            <View key={part.id} style={index > 0 && styles.next}>
              <ItemRow item={part} complaint={complaint} isPart />
            </View>
          ))}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  pack: { gap: 8, paddingVertical: 12 },
  parts: { paddingHorizontal: 12, borderWidth: 1, borderRadius: 12, borderColor: Colors.greyborder1 },
  next: { borderTopWidth: 1, borderColor: Colors.whiteSearchAddress },
});
