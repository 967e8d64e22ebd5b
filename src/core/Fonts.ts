// The faces of the Roboto family and the scale of text sizes. Weight and slant come from the face alone:
// a style that names a family sets no fontWeight.
export const FontStyles = { regular: 1, bold: 2, boldItalic: 3, medium: 4, regularItalic: 5 } as const;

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

const familyOfCode: Record<number, string> = {
  [FontStyles.regular]: FontFamily.regular,
  [FontStyles.bold]: FontFamily.bold,
  [FontStyles.boldItalic]: FontFamily.boldItalic,
  [FontStyles.medium]: FontFamily.medium,
  [FontStyles.regularItalic]: FontFamily.regularItalic,
};

// The server names a face by its style code; an unknown one is drawn in the regular face.
export function getName(style?: number): string {
  return familyOfCode[style ?? FontStyles.regular] ?? FontFamily.regular;
}

export function getFontSize(size?: number): number {
  return size || FontSize.small;
}
