/*
 * Lists the limits and the next payment of a Pellor account as label and value pairs, which
 * AccountFacts loads and shows.
 */
import { useSarvoCore } from 'sarvo_core';
import { AccountFacts } from '../../documents/AccountFacts.tsx';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { formatDay, formatMoney } from '../../page/formatFact.ts';
import { emiRepository } from './emiRepository.ts';

/** How the account of a Pellor card stands. */
export function PellorFacts({ accountNumber }: { readonly accountNumber: string }) {
  const { di } = useSarvoCore();
  // The texts are read from the class directly and not through the useL10n hook. The rows below
  // reach into the account with optional chaining, so they can be built, labels included, even
  // when there is no account.
  const l10n = L10nTiroSelfService;
  return (
    <AccountFacts
      load={() => emiRepository(di).getAccount(accountNumber)}
      factsOf={(account) => [
        { label: l10n.availableLimit, value: formatMoney(account?.availableLimit, account?.currency) },
        { label: l10n.pellorDetailsLimitUsed, value: formatMoney(account?.limitUsed, account?.currency) },
        { label: l10n.nextInstalment, value: formatMoney(account?.nextInstallmentValue, account?.currency) },
        { label: l10n.nextPaymentDueDate, value: formatDay(account?.nextDueDate) },
        { label: l10n.totalLimit, value: formatMoney(account?.totalLimit, account?.currency) },
      ]}
      screenName="pellor_contracts"
    />
  );
}
