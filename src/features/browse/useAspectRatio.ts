import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** Width by height of a picture, which only that itself can tell; until then what is `usual`. */
export function useAspectRatio(source: string, usual?: number): number | undefined {
  const [ratio, setRatio] = useState(usual);
  useEffect(() => {
    Image.getSize(
      source,
      (width, height) => setRatio(width / height),
      () => {},
    );
  }, [source]);
  return ratio;
}
