import { SUBSCRIPTION_IMAGES } from '@/core/config/LaterUrls';
import { Picture } from '@/platform/Picture';

/** An icon that comes with the texts. */
export const ServiceIcon = ({ name, size }: { name?: string; size: number }) => (
  <Picture
    source={`${SUBSCRIPTION_IMAGES}${name}`}
    fit="contain"
    placeholder={false}
    style={{ width: size, height: size }}
  />
);
