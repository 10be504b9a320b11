/*
 * Lays out a loan's overview from one loan value and a set of callbacks. Without a loan it draws
 * placeholders; with one, the contract status and the checks of `loanSituation.ts` decide which
 * parts appear. It loads nothing itself, and the presses it wires up leave through the callbacks,
 * with the loan handed back where the callback needs it.
 */
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { HeadingButton, SectionDivider, SectionHeading } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { beltItem } from '../../../page/beltItem.ts';
import { EndedHeading } from '../../../page/EndedHeading.tsx';
import { ProductBelt } from '../../../page/ProductBelt.tsx';
import type { LoanDetail } from '../LoanDetail.ts';
import { LoanFactList } from '../LoanFactList.tsx';
import { hasNextPayment, showReminderAction } from '../loanSituation.ts';
import { LoanHelp } from './LoanHelp.tsx';
import { NextPayment } from './NextPayment.tsx';
import { ActionsSkeleton, HelpSkeleton, SectionSkeleton } from './skeletons.tsx';

interface LoanOverviewViewProps {
  /** Nothing while it loads. */
  readonly loan: LoanDetail | undefined;
  readonly onRepay: (loan: LoanDetail) => void;
  readonly onInstallments: () => void;
  readonly onRemind: (loan: LoanDetail) => void;
  readonly onDocuments: () => void;
  readonly onDetails: () => void;
}

export function LoanOverviewView({ loan, ...on }: LoanOverviewViewProps) {
  const l10n = useL10n(L10nTiroSelfService);
  // Past this return the loan is known, so `onRepay` and `onRemind` can be handed it without
  // another check. The placeholders follow the order of the sections below.
  if (loan === undefined) {
    return (
      <View>
        <SectionSkeleton rows={2} />
        <SectionDivider />
        <ActionsSkeleton />
        <SectionDivider />
        <SectionSkeleton rows={4} />
        <SectionDivider />
        <HelpSkeleton />
      </View>
    );
  }
  const { contractStatus } = loan;
  // Both statuses show the ended heading, and `isSold` tells it which of the two it is.
  const isEnded = contractStatus === 'sold' || contractStatus === 'finished';
  // The reminder is spread from a list of one or none, so the belt gets three items or two and
  // never an empty place.
  const actions = [
    beltItem('installment_plan_outline', l10n.installments, on.onInstallments),
    ...(showReminderAction(loan)
      ? [beltItem('calendar_outline', l10n.paymentReminder, () => on.onRemind(loan))]
      : []),
    beltItem('documents_outline', l10n.documents, on.onDocuments),
  ];
  return (
    <View>
      {isEnded && <EndedHeading isSold={contractStatus === 'sold'} />}
      {hasNextPayment(loan) && <NextPayment loan={loan} onRepay={() => on.onRepay(loan)} />}
      <SectionDivider />
      <ProductBelt items={actions} />
      <SectionDivider />
      <SectionHeading
        title={l10n.details}
        button={<HeadingButton text={l10n.viewAll} onPressed={on.onDetails} />}
      />
      <LoanFactList loan={loan} isShort />
      <SectionDivider />
      <LoanHelp />
    </View>
  );
}
