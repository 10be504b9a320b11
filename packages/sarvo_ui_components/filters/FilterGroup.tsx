/*
 * Draws a list of filters and turns what happens in each widget into a new list for the caller.
 * The filter's type picks the widget; the widget reports an entry or a range, a helper from
 * FilterParameter makes a changed copy of the filter, and the group puts that copy in the old
 * one's place. Nothing is kept here, so the widgets follow the list the caller passes next.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';
import { type FilterParameter, selectItem, selectOnly, setRange } from './FilterParameter.ts';
import { ListFilter } from './ListFilter.tsx';
import { RangeFilter } from './RangeFilter.tsx';
import { SingleSelectFilter } from './SingleSelectFilter.tsx';

interface FilterGroupProps {
  readonly filters: readonly FilterParameter[];
  /** Told of all filters after each change; the caller draws the group with them. */
  readonly onChange: (filters: readonly FilterParameter[]) => void;
}

/** One widget for each filter. */
export function FilterGroup({ filters, onChange }: FilterGroupProps) {
  // Ids are compared with equals, not by identity. The order stays, and filters that didn't change
  // remain the same objects.
  const change = (changed: FilterParameter) =>
    onChange(filters.map((filter) => (filter.id.equals(changed.id) ? changed : filter)));
  // The id as a string is both key and test ID, so no two filters in a group may share one.
  return (
    <View style={styles.group} testID="__filterGroup__">
      {filters.map((filter) => (
        <View key={String(filter.id)} testID={String(filter.id)}>
          <FilterWidget filter={filter} onChange={change} />
        </View>
      ))}
    </View>
  );
}

interface FilterWidgetProps {
  readonly filter: FilterParameter;
  readonly onChange: (filter: FilterParameter) => void;
}

function FilterWidget({ filter, onChange }: FilterWidgetProps) {
  const l10n = useL10n(L10nSarvoUiComponents);
  const { id, label, items, filterType, min, max } = filter;
  switch (filterType) {
    case 'range':
      // Without both ends there is nothing to choose from.
      if (min === undefined || max === undefined) return null;
      // min and max are the present choice, the initial ones the ends of the slider. With 20 and
      // 80 chosen of an initial 0 to 100, the thumbs stand at 20 and 80 on a track from 0 to 100.
      // Without initial ends, the choice itself is the whole track.
      return (
        <RangeFilter
          id={id}
          label={label}
          values={{ start: min, end: max }}
          bounds={{ start: filter.initialMin ?? min, end: filter.initialMax ?? max }}
          onChanged={({ start, end }) => onChange(setRange(filter, start, end))}
        />
      );
    // The entry comes with its tick already turned, so it is stored as it is.
    case 'multi':
      return (
        <ListFilter
          label={label}
          items={items}
          searchLabel={`${l10n.search} ${label.toLowerCase()}`}
          onChanged={(item) => onChange(selectItem(filter, item.id, item.selected))}
        />
      );
    // Takes in every type not named above. selectOnly looks at the id alone, so choosing the
    // chosen entry again leaves it chosen.
    default:
      return (
        <SingleSelectFilter
          label={label}
          items={items}
          onChanged={(item) => onChange(selectOnly(filter, item.id))}
        />
      );
  }
}

const styles = StyleSheet.create({ group: { gap: 8 } });
