// A text from the server, which is often an HTML fragment. Only the few tags that `readHtml` knows have an effect.
import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { FontSize } from '@/core/look/Fonts';
import { openAddress } from '@/platform/opener';
import { type Paragraph, readHtml } from './html/readHtml';
import { onlyText } from './onlyText';

interface HtmlComponentProps {
  data?: string | null;
  textColor?: string;
  fontSize?: number;
}

export function HtmlComponent({
  data,
  textColor = Colors.black,
  fontSize = FontSize.regular,
}: HtmlComponentProps) {
  // Null, undefined and a record all become '', and a number becomes its digits, so readHtml gets
  // a string in every case. For '' it gives one paragraph with one empty run.
  const html = String(onlyText(data) ?? '');
  // The three inputs compare by value, so a parent's render with the same text doesn't parse it
  // again.
  const paragraphs = useMemo(() => readHtml(html, textColor, fontSize), [html, textColor, fontSize]);
  // Markup without any text, such as '<br>', gives no paragraphs at all and ends in the empty View
  // below.
  if (paragraphs.length === 1) return <ParagraphText paragraph={paragraphs[0]} />;
  return (
    <View style={styles.paragraphs}>
      {paragraphs.map((paragraph, index) => (
        <ParagraphText key={index} paragraph={paragraph} />
      ))}
    </View>
  );
}

function ParagraphText({ paragraph }: { paragraph: Paragraph }) {
  // Alignment belongs to the outer Text, as nested ones flow inline, so the first run decides for
  // the paragraph. readHtml gives no paragraph without a run, so index 0 exists.
  return (
    <Text allowFontScaling={false} style={[styles.paragraph, { textAlign: paragraph[0].style.textAlign }]}>
      {paragraph.map(({ text, style, href }, index) => (
        <Text key={index} style={style} onPress={href ? () => openAddress(href) : undefined}>
          {text}
        </Text>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  paragraphs: { flexShrink: 1, gap: 4 },
  paragraph: { flexShrink: 1 },
});
