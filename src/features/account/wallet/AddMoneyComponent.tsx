// How much to add, and what it brings.
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { FieldWarning } from '@/components/fields/FieldWarning';
import { PlainField } from '@/components/fields/PlainField';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { isNarrow } from '@/core/look/sizes';
import { useWatched } from '@/core/state/watched';
import { AppliedOffer, dropCode } from '@/features/payment/offers';
import { type CashWalletVisit, goToPayment, showBenefitModal, typeAmount } from './CashWalletVisit';

/**
 * The field holds no text of its own: what is typed goes to typeAmount, and what is shown comes
 * back from the visit's state. The button and the offer below work on the same visit, so the
 * amount needn't be handed to them.
 */
export function AddMoneyComponent({ visit }: { visit: CashWalletVisit }) {
  // Made a string so that the tests below ask whether there is text, not whether the number is
  // zero: 0 becomes "0" and still gets the rupee sign and the large type, while an empty amount
  // shows the placeholder without them.
  const amount = String(useWatched(visit.state, (now) => now.amount));
  // One message drives both signs of an error, the dotted red border and the warning under the
  // box. As long as it is empty, neither shows.
  const msg = useWatched(visit.state, (now) => now.msg);
  return (
    <View style={styles.section}>
      <NoScaleText value="Add money to cash wallet" style={styles.title} />
      <View style={[styles.box, msg ? styles.wrong : null]}>
        {amount ? <NoScaleText value="₹" style={styles.sign} /> : null}
        <PlainField
          label="Amount"
          testID="AddMoneyToWalletLabel1"
          value={amount}
          onChangeText={(typed) => typeAmount(visit, typed)}
          placeholder="Enter amount here"
          inputMode="numeric"
          returnKeyType="done"
          maxLength={7}
          style={amount ? styles.amount : null}
        />
        <Button icon={isNarrow ? undefined : 'plus'} text="Add Money" onPress={() => goToPayment(visit)} />
      </View>
      {msg ? <FieldWarning text={msg} /> : null}
      <AppliedOffer
        visit={visit}
        onExplain={() => showBenefitModal(visit)}
        onRemove={() => dropCode(visit)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 8 },
  title: text('bold', 'medium'),
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 60,
    marginTop: 12,
    paddingLeft: 16,
    paddingRight: 7,
    borderWidth: 1,
    borderRadius: 30,
    borderColor: Colors.greyborder1,
  },
  wrong: { borderStyle: 'dotted', borderColor: Colors.newRed },
  sign: { marginRight: 4, ...text('medium', 'xxLarge') },
  amount: text('bold', 'xxxLarge'),
});
