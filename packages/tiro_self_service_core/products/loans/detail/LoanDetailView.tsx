/*
 * Lays out a loaded loan from top to bottom: heading, next instalment, actions and schedule. It
 * decides which of these apply to the loan's state and leaves what a tap does to the callbacks in
 * its props. GiftNote, above the schedule, also remembers whether the customer has closed it.
 */
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { ActionBelt, Alert, ListDivider, MainHeading, SectionDivider } from 'sarvo_ui';
import { noteOf } from '../../../introduction/readNotes.ts';
import { useNote } from '../../../introduction/useNote.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { beltItem } from '../../../page/beltItem.ts';
import { EndedHeading } from '../../../page/EndedHeading.tsx';
import type { LoanProduct } from '../../FinancialCardState.ts';
import { giftNoteOf, giftPaymentFlag } from '../giftNotes.ts';
import type { LoanDetail, LoanInstallmentDetail } from '../LoanDetail.ts';
import { nextInstallmentOf, showReminderAction } from '../loanSituation.ts';
import { useGiftPaymentOverlay } from '../useGiftPaymentOverlay.tsx';
import { useLoanNote } from '../useLoanNote.ts';
import { InstallmentSchedule } from './InstallmentSchedule.tsx';
import { LoanHeader } from './LoanHeader.tsx';

interface LoanDetailViewProps {
  readonly product: LoanProduct;
  readonly contractNumber: string;
  readonly loan: LoanDetail;
  readonly onRemind: () => void;
  readonly onDocuments: () => void;
  /**
   * Receives the instalment found by nextInstallmentOf, not one tapped in the schedule.
   */
  readonly onNext: (installment: LoanInstallmentDetail) => void;
  /** The customer opened or closed an instalment. */
  readonly onToggle: (isExpanded: boolean) => void;
}

export function LoanDetailView(props: LoanDetailViewProps) {
  const { product, contractNumber, loan, onRemind, onDocuments, onNext, onToggle } = props;
  const l10n = useL10n(L10nTiroSelfService);
  const onNote = useLoanNote();
  // Called for ended loans too, since a hook must run on each render and cannot move into a branch
  // below.
  useGiftPaymentOverlay(contractNumber, loan);
  // A missing count becomes 0, which hides the schedule, its heading and the gift note together,
  // even if the loan lists instalments.
  const { contractStatus, totalInstallmentsCount = 0 } = loan;
  // A loan that is 'paidOff' does not count as ended here: it still gets LoanHeader, which leaves
  // out its progress.
  const isEnded = contractStatus === 'finished' || contractStatus === 'sold';
  // An ended loan offers no next instalment, even if unpaid ones remain in its list, as they may
  // when it was sold.
  const next = isEnded ? undefined : nextInstallmentOf(loan);
  // Documents are offered in any state, so this belt is never empty; the reminder comes first when
  // it applies.
  const actions = [
    ...(showReminderAction(loan) ? [beltItem('calendar_outline', l10n.paymentReminder, onRemind)] : []),
    beltItem('documents_outline', l10n.detailsAndDocuments, onDocuments),
  ];
  return (
    <View>
      {isEnded ? (
        <EndedHeading contractNumber={contractNumber} isSold={contractStatus === 'sold'} />
      ) : (
        <LoanHeader {...{ product, loan, onNote }} />
      )}
      {next && (
        <>
          <ListDivider />
          <ActionBelt
            items={[
              beltItem(
                'receipt_outline',
                next.status === 'overdue' ? l10n.overdueInstallment : l10n.nextInstalment,
                () => onNext(next),
                '__nextInstallment__',
              ),
            ]}
            minItemWidth={80}
          />
        </>
      )}
      <ListDivider />
      <ActionBelt items={actions} minItemWidth={80} />
      <SectionDivider />
      {totalInstallmentsCount > 0 && (
        <>
          <MainHeading
            title={l10n.installmentSchedule}
            subtitle={l10n.ofInstalments(totalInstallmentsCount)}
          />
          <GiftNote {...{ contractNumber, loan }} />
          <InstallmentSchedule loan={loan} onToggle={onToggle} />
        </>
      )}
    </View>
  );
}

/** That the free instalments are lost is said until the customer closes it. */
function GiftNote({ contractNumber, loan }: Pick<LoanDetailViewProps, 'contractNumber' | 'loan'>) {
  const isOn = useFeatureFlag(giftPaymentFlag);
  // Named with the contract number, so that closing it concerns this loan and not the customer's
  // others.
  const lost = useNote(noteOf('loanGiftPaymentBrokenBanner', contractNumber));
  const isBroken = loan.giftPaymentBanner === 'conditionsBroken';
  // Being closed matters for 'conditionsBroken' alone. Once closed, that banner gives false and
  // nothing is drawn, while a waiting or fulfilled one ignores lost and stays.
  const note = isOn && (!isBroken || lost.isOpen) && giftNoteOf(loan);
  if (!note) return null;
  // Without onClose the other notes cannot be dismissed from here.
  return <Alert {...note} onClose={isBroken ? lost.close : undefined} hasPadding allCornersRounded />;
}
