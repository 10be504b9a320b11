/*
 * Loads a loan by its contract number and lays its facts out in a grid. LoadedView takes the whole
 * result of useLoan and calls its child with the data once there is some.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { LoadedView } from 'sarvo_ui_components';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { LabelValueGridSection } from '../../../page/LabelValueGridSection.tsx';
import { loanFacts, notedFacts } from '../loanFacts.ts';
import { useLoan } from '../useLoan.ts';
import { useLoanNote } from '../useLoanNote.ts';

/** What a loan's contract says, two facts in a row. */
export function LoanFacts({ contractNumber }: { readonly contractNumber: string }) {
  const { details } = useL10n(L10nTiroSelfService);
  const loan = useLoan(contractNumber);
  // Given just to the facts named in notedFacts; the others get undefined for onInfoTap.
  const onNote = useLoanNote();
  return (
    <View style={loan.isError ? styles.failed : styles.waiting}>
      <LoadedView content={loan} screenName="loan_contract_details">
        {(data) => (
          <LabelValueGridSection
            title={details}
            items={loanFacts(data).map((fact) => ({
              ...fact,
              onInfoTap: notedFacts.includes(fact.id) ? onNote : undefined,
            }))}
          />
        )}
      </LoadedView>
    </View>
  );
}

/**
 * A minimum lets the loaded grid grow past 360, while a failed load gets a fixed height.
 */
const styles = StyleSheet.create({
  waiting: { minHeight: 360 },
  failed: { height: 412 },
});
