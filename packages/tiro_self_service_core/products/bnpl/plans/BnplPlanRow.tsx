/*
 * Draws one instalment plan as a list row with its name, day, amount and paid count. A
 * cancellation date overrides the rest: it replaces the signing day and removes both the count and
 * the chip. A tap pushes the purchase's page, which gets the account number and the plan's id and
 * no loaded data.
 */
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { chipThemes, ListItem, SimpleChip } from 'sarvo_ui';
import type { SelfServiceText } from '../../../cards/CardLook.ts';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatDay, formatMoney } from '../../../page/formatFact.ts';
import type { BnplInstallmentPlan } from '../BnplAccount.ts';
import type { BnplInstallmentPlanStatus } from '../BnplPlan.ts';

interface BnplPlanRowProps {
  readonly accountNumber: string;
  readonly plan: BnplInstallmentPlan;
}

/**
 * A status without an entry here gives undefined, and the row then has no chip.
 */
const chips: Partial<Record<BnplInstallmentPlanStatus, SelfServiceText>> = {
  fullEarlyRepaid: 'bnplEarlyRepaid',
  pendingEarlyRepaid: 'bnplPendingEarlyRepayment',
};

/** Opens the page of the purchase that the plan pays for. */
export function BnplPlanRow({ accountNumber, plan }: BnplPlanRowProps) {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroSelfService);
  // A plan without an id is still listed, but cannot be tapped, as there would be nothing to open.
  const { id, name = '', amount, signedAt, cancelledAt, status } = plan;
  // A missing paid count reads as 0, so with a total of 6 the row says 0 of 6; a missing total
  // drops the count altogether.
  const { paidInstallmentsCount: paid = 0, totalInstallmentsCount: total } = plan;
  const open = (installmentPlanId: string) =>
    void navigator.pushTyped(SelfServiceScreens.BnplTransactionsDetailScreen, {
      arguments: { accountNumber, installmentPlanId },
    });
  const chip = status && !cancelledAt ? chips[status] : undefined;
  return (
    <ListItem
      label={name}
      subLabel={
        cancelledAt
          ? `${l10n.bnplCancelledAt} ${formatDay(cancelledAt)}`
          : `${l10n.bnplSignedAt} ${formatDay(signedAt)}`
      }
      value={amount && formatMoney(amount)}
      subValue={total === undefined || cancelledAt ? undefined : l10n.ofPaid(paid, total)}
      chip={chip && <SimpleChip theme={chipThemes.blue} label={l10n[chip]} />}
      chipAlignment="left"
      onTap={id ? () => open(id) : undefined}
    />
  );
}
