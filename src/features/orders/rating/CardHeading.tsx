import { centredTexts } from '@/components/texts/centredTexts';
import { NoScaleText } from '@/components/texts/NoScaleText';

export const CardHeading = ({ text }: { text?: string }) =>
  text ? <NoScaleText value={text} style={centredTexts.title} /> : null;
