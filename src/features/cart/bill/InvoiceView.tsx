// The way to an order's invoice, or to a list of them.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { BillDetailsData } from '@/core/records/cart';
import { Icon } from '@/platform/Icon';
import { needsStoragePermission } from '@/platform/storagePermission';

export interface InvoiceSteps {
  selectedOrderId: number | string;
  /** The type that is fetched once the permission is there. */
  setInvoiceType: (type: string) => void;
  fetchInvoiceLink: (type?: string) => void;
  askForPermission: () => void;
}

export function InvoiceView({ bill, ...steps }: InvoiceSteps & { bill: BillDetailsData }) {
  const [isOpen, setOpen] = useState(false);
  const { invoice_text, invoice_detail: invoices = [] } = bill.invoice ?? {};
  if (!bill.is_invoice_visible || invoices.length === 0) return null;

  const downloadInvoice = (type: string) => {
    reportEvent('Invoice_download_click', { order_id: steps.selectedOrderId });
    steps.setInvoiceType(type);
    setOpen(!isOpen);
    if (needsStoragePermission()) steps.askForPermission();
    else steps.fetchInvoiceLink(type);
  };

  if (invoices.length === 1) {
    return (
      <Touchable onPress={() => downloadInvoice(invoices[0].type)} hitSlop={12} style={styles.line}>
        <NoScaleText value={invoice_text} style={styles.link} />
        <Icon name="download" size={14} color={Colors.black6} />
      </Touchable>
    );
  }
  return (
    <View style={styles.place}>
      <View style={styles.box}>
        <Touchable onPress={() => setOpen(!isOpen)} aria-expanded={isOpen} style={styles.entry}>
          <NoScaleText value={invoice_text} style={styles.heading} />
          <Icon name={isOpen ? 'up' : 'down'} size={14} color={Colors.warmGrey} />
        </Touchable>
        {isOpen &&
          invoices.map(({ type, name }) => (
            <Touchable key={type} onPress={() => downloadInvoice(type)} style={styles.entry}>
              <NoScaleText value={name} style={styles.name} />
              <Icon name="download" size={12} color={Colors.black6} />
            </Touchable>
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  link: { ...text('regular', 'xSmall'), textDecorationLine: 'underline' },
  place: { width: 130, height: 30 },
  box: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 130,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.bordere3,
    backgroundColor: Colors.white,
  },
  entry: {
    minHeight: 30,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  heading: text('regular', 'xSmall', Colors.warmGrey),
  name: text('medium', 'xSmall'),
});
