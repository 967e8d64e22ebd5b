// Today's stock ran out while the order was placed: what comes a day later now, and what doesn't come.
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ClosableSheet } from '@/components/overlays/ClosableSheet';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { lineKey } from '@/core/cart';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { REFER_AND_EARN_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { CartSummary } from '@/core/records/cart';
import type { ProductItem } from '@/core/records/product';
import { Picture } from '@/platform/Picture';
import { selectCartLines, selectRemoteConstants, useAppSelector } from '@/store';
import { OutOfStockComponent } from './OutOfStockComponent';

interface DayTwoModalProps {
  apiData: CartSummary;
  outOfStockData: readonly ProductItem[];
  hideNewPopupModal: () => void;
}

export function DayTwoModal({ apiData, outOfStockData, hideNewPopupModal }: DayTwoModalProps) {
  const color = useAppSelector((state) => selectRemoteConstants(state).t2_order?.t2_text_color);
  const { t2_moved_items: moved = [], t2_moved_popup_delivery_text: headline } = apiData;

  const reportMoved = useEffectEvent(() => {
    if (moved.length > 0) reportEvent('Checkout stockout', { D2_item: true });
  });
  useEffect(() => reportMoved(), []);

  return (
    <ClosableSheet
      label={headline ?? apiData.out_of_stock_popup_header ?? ''}
      onClose={hideNewPopupModal}
      style={styles.card}
    >
      {moved.length > 0 && (
        <View style={styles.heading}>
          {headline ? (
            <>
              <View style={styles.line}>
                <Picture
                  source={REFER_AND_EARN_URL + apiData.t2_moved_delivery_icon}
                  placeholder={false}
                  style={styles.rider}
                />
                <NoScaleText value={headline} style={[styles.headline, color && { color }]} />
              </View>
              <NoScaleText value={apiData.t2_moved_popup_delivery_sub_text} style={styles.text} />
            </>
          ) : null}
          <View style={styles.line}>
            <NoScaleText value={moved.length > 1 ? 'Items' : 'Item'} style={[styles.column, styles.fill]} />
            <NoScaleText value="Quantity" style={styles.column} />
          </View>
        </View>
      )}
      <ScrollView style={styles.list}>
        {moved.map((item) => (
          <MovedItem key={lineKey(item)} id={lineKey(item)} />
        ))}
        {outOfStockData.length > 0 && (
          <OutOfStockComponent
            data={outOfStockData}
            totalItems={apiData.stock_out_items_count_text}
            outOfStockTitle={apiData.out_of_stock_popup_header}
            outOfStockSubTitle={apiData.out_of_stock_popup_text}
            isFromModal
            aboveListIsEmpty={moved.length === 0}
          />
        )}
      </ScrollView>
      <Button outlined text="Got it" onPress={hideNewPopupModal} style={styles.button} />
    </ClosableSheet>
  );
}

/** Nothing when the cart doesn't hold it any more. */
function MovedItem({ id }: { id: string }) {
  const line = useAppSelector((state) => selectCartLines(state)[id]);
  if (!line?.qty) return null;
  const { name, pack_qt, small_image_id } = line.item.normal_product ?? line.item;
  return (
    <View style={styles.row}>
      <Picture source={SMALL_IMAGE_URL + small_image_id} style={styles.picture} />
      <View style={styles.fill}>
        {name ? <NoScaleText value={name} style={styles.name} /> : null}
        {pack_qt ? <NoScaleText value={pack_qt} style={styles.text} /> : null}
      </View>
      <NoScaleText value={line.qty} style={styles.name} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 0, paddingHorizontal: 0, overflow: 'hidden' },
  heading: { gap: 8, paddingTop: 20, paddingHorizontal: 16, paddingBottom: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rider: { width: 24, height: 24 },
  headline: { flex: 1, ...text('bold', 'medium') },
  text: paragraph('regular', 'small', Colors.warmGrey),
  column: text('bold', 'small', Colors.warmGreyTwo),
  fill: { flex: 1 },
  list: { flexGrow: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  picture: { width: 40, height: 40, borderWidth: 1, borderRadius: 6, borderColor: Colors.bordere3 },
  name: text('medium', 'regular'),
  button: { margin: 16 },
});
