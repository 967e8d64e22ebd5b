// The pill that takes a step: filled for the way on, outlined for the other one. It is as wide as its place.
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { Gradient } from '@/platform/Gradient';
import { Icon } from '@/platform/Icon';
import type { IconName } from '@/platform/IconPaths';
import { useNewWords } from '../overlays/HastyTaps';
import { NoScaleText } from '../texts/NoScaleText';
import { Touchable } from './Touchable';

interface ButtonProps {
  text?: string;
  icon?: IconName;
  /** In place of the icon: the address of a sign. */
  picture?: string;
  onPress?: () => void;
  outlined?: boolean;
  disabled?: boolean;
  /** Its step is under way: a wheel turns in place of the text, and no second tap counts. */
  isBusy?: boolean;
  testID?: string;
  /** Its place among others: width, margins. */
  style?: StyleProp<ViewStyle>;
}

export function Button(props: ButtonProps) {
  const { text, icon, picture, onPress, outlined, disabled, isBusy, testID, style } = props;
  const ref = useNewWords(disabled || isBusy ? undefined : text);
  const color = disabled ? Colors.warmGreyTwo : outlined ? Colors.cadmiumGreen : Colors.white;
  return (
    <Touchable
      ref={ref}
      onPress={onPress}
      disabled={disabled || isBusy}
      aria-busy={isBusy}
      accessibilityLabel={isBusy ? text : undefined}
      testID={testID}
      style={[styles.pill, outlined && styles.outlined, disabled && styles.disabled, style]}
    >
      {!outlined && !disabled && (
        <Gradient colors={GREEN} start={{ x: 0, y: 0.25 }} end={{ x: 1, y: 0 }} style={styles.ground} />
      )}
      {isBusy ? (
        <ActivityIndicator color={color} />
      ) : (
        <>
          {icon && (
            // Above the green.
            <View>
              <Icon name={icon} size={18} color={color} />
            </View>
          )}
          {picture ? <Drawing source={picture} style={styles.picture} /> : null}
          <NoScaleText value={text} style={[styles.text, { color }]} />
        </>
      )}
    </Touchable>
  );
}

const GREEN = [Colors.frogGreen, Colors.appleGreen] as const;

const styles = StyleSheet.create({
  pill: {
    minHeight: 46,
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 23,
    flexDirection: 'row',
    gap: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ground: { ...StyleSheet.absoluteFill, borderRadius: 23 },
  outlined: { borderWidth: 1, borderColor: Colors.frogGreen, backgroundColor: Colors.white },
  disabled: { borderColor: Colors.whiteTen, backgroundColor: Colors.whiteTen },
  picture: { width: 18, height: 18 },
  text: { flexShrink: 1, ...text('bold', 'regular'), lineHeight: 18, textAlign: 'center' },
});
