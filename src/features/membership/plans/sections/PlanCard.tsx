// One plan: what it gives and costs, or how long it runs. The open one shows its products.
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Drawing } from '@/components/media/Drawing';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { MEMBERSHIP_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { FontSize, paragraph, text } from '@/core/look/Fonts';
import { componentIDs, type MembershipPlan } from '@/core/records/membership';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import { isRenewed, type MembershipVisit, type PlanSection, productSelected } from '../MembershipVisit';
import { MembershipLedger } from './MembershipLedger';
import { PlanItems } from './PlanItems';

/**
 * `position` is compared with the one open position that both lists share, so no two cards of the
 * page may have the same.
 */
interface PlanCardProps {
  plan: MembershipPlan;
  position: number;
  section: PlanSection['section_id'];
  visit: MembershipVisit;
}

/**
 * Builds one body and puts it in either a plain View or a button, depending on whether a tap may
 * choose the plan. What is open, bought or folded comes from the visit, so a tap on one card
 * closes another without the cards knowing each other.
 */
export function PlanCard({ plan, position, section, visit }: PlanCardProps) {
  const isOpen = useWatched(visit.state, ({ openPosition }) => openPosition === position);
  const isBought = useWatched(visit.state, isRenewed);
  const isRenewal = section === componentIDs.RENEW_MEMBERSHIP;
  // Only a renewal that is bought can be folded, and it starts that way. For other cards this is
  // false, and their products show whenever they are open.
  const isFolded = useWatched(visit.state, ({ isRenewalOpen }) => isRenewal && isBought && !isRenewalOpen);
  // A bought renewal makes each card show its dates instead of a price, also those that aren't
  // activated themselves.
  const isRunning = plan.activated || isBought;
  const look = [styles.card, isOpen && styles.open];
  // The fold button writes `isFolded` back as `isRenewalOpen`: folded gives true and opens the
  // products, unfolded gives false and hides them.
  const body = (
    <>
      {isRunning ? <Validity plan={plan} isRenewal={isRenewal} /> : <Price plan={plan} />}
      {isOpen && isRenewal && isBought && (
        <Touchable
          accessibilityLabel={isFolded ? 'Show the products' : 'Hide the products'}
          hitSlop={8}
          onPress={() => visit.state.set({ isRenewalOpen: isFolded })}
          style={styles.fold}
        >
          <Icon name={isFolded ? 'down' : 'up'} size={20} color={Colors.purple3} />
        </Touchable>
      )}
      {isOpen && !isFolded && <PlanItems plan={plan} />}
    </>
  );
  // `productSelected` notes the plan before it opens the card, and the layout that follows tells
  // where the card has ended up. The note is cleared at once, or a later change of height, such as
  // folding, would scroll the page again.
  const comeIntoSight = ({ nativeEvent }: LayoutChangeEvent) => {
    if (visit.toShow !== plan) return;
    visit.toShow = undefined;
    visit.scrollToCard(nativeEvent.layout.y);
  };
  // `productSelected` ignores activated plans and the open card, so neither is a button. A tapped
  // card changes from Touchable to View, is mounted anew and thereby reports its layout.
  if (plan.activated || isOpen) {
    return (
      <View onLayout={comeIntoSight} style={look}>
        {body}
      </View>
    );
  }
  return (
    <Touchable
      accessibilityLabel={`${plan.name}, ₹${plan.plan_price}`}
      onPress={() => productSelected(visit, plan, position, section)}
      style={look}
    >
      {body}
    </Touchable>
  );
}

/**
 * The badge's picture lies behind the two texts and is stretched to the badge's fixed size, so it
 * takes no room from them.
 */
function Price({ plan }: { plan: MembershipPlan }) {
  return (
    <View style={styles.price}>
      <View style={styles.benefits}>
        <Benefit picture={plan.benefit_details_img} text={plan.benefit_details} />
        <Benefit picture={plan.cashback_img} text={plan.cashback_details} />
      </View>
      <View style={styles.badge}>
        <Picture
          source={MEMBERSHIP_URL + plan.pay_only_image}
          fit="fill"
          placeholder={false}
          style={StyleSheet.absoluteFill}
        />
        <NoScaleText value={plan.pay_only_text} style={styles.caption} />
        <NoScaleText numberOfLines={1} value={`₹${plan.plan_price}`} style={styles.sum} />
      </View>
    </View>
  );
}

/**
 * The words sit in a View with `flex: 1`, so a long text wraps beside the sign instead of pushing
 * it away. `text` is the service's markup here, not the font helper.
 */
function Benefit({ picture, text }: { picture?: string; text?: string }) {
  return (
    <View style={styles.benefit}>
      <Drawing source={MEMBERSHIP_URL + picture} style={styles.sign} />
      <View style={styles.words}>
        <HtmlComponent data={text} fontSize={FontSize.small} textColor={Colors.purple5} />
      </View>
    </View>
  );
}

/**
 * A renewal tells only its start; the end and the way to the history belong to the other list.
 * Missing parts become empty strings, or the word "undefined" would be printed. The history is
 * mounted only while it is shown.
 */
function Validity({ plan, isRenewal }: { plan: MembershipPlan; isRenewal: boolean }) {
  const [showsLedger, setShowsLedger] = useState(false);
  return (
    <View style={styles.validity}>
      <NoScaleText value={`${plan.start_date_text ?? ''} ${plan.start_date ?? ''}`} style={styles.date} />
      {!isRenewal && (
        <>
          <NoScaleText value={`${plan.end_date_text ?? ''} ${plan.end_date ?? ''}`} style={styles.date} />
          {plan.info_button && (
            <Touchable
              accessibilityLabel="Membership history"
              hitSlop={20}
              onPress={() => setShowsLedger(true)}
            >
              <Icon name="info" size={18} color={Colors.purple3} />
            </Touchable>
          )}
        </>
      )}
      {showsLedger && <MembershipLedger crossClick={() => setShowsLedger(false)} />}
    </View>
  );
}

/**
 * `overflow` cuts the badge, which reaches the card's edge, to the round corners. `fold` is
 * positioned absolutely, so the button lies over the dates' row without making it higher.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 14,
    marginHorizontal: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.purple2,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  open: { borderWidth: 2, borderColor: Colors.violet1 },
  price: { flexDirection: 'row' },
  benefits: { flex: 1, justifyContent: 'center', gap: 10, padding: 12 },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  sign: { width: 52, height: 52 },
  words: { flex: 1 },
  badge: { width: 117, height: 142, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8 },
  caption: { textAlign: 'center', ...paragraph('medium', 'small', Colors.white) },
  sum: { marginTop: 4, ...text('bold', 30, Colors.white), lineHeight: 37 },
  validity: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 4,
    minHeight: 52,
    padding: 14,
  },
  date: { ...text('bold', 'regular', Colors.purple5), lineHeight: 18 },
  fold: { position: 'absolute', top: 14, right: 12 },
});
