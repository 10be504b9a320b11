import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { AdvancedRetryContainer } from 'sarvo_ui_components';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { LabelValueGridSection } from '../../../page/LabelValueGridSection.tsx';
import { LoanDetailEvent } from '../LoanDetailBloc.ts';
import { loanFacts, notedFacts } from '../loanFacts.ts';
import { openLoan } from '../openLoan.ts';
import { useLoanNote } from '../useLoanNote.ts';

/** What a loan's contract says, two facts in a row. */
export function LoanFacts({ contractNumber }: { readonly contractNumber: string }) {
  const { di } = useSarvoCore();
  const { details } = useL10n(L10nTiroSelfService);
  const bloc = useOwnBloc(() => openLoan(di, contractNumber));
  const { data, loading, error } = useBloc(bloc);
  const onNote = useLoanNote();
  return (
    <View style={error ? styles.failed : styles.waiting}>
      <AdvancedRetryContainer
        isLoading={loading}
        isLoaded={data !== undefined}
        isError={error}
        onRetry={() => bloc.add(LoanDetailEvent.loadLoanData())}
        screenName="loan_contract_details"
      >
        {data && (
          <LabelValueGridSection
            title={details}
            items={loanFacts(data).map((fact) => ({
              ...fact,
              onInfoTap: notedFacts.includes(fact.id) ? onNote : undefined,
            }))}
          />
        )}
      </AdvancedRetryContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { minHeight: 360 },
  failed: { height: 412 },
});
