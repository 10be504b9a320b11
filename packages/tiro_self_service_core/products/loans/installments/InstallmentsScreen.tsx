/*
 * Loads one loan through `loanRepository` and lists its instalments, below a note where the loan
 * has one. `ProductPage` runs the load and hands the loan to `Installments`, which makes a row of
 * each entry. The rows keep the order they arrive in, and the repository sorts by date, newest
 * first. A tap passes the whole instalment on to the detail screen, so that it is not looked up
 * again here.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { Alert, GrowingList, ListDivider, PricedListItemRow } from 'sarvo_ui';
import { InfoBody } from 'sarvo_ui_components';
import type { CelOverviewRouteArgs } from '../../../domain/screens.ts';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatMoney } from '../../../page/formatFact.ts';
import { ProductPage } from '../../../page/ProductPage.tsx';
import { statusLooks } from '../../../page/statusLooks.ts';
import { giftPaymentFlag, loanNoteOf } from '../giftNotes.ts';
import type { LoanDetail, LoanInstallmentDetail } from '../LoanDetail.ts';
import { loanRepository } from '../loanRepository.ts';
import { InstallmentPicture } from './InstallmentPicture.tsx';
import { installmentCaption, installmentTitle } from './installmentTexts.ts';

/** All instalments of a loan, the last one first. */
export function InstallmentsScreen({ contractNumber }: CelOverviewRouteArgs) {
  const { di, navigator } = useSarvoCore();
  const { installments } = useL10n(L10nTiroSelfService);
  // The currency is taken from the loan, not from the instalment, so it has to travel along as a
  // second argument.
  const open = (installment: LoanInstallmentDetail, currency: string | undefined) =>
    void navigator.pushTyped(SelfServiceScreens.CelInstallmentsDetailScreen, {
      arguments: { installment, currency },
    });
  return (
    <ProductPage
      title={installments}
      load={() => loanRepository(di).getLoanDetail(contractNumber)}
      screenName="cel_installments_screen"
      testID="__cellInstallmentsScreen__"
    >
      {(loan) => <Installments loan={loan} onTap={(installment) => open(installment, loan.currency)} />}
    </ProductPage>
  );
}

interface InstallmentsProps {
  readonly loan: LoanDetail;
  readonly onTap: (installment: LoanInstallmentDetail) => void;
}

function Installments({ loan, onTap }: InstallmentsProps) {
  const l10n = useL10n(L10nTiroSelfService);
  // The flag is read by a hook, so this stays above the early return for an empty list: React
  // needs the same hooks in the same order on every render.
  const note = loanNoteOf(loan, useFeatureFlag(giftPaymentFlag));
  const { installments = [], currency } = loan;
  // A loan without the field and one with an empty list both end here, and then the note is not
  // shown either.
  if (installments.length === 0) {
    return <InfoBody image="star3" title={l10n.nothingToSeeHereYet} subtitle={l10n.noGeneratedStatemens} />;
  }
  return (
    <>
      {note && <Alert {...note} hasPadding allCornersRounded />}
      <GrowingList
        items={installments}
        keyOf={(_, index) => String(index)}
        renderItem={(installment, index) => {
          const { status, value } = installment;
          // A paid instalment has no chip: `look` stays undefined, and with it both chip props
          // below. An overdue one takes its text key and theme from `statusLooks`.
          const look = hasChip(status) ? statusLooks[status] : undefined;
          return (
            <>
              {index > 0 && <ListDivider />}
              <PricedListItemRow
                title={installmentTitle(installment)}
                caption={installmentCaption(installment)}
                image={<InstallmentPicture status={status} />}
                value={formatMoney(value, currency)}
                chipText={look && l10n[look.text]}
                chipTheme={look?.theme}
                strikeThrough={status === 'waived'}
                onTap={() => onTap(installment)}
              />
            </>
          );
        }}
      />
    </>
  );
}

/** The others say by their picture and caption how they stand. */
const hasChip = (status: LoanInstallmentDetail['status']) =>
  status === 'overdue' || status === 'upcoming' || status === 'waived' || status === 'freeInstallment';
