// How a scheme works: as a list, or as steps.
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '@/components/marks/DashedLine';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontSize, text } from '@/core/look/Fonts';

interface TermsProps {
  record?: { tnc_title?: string; tnc_list?: string[] };
}

export function DefaultTncView({ record: { tnc_title, tnc_list = [] } = {} }: TermsProps) {
  return (
    <View style={styles.terms}>
      <NoScaleText value={tnc_title} style={styles.title} />
      {tnc_list.map((text, index) => (
        <View key={index} style={styles.entry}>
          <View style={styles.dot} />
          <Words text={text} />
        </View>
      ))}
    </View>
  );
}

export function Type1TncComp({ record: { tnc_title, tnc_list = [] } = {} }: TermsProps) {
  return (
    <View style={styles.terms}>
      <NoScaleText value={tnc_title} style={[styles.title, styles.centred]} />
      {tnc_list.map((text, index) => (
        <View key={index} style={styles.step}>
          <View style={styles.way}>
            <View style={styles.ring}>
              <View style={styles.middle} />
            </View>
            {index < tnc_list.length - 1 && (
              <DashedLine
                axis="vertical"
                dashLength={3}
                dashGap={3}
                dashThickness={1}
                dashColor={Colors.frogGreen}
                style={styles.rule}
              />
            )}
          </View>
          <Words text={text} />
        </View>
      ))}
    </View>
  );
}

function Words({ text }: { text: string }) {
  return (
    <View style={styles.words}>
      <HtmlComponent data={text} fontSize={FontSize.small} textColor={Colors.greyishBrownFive} />
    </View>
  );
}

const styles = StyleSheet.create({
  terms: { marginTop: 24 },
  title: { marginBottom: 16, ...text('bold', 'medium') },
  centred: { textAlign: 'center' },
  entry: { flexDirection: 'row', gap: 10, paddingBottom: 16 },
  dot: { width: 6, height: 6, marginTop: 5, borderRadius: 3, backgroundColor: Colors.frogGreen },
  step: { flexDirection: 'row', gap: 12 },
  way: { alignItems: 'center', width: 14 },
  ring: {
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 1,
    borderColor: Colors.frogGreen,
    alignItems: 'center',
    justifyContent: 'center',
  },
  middle: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.frogGreen },
  rule: { flex: 1, minHeight: 30, marginVertical: 2 },
  words: { flex: 1, paddingBottom: 18 },
});
