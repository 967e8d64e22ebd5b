// The faces of the Roboto family and the scale of text sizes. Weight and slant come from the face alone:
// a style that names a family sets no fontWeight.
export const FontSize = {
  xxSmall: 9,
  xSmall: 10,
  small: 12,
  regular: 14,
  medium: 16,
  large: 18,
  xLarge: 20,
  xxLarge: 22,
  xxxLarge: 24,
} as const;

export const FontFamily = {
  regular: 'Roboto-Regular',
  bold: 'Roboto-Bold',
  boldItalic: 'Roboto-BoldItalic',
  medium: 'Roboto-Medium',
  regularItalic: 'Roboto-Italic',
} as const;
