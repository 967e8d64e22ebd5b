import { Pressable, StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { COMMON_HEADER_HEIGHT } from '@/core/look/sizes';
import { navigate } from '@/core/navigation';
import { Gradient } from '@/platform/Gradient';
import { Icon } from '@/platform/Icon';
import { selectCommonConstant, useAppSelector } from '@/store';

/** The title bar of the one route that has one of the navigator's. */
export function Header() {
  const title = useAppSelector((state) => selectCommonConstant(state).helpTxt);
  return (
    <View style={styles.header}>
      <Gradient
        colors={[Colors.greenBilling, Colors.greenGradient2]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.bar}
      >
        <BackFromHelpCentre />
        <NoScaleText role="heading" value={title || 'Help Centre'} numberOfLines={1} style={styles.title} />
      </Gradient>
    </View>
  );
}

function BackFromHelpCentre() {
  return (
    <Pressable
      role="button"
      accessibilityLabel="Back"
      testID="BackFromHelpCentreLabel"
      onPress={() => navigate('Home')}
      style={styles.back}
    >
      <Icon name="back" size={15} color={Colors.white} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: Colors.greenBilling },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: COMMON_HEADER_HEIGHT,
    paddingVertical: 5,
    elevation: 10,
  },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, ...text('regular', 13, Colors.white) },
});
