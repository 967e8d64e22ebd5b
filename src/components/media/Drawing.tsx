import { Picture, type PictureProps } from '@/platform/Picture';

/** A picture that is seen whole, on the ground that it lies on. */
export const Drawing = (props: Pick<PictureProps, 'source' | 'style'>) => (
  <Picture fit="contain" placeholder={false} {...props} />
);
