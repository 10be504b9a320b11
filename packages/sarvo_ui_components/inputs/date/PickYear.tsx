/*
 * Turns the years from the first to the last date into chips and reports the pressed year with the
 * month of the current date.
 */
import { useL10n } from 'sarvo_l10n';
import { now } from 'sarvo_shared_core';
import { useColorTheme } from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../../l10n/L10nSarvoUiComponents.ts';
import type { DateBounds } from './calendar.ts';
import { PickChips } from './PickChips.tsx';
import type { PickListProps } from './PickMonth.tsx';

/** The years that have a day to choose. */
export function PickYear({ firstDate, lastDate, currentDate, onSelect, onBack }: PickListProps & DateBounds) {
  const l10n = useL10n(L10nSarvoUiComponents);
  const { textPrimary } = useColorTheme();
  // Both ends count: 2020 to 2022 makes three years.
  const count = lastDate.year - firstDate.year + 1;
  const years = Array.from({ length: count }, (_, index) => firstDate.year + index);
  const chips = years.map((year) => ({
    label: String(year),
    isMarked: year === currentDate.year,
    isNow: year === now().year,
    // The result can lie outside the bounds: with 15 March 2020 as the first date, January 2021
    // becomes 1 January 2020. The caller has to handle that.
    onPress: () => onSelect(currentDate.with({ day: 1, year })),
  }));
  return (
    <PickChips
      testID="__PickYear__"
      title={l10n.selectYear}
      chips={chips}
      color={textPrimary}
      onBack={onBack}
    />
  );
}
