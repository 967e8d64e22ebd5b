// How often, how many packs, from when.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import type { SubscriptionTypeInfo } from '@/core/records/subscription';
import { dayAndMonth, dayOf } from '../calendar/days';
import { Dots } from '../shared/Dots';
import { look } from '../shared/look';
import { QuantityComponent } from '../shared/QuantityComponent';
import { ServiceIcon } from '../shared/ServiceIcon';
import { useTexts } from '../shared/texts';
import { CustomDaysComponent } from './CustomDaysComponent';
import { calenderClicked, itemQtyAdded, itemQtyRemoved, rateBoxClicked, selectedPreference } from './choices';
import { isCustom, type Plan } from './plan';
import { isModifying, type SubscribeVisit } from './SubscribeVisit';

interface PlanSectionProps {
  visit: SubscribeVisit;
  /**
   * Supplies the plan types to choose from and decides between the wording for a new and an
   * existing subscription. What is marked as chosen comes from plan instead.
   */
  preview: SubscriptionTypeInfo;
  /**
   * Comes from shownPlan, which is given both the priced preview and the customer's open wish.
   */
  plan: Plan;
}

/**
 * Draws the plan and passes every change on to the functions in choices together with the visit.
 * Nothing is kept here, so a new chip, quantity or date appears when the page hands down another
 * plan.
 */
export function PlanSection({ visit, preview, plan }: PlanSectionProps) {
  const texts = useTexts();
  // Switches the lower half of the card. A plan with its own days gets the weekday boxes and a
  // quantity for each chosen day, and its start date cannot be tapped. Other plans get one
  // quantity and an open date field.
  const hasOwnDays = isCustom(plan);
  // The dotted lines enclose the quantity part. With own days and none ticked yet that part is
  // empty, so both lines are left out rather than drawn one after the other. A start date that is
  // missing or 0 gives an empty text instead of the day that 0 would stand for.
  return (
    <View style={[look.card, styles.box]}>
      <NoScaleText value={texts.modify_plan_type_text} style={look.label} />
      <View role="radiogroup" accessibilityLabel={texts.modify_plan_type_text} style={styles.chips}>
        {preview.subscription_types?.map(({ id, name }) => (
          <PlanChip
            key={id}
            name={name}
            isChosen={id === plan.subscription_type}
            onPress={() => selectedPreference(visit, id)}
          />
        ))}
      </View>
      {hasOwnDays && (
        <CustomDaysComponent
          data={texts.week_days}
          customSelectedDate={plan.days}
          rateBoxClicked={(day) => rateBoxClicked(visit, day)}
        />
      )}
      {(!hasOwnDays || plan.days.length > 0) && <Dots />}
      {hasOwnDays ? (
        <DayRows visit={visit} plan={plan} />
      ) : (
        <View style={look.row}>
          <NoScaleText value={texts.modify_quantity_text} style={look.label} />
          <QuantityComponent
            qty={plan.quantity}
            itemQtyAdded={() => itemQtyAdded(visit)}
            itemQtyRemoved={() => itemQtyRemoved(visit)}
            radius={6}
          />
        </View>
      )}
      {(!hasOwnDays || plan.days.length > 0) && <Dots />}
      <View style={look.row}>
        <NoScaleText
          value={isModifying({ preview }) ? texts.modify_start_date_text : texts.create_subs_start_date_text}
          style={look.label}
        />
        <Touchable
          disabled={hasOwnDays}
          onPress={() => calenderClicked(visit)}
          hitSlop={7}
          style={[styles.date, hasOwnDays && styles.fixed]}
        >
          <NoScaleText
            value={plan.start_date ? dayAndMonth(dayOf(plan.start_date)) : ''}
            style={styles.dateText}
          />
          <ServiceIcon name={texts.blue_calender_icon} size={20} />
        </Touchable>
      </View>
    </View>
  );
}

interface PlanChipProps {
  name: string;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * One radio button of the group. It does not mark itself on a tap; isChosen follows from comparing
 * its id with the plan's subscription type.
 */
function PlanChip({ name, isChosen, onPress }: PlanChipProps) {
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.chip, isChosen && styles.chosenChip]}
    >
      <NoScaleText value={name} style={[styles.chipText, isChosen && styles.chosenText]} />
    </Touchable>
  );
}

/** In the order of the week, whatever was chosen first. */
function DayRows({ visit, plan }: Omit<PlanSectionProps, 'preview'>) {
  // The texts may lack the weekdays, in which case there are no rows at all.
  const { week_days = [] } = useTexts();
  // The outer loop runs over the week and the inner one picks the matching entries. If days 5 and
  // 2 were chosen in that order and the week lists 2 before 5, the row for 2 comes first. An entry
  // whose day is not in week_days gets no row. The index in the key keeps two entries for one day
  // apart, as "2 0" and "2 1". Each row passes its own entry to the quantity functions, whereas
  // the single quantity above passes none.
  return week_days.flatMap(({ id, day_name }) =>
    plan.days
      .filter(({ day }) => day === id)
      .map((entry, index) => (
        <View key={`${id} ${index}`} style={look.row}>
          <View style={styles.day}>
            <NoScaleText value={day_name} style={look.label} />
            <NoScaleText value="of every week" style={look.small} />
          </View>
          <QuantityComponent
            qty={entry.quantity}
            name={day_name}
            itemQtyAdded={() => itemQtyAdded(visit, entry)}
            itemQtyRemoved={() => itemQtyRemoved(visit, entry)}
            radius={6}
          />
        </View>
      )),
  );
}

/**
 * With a basis of 44% and a gap of 10, two chips fit in a row and a third wraps. Growing fills the
 * rest of the row, so a last chip without a neighbour takes the full width.
 */
const styles = StyleSheet.create({
  box: { gap: 14, padding: 16 },
  // Two beside each other, whatever they are called.
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    flexGrow: 1,
    flexBasis: '44%',
    minHeight: 40,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Colors.greyborder1,
  },
  chosenChip: { borderColor: Colors.darkSkyBlueTwo, backgroundColor: Colors.skyBlueLight2 },
  chipText: text('regular', 'regular'),
  chosenText: { fontFamily: FontFamily.bold },
  day: { flexShrink: 1, flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  date: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: Colors.skyBlueLight2,
  },
  fixed: { opacity: 0.5 },
  dateText: text('medium', 'regular'),
});
