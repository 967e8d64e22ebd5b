// The sheet of all groups: at the left their names, at the right the values of the chosen one. Ticks count once they
// are applied.
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { ClosableSheet } from '@/components/overlays/ClosableSheet';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import { screenHeight, screenWidth } from '@/core/look/sizes';
import type { FilterChip } from '@/core/records/browse';
import { useWatched } from '@/core/state/watched';
import * as Animated from '@/platform/animated';
import { hideKeyboard } from '@/platform/keyboard';
import { FilterValues } from './FilterValues';
import { appliedOf, type Filter, isGroup, toggled } from './filters';
import type { SearchVisit } from './SearchVisit';

const ROW = 40;

interface FilterModalProps {
  search: SearchVisit;
  /** The one that was tapped. */
  chip: FilterChip;
  onClose: () => void;
}

export function FilterModal({ search, chip, onClose }: FilterModalProps) {
  const { chips, filters } = useWatched(search.state, (state) => state.asked);
  const groups = chips.filter(isGroup);
  const [chosen, setChosen] = useState(chip.title);
  const group = groups.find(({ title }) => title === chosen) ?? groups[0];
  const place = group ? groups.indexOf(group) : 0;
  const list = useRef<ScrollView>(null);
  const [marker] = useState(() => new Animated.Value(ROW * place));
  // Until the first tap they follow what is in force.
  const [ticked, setTicked] = useState<Filter[]>();
  const working = ticked ?? filters;

  const choose = (title: string, index: number) => {
    hideKeyboard();
    setChosen(title);
    Animated.timing(marker, { toValue: ROW * index, duration: 500 }).start();
  };
  const apply = () => {
    search.setFilters(working);
    onClose();
  };

  return (
    <ClosableSheet label="Filters" onClose={onClose} style={styles.sheet}>
      <NoScaleText value="Filters" style={styles.title} />
      <View style={styles.columns}>
        <ScrollView
          ref={list}
          role="tablist"
          keyboardShouldPersistTaps="handled"
          // The sheet may open at a group that is further down than it reaches.
          onContentSizeChange={() => list.current?.scrollTo({ y: ROW * (place - 1), animated: false })}
          style={styles.groups}
          contentContainerStyle={styles.names}
        >
          <Animated.View style={[styles.marker, { transform: [{ translateY: marker }] }]} />
          {groups.map((one, index) => {
            const isChosen = one === group;
            const count = isChosen ? appliedOf(one, working).length : 0;
            return (
              <Touchable
                key={one.title}
                role="tab"
                aria-selected={isChosen}
                onPress={() => choose(one.title, index)}
                style={styles.group}
              >
                <NoScaleText
                  value={count > 0 ? `${one.title} (${count})` : one.title}
                  numberOfLines={2}
                  style={[styles.groupText, isChosen && styles.chosen]}
                />
              </Touchable>
            );
          })}
        </ScrollView>
        {group && (
          <FilterValues
            group={group}
            ticked={working}
            onPress={(value) => setTicked(toggled(working, value))}
          />
        )}
      </View>
      <View style={styles.buttons}>
        <Button
          outlined
          text="Clear filter"
          disabled={working.length === 0}
          onPress={() => setTicked([])}
          style={styles.button}
        />
        <Button text="Apply" onPress={apply} style={styles.button} />
      </View>
    </ClosableSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { height: screenHeight * 0.65, paddingHorizontal: 0, paddingBottom: 16 },
  title: { paddingHorizontal: 16, paddingBottom: 16, ...text('bold', 'large') },
  columns: {
    flex: 1,
    flexDirection: 'row',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.whiteTen,
  },
  groups: { flexGrow: 0, width: screenWidth * 0.3, backgroundColor: Colors.greyLight },
  names: { paddingTop: 10 },
  marker: {
    position: 'absolute',
    top: 22,
    left: 0,
    width: 4,
    height: 16,
    borderTopRightRadius: 3,
    borderBottomRightRadius: 3,
    backgroundColor: Colors.frogGreen,
  },
  group: { height: ROW, justifyContent: 'center', paddingLeft: 16, paddingRight: 8 },
  groupText: text('regular', 'regular'),
  chosen: { fontFamily: FontFamily.bold, color: Colors.cadmiumGreen },
  buttons: { flexDirection: 'row', gap: 12, paddingTop: 16, paddingHorizontal: 16 },
  button: { flex: 1 },
});
