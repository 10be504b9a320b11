import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { ActionBelt, Alert, ListDivider, MainHeading, SectionDivider, SectionTitle } from 'sarvo_ui';
import type { LoanDetail } from 'tiro_domain';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { beltItem } from '../../../page/beltItem.tsx';
import type { LoanProduct } from '../../FinancialCardState.ts';
import { giftNoteOf, giftPaymentFlag } from '../giftNotes.ts';
import { LoanEndedHeading } from '../LoanEndedHeading.tsx';
import { showReminderAction } from '../loanSituation.ts';
import { InstallmentSchedule } from './InstallmentSchedule.tsx';
import { LoanHeader } from './LoanHeader.tsx';

interface LoanDetailViewProps {
  readonly product: LoanProduct;
  readonly contractNumber: string;
  readonly loan: LoanDetail;
  readonly isBrokenNoteClosed: boolean;
  readonly onCloseBrokenNote: () => void;
  readonly onNote: (() => void) | undefined;
  readonly onRemind: () => void;
  readonly onDocuments: () => void;
  /** The customer opened or closed an instalment. */
  readonly onToggle: (isExpanded: boolean) => void;
}

export function LoanDetailView(props: LoanDetailViewProps) {
  const { product, contractNumber, loan, onNote, onRemind, onDocuments, onToggle } = props;
  const l10n = useL10n(L10nTiroSelfService);
  const { contractStatus, totalInstallmentsCount = 0 } = loan;
  const isEnded = contractStatus === 'finished' || contractStatus === 'sold';
  const actions = [
    ...(showReminderAction(loan) ? [beltItem('notifications_outline', l10n.paymentReminder, onRemind)] : []),
    beltItem('documents_outline', l10n.detailsAndDocuments, onDocuments),
  ];
  return (
    <View>
      {isEnded ? (
        <>
          <SectionTitle title={`${l10n.accountNo} ${contractNumber}`.toUpperCase()} textAlign="center" />
          <ListDivider />
          <LoanEndedHeading isSold={contractStatus === 'sold'} />
        </>
      ) : (
        <LoanHeader {...{ product, loan, onNote }} />
      )}
      <ListDivider />
      <ActionBelt items={actions} />
      <SectionDivider />
      {totalInstallmentsCount > 0 && (
        <>
          <MainHeading
            title={l10n.installmentSchedule}
            subtitle={l10n.ofInstalments(totalInstallmentsCount)}
          />
          <GiftNote {...props} />
          <InstallmentSchedule loan={loan} onToggle={onToggle} />
        </>
      )}
    </View>
  );
}

function GiftNote({ loan, isBrokenNoteClosed, onCloseBrokenNote }: LoanDetailViewProps) {
  const isOn = useFeatureFlag(giftPaymentFlag);
  const isBroken = loan.giftPaymentBanner === 'conditionsBroken';
  const note = isOn && !(isBroken && isBrokenNoteClosed) && giftNoteOf(loan);
  if (!note) return null;
  return <Alert {...note} onClose={isBroken ? onCloseBrokenNote : undefined} hasPadding allCornersRounded />;
}
