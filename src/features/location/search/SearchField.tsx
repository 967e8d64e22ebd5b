import { type ComponentProps, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlainField } from '@/components/fields/PlainField';
import { Colors } from '@/core/look/Colors';
import { Icon } from '@/platform/Icon';

interface SearchFieldProps extends ComponentProps<typeof PlainField> {
  /** Stands at its end. */
  children?: ReactNode;
}

export function SearchField({ children, ...field }: SearchFieldProps) {
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={[styles.box, isFocused && styles.focused]}>
      <Icon name="search" size={20} color={Colors.frogGreen} />
      <PlainField {...field} onFocus={() => setFocused(true)} onBlur={() => setFocused(false)} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: Colors.greyborder1,
    backgroundColor: Colors.white,
  },
  focused: { borderColor: Colors.frogGreen },
});

/** Also for what only looks like such a field. */
export const searchFrame = styles.box;
