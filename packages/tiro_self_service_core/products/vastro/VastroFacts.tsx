/*
 * Hands the shared `AccountFacts` a loader for the account and a function that turns the account
 * into labelled rows. The rows can also be asked for without an account: the number comes from the
 * props and is there regardless, while the date and the limit are read with `?.` and may reach the
 * formatters as undefined.
 */
import { useSarvoCore } from 'sarvo_core';
import { AccountFacts } from '../../documents/AccountFacts.tsx';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { formatDay, formatMoney } from '../../page/formatFact.ts';
import { vastroRepository } from './vastroRepository.ts';

/** What the contract of a credit line says. */
export function VastroFacts({ accountNumber }: { readonly accountNumber: string }) {
  const { di } = useSarvoCore();
  const l10n = L10nTiroSelfService;
  return (
    <AccountFacts
      load={() => vastroRepository(di).getAccount(accountNumber)}
      factsOf={(account) => [
        { label: l10n.accountNumber, value: accountNumber },
        { label: l10n.contractSignedDate, value: formatDay(account?.startDate) },
        { label: l10n.approvedLimit, value: formatMoney(account?.totalLimit, account?.currency) },
      ]}
      screenName="vastro_contracts"
    />
  );
}
