import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/NoScaleText';
import { Colors } from '@/core/Colors';
import { FontFamily } from '@/core/Fonts';
import type { DrawerContentProps } from './Drawer';

/** The app's menu. */
export function DrawerScreen(_props: DrawerContentProps) {
  return (
    <View style={styles.menu}>
      <NoScaleText value="The menu is on its way." style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontFamily: FontFamily.medium, fontSize: 16, color: Colors.white },
});
