/*
 * Lists the contract terms of one credit line as label and value pairs. AccountFacts gets two
 * functions: one loads the account by its number, the other turns what was loaded into rows. The
 * rows are built with optional access, so they can also be made while there is no account, with
 * the missing values left to the formatters.
 */
import { useSarvoCore } from 'sarvo_core';
import { localDecimal } from 'sarvo_shared_core';
import { AccountFacts } from '../../documents/AccountFacts.tsx';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { formatDay, formatMoney, noValue } from '../../page/formatFact.ts';
import { lumarRepository } from './lumarRepository.ts';

/** How a credit line stands, and what its contract says. */
export function LumarFacts({ accountNumber }: { readonly accountNumber: string }) {
  const { di } = useSarvoCore();
  const l10n = L10nTiroSelfService;
  return (
    <AccountFacts
      load={() => lumarRepository(di).getAccount(accountNumber)}
      factsOf={(account) => {
        // Takes the field by name so that amount and currency come from the same account. The
        // union admits just these five fields; the last bill is formatted on its own below.
        const money = (
          field: 'availableLimit' | 'outstandingAmount' | 'totalLimit' | 'holdBalance' | 'ownFunds',
        ) => formatMoney(account?.[field], account?.currency);
        // The contract number comes from the prop, so it is there even without an account. A
        // missing interest rate gives noValue with no percent sign after it.
        return [
          { label: l10n.availableLimit, value: money('availableLimit') },
          { label: l10n.outstandingAmount, value: money('outstandingAmount') },
          { label: l10n.lastMonthBill, value: formatMoney(account?.lastMonthBillValue, account?.currency) },
          { label: l10n.nextPaymentDueDate, value: formatDay(account?.nextDueDate) },
          { label: l10n.totalLimit, value: money('totalLimit') },
          { label: l10n.contractNumber, value: accountNumber },
          { label: l10n.holdBalance, value: money('holdBalance') },
          {
            label: l10n.interest,
            value: account?.interestRate ? `${localDecimal(account.interestRate.toFixed())}%` : noValue,
          },
          { label: l10n.startDate, value: formatDay(account?.startDate) },
          { label: l10n.ownFunds, value: money('ownFunds') },
        ];
      }}
      screenName="lumar_contractual_details"
    />
  );
}
