import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { Picture, type PictureProps } from '@/platform/Picture';

interface WholePictureProps {
  source: string;
  /** Width by height of most such pictures, until this one tells. Without it there is nothing until then. */
  usualRatio?: number;
  /** Its width. */
  style: PictureProps['style'];
}

/** As high as it is for its width, which only the picture itself can tell. */
export function WholePicture({ source, usualRatio, style }: WholePictureProps) {
  const [aspectRatio, setRatio] = useState(usualRatio);
  useEffect(() => {
    Image.getSize(
      source,
      (width, height) => setRatio(width / height),
      () => {},
    );
  }, [source]);
  return aspectRatio ? <Picture source={source} fit="contain" style={[style, { aspectRatio }]} /> : null;
}
