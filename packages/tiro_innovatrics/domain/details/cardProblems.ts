import { tidy } from 'sarvo_shared_core';
import type { IdCardFormModel, InnovatricsIdCardArguments } from 'tiro_domain';
import { addressProblemsOf } from './address.ts';
import { type CardWindows, isWithin } from './dates.ts';
import { cardRules, failuresOf } from './fieldRules.ts';

interface Expectations {
  readonly dates: CardWindows;
  readonly way?: InnovatricsIdCardArguments['way'];
  /** What the back-end expects of numbers on this kind of document. */
  readonly numberPattern?: string | undefined;
  /** What was read, with the day on which the card expires. */
  readonly read: Pick<IdCardFormModel, 'expiryDate'>;
}

export type CardProblems = ReturnType<typeof cardProblemsOf>;

/** The older cards, which never expire. */
export const isOldNumber = (idNumber = ''): boolean => idNumber.length === 9;

/** What the customer still has to fill in or to mend. */
export function cardProblemsOf(card: IdCardFormModel, { dates, way, numberPattern, read }: Expectations) {
  const { idNumber = '', fullName = '', expiryDate } = card;
  return failuresOf({
    idNumber: cardRules.idNumber(idNumber, { pattern: numberPattern }),
    issueDate: isWithin(card.issueDate, dates.issueDate),
    expiryDate:
      isWithin(expiryDate, dates.expiryDate) ||
      (way === 'classic'
        ? !expiryDate && isOldNumber(idNumber)
        : // Some cards never expire, and what the back-end has read is the back-end's to judge.
          !expiryDate || (read.expiryDate?.equals(expiryDate) ?? false)),
    fullName: cardRules.name(tidy(fullName)),
    dateOfBirth: isWithin(card.dateOfBirth, dates.dateOfBirth),
    gender: card.gender !== undefined,
    firstAddress: addressProblemsOf(card.firstAddress).size === 0,
    secondAddress: card.isAddressSame || addressProblemsOf(card.secondAddress).size === 0,
  });
}
