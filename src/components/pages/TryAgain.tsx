// Takes the place of what couldn't be fetched.
import { COMMON_ERROR } from '@/core/config/AppTexts';
import antenna from '@/res/images/antenna.webp';
import { EmptyState } from './EmptyState';

interface TryAgainProps {
  /** What the service said, if anything. */
  message?: string;
  onPress: () => void;
}

export function TryAgain({ message, onPress }: TryAgainProps) {
  return (
    <EmptyState picture={antenna} title={message || COMMON_ERROR} button="Try again" onPress={onPress} />
  );
}
