/*
 * Draws the top of the account page: a ring for the share of the limit that is left, the available
 * amount as the main figure, and three facts beside it. The ring is disabled unless
 * situationOfAccount says 'inUse'. The alerts are chosen from that same situation, so a change to
 * how it is worked out moves both.
 */
import { useL10n } from 'sarvo_l10n';
import { shareOf } from '../../../cards/accountFacts.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { FinProductHeader } from '../../../page/FinProductHeader.tsx';
import { formatMoney } from '../../../page/formatFact.ts';
import { ProductRing } from '../../../page/ProductRing.tsx';
import type { CreditCardOverviewDetailData } from '../CreditCardAccount.ts';
import { situationOfAccount } from './cardAlerts.ts';

interface CardHeaderProps {
  readonly accountNumber: string;
  readonly account: CreditCardOverviewDetailData;
}

/** What is left of a card's limit. */
export function CardHeader({ accountNumber, account }: CardHeaderProps) {
  const l10n = useL10n(L10nTiroSelfService);
  // The ring and the printed figures use the same two limits, and one currency serves for every
  // amount here.
  const { availableLimit, totalLimit, outstandingBalance, currency } = account;
  return (
    <FinProductHeader
      picture={
        <ProductRing
          product="creditCard"
          share={shareOf(availableLimit, totalLimit)}
          isDisabled={situationOfAccount(account) !== 'inUse'}
        />
      }
      figure={{ label: l10n.availableBalance, value: formatMoney(availableLimit, currency) }}
      facts={[
        { label: l10n.accountNo, value: accountNumber },
        { label: l10n.outstandingBalance, value: formatMoney(outstandingBalance, currency) },
        { label: l10n.totalLimit, value: formatMoney(totalLimit, currency) },
      ]}
    />
  );
}
