/*
 * Turns the twelve months of the current date's year into chips and reports the first day of the
 * one pressed. Months outside the calendar's bounds are offered too, so the caller must check what
 * it gets.
 */
import { useL10n } from 'sarvo_l10n';
import { formatDate, now } from 'sarvo_shared_core';
import { useColorTheme } from 'sarvo_ui';
import type { Temporal } from 'temporal-polyfill';
import { L10nSarvoUiComponents } from '../../l10n/L10nSarvoUiComponents.ts';
import { PickChips } from './PickChips.tsx';

export interface PickListProps {
  readonly currentDate: Temporal.PlainDate;
  /** Called with the first day of the chosen month. */
  readonly onSelect: (month: Temporal.PlainDate) => void;
  readonly onBack: () => void;
}

/** The months of the current year. */
export function PickMonth({ currentDate, onSelect, onBack }: PickListProps) {
  const l10n = useL10n(L10nSarvoUiComponents);
  const { textSecondary } = useColorTheme();
  // Months count from 1, hence `index + 1`. Setting the day to 1 as well keeps 31 January from
  // being cut to 28 February.
  const months = Array.from({ length: 12 }, (_, index) => currentDate.with({ day: 1, month: index + 1 }));
  const chips = months.map((month) => ({
    label: formatDate(month, 'LLL'),
    isMarked: month.month === currentDate.month,
    isNow: month.month === now().month,
    onPress: () => onSelect(month),
  }));
  return (
    <PickChips
      testID="__PickMonth__"
      title={l10n.selectMonth}
      chips={chips}
      color={textSecondary}
      onBack={onBack}
    />
  );
}
