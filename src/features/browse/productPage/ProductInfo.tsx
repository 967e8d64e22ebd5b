// The product itself: pictures, name, where it comes from, price and Add.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DashedLine } from '@/components/marks/DashedLine';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getPriceTxt } from '@/core/cart';
import { packItems } from '@/core/cart/packItems';
import { product_enum } from '@/core/config/AppConstants';
import { NEW_BANNER, WIDGET_IMAGES } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import type { RouteParams } from '@/core/navigation';
import type { ProductItem } from '@/core/records/product';
import { productTexts } from '@/features/product';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import { Card } from './Card';
import { ComboProducts } from './ComboProducts';
import { MediaPager } from './MediaPager';
import { PriceBlock } from './PriceBlock';
import type { SectionProps } from './Section';

interface ProductInfoProps extends SectionProps<'product_info_section'> {
  params: RouteParams['ProductDetail'];
  showOrigin: () => void;
}

export function ProductInfo({ section, visit, params, showOrigin }: ProductInfoProps) {
  const { items, info } = section.data ?? {};
  const product = items?.[0];
  if (!product) return null;
  // A deal has a price, limits and a line in the cart of its own.
  const isDeal = Number(params.itemType) === product_enum.flash_deal;
  const sold = (isDeal && params.item) || product;
  const parts = packItems(sold);
  return (
    <Card style={styles.card}>
      <MediaPager media={info?.images ?? []} product={product} />
      <View style={styles.about}>
        <NoScaleText value={product.name} style={styles.name} />
        {product.tracebility ? <Origin product={product} onPress={showOrigin} /> : null}
        {product.hundred_per_txt ? (
          <View style={styles.line}>
            <Sign id={product.hundred_per_icon} />
            <NoScaleText value={product.hundred_per_txt} style={styles.claim} />
          </View>
        ) : null}
        {product.quality_attributes ? (
          <NoScaleText value={product.quality_attributes} style={styles.quality} />
        ) : null}
        {Number(product.selling_price) > 0 && (
          <NoScaleText
            value={`${getPriceTxt(product.selling_price)}/${product.weight_unit ?? ''}`}
            style={productTexts.small}
          />
        )}
        {isDeal && info?.flash_deal_icon ? (
          <Picture
            source={WIDGET_IMAGES + info.flash_deal_icon}
            label="Flash deal"
            placeholder={false}
            style={styles.deal}
          />
        ) : null}
      </View>
      <PriceBlock item={sold} visit={visit} />
      {parts.length > 0 && <ComboProducts items={parts} />}
    </Card>
  );
}

function Origin({ product, onPress }: { product: ProductItem; onPress: () => void }) {
  const color = product.tracebility_text_color || Colors.warmGrey;
  return (
    <Touchable onPress={onPress} hitSlop={8} style={styles.line}>
      <Sign id={product.tracebility_icon} />
      <View>
        <NoScaleText value={product.tracebility} style={[styles.origin, { color }]} />
        {product.show_tracebility ? (
          <DashedLine dashLength={1.4} dashThickness={1.5} dashColor={color} style={styles.underline} />
        ) : null}
      </View>
      {product.show_tracebility ? <Icon name="down" size={14} color={color} /> : null}
    </Touchable>
  );
}

function Sign({ id }: { id?: string }) {
  return id ? <Drawing source={NEW_BANNER + id} style={styles.sign} /> : null;
}

const styles = StyleSheet.create({
  card: { padding: 0, borderRadius: 18, paddingBottom: 12 },
  about: { gap: 4, paddingHorizontal: 12 },
  name: paragraph('bold', 'large'),
  line: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 4 },
  sign: { width: 14, height: 14 },
  origin: paragraph('medium', 'small'),
  underline: { position: 'absolute', right: 0, bottom: -1, left: 0 },
  claim: paragraph('medium', 'small', Colors.cadmiumGreen),
  quality: paragraph('regular', 'small', Colors.cadmiumGreen),
  deal: { width: 52, height: 18 },
});
