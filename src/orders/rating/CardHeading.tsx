/*
 * Draws a centred title, or nothing when the text is missing or empty.
 */
import { centredTexts } from '@/components/centredTexts';
import { NoScaleText } from '@/components/NoScaleText';

export const CardHeading = ({ text }: { text?: string }) =>
  text ? <NoScaleText value={text} style={centredTexts.title} /> : null;
