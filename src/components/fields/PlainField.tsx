import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { isIos } from '@/platform/os';

export interface PlainFieldProps extends TextInputProps {
  ref?: Ref<TextInput>;
  /** What a screen reader calls it. */
  label: string;
}

/** A line to type in, without a frame of its own, and with a keyboard that suggests no other words. */
export function PlainField({ label, style, ...rest }: PlainFieldProps) {
  return (
    <TextInput
      accessibilityLabel={label}
      placeholderTextColor={Colors.warmGrey}
      autoCorrect={false}
      keyboardType={isIos ? 'ascii-capable' : 'visible-password'}
      allowFontScaling={false}
      {...rest}
      style={[styles.field, style]}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    flex: 1,
    // A browser's field is never narrower than twenty letters otherwise.
    minWidth: 0,
    height: '100%',
    padding: 0,
    // For smaller letters an iPhone's browser enlarges the page, and leaves it so.
    ...text('regular', 'medium'),
  },
});
