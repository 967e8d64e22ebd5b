/*
 * Draws the strip of titles above a wallet's ledger. The first title takes the date column and the
 * rest share the sum column, so their order matters. The titles are also the keys, so no two may
 * be alike.
 */
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/NoScaleText';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';
import { columns } from './columns';

export const TransactionHeader = () => (
  <View style={[columns.row, styles.strip]}>
    {['Date', 'Debit', 'Credit', 'Balance'].map((title, index) => (
      <NoScaleText
        key={title}
        value={title}
        numberOfLines={1}
        style={[index === 0 ? columns.date : columns.sum, styles.title]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  strip: { marginTop: 8, paddingVertical: 12, backgroundColor: Colors.greyishBrownFour },
  title: { fontFamily: FontFamily.bold, fontSize: FontSize.small, color: Colors.white },
});
