/*
 * Wraps InputDate so that only days before today can be picked, optionally after a given limit. It
 * takes and reports a DateTime while the picker works with plain days, so it converts both ways.
 * Label, error and focus props pass through unchanged.
 */
import type { ComponentProps } from 'react';
import { type DateTime, now } from 'sarvo_shared_core';
import { InputDate } from 'sarvo_ui_components';

interface PastDateInputProps
  extends Pick<
    ComponentProps<typeof InputDate>,
    'helpText' | 'isError' | 'label' | 'onFocusChanged' | 'testID'
  > {
  readonly value: DateTime | undefined;
  /** The day has to be later. */
  readonly limit?: DateTime;
  readonly onChanged: (date: DateTime) => void;
}

/** The day on which something began, yesterday at the latest. */
export function PastDateInput({ value, limit, onChanged, ...field }: PastDateInputProps) {
  const today = now().toPlainDate();
  // Both ends can be picked. A limit of 10 May makes 11 May the first day; without one the range
  // reaches 36,500 days back, about a hundred years.
  return (
    <InputDate
      {...field}
      firstDate={limit ? limit.toPlainDate().add({ days: 1 }) : today.subtract({ days: 36_500 })}
      lastDate={today.subtract({ days: 1 })}
      selectedDate={value?.toPlainDate()}
      onChanged={(date) => onChanged(date.toPlainDateTime())}
    />
  );
}
