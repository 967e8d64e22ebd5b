/*
 * Draws the strip of titles above a table of rewards, in three columns. The cells take their
 * styles from columns and add only the look of a title, so a change of the columns reaches this
 * strip too. Each title is held to one line.
 */
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/NoScaleText';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';
import { columns } from './columns';

export const TransactionHeader = () => (
  <View style={[columns.row, styles.strip]}>
    <NoScaleText value="Reward" numberOfLines={1} style={[columns.reward, styles.title]} />
    <NoScaleText value="Used" numberOfLines={1} style={[columns.used, styles.title]} />
    <NoScaleText value="Unused / Expired" numberOfLines={1} style={[columns.left, styles.title]} />
  </View>
);

const styles = StyleSheet.create({
  strip: { paddingVertical: 12, backgroundColor: Colors.greyishBrownFour },
  title: { fontFamily: FontFamily.bold, fontSize: FontSize.small, color: Colors.white },
});
