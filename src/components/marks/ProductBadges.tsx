import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { IMG } from '@/core/config/AppUrls';
import type { ProductItem } from '@/core/records/product';

interface ProductBadgesProps {
  item: ProductItem;
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** The signs of what was tested, and of what is fresh. */
export function ProductBadges({ item, size, style }: ProductBadgesProps) {
  return (
    <View style={style}>
      {[item.safe_icon, item.fresh_icon].map(
        (sign) => sign && <Drawing key={sign} source={IMG + sign} style={{ width: size, height: size }} />,
      )}
    </View>
  );
}
