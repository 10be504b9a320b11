/*
 * Connects the Pellor account to the shared ProductScreen, which loads it and hands the content to
 * both the view and the repay card below. Data comes from readPellorAccount, and the handlers from
 * usePellorActions.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import type { ContractDetailRouteArgs } from 'tiro_domain';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { ProductScreen } from '../../../page/ProductScreen.tsx';
import { usePellorActions } from '../usePellorActions.ts';
import { PellorView, RepayCard } from './PellorView.tsx';
import { readPellorAccount } from './pellorAccount.ts';
import { usePellorReminder } from './usePellorReminder.ts';

/** A Pellor card: what is left to spend, what is due next, and what was bought last. */
export function PellorScreen({ contract }: { readonly contract: ContractDetailRouteArgs }) {
  const accountNumber = contract.contractNumber;
  const { di } = useSarvoCore();
  const { pellorCard } = useL10n(L10nTiroSelfService);
  const actions = usePellorActions(accountNumber);
  // Called with an account only when the customer asks for it. It is therefore bound in the render
  // function below, where the loaded content is at hand, and added to the other actions as
  // onRemind.
  const remind = usePellorReminder();
  return (
    <ProductScreen
      product="emi"
      contract={contract}
      title={pellorCard}
      load={() => readPellorAccount(di, accountNumber)}
      screenName="pellor_detail"
      testID="__pellorDetailScreen__"
      footer={(content) => <RepayCard content={content} onRepay={actions.onRepay} />}
    >
      {(content) => (
        <PellorView {...{ content }} on={{ ...actions, onRemind: () => remind(content.account) }} />
      )}
    </ProductScreen>
  );
}
