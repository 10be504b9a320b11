/*
 * Shows the main facts of an account's contract by giving AccountFacts a way to load the account
 * and a way to turn it into labelled values.
 */
import { useSarvoCore } from 'sarvo_core';
import { toFullName } from 'sarvo_shared_core';
import { AccountFacts } from '../../../documents/AccountFacts.tsx';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { contractStatusText } from '../../../page/contractStatusText.ts';
import { formatDay } from '../../../page/formatFact.ts';
import { bnplRepository } from '../bnplRepository.ts';

/** What the contract of a buy-now-pay-later account says. */
export function BnplFacts({ accountNumber }: { readonly accountNumber: string }) {
  const { di } = useSarvoCore();
  const l10n = L10nTiroSelfService;
  // factsOf has to cope with an account that is undefined. The number comes from the props and is
  // there regardless, while the name, the signing date and the status depend on the loaded
  // account.
  return (
    <AccountFacts
      load={() => bnplRepository(di).getAccount(accountNumber)}
      factsOf={(account) => [
        { label: l10n.accountNo, value: accountNumber },
        { label: l10n.customerNameLabel, value: account && toFullName(account) },
        { label: l10n.contractSignedDate, value: formatDay(account?.startDate) },
        { label: l10n.contractStatus, value: account && contractStatusText(account.contractStatus) },
      ]}
      screenName="bnpl_contracts"
    />
  );
}
