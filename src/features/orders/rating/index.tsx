// Home's questions about the last order. Their code is fetched with the first one.
import { useLater } from '@/components/pages/useLater';
import type { RatingComponentProps } from './RatingComponent';

const fetchRating = async () => (await import('./RatingComponent')).RatingComponent;

/** Open for as long as it is mounted. */
export function RatingComponent(props: RatingComponentProps) {
  const Rating = useLater(true, fetchRating);
  return Rating && <Rating {...props} />;
}
