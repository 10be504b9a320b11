import { type DateTime, mediumDate } from 'sarvo_shared_core';
import { ListTextDivider } from './ListTextDivider.tsx';

interface DayDividerProps {
  readonly date: DateTime;
  /** Of the row above. */
  readonly previous: DateTime | undefined;
}

/** Stands above each row of a list by days: the day above its first, a line above the others. */
export function DayDivider({ date, previous }: DayDividerProps) {
  const day = mediumDate(date);
  const isSameDay = previous !== undefined && mediumDate(previous) === day;
  return <ListTextDivider value={isSameDay ? undefined : day} />;
}
