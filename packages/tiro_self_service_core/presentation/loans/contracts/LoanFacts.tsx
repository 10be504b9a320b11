/*
 * Loads one loan and lays out the facts of its contract in a grid. The component owns the bloc
 * from `openLoan` and draws its state through a retry container, whose retry sends `loadLoanData`
 * to the same bloc. `loanFacts` turns the loaded data into labelled values, and `notedFacts`
 * decides which of them may offer an explanation.
 */
import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { LabelValue, SectionHeading, spacing } from 'sarvo_ui';
import { AdvancedRetryContainer } from 'sarvo_ui_components';
import { LoanDetailEvent } from '../../../application/loans/LoanDetailBloc.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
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
  // The minimum height keeps room while the loan loads and also stays once it is shown, when the
  // grid may grow beyond it. A failure gets a fixed height instead.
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
          <>
            <SectionHeading title={details} />
            <View style={styles.grid}>
              {loanFacts(data).map(({ id, label, value }) => (
                <View key={id} style={styles.cell}>
                  <LabelValue
                    label={label}
                    value={value}
                    onInfoTap={notedFacts.includes(id) ? onNote : undefined}
                  />
                </View>
              ))}
            </View>
          </>
        )}
      </AdvancedRetryContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { minHeight: 360 },
  failed: { height: 412 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: spacing.xs, paddingBottom: spacing.s },
  cell: { width: '50%' },
});
