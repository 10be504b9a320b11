import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { Alert, ListDivider, PricedListItemRow } from 'sarvo_ui';
import { AdvancedRetryContainer, InfoBody, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import type { LoanDetail, LoanInstallmentDetail } from 'tiro_domain';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatMoney } from '../../../page/formatFact.ts';
import { statusLooks } from '../../../page/statusLooks.ts';
import { giftPaymentFlag, loanNoteOf } from '../giftNotes.ts';
import { LoanDetailEvent } from '../LoanDetailBloc.ts';
import { openLoan } from '../openLoan.ts';
import { InstallmentPicture } from './InstallmentPicture.tsx';
import { installmentCaption, installmentTitle } from './installmentTexts.ts';

/** All instalments of a loan, the last one first. */
export function InstallmentsScreen({ contractNumber }: { readonly contractNumber: string }) {
  const { di, navigator } = useSarvoCore();
  const { installments } = useL10n(L10nTiroSelfService);
  const bloc = useOwnBloc(() => openLoan(di, contractNumber));
  const { data, loading, error } = useBloc(bloc);
  const open = (installment: LoanInstallmentDetail) =>
    navigator.pushTyped(SelfServiceScreens.CelInstallmentsDetailScreen, {
      arguments: { installment, currency: data?.currency },
    });
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={installments} />}
      body={
        <AdvancedRetryContainer
          isLoading={loading}
          isLoaded={data !== undefined}
          isError={error}
          onRetry={() => bloc.add(LoanDetailEvent.loadLoanData())}
          screenName="cel_installments_screen"
        >
          {data && <Installments loan={data} onTap={open} />}
        </AdvancedRetryContainer>
      }
    />
  );
}

interface InstallmentsProps {
  readonly loan: LoanDetail;
  readonly onTap: (installment: LoanInstallmentDetail) => void;
}

function Installments({ loan, onTap }: InstallmentsProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const note = loanNoteOf(loan, useFeatureFlag(giftPaymentFlag));
  const { installments = [], currency } = loan;
  if (installments.length === 0) {
    return <InfoBody image="star3" title={l10n.nothingToSeeHereYet} subtitle={l10n.noGeneratedStatemens} />;
  }
  return (
    <ScrollView tabIndex={0}>
      {note && <Alert {...note} hasPadding allCornersRounded />}
      {installments.map((installment, index) => {
        const { status, value } = installment;
        const look = hasChip(status) ? statusLooks[status] : undefined;
        return (
          <Fragment key={String(index)}>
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
          </Fragment>
        );
      })}
    </ScrollView>
  );
}

/** The others say by their picture and caption how they stand. */
const hasChip = (status: LoanInstallmentDetail['status']) =>
  status === 'overdue' || status === 'upcoming' || status === 'waived' || status === 'freeInstallment';
