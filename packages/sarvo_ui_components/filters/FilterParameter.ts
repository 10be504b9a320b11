import type { Filter, FilterItem } from 'sarvo_shared_core';

/** One entry to choose, as the filter widgets show it. Without a label, its id stands in. */
export interface FilterParameterItem extends FilterItem {
  readonly selected: boolean;
}

/** One way to narrow a list, as the filter widgets show it. */
export interface FilterParameter extends Omit<Filter, 'quickFilter'> {
  readonly label: string;
  readonly items: readonly FilterParameterItem[];
}

export function labelOf({ id, label }: FilterParameterItem): string {
  return label ?? id;
}

/** Ticks an entry, or takes its tick away. Others stay as they are. */
export function selectItem(parameter: FilterParameter, id: string, selected: boolean): FilterParameter {
  const items = parameter.items.map((item) => (item.id === id ? { ...item, selected } : item));
  return { ...parameter, items };
}

/** Chooses an entry in place of the one chosen before. */
export function selectOnly(parameter: FilterParameter, id: string): FilterParameter {
  const items = parameter.items.map((item) => ({ ...item, selected: item.id === id }));
  return { ...parameter, items };
}

export function setRange(parameter: FilterParameter, min: number, max: number): FilterParameter {
  return { ...parameter, min, max };
}
