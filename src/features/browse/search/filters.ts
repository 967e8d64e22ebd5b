// The filters of a search. They go back to the service as they came; a title and its level name one.
import type { FilterChip, FilterValue } from '@/core/records/browse';

export type Filter = FilterChip | FilterValue;

const isSame = (one: Filter, other: Filter) => one.level === other.level && one.title === other.title;

export function isAmong(filters: Filter[], filter: Filter): boolean {
  return filters.some((one) => isSame(one, filter));
}

/** Switches one on, or off again. */
export function toggled(filters: Filter[], filter: Filter): Filter[] {
  return isAmong(filters, filter) ? filters.filter((one) => !isSame(one, filter)) : [...filters, filter];
}

/** A group of values opens the sheet, any other chip is a switch. */
export function isGroup({ data }: FilterChip): boolean {
  return Boolean(data?.length);
}

export function appliedOf({ data = [] }: FilterChip, filters: Filter[]): Filter[] {
  return filters.filter((filter) => isAmong(data, filter));
}

/** The switch that was turned on last stands first among the switches. */
export function movedForward(chips: FilterChip[], chip: FilterChip): FilterChip[] {
  return moved(
    chips,
    chip,
    chips.findIndex((one) => !isGroup(one)),
  );
}

/** One that was turned off goes back to about where the service had put it, behind those that are still on. */
export function movedBack(
  chips: FilterChip[],
  chip: FilterChip,
  received: FilterChip[],
  /** Before it was turned off. */
  filterCount: number,
): FilterChip[] {
  const place = received.findIndex((one) => isSame(one, chip));
  if (place === 0) return moved(chips, chip, filterCount - 1);
  return moved(chips, chip, filterCount === 0 || filterCount === place ? place : filterCount - 1 + place);
}

function moved(chips: FilterChip[], chip: FilterChip, place: number): FilterChip[] {
  if (place < 0) return chips;
  const others = chips.filter((one) => !isSame(one, chip));
  return [...others.slice(0, place), chip, ...others.slice(place)];
}
