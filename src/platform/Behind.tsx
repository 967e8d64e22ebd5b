import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  /** Something that must be answered first lies above. */
  covered: boolean;
  children: ReactNode;
}

/** Keeps screen readers and the keyboard out of what is covered. */
export function Behind({ covered, children }: Props) {
  return (
    <View
      style={StyleSheet.absoluteFill}
      pointerEvents="box-none"
      accessibilityElementsHidden={covered}
      importantForAccessibility={covered ? 'no-hide-descendants' : 'auto'}
    >
      {children}
    </View>
  );
}
