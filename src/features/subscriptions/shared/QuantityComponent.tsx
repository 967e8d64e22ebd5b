// Minus, packs, plus. It only reports taps: limits and messages are its screen's.
import { StyleSheet } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { isOffline } from '@/core/state/connection';
import { Stepper } from '@/features/product';

interface QuantityComponentProps {
  qty: number;
  /** What is counted. */
  name?: string;
  itemQtyRemoved: () => void;
  itemQtyAdded: () => void;
  /** Of its frame. */
  radius?: number;
}

export function QuantityComponent({
  itemQtyRemoved,
  itemQtyAdded,
  radius = 8,
  ...rest
}: QuantityComponentProps) {
  return (
    <Stepper
      {...rest}
      onMinus={() => !isOffline() && itemQtyRemoved()}
      onPlus={() => !isOffline() && itemQtyAdded()}
      color={Colors.darkSkyBlueTwo}
      style={[styles.box, { borderRadius: radius }]}
    />
  );
}

const styles = StyleSheet.create({ box: { width: 88, height: 30, overflow: 'hidden' } });
