/*
 * Draws a panel of check box rows with a search above them and a button for more below. Typing
 * sets the query and how many rows to show; each draw then filters and sorts the entries anew and
 * cuts the list to that number. Ticks belong to the caller: a row reports a copy of its entry with
 * the new tick, and shows it once the caller passes new items.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { InputText, SarvoText, spacing, touchSize, useColorTheme } from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';
import { CheckboxRow } from './CheckboxRow.tsx';
import { FilterPanel } from './FilterPanel.tsx';
import { type FilterParameterItem, labelOf } from './FilterParameter.ts';

interface ListFilterProps {
  readonly items: readonly FilterParameterItem[];
  /** Told of an entry as the customer wants it to be; the caller draws it so. */
  readonly onChanged: (item: FilterParameterItem) => void;
  readonly searchLabel: string;
  readonly label: string;
}

/**
 * Rows shown at first, and again when the search is emptied.
 */
const fewItems = 5;
/**
 * Rows shown for a search, and the most that one press adds.
 */
const manyItems = 15;

/** Entries to tick, with a search. */
export function ListFilter({ items, onChanged, searchLabel, label }: ListFilterProps) {
  // Holds the trimmed, lower-case form and not what was typed; the field isn't given it back, so
  // typing is left as it is.
  const [query, setQuery] = useState('');
  const [shownCount, setShownCount] = useState(fewItems);
  const { textError, textInfo } = useColorTheme();
  const l10n = useL10n(L10nSarvoUiComponents);
  const found = findItems(items, query);
  // Counted over all entries, so ticks that the search or the cut hides are in the number too.
  const selectedCount = items.filter(({ selected }) => selected).length;
  // Goes below zero when fewer are found than may be shown; the button then stays away and
  // nextCount isn't used.
  const hiddenCount = found.length - shownCount;
  // Of 40 entries 5 are shown at first; presses add 15, 15 and then the last 5.
  const nextCount = Math.min(manyItems, hiddenCount);

  // Each change of the text starts the count anew, so rows added by the button are dropped. " Vay
  // " becomes "vay" and shows up to 15; spaces alone count as no search and show 5.
  const search = (text: string) => {
    const wanted = text.trim().toLowerCase();
    setQuery(wanted);
    setShownCount(wanted ? manyItems : fewItems);
  };
  const header = (
    <>
      <SarvoText.subtitle2 testID="__listFilterHeader__">{label}</SarvoText.subtitle2>
      <SarvoText.caption2 color={textError} testID="__listFilterSelectedCount__">
        {l10n.countSelected(selectedCount)}
      </SarvoText.caption2>
    </>
  );
  return (
    <FilterPanel header={header}>
      <View style={items.length > manyItems && styles.manyItems}>
        <InputText label={searchLabel} onChanged={search} showCounter={false} />
      </View>
      {found.slice(0, shownCount).map((item) => (
        <CheckboxRow
          key={item.id}
          label={labelOf(item)}
          value={item.selected}
          onChanged={(selected) => onChanged({ ...item, selected })}
        />
      ))}
      {hiddenCount > 0 && (
        <Pressable role="button" onPress={() => setShownCount(shownCount + nextCount)} style={styles.more}>
          <SarvoText.body2 color={textInfo}>
            {l10n.filterShowCountMore(nextCount, found.length)}
          </SarvoText.body2>
        </Pressable>
      )}
    </FilterPanel>
  );
}

/** By character code, so that the order is the same on every device. */
function findItems(items: readonly FilterParameterItem[], query: string): readonly FilterParameterItem[] {
  // filter makes a new array, so sort doesn't reorder the caller's items. An empty query matches
  // every entry. The search ignores case but the order doesn't: "Z" comes before "a".
  return items
    .filter((item) => labelOf(item).toLowerCase().includes(query))
    .sort((one, other) => (labelOf(one) < labelOf(other) ? -1 : Number(labelOf(one) > labelOf(other))));
}

const styles = StyleSheet.create({
  manyItems: { marginTop: spacing.s },
  more: { alignSelf: 'flex-start', minWidth: 88, minHeight: touchSize, justifyContent: 'center' },
});
