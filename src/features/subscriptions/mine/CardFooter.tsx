/*
 * Draws the lower part of a subscription's card: the next delivery if it can be chosen, a row for
 * each kind of pause, and the actions. The strings in subscription_info decide what is shown, and
 * taps on the buttons drawn here go to the handlers of cardActions with the visit and the entry.
 * Nothing is kept here.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontSize, text } from '@/core/look/Fonts';
import { ServiceIcon } from '../shared/ServiceIcon';
import { useTexts } from '../shared/texts';
import { deleteClicked, modificationsHandler, pauseHandler, resumeHandler } from './cardActions';
import { NextDelivery } from './NextDelivery';
import type { SubscriptionCardProps } from './SubscriptionCard';

/** What comes next stands first. Changing, pausing and ending the whole are quieter, below. */
export function CardFooter({ visit, entry }: SubscriptionCardProps) {
  // The last argument of resumeHandler tells the two pauses apart: false for a holiday, true for a
  // quick one. Both rows can stand at once.
  const texts = useTexts();
  const { subscription_info: info, product_info } = entry;
  // Each string is both a text and a switch. They are tested with a ternary that ends in null,
  // because React Native fails on a bare empty string outside a text, which && would pass on. A
  // next date or a holiday takes away the button for changes, but a quick pause alone leaves it. A
  // holiday also turns the marking button into one for editing.
  const { next_order_date_str: next, holiday_paused_str: holiday, quick_paused_str: skipped } = info;
  // Goes into the accessibility labels, so that a screen reader tells the buttons of one card from
  // those of another.
  const of = product_info.prod_name;
  return (
    <>
      {info.show_quick_selection && <NextDelivery visit={visit} entry={entry} />}
      {holiday ? (
        <ResumeRow text={holiday} of={of} onPress={() => resumeHandler(visit, entry, false)} />
      ) : null}
      {skipped ? (
        <ResumeRow text={skipped} of={of} onPress={() => resumeHandler(visit, entry, true)} />
      ) : null}
      <View style={styles.actions}>
        {next ? (
          <View style={styles.next}>
            <HtmlComponent data={next} textColor={Colors.black6} fontSize={FontSize.small} />
          </View>
        ) : null}
        {!next && !holiday && (
          <Action
            icon={texts.modify_icon}
            text={texts.modify_text}
            of={of}
            onPress={() => modificationsHandler(visit, entry)}
            testID="modifyCickedLabel"
          />
        )}
        <Action
          icon={texts.mark_holiday_icon}
          text={holiday ? texts.edit_holiday_text : texts.mark_holiday_text}
          of={of}
          onPress={() => pauseHandler(visit, entry)}
          testID="editClickedLabel"
        />
        <Action
          icon={texts.delete_icon}
          text={texts.delete_text}
          of={of}
          onPress={() => deleteClicked(visit, entry)}
          testID="deleteClickedLabel"
        />
      </View>
    </>
  );
}

interface ActionProps {
  icon?: string;
  text?: string;
  /** The product's name, since every card has the same buttons. */
  of?: string;
  onPress: () => void;
  testID: string;
}

/**
 * The label joins both words: "Delete" and "Milk" are read out as "Delete Milk", though just the
 * first is drawn.
 */
function Action({ icon, text, of, onPress, testID }: ActionProps) {
  return (
    <Touchable accessibilityLabel={`${text} ${of}`} onPress={onPress} testID={testID} style={styles.action}>
      <ServiceIcon name={icon} size={16} />
      <NoScaleText value={text} style={styles.actionText} />
    </Touchable>
  );
}

/** Nothing comes on these days, unless the customer wants it after all. */
function ResumeRow({ text, of, onPress }: { text: string; of?: string; onPress: () => void }) {
  // The text takes the width that the button leaves, and the row grows with it from 44 points up.
  const { resume_icon, resume_text } = useTexts();
  return (
    <View style={styles.resume}>
      <View style={styles.resumeAbout}>
        <HtmlComponent data={text} textColor={Colors.black6} fontSize={FontSize.small} />
      </View>
      <Touchable
        accessibilityLabel={`${resume_text} ${of}`}
        onPress={onPress}
        testID="resumeCickedLabel"
        style={styles.resumeButton}
      >
        <ServiceIcon name={resume_icon} size={20} />
        <NoScaleText value={resume_text} style={styles.resumeText} />
      </Touchable>
    </View>
  );
}

/**
 * In the row of actions just next may shrink. A long date text therefore wraps instead of pushing
 * the buttons out of the card, and the buttons share the room that is left over.
 */
const styles = StyleSheet.create({
  actions: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 6 },
  next: { flexGrow: 1, flexShrink: 1, paddingLeft: 8 },
  action: {
    flexGrow: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingHorizontal: 8,
  },
  actionText: text('regular', 'small', Colors.greyishBrownFive),
  resume: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 14,
    borderBottomWidth: 1,
    borderColor: Colors.white,
    backgroundColor: Colors.lightOrange3,
  },
  resumeAbout: { flex: 1 },
  resumeButton: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 14 },
  resumeText: text('bold', 'regular', Colors.darkSkyBlueTwo),
});
