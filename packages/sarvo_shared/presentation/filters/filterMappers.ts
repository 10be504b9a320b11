import { Filter, FilterItem } from 'sarvo_shared_core';
import type { FilterParameter } from 'sarvo_ui_components';

/** A filter as the filter widgets show it. */
export function toUi(filter: Filter): FilterParameter {
  const { quickFilter: _, ...shared } = filter;
  return {
    ...shared,
    label: filter.label ?? String(filter.id),
    initialMin: filter.initialMin ?? filter.min,
    initialMax: filter.initialMax ?? filter.max,
    items: filter.items.map((item) => ({ ...item, selected: item.selected ?? false })),
  };
}

/** A filter as product screens know it, with what the customer chose. */
export function toDomain(parameter: FilterParameter): Filter {
  return Filter({ ...parameter, quickFilter: false, items: parameter.items.map(FilterItem) });
}
