import { ScrollView } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { AdvancedRetryContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import type { LoanContractsRouteArgs } from 'tiro_domain';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { SelfServiceTrackingServiceToken } from '../../../tracking/SelfServiceTrackingService.ts';
import { LoanDetailEvent } from '../LoanDetailBloc.ts';
import { LoanFactList } from '../LoanFactList.tsx';
import { openLoan } from '../openLoan.ts';

/** Everything that a loan's contract says. */
export function LoanFactsScreen({ contract }: { readonly contract: LoanContractsRouteArgs }) {
  const { accountNumber, contractType = 'unknown' } = contract;
  const { di } = useSarvoCore();
  const { details } = useL10n(L10nTiroSelfService);
  const bloc = useOwnBloc(() => {
    const tracking = di.get(SelfServiceTrackingServiceToken);
    void tracking.trackRelCelDetailDocumentScreenView(accountNumber, contractType);
    return openLoan(di, accountNumber);
  });
  const { data, loading, error } = useBloc(bloc);
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={details} />}
      body={
        <AdvancedRetryContainer
          isLoading={loading}
          isLoaded={data !== undefined}
          isError={error}
          onRetry={() => bloc.add(LoanDetailEvent.loadLoanData())}
          screenName="cel_details_screen"
        >
          <ScrollView tabIndex={0}>{data && <LoanFactList loan={data} />}</ScrollView>
        </AdvancedRetryContainer>
      }
    />
  );
}
