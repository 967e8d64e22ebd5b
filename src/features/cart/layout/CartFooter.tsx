// Everything below today's lines, in this order.
import { StyleSheet, View } from 'react-native';
import { TriangleView } from '@/components/marks/TriangleView';
import { GhostLoader } from '@/components/pages/GhostLoader';
import { editPersonDetails } from '@/components/shared/editPersonDetails';
import { PreferenceBlock } from '@/components/shared/PreferenceBlock';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import type { ProductItem } from '@/core/records/product';
import { useWatched } from '@/core/state/watched';
import { selectAccessToken, selectIsCartLocked, useAppSelector } from '@/store';
import { BillDetails } from '../bill';
import { NewCouponListComponent } from '../coupons/NewCouponListComponent';
import { OutOfStockComponent } from '../nextDay/OutOfStockComponent';
import { SecondDayDelComp } from '../nextDay/SecondDayDelComp';
import type { CartVisit } from '../visit/CartVisit';
import { editPreferenceClicked } from '../visit/preferences';
import { bannerPressed } from '../visit/recharge';
import { FlashDealsBlock } from './FlashDealsBlock';
import { PackagePriceComponent } from './PackagePriceComponent';
import { RecommendComponent } from './RecommendComponent';
import { UserDetailsComponent } from './UserDetailsComponent';

interface CartFooterProps {
  visit: CartVisit;
  nextDayLines: readonly Pick<ProductItem, 'id' | 'prod_id'>[];
  isEmpty: boolean;
}

export function CartFooter({ visit, nextDayLines, isEmpty }: CartFooterProps) {
  const cart = useWatched(visit.state, ({ apiData }) => apiData);
  const soldOut = useWatched(visit.state, ({ outStockProducts }) => outStockProducts);
  const isPreferenceLoading = useWatched(visit.state, (state) => state.showPreferenceLoader);
  const isInfoOpen = useWatched(visit.state, (state) => state.showBillDetailInfoContainer);
  const hasAddress = useAppSelector(
    (state) => Boolean(selectAccessToken(state)) && Boolean(state.appReducer.drawerData?.consumer_info),
  );
  // What comes earlier than the priced cart would only be pushed down by it.
  const isFirstCheck = useAppSelector(selectIsCartLocked) && !cart;
  return (
    <>
      {nextDayLines.length > 0 && (
        <SecondDayDelComp visit={visit} data={nextDayLines} t2Data={cart?.t2_cart} />
      )}
      {soldOut.length > 0 && (
        <OutOfStockComponent
          data={soldOut}
          totalItems={cart?.stock_out_items_count_text}
          outOfStockTitle={cart?.out_of_stock_header}
          outOfStockSubTitle={cart?.out_of_stock_text}
        />
      )}
      {cart?.weight_refund_text ? (
        <View style={styles.refund}>
          <TriangleView edge="outOfTop" />
          <NoScaleText value={cart.weight_refund_text} style={styles.refundText} />
        </View>
      ) : null}
      {cart?.show_flash_widget && <FlashDealsBlock visit={visit} />}
      {!isFirstCheck && (
        <>
          <RecommendComponent visit={visit} />
          <NewCouponListComponent visit={visit} />
        </>
      )}
      {cart?.delivery_prerefence_data?.consumer_preferences_data?.length ? (
        <PreferenceBlock
          data={cart.delivery_prerefence_data}
          isLoading={isPreferenceLoading}
          onEdit={() => editPreferenceClicked(visit)}
        />
      ) : null}
      {cart ? (
        <View style={styles.bill}>
          {cart.packaging_handling && <PackagePriceComponent visit={visit} data={cart.packaging_handling} />}
          {!isEmpty && cart.billing_details && (
            <BillDetails
              data={cart}
              showRewardPopup={cart.show_reward_popup}
              bannerPressed={() => bannerPressed(visit)}
              showBillDetailInfoContainer={isInfoOpen}
              toggleBillDetailInfoContainer={() =>
                visit.state.set({ showBillDetailInfoContainer: !isInfoOpen })
              }
            />
          )}
          {hasAddress && <UserDetailsComponent editDetails={() => editPersonDetails(visit.store)} />}
        </View>
      ) : (
        <GhostLoader height={220} style={styles.ghost} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  ghost: { margin: 8 },
  refund: { marginTop: 17, marginBottom: 2, padding: 12, backgroundColor: Colors.white },
  refundText: { ...paragraph('regularItalic', 'small', Colors.greyishBrownFive), textAlign: 'center' },
  bill: { marginTop: 8, marginBottom: 5, paddingTop: 12, backgroundColor: Colors.white },
});
