import type { Decimal } from 'decimal.js';
import type { ComponentProps } from 'react';
import { localDecimal } from 'sarvo_shared_core';
import { ExtendedInfoListItem } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatDay, formatMoney } from '../../../page/formatFact.ts';
import type {
  CreditCardIpConversionQuote,
  CreditCardTransferBackSimulation,
} from '../CreditCardTransaction.ts';

/** Offers and plans put a shorter dash than other pages for what is not known. */
export const planMoney = (value: Decimal | undefined, currency: string): string =>
  value ? formatMoney(value, currency) : '-';

/** What paying in instalments costs: rows of a `Section`. */
export const quoteFacts = (
  { monthlyInterestRate, fees = [] }: CreditCardIpConversionQuote,
  currency: string,
) =>
  rows(
    {
      title: L10nTiroSelfService.interestRate,
      value: monthlyInterestRate ? `${localDecimal(monthlyInterestRate.toFixed(2))}%` : '-',
    },
    ...fees.map(({ label = '', amount }) => ({ title: label, value: planMoney(amount, currency) })),
  );

/** What is owed at once when a plan is given up: rows of a `Section`. */
export const transferBackFacts = ({
  transferBackDate,
  transferBackAmount: { value, currency },
}: CreditCardTransferBackSimulation) =>
  rows(
    { title: L10nTiroSelfService.cancellationDate, value: formatDay(transferBackDate) },
    { title: L10nTiroSelfService.remainingAmount, value: formatMoney(value, currency), boldValue: true },
  );

const rows = (...facts: readonly ComponentProps<typeof ExtendedInfoListItem>[]) =>
  facts.map((fact, index) => <ExtendedInfoListItem key={String(index)} {...fact} />);
