import { Drawing } from '@/components/media/Drawing';
import { SUBSCRIPTION_IMAGES } from '@/core/config/LaterUrls';

/** An icon that comes with the texts. */
export const ServiceIcon = ({ name, size }: { name?: string; size: number }) => (
  <Drawing source={`${SUBSCRIPTION_IMAGES}${name}`} style={{ width: size, height: size }} />
);
