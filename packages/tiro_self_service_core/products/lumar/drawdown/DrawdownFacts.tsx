/*
 * Lists the facts of a drawdown in three sections: the drawdown itself, the credit line and the
 * receiving bank account. The sections are first built as plain data and then drawn by one loop,
 * so a new fact needs just an entry in the list. The same data serves before and after sending;
 * the transaction id makes the difference.
 */
import { Fragment } from 'react';
import { useL10n } from 'sarvo_l10n';
import { localDecimal } from 'sarvo_shared_core';
import { ExtendedInfoListItem, ListDivider, Section, SectionDivider, SectionHeading } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatDay, formatMoney, noValue } from '../../../page/formatFact.ts';
import type { LumarDrawdownData } from '../LumarDrawdown.ts';
import { remainingLimit, yearlyRate } from './drawdownRules.ts';

/** A drawdown as the customer confirms it, and as it was made. */
export function DrawdownFacts({ data }: { readonly data: LumarDrawdownData }) {
  const l10n = useL10n(L10nTiroSelfService);
  const { detail, contractNumber, drawdown, transactionFee, submissionDate, transactionId } = data;
  // The defaults stand in for undefined values alone, so an empty string would be shown as it is.
  const { currency, accountHolder = noValue, accountNumber = noValue, bankName = noValue } = detail;
  // Spread into the fee's row, the one fact that carries an explanation.
  const feeInfo = { infoTitle: l10n.transactionFee, infoText: l10n.transactionFeeInfo };
  // The transaction id has a row only once it exists, so the customer sees no empty line while
  // confirming. The remaining limit is worked out from the drawdown data by remainingLimit, not
  // read from the account.
  const sections = [
    {
      title: l10n.drawdownDetails,
      facts: [
        { title: l10n.drawdownAmount, value: formatMoney(drawdown, currency) },
        { title: l10n.annualizedPercentageRate, value: localDecimal(yearlyRate(detail, 2)) },
        {
          title: l10n.transactionFeeDescription,
          value: formatMoney(transactionFee, currency),
          ...feeInfo,
        },
        { title: l10n.submissionDate, value: formatDay(submissionDate) },
        ...(transactionId ? [{ title: l10n.lumarTransactionId, value: transactionId }] : []),
      ],
    },
    {
      title: l10n.lumarAccountDetails,
      facts: [
        { title: l10n.remainingLumarLimit, value: formatMoney(remainingLimit(data), currency) },
        { title: l10n.lumarContractNumber, value: contractNumber },
      ],
    },
    {
      title: l10n.bankAccountDetails,
      facts: [
        { title: l10n.accountHoldersName, value: accountHolder },
        { title: l10n.bankAccountNumber, value: accountNumber },
        { title: l10n.bankName, value: bankName },
      ],
    },
  ];
  // Titles serve as keys, so they must differ among the sections and within each of them, in every
  // language. Dividers go before an item unless it is the first: three facts get two lines, and
  // none trails at the end.
  return sections.map(({ title, facts }, index) => (
    <Fragment key={title}>
      {index > 0 && <SectionDivider />}
      <Section heading={<SectionHeading title={title} />}>
        {facts.map((fact, place) => (
          <Fragment key={fact.title}>
            {place > 0 && <ListDivider />}
            <ExtendedInfoListItem {...fact} />
          </Fragment>
        ))}
      </Section>
    </Fragment>
  ));
}
