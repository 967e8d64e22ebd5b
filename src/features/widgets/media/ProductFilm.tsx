import { StyleSheet } from 'react-native';
import { VideoWrapper } from '@/components/media/VideoWrapper';
import { NEW_BANNER } from '@/core/config/AppUrls';
import type { ProductItem } from '@/core/records/product';

interface ProductFilmProps {
  item: ProductItem;
  /** Both true: it plays. */
  isVisible: boolean;
  isInFocus: boolean;
  /** Also when it can't be played. */
  onEnd: () => void;
}

/** The short film of a product. It fills its place. */
export const ProductFilm = ({ item, onEnd, ...state }: ProductFilmProps) => (
  <VideoWrapper
    videoUri={item.preview_video_id}
    imgUrl={NEW_BANNER + item.preview_thumbnail_img_id}
    resizeMode="cover"
    keepsAwake
    onEnd={onEnd}
    onError={onEnd}
    style={StyleSheet.absoluteFill}
    {...state}
  />
);
