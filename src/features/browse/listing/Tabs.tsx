/*
 * Draws a row of tabs that scrolls sideways and hands the tapped one to `select`. It holds no
 * choice of its own: the parent passes the chosen tab back as `selected`, which decides the look,
 * the pressed state and which tab gives its layout to `keepInSight`.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import type { BannerTab } from '@/core/records/browse';
import { useKeepInSight } from '../shared/useKeepInSight';

interface TabsProps {
  tabs: BannerTab[];
  /**
   * Compared by reference, so it must be an object out of `tabs`; an equal copy marks no tab.
   */
  selected?: BannerTab;
  select: (tab: BannerTab) => void;
}

export const Tabs = memo(function Tabs({ tabs, selected, select }: TabsProps) {
  // `row` goes to the scroller and `keepInSight` to the chosen tab, so both must come from the
  // same call.
  const { row, keepInSight } = useKeepInSight();
  return (
    <View style={styles.place}>
      <ScrollView
        {...row}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
      >
        {tabs.map((tab, index) => (
          <View key={index} onLayout={tab === selected ? keepInSight : undefined}>
            <Touchable
              onPress={() => select(tab)}
              aria-pressed={tab === selected}
              hitSlop={{ top: 8, bottom: 8, left: 4, right: 4 }}
              style={[styles.tab, tab === selected && styles.selected]}
            >
              <NoScaleText value={tab.name} style={[styles.name, tab === selected && styles.selectedName]} />
            </Touchable>
          </View>
        ))}
      </ScrollView>
    </View>
  );
});

/**
 * The gap of 8 is shared by the touch margins of 4 on either side, so neighbours meet without
 * overlapping. Upright, 8 + 30 + 8 gives 46 to touch.
 */
const styles = StyleSheet.create({
  place: { borderBottomWidth: 1, borderColor: Colors.whiteSeven },
  tabs: { gap: 8, paddingHorizontal: 16, paddingVertical: 10 },
  tab: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: Colors.whiteTen,
    backgroundColor: Colors.white,
  },
  selected: { borderColor: Colors.frogGreen, backgroundColor: Colors.frogGreen },
  name: text('regular', 'small', Colors.warmGrey),
  selectedName: { fontFamily: FontFamily.bold, color: Colors.white },
});
