// What a text looks like, in one line of a style sheet:
//   name: text('medium', 'regular'),
//   price: { ...text('bold', 'large', Colors.white), flex: 1 },
// Weight and slant come from the face alone: such a style sets no fontWeight.
import { Colors } from './Colors';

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

type Face = keyof typeof FontFamily;
type Size = keyof typeof FontSize;

/** A text of one line, as high as its letters. */
export function text(face: Face, size: Size | number, color: string = Colors.black6) {
  return { fontFamily: FontFamily[face], fontSize: typeof size === 'number' ? size : FontSize[size], color };
}

const lineHeights = { xSmall: 14, small: 16, regular: 20, medium: 22, large: 24, xLarge: 26, xxLarge: 28 };

/** A text that may take several lines, with room between them. */
export function paragraph(face: Face, size: keyof typeof lineHeights, color?: string) {
  return { ...text(face, size, color), lineHeight: lineHeights[size] };
}
