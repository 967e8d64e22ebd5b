import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DashedRule } from '@/components/marks/DashedRule';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { navigate } from '@/core/navigation';
import type { componentIDs } from '@/core/records/membership';
import { Icon } from '@/platform/Icon';
import type { SectionOf } from '../MembershipVisit';

interface TermsProps {
  section: SectionOf<typeof componentIDs.TNC_COMPONENT>;
  scrollToEnd: () => void;
}

export function Terms({ section, scrollToEnd }: TermsProps) {
  const { heading, dropdown, tnc_list, web_url_text, web_url = '' } = section;
  const [isOpen, setOpen] = useState(false);
  const tncArraowClicked = () => {
    reportEvent('Membership_Tnc_Arrow_Clicked');
    setOpen(!isOpen);
  };
  // They stand below the edge of the screen.
  const showAll = useEffectEvent(scrollToEnd);
  useEffect(() => {
    if (isOpen) showAll();
  }, [isOpen]);
  return (
    <View style={styles.block}>
      <Touchable aria-expanded={isOpen} onPress={tncArraowClicked} style={styles.head}>
        <NoScaleText value={heading} style={styles.title} />
        {dropdown && <Icon name={isOpen ? 'up' : 'down'} size={20} color={Colors.black6} />}
      </Touchable>
      {isOpen && (
        <View style={styles.terms}>
          <DashedRule style={styles.rule} />
          {tnc_list?.map((text, index) => (
            <View key={index} style={styles.entry}>
              <NoScaleText value="•" style={styles.text} />
              <NoScaleText value={text} style={[styles.text, styles.words]} />
            </View>
          ))}
          {web_url_text ? (
            <Touchable
              testID="termsConditionClickLable"
              hitSlop={8}
              onPress={() => navigate('Tnc', { isFromRefer: true, url: web_url })}
              style={styles.link}
            >
              <NoScaleText value={web_url_text} style={styles.linkText} />
            </Touchable>
          ) : null}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    margin: 16,
    marginTop: 24,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Colors.purple2,
    backgroundColor: Colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingHorizontal: 14 },
  title: { flex: 1, ...text('bold', 'regular') },
  terms: { gap: 10, paddingHorizontal: 14, paddingBottom: 16 },
  rule: { marginBottom: 4 },
  entry: { flexDirection: 'row', gap: 8 },
  text: { ...text('regular', 'small', Colors.greyishBrownFive), lineHeight: 17 },
  words: { flex: 1 },
  link: { alignSelf: 'flex-start' },
  linkText: { ...paragraph('medium', 'small', Colors.purple3), textDecorationLine: 'underline' },
});
