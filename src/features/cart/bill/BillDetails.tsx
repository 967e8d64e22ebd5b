// The bill. Every label and every figure comes from the service; a row's id only decides how it is drawn.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import {
  BILL_DETAILS_ID,
  type BillDetailsData,
  type BillRow,
  type CartSummary,
  type RechargeOrderInfo,
} from '@/core/records/cart';
import { AmountRow } from './AmountRow';
import { DeliveryView } from './DeliveryView';
import { ExtraSavingComponent } from './ExtraSavingComponent';
import { type InvoiceSteps, InvoiceView } from './InvoiceView';
import { PartnerDetailsView } from './PartnerDetailsView';
import { PerforatedRule } from './PerforatedRule';
import { TextView } from './TextView';

interface CartBill {
  isFromOrder?: false;
  data: CartSummary;
  /** The recharge banner may stand below the rows. */
  showRewardPopup?: boolean;
  bannerPressed: () => void;
  /** The slabs of the delivery charge. */
  showBillDetailInfoContainer: boolean;
  toggleBillDetailInfoContainer: () => void;
}

interface OrderBill extends InvoiceSteps {
  isFromOrder: true;
  data: BillDetailsData;
}

export function BillDetails(props: CartBill | OrderBill) {
  const bill = props.isFromOrder ? props.data : props.data.billing_details;
  const [showsPayments, setShowsPayments] = useState(false);

  const draw = (row: BillRow) => {
    switch (row.id) {
      case BILL_DETAILS_ID.delivery:
        return props.isFromOrder ? (
          <DeliveryView row={row} />
        ) : (
          <DeliveryView
            row={row}
            isInfoOpen={props.showBillDetailInfoContainer}
            toggleInfo={props.toggleBillDetailInfoContainer}
          />
        );
      case BILL_DETAILS_ID.total_amt:
      case BILL_DETAILS_ID.final_bill:
        return <AmountRow row={row} />;
      case BILL_DETAILS_ID.paid:
        return (
          <AmountRow
            row={row}
            payments={row.wallet_payments}
            isOpen={showsPayments}
            onPress={() => setShowsPayments(!showsPayments)}
          />
        );
      case BILL_DETAILS_ID.to_pay:
        return (
          <View style={styles.toPay}>
            <NoScaleText value={row.heading} style={styles.toPayText} />
            <NoScaleText value={row.amount} style={styles.toPayText} />
          </View>
        );
      default:
        return <TextView row={row} />;
    }
  };

  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <NoScaleText value={bill.text} style={styles.title} />
        {props.isFromOrder && <InvoiceView {...props} bill={bill} />}
      </View>
      <PerforatedRule />
      <View style={styles.rows}>
        {(bill.data ?? []).map((row, index) => (
          <View key={index}>{draw(row)}</View>
        ))}
      </View>
      {!props.isFromOrder && props.showRewardPopup && isComplete(props.data.recharge_order_info) && (
        <ExtraSavingComponent data={props.data.recharge_order_info} bannerPressed={props.bannerPressed} />
      )}
      {props.isFromOrder && <PartnerDetailsView partner={bill.partner_details} />}
    </View>
  );
}

function isComplete(offer: RechargeOrderInfo | undefined): offer is RechargeOrderInfo {
  return Boolean(offer?.save_amount && offer.save_text && offer.reward_text);
}

const styles = StyleSheet.create({
  card: {
    width: screenWidth - 32,
    alignSelf: 'center',
    paddingVertical: 16,
    borderRadius: 12,
    backgroundColor: Colors.white,
    boxShadow: `0 1px 8px ${Colors.shadowColor}`,
  },
  // The list of invoices hangs over the rows.
  header: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  title: text('bold', 'medium'),
  rows: { paddingHorizontal: 16, gap: 10 },
  toPay: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 10 },
  toPayText: text('bold', 'medium', Colors.black),
});
