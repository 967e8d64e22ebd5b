/*
 * Draws one tab for each period and underlines the selected one. The selection belongs to the
 * parent: a press is reported through onSelect, and the underline and the scrolling follow once
 * the new id comes back as selected.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';

/**
 * An estimate, as the real width depends on the text of a tab. The fourth tab, at place 3, scrolls
 * the strip to 3 * 85 = 255.
 */
const ABOUT_A_TAB = 85;

interface PeriodTabsProps {
  tabs: { id: number; text: string }[];
  selected: number;
  /**
   * Not called for the tab that is already selected, so pressing it again doesn't load it again.
   */
  onSelect: (id: number) => void;
}

/** The periods, in a strip that follows what is selected. */
export function PeriodTabs({ tabs, selected, onSelect }: PeriodTabsProps) {
  const strip = useRef<ScrollView>(null);
  // An id that is in none of the tabs gives -1, which leaves the strip where it is.
  const place = tabs.findIndex(({ id }) => id === selected);
  useEffect(() => {
    // The second and the third can be seen from either side.
    if (place === 0 || place > 2) strip.current?.scrollTo({ x: place * ABOUT_A_TAB, animated: true });
  }, [place]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {tabs.map(({ id, text }) => (
        <Touchable
          key={id}
          role="tab"
          aria-selected={id === selected}
          onPress={() => id !== selected && onSelect(id)}
          style={[styles.tab, id === selected && styles.selected]}
        >
          <NoScaleText value={text} style={[styles.text, id === selected && styles.selectedText]} />
        </Touchable>
      ))}
    </ScrollView>
  );
}

/**
 * The height is fixed, so the 2 of the underline are taken from the 48 and the strip doesn't grow.
 */
const styles = StyleSheet.create({
  strip: { gap: 25, paddingHorizontal: 16 },
  tab: { height: 48, justifyContent: 'center', paddingHorizontal: 4 },
  selected: { borderBottomWidth: 2, borderColor: Colors.frogGreen },
  text: text('regular', 'regular', Colors.greyishBrownFive),
  selectedText: { fontFamily: FontFamily.bold, color: Colors.cadmiumGreen },
});
