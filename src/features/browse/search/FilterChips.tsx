// The chips that narrow a result. They show what holds for the rows below, not what was asked for since.
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import type { FilterChip } from '@/core/records/browse';
import { useWatched, type Watched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import { hideKeyboard } from '@/platform/keyboard';
import { useKeepInSight } from '../shared/useKeepInSight';
import { appliedOf, type Filter, isAmong, isGroup } from './filters';
import type { SearchVisit } from './SearchVisit';

interface FilterChipsProps {
  search: SearchVisit;
  /** Whether rows pass below it. */
  list: Watched<{ isMoved: boolean }>;
  openFilters: (chip: FilterChip) => void;
}

export const FilterChips = memo(function FilterChips({ search, list, openFilters }: FilterChipsProps) {
  const answered = useWatched(search.state, (state) => state.answered);
  const isMoved = useWatched(list, (state) => state.isMoved);
  const { row, keepInSight } = useKeepInSight();
  const { chips = [], filters = [] } = answered ?? {};
  if (chips.length === 0) return null;

  const press = (chip: FilterChip) => {
    hideKeyboard();
    if (isGroup(chip)) openFilters(chip);
    else search.switchFilter(chip);
  };
  return (
    <View style={[styles.place, isMoved && styles.above]}>
      <ScrollView
        {...row}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.chips}
      >
        {chips.map((chip) => {
          const isOn = isHighlighted(chip, filters);
          return (
            <View key={`${chip.level} ${chip.title}`} onLayout={isOn ? keepInSight : undefined}>
              <Chip chip={chip} filters={filters} isOn={isOn} onPress={press} />
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
});

interface ChipProps {
  chip: FilterChip;
  filters: Filter[];
  isOn: boolean;
  onPress: (chip: FilterChip) => void;
}

function Chip({ chip, filters, isOn, onPress }: ChipProps) {
  const icon = isGroup(chip) ? 'down' : isOn && 'close';
  return (
    <Touchable
      aria-pressed={isGroup(chip) ? undefined : isOn}
      onPress={() => onPress(chip)}
      style={[styles.chip, isOn && styles.on]}
    >
      <NoScaleText value={labelOf(chip, filters)} style={[styles.label, isOn && styles.labelOn]} />
      {icon && <Icon name={icon} size={14} color={isOn ? Colors.cadmiumGreen : Colors.black6} />}
    </Touchable>
  );
}

function isHighlighted(chip: FilterChip, filters: Filter[]): boolean {
  return isGroup(chip) ? appliedOf(chip, filters).length > 0 : isAmong(filters, chip);
}

/** A group with one value in force is called by that. */
function labelOf(chip: FilterChip, filters: Filter[]): string {
  const [first, ...others] = appliedOf(chip, filters);
  if (!first) return chip.title;
  return others.length === 0 ? first.title : `${chip.title} (${others.length + 1})`;
}

const styles = StyleSheet.create({
  place: { backgroundColor: Colors.white },
  above: { boxShadow: '0 3px 5px rgba(0, 0, 0, 0.08)' },
  chips: { gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 36,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: Colors.greyborder1,
    backgroundColor: Colors.white,
  },
  on: { borderColor: Colors.greebBorder, backgroundColor: Colors.lightSage },
  label: text('regular', 'regular', Colors.black),
  labelOn: { fontFamily: FontFamily.medium, color: Colors.cadmiumGreen },
});
