import type { FilterId, FilterType } from 'sarvo_shared_core';

/** One entry to choose, as the filter widgets show it. */
export interface FilterParameterItem {
  readonly id: string;
  /** The id stands in for it. */
  readonly label?: string | undefined;
  readonly count?: number | undefined;
  readonly imageUrl?: string | undefined;
  readonly iconUrl?: string | undefined;
  readonly min?: number | undefined;
  readonly max?: number | undefined;
  readonly selected: boolean;
}

/** One way to narrow a list, as the filter widgets show it. */
export interface FilterParameter {
  readonly id: FilterId;
  readonly label: string;
  readonly imageUrl?: string | undefined;
  readonly iconUrl?: string | undefined;
  readonly filterType?: FilterType | undefined;
  /** What is chosen of a range. */
  readonly min?: number | undefined;
  readonly max?: number | undefined;
  /** The whole range. */
  readonly initialMin?: number | undefined;
  readonly initialMax?: number | undefined;
  readonly divisions?: number | undefined;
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
