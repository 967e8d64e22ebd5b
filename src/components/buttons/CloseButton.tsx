import { StyleSheet } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { Icon } from '@/platform/Icon';
import { Touchable } from './Touchable';

/** A white circle above the right end of a sheet. */
export function CloseButton({ onPress, testID }: { onPress: () => void; testID?: string }) {
  return (
    <Touchable
      accessibilityLabel="Close"
      hitSlop={10}
      onPress={onPress}
      testID={testID}
      style={styles.circle}
    >
      <Icon name="close" size={16} color={Colors.black6} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignSelf: 'flex-end',
    width: 28,
    height: 28,
    margin: 12,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
});
