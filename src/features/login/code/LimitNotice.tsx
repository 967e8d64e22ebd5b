import { StyleSheet, View } from 'react-native';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { Colors } from '@/core/look/Colors';
import { FontSize } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';

/** No more sign-ups: why, in the words of the service. */
export function LimitNotice({ text }: { text: string }) {
  return (
    <View style={styles.box}>
      <View style={styles.sign}>
        <Icon name="alert" size={22} color={Colors.white} />
      </View>
      <View style={styles.text}>
        <HtmlComponent data={text} textColor={Colors.black} fontSize={FontSize.xLarge} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    marginTop: 16,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.errBg,
  },
  sign: { width: 44, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.errorRed },
  text: { flex: 1, padding: 12 },
});
