/*
 * Draws the top of the Vastro page from the account it is given and keeps no state of its own. The
 * ring and the main figure both come from `availableLimit`, so they change together. The rules
 * decide the rest: `isInUse` whether the ring is disabled, `isOverpaid` whether the figure can be
 * tapped for an explanation.
 */
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SectionHeading, showSarvoBottomSheet } from 'sarvo_ui';
import { shareOf } from '../../../cards/accountFacts.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { FinProductHeader } from '../../../page/FinProductHeader.tsx';
import { formatMoney } from '../../../page/formatFact.ts';
import { ProductRing } from '../../../page/ProductRing.tsx';
import type { VastroOverviewDetailData } from '../VastroAccount.ts';
import { isInUse, isOverpaid } from './vastroRules.ts';

/**
 * The number stands beside the account because the screen takes it from its route, not from the
 * reply.
 */
interface VastroHeaderProps {
  readonly accountNumber: string;
  readonly account: VastroOverviewDetailData;
}

/** What is left of a credit line's limit. */
export function VastroHeader({ accountNumber, account }: VastroHeaderProps) {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroSelfService);
  const { availableLimit, totalLimit, outstandingAmount, currency } = account;
  // Runs on a tap, and is handed over for an overpaid account alone; otherwise `onInfoTap` is
  // undefined. Nothing waits for the sheet, hence `void`.
  const explain = () =>
    void showSarvoBottomSheet(navigator, () => (
      <SectionHeading title={l10n.vastroOverpayTitle} subtitle={l10n.vastroOverpaySubtitle} />
    ));
  return (
    <FinProductHeader
      picture={
        <ProductRing
          product="vastro"
          share={shareOf(availableLimit, totalLimit)}
          isDisabled={!isInUse(account)}
        />
      }
      figure={{
        label: l10n.availableShoppingLimit,
        value: formatMoney(availableLimit, currency),
        onInfoTap: isOverpaid(account) ? explain : undefined,
      }}
      facts={[
        { label: l10n.accountNumber, value: accountNumber },
        { label: l10n.outstandingBalance, value: formatMoney(outstandingAmount, currency) },
        { label: l10n.totalLimit, value: formatMoney(totalLimit, currency) },
      ]}
    />
  );
}
