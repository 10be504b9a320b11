/*
 * Shows the contract history as one vertical list under an app bar. A feature flag picks the older
 * or the newer list component, and a hook says whether finished contracts are to be shown. No
 * contracts pass through here, just these choices.
 */
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { spacing, useColorTheme } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { InstallmentsOverview } from '../cards/first/InstallmentsOverview.tsx';
import { InstallmentsOverviewNew } from '../cards/second/InstallmentsOverviewNew.tsx';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { useHasHistory } from './useHasHistory.ts';

/** The contracts that are over. */
export function ContractHistoryScreen() {
  const { contractHistory } = useL10n(L10nTiroSelfService);
  const { backgroundGreyDark } = useColorTheme();
  const isNew = useFeatureFlag('us_77418_hide_old_loan_cards');
  const showFinished = useHasHistory();
  // Both lists take the same props. If the flag changes while the page is open, React mounts the
  // other list afresh and the state of the first is lost.
  const Cards = isNew ? InstallmentsOverviewNew : InstallmentsOverview;
  return (
    <SarvoScaffold
      backgroundColor={backgroundGreyDark}
      appBar={<SarvoAppBar title={contractHistory} />}
      body={
        <StickyFooterShadow
          content={
            <View style={{ paddingVertical: spacing.s }}>
              <Cards direction="vertical" showFinished={showFinished} />
            </View>
          }
        />
      }
    />
  );
}
