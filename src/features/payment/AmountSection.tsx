// How much is added, under what the opener says about it: the order's sum, or the membership's price.
import { StyleSheet, View } from 'react-native';
import { PlainField } from '@/components/fields/PlainField';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontSize, paragraph, text } from '@/core/look/Fonts';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import { saidAtOnce } from '@/platform/saidAtOnce';
import { AppliedOffer, toggleBenefits } from './offers';
import { toPayAmt } from './visit/amount';
import { onRemovePress, typeAmount } from './visit/coupons';
import type { PaymentVisit } from './visit/PaymentVisit';

export function AmountSection({ visit }: { visit: PaymentVisit }) {
  const { params, state } = visit;
  const amount = useWatched(state, (now) => now.amount);
  const msg = useWatched(state, (now) => now.msg);
  return (
    <View style={[styles.section, params.isFromMembership ? styles.card : styles.underHeader]}>
      {params.isFromMembership && <MembershipCard visit={visit} />}
      {params.isFromCart && <ToPayStrip visit={visit} />}
      {params.isOfferApplied ? (
        <View style={styles.fixed}>
          <NoScaleText value="Add money to Kelvo cash wallet" style={styles.title} />
          <NoScaleText value={`₹${amount}`} style={styles.fixedAmount} />
        </View>
      ) : (
        <>
          <NoScaleText value="Add money to cash wallet" style={styles.title} />
          <View style={styles.box}>
            <NoScaleText value="₹" style={styles.sign} />
            <PlainField
              label="Amount"
              value={String(amount)}
              onChangeText={(typed) => typeAmount(visit, typed)}
              inputMode="numeric"
              maxLength={7}
              selectTextOnFocus
              style={styles.input}
            />
          </View>
        </>
      )}
      {msg ? (
        <View {...saidAtOnce}>
          <NoScaleText value={`⚠️ ${msg}`} style={styles.wrong} />
        </View>
      ) : null}
      <AppliedOffer
        visit={visit}
        isFixed={params.isOfferApplied}
        onExplain={() => toggleBenefits(visit)}
        onRemove={() => onRemovePress(visit)}
      />
    </View>
  );
}

function ToPayStrip({ visit: { params } }: { visit: PaymentVisit }) {
  return (
    <View style={styles.strip}>
      <View style={styles.coin}>
        <Icon name="rupee" size={16} color={Colors.white} />
      </View>
      <View style={styles.stripTexts}>
        <NoScaleText value="Savings on this order" style={styles.small} />
        <NoScaleText value={params.getTotalSavingValue ?? '₹0'} style={styles.saving} />
      </View>
      <View style={styles.toPay}>
        <NoScaleText value="To Pay: " style={styles.small} />
        <NoScaleText value={`₹${toPayAmt(params)}`} style={styles.sum} />
      </View>
    </View>
  );
}

function MembershipCard({ visit: { params } }: { visit: PaymentVisit }) {
  const rows = params.membership_data?.payment_details ?? [];
  return rows.map(({ heading, sub_heading, price }) => (
    <View key={heading} style={styles.row}>
      <View style={styles.rowTexts}>
        <HtmlComponent data={heading} fontSize={FontSize.medium} />
        {sub_heading ? <HtmlComponent data={sub_heading} fontSize={FontSize.small} /> : null}
      </View>
      <HtmlComponent data={price} fontSize={FontSize.medium} />
    </View>
  ));
}

const styles = StyleSheet.create({
  section: { padding: 16, backgroundColor: Colors.white },
  underHeader: { borderBottomWidth: 1, borderColor: Colors.borderGrey },
  card: { marginTop: 16, borderRadius: 16 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginBottom: 20,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Colors.greenBackground,
  },
  coin: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.yellow3,
  },
  stripTexts: { flex: 1 },
  small: text('regular', 'small', Colors.greyishBrownFive),
  saving: text('bold', 'regular', Colors.cadmiumGreen),
  toPay: { alignItems: 'flex-end' },
  sum: text('bold', 'large'),
  title: text('medium', 'regular', Colors.greyishBrownFive),
  fixed: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  fixedAmount: text('bold', 'xxxLarge'),
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 60,
    marginTop: 8,
    paddingHorizontal: 16,
    borderWidth: 1.5,
    borderRadius: 14,
    borderColor: Colors.frogGreen,
    backgroundColor: Colors.white,
  },
  sign: text('medium', 26),
  input: { marginLeft: 6, ...text('bold', 28) },
  wrong: { marginTop: 8, ...paragraph('regular', 'small', Colors.newRed) },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, marginBottom: 16 },
  rowTexts: { flex: 1, gap: 2 },
});
