import { type DateTime, epochMilliseconds, mediumDate, now } from 'sarvo_shared_core';
import type { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';

type Texts = typeof L10nTiroHome;

const minute = 60_000;
const day = 24 * 60 * minute;

/** Some languages have a phrase of its own, such as "An hour ago": it stands alone. */
const counted = (count: string | number, text: string) => (/^\p{Ll}/u.test(text) ? `${count} ${text}` : text);

const isToday = (date: DateTime) => mediumDate(date) === mediumDate(now());
const passedSince = (date: DateTime) => epochMilliseconds(now()) - epochMilliseconds(date);

/** Heads the messages of about the same age. */
export function passedTimeHeading(date: DateTime, l10n: Texts): string {
  if (isToday(date)) return l10n.timePassedToday;
  const days = Math.trunc(passedSince(date) / day);
  if (days <= 6) return l10n.timePassedWeekAgo;
  if (days <= 13) return counted(2, l10n.timePassedWeeksAgo);
  if (days <= 20) return counted(3, l10n.timePassedWeeksAgo);
  if (days <= 30) return counted(1, l10n.timePassedMonthAgo);
  if (days <= 60) return counted(2, l10n.timePassedMonthsAgo);
  if (days <= 365) return counted('2+', l10n.timePassedMonthsAgo);
  if (days <= 730) return l10n.timePassedLastYear;
  return counted(Math.trunc(days / 365), l10n.timePassedYearsAgo);
}

/** How old a message of today is, or its date. */
export function passedTime(date: DateTime, l10n: Texts): string {
  if (!isToday(date)) return mediumDate(date);
  const minutes = Math.max(1, Math.trunc(passedSince(date) / minute));
  if (minutes === 1) return counted(1, l10n.timePassedMinuteAgo);
  if (minutes < 60) return counted(minutes, l10n.timePassedMinutesAgo);
  const hours = Math.trunc(minutes / 60);
  return hours === 1 ? counted(1, l10n.timePassedHourAgo) : counted(hours, l10n.timePassedHoursAgo);
}
