// What a tag and its attributes make of a text's look.
import type { TextStyle } from 'react-native';
import { FontFamily } from '@/core/look/Fonts';

/** What the caller asks for; the tags that name a face take it up again, also inside a coloured text. */
interface BaseStyle {
  color: string;
  fontSize: number;
  fontFamily: string;
}

/**
 * readHtml lays the result over the look of the enclosing tag: a key left out is inherited, a key
 * given replaces it. Later sources win here, first the tag, then the colour of <font>, then the
 * style attribute.
 */
export function tagStyle(tag: string, attributes: Record<string, string>, base: BaseStyle): TextStyle {
  // Must be a new object on each call, as styleOfTag makes it, because the lines below write into
  // it.
  const own = styleOfTag(tag, base);
  const { color, style } = attributes;
  if (tag === 'font' && color) Object.assign(own, inlineStyle(`color:${color}`));
  return style ? Object.assign(own, inlineStyle(style)) : own;
}

function styleOfTag(tag: string, base: BaseStyle): TextStyle {
  switch (tag) {
    case 'span':
      // Goes back to the caller's colour, size and face, but base has no weight or slant, so a
      // bold from outside stays.
      return { ...base };
    case 'u':
      return { ...base, textDecorationLine: 'underline' };
    case 'i':
      return { ...base, fontStyle: 'italic' };
    case 'strong':
      return { ...base, fontFamily: FontFamily.bold };
    case 'b':
      return { fontWeight: 'bold' };
    case 'em':
      return { fontStyle: 'italic' };
    case 's':
    case 'del':
    case 'strike':
      return { textDecorationLine: 'line-through' };
    case 'center':
      return { textAlign: 'center' };
    case 'h1':
    case 'h2':
    case 'h3':
      // The digit of the tag sets the factor, 1.75, 1.5 or 1.25: with a base of 12, h1 is 21, h2
      // 18 and h3 15.
      return { fontFamily: FontFamily.bold, fontSize: base.fontSize * (2 - Number(tag[1]) * 0.25) };
    case 'h4':
    case 'h5':
    case 'h6':
      return { fontFamily: FontFamily.bold };
    default:
      return {};
  }
}

/**
 * Takes '16', '16px' and '12pt', but no em, no percentage and nothing that starts with 0. The unit
 * is dropped later, so 12pt becomes 12.
 */
const SIZE = /^[1-9][\d.]*(px|pt)?$/;
const COLOUR = /^(#[\da-f]{3,8}|rgba?\([\d\s.,%]+\)|[a-z]+)$/;

/** The declarations of a `style` attribute that a text can follow. */
function inlineStyle(css: string): TextStyle {
  const style: TextStyle = {};
  // Lower case first, because the names and patterns below know no capitals: '#0A0' comes out as
  // '#0a0'. The empty piece after a final semicolon matches no name.
  for (const declaration of css.toLowerCase().split(';')) {
    const [name, value = ''] = declaration.split(':').map((part) => part.trim());
    if (name === 'color' && COLOUR.test(value)) style.color = value;
    if (name === 'background-color' && COLOUR.test(value)) style.backgroundColor = value;
    // Capped, so '100px' gives 60.
    if (name === 'font-size' && SIZE.test(value)) style.fontSize = Math.min(Number.parseFloat(value), 60);
    // 'bolder' and 600 to 900 count as bold. Any other value gives 'normal', which also ends a
    // bold inherited from outside.
    if (name === 'font-weight') style.fontWeight = /bold|[6-9]00/.test(value) ? 'bold' : 'normal';
    if (name === 'font-style') style.fontStyle = value === 'italic' ? 'italic' : 'normal';
    if (name === 'text-align' && (value === 'center' || value === 'right')) style.textAlign = value;
    if (name === 'text-decoration' && (value === 'line-through' || value === 'underline' || value === 'none'))
      style.textDecorationLine = value;
  }
  return style;
}
