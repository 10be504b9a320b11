/*
 * Draws a panel of radio buttons and repeats the chosen entry in brackets in its header. The
 * choice lives in the `selected` flags of the items, not here: a tap only calls `onChanged`, and
 * the mark moves once the caller passes items with new flags.
 */
import { View } from 'react-native';
import { SarvoText, useColorTheme } from 'sarvo_ui';
import { RadioButtonListTile } from '../inputs/selection/RadioButtonListTile.tsx';
import { FilterPanel } from './FilterPanel.tsx';
import { type FilterParameterItem, labelOf } from './FilterParameter.ts';

interface SingleSelectFilterProps {
  readonly items: readonly FilterParameterItem[];
  readonly onChanged: (item: FilterParameterItem) => void;
  readonly label: string;
}

/** Entries of which one is chosen. */
export function SingleSelectFilter({ items, onChanged, label }: SingleSelectFilterProps) {
  const { textError } = useColorTheme();
  // Were two entries flagged, the first would win, as the group takes a single value. With none,
  // the header shows the label alone.
  const chosen = items.find(({ selected }) => selected);
  const header = (
    <>
      <SarvoText.body3 testID="__singleSelectFilterHeader__">{label}</SarvoText.body3>
      {chosen && (
        <SarvoText.body2 color={textError} testID="__listFilterSelectedCount__">
          ({labelOf(chosen)})
        </SarvoText.body2>
      )}
    </>
  );
  return (
    <FilterPanel header={header}>
      <View role="radiogroup" aria-label={label}>
        {items.map((item) => (
          <RadioButtonListTile
            key={item.id}
            value={item.id}
            groupValue={chosen?.id}
            title={labelOf(item)}
            dense
            onChanged={() => onChanged(item)}
          />
        ))}
      </View>
    </FilterPanel>
  );
}
