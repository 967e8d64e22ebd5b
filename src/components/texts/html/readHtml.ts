// Turns a server's HTML fragment into paragraphs of styled text. What isn't meant to be read (scripts, styles,
// pictures) leaves nothing, and any other tag that `tagStyle` doesn't know leaves its text.
import type { TextStyle } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { FontFamily } from '@/core/look/Fonts';
import { parseHtml } from '@/platform/htmlParser';
import { mayOpen } from '@/platform/schemes';
import { tagStyle } from './tagStyle';

interface Run {
  text: string;
  style: TextStyle;
  /** A web address that a tap opens. */
  href?: string;
}

export type Paragraph = Run[];

const HIDDEN = new Set('script style title template noscript iframe object svg'.split(' '));
const PARAGRAPHS = new Set('p div li ul ol h1 h2 h3 h4 h5 h6 center blockquote table tr hr'.split(' '));

export function readHtml(html: string, color: string, fontSize: number): Paragraph[] {
  const base = { color, fontSize, fontFamily: FontFamily.regular };
  if (!/[<&]/.test(html)) return [[{ text: html, style: base }]];

  const paragraphs: Paragraph[] = [];
  let paragraph: Paragraph = [];
  // The look of the open tags, the innermost last.
  const looks: { style: TextStyle; href?: string; hidden?: boolean }[] = [{ style: base }];
  // The next number of each open list; null for one with dots.
  const lists: (number | null)[] = [];

  const add = (text: string) => {
    const { style, href, hidden } = looks.at(-1)!;
    const isLineStart = !paragraph.length || /[ \n]$/.test(paragraph.at(-1)!.text);
    const shown = isLineStart ? text.replace(/^ /, '') : text;
    if (shown && !hidden) paragraph.push({ text: shown, style, ...(href && { href }) });
  };
  const endParagraph = () => {
    const last = paragraph.at(-1);
    if (last) last.text = last.text.trimEnd();
    if (paragraph.some((run) => run.text)) paragraphs.push(paragraph);
    paragraph = [];
  };

  parseHtml(html, {
    onopentag(tag, attributes) {
      if (PARAGRAPHS.has(tag)) endParagraph();
      const outer = looks.at(-1)!;
      const look = { ...outer, style: { ...outer.style, ...tagStyle(tag, attributes, base) } };
      if (HIDDEN.has(tag)) look.hidden = true;
      if (tag === 'a' && attributes.href && mayOpen(attributes.href)) {
        look.href = attributes.href;
        Object.assign(look.style, { color: Colors.skyBlueDark, textDecorationLine: 'underline' });
      }
      looks.push(look);

      if (tag === 'br') add('\n');
      if (tag === 'ul') lists.push(null);
      if (tag === 'ol') lists.push(1);
      if (tag === 'li') {
        const number = lists.pop() ?? null;
        add(number ? `${number}. ` : '• ');
        lists.push(number && number + 1);
      }
    },
    ontext(text) {
      add(text.replace(/[ \t\r\n]+/g, ' '));
    },
    onclosetag(tag) {
      if (PARAGRAPHS.has(tag)) endParagraph();
      looks.pop();
      if (tag === 'ul' || tag === 'ol') lists.pop();
    },
  });
  endParagraph();
  return paragraphs;
}
