// Where things stand on a product card: prices and buttons keep their place at its foot, however much is said above.
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CardButton, TouchableCard } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { productTexts } from '../productTexts';

interface CardLayoutProps {
  name: string;
  /** A tap leads to a page; else the card answers taps, but isn't a button. */
  opens: boolean;
  onPress: () => void;
  onLongPress?: () => void;
  thumbnail: ReactNode;
  /** Between the name and the prices. */
  lines: ReactNode;
  prices: ReactNode;
  /** Beside the prices. */
  controls: ReactNode;
  isDimmed: boolean;
  style?: StyleProp<ViewStyle>;
}

export function CardLayout(props: CardLayoutProps) {
  const Name = props.opens ? CardButton : Fragment;
  return (
    <TouchableCard onPress={props.onPress} onLongPress={props.onLongPress} style={[styles.card, props.style]}>
      {props.thumbnail}
      <View style={[styles.about, props.isDimmed && styles.dimmed]}>
        <View style={styles.lines}>
          <Name>
            <NoScaleText value={props.name} numberOfLines={2} style={productTexts.name} />
          </Name>
          {props.lines}
        </View>
        <View style={styles.foot}>
          <View style={styles.prices}>{props.prices}</View>
          <View style={styles.controls}>{props.controls}</View>
        </View>
      </View>
    </TouchableCard>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12 },
  about: { flex: 1, minHeight: 100, justifyContent: 'space-between', gap: 8 },
  dimmed: { opacity: 0.3 },
  lines: { gap: 3 },
  foot: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 8 },
  prices: { flexShrink: 1, alignItems: 'flex-start', gap: 2 },
  controls: { gap: 6 },
});
