/*
 * Puts the earlier look of a Pellor card on screen once ProductGate lets its children through.
 * Page reads the account with readPellorAccount, and the loaded value steers three places at once:
 * the app bar, the body and the repay card at the bottom. The actions come from usePellorActions
 * and are joined by the reminder, which needs the loaded account.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { LoadedView, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import type { ContractDetailRouteArgs, ContractsRouteArgs } from 'tiro_domain';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { ProductGate } from '../../../page/ProductScreen.tsx';
import { useProductContent } from '../../../page/useProductContent.ts';
import { usePellorActions } from '../usePellorActions.ts';
import { EarlierPellorView } from './EarlierPellorView.tsx';
import { RepayCard } from './PellorView.tsx';
import { readPellorAccount } from './pellorAccount.ts';
import { usePellorReminder } from './usePellorReminder.ts';

/** A Pellor card in the look that it had first, under a header that collapses. */
export const EarlierPellorScreen = ({ contract }: { readonly contract: ContractDetailRouteArgs }) => (
  <ProductGate product="emi" contract={contract}>
    <Page accountNumber={contract.contractNumber} />
  </ProductGate>
);

/**
 * A component of its own, so that its hooks run, and the account is read, only when ProductGate
 * renders it.
 */
function Page({ accountNumber }: ContractsRouteArgs) {
  const { di } = useSarvoCore();
  const { pellorCard, payNow } = useL10n(L10nTiroSelfService);
  const actions = usePellorActions(accountNumber);
  const remind = usePellorReminder();
  const content = useProductContent(() => readPellorAccount(di, accountNumber));
  // Stays empty while nothing is loaded; until then the plain app bar carries the title and no
  // repay card is shown. The reminder is bound inside LoadedView, where an account is sure to
  // exist.
  const { value } = content;
  return (
    <SarvoScaffold
      testID="__pellorDetailScreen__"
      // What is loaded has a header of its own.
      appBar={value ? undefined : <SarvoAppBar title={pellorCard} />}
      body={
        <LoadedView content={content} screenName="pellor_detail">
          {(shown) => (
            <EarlierPellorView content={shown} on={{ ...actions, onRemind: () => remind(shown.account) }} />
          )}
        </LoadedView>
      }
      bottomNavigationBar={value && <RepayCard content={value} onRepay={actions.onRepay} text={payNow} />}
      safeAreaSettings={{ left: true, top: false, right: true, bottom: true }}
    />
  );
}
