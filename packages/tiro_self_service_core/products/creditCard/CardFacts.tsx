/*
 * Shows the contract facts of a credit card as labelled values. AccountFacts runs the load and
 * asks factsOf for the rows, passing the account or undefined. The account number comes from the
 * props, so it can be shown even without an account.
 */
import { useSarvoCore } from 'sarvo_core';
import { toFullName } from 'sarvo_shared_core';
import { AccountFacts } from '../../documents/AccountFacts.tsx';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { contractStatusText } from '../../page/contractStatusText.ts';
import { formatDay, formatMoney } from '../../page/formatFact.ts';
import type { CreditCardOverviewDetailData } from './CreditCardAccount.ts';
import { creditCardRepository } from './creditCardRepository.ts';

/** What the contract of a credit card says. */
export function CardFacts({ accountNumber }: { readonly accountNumber: string }) {
  const { di } = useSarvoCore();
  return (
    <AccountFacts
      load={() => creditCardRepository(di).getAccount(accountNumber)}
      factsOf={(account) => factsOf(accountNumber, account)}
      screenName="credit_card_contracts"
    />
  );
}

/**
 * Reads its texts from L10nTiroSelfService directly and not through the hook, so it can be called
 * outside a component's render.
 */
function factsOf(accountNumber: string, account: CreditCardOverviewDetailData | undefined) {
  const l10n = L10nTiroSelfService;
  // The same five rows come back with or without an account. The guards on name and status are
  // there because those expressions need an actual account, while the formatters are handed
  // undefined.
  return [
    { label: l10n.accountNo, value: accountNumber },
    { label: l10n.customerNameLabel, value: account && toFullName(account) },
    { label: l10n.contractSignedDate, value: formatDay(account?.startDate) },
    { label: l10n.approvedLimit, value: formatMoney(account?.totalLimit, account?.currency) },
    { label: l10n.contractStatus, value: account && contractStatusText(account.contractStatus) },
  ];
}
