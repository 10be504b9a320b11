/*
 * Collects a bank account and closes with it once the entries add up to a whole one. The bloc owns
 * the entries: the view reports typing to it, the two finder screens hand it a bank or a branch,
 * and each new state flows back into the view. Screen views are tracked with the mandate's data,
 * single events without it.
 */
import { useBloc } from 'sarvo_bloc';
import { useEntry, useOnOpened, useOnTurnedBack, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useIsChanged, useUnsaved } from 'sarvo_ui';
import { useTracking } from 'tiro_tracking';
import { AccountForm, accountOf } from '../../application/mandate/AccountForm.ts';
import { FinderScreens } from '../../domain/finder/screens.ts';
import type { AccountFormArguments } from '../../domain/screens.ts';
import { bankIfscRepository } from '../../infrastructure/finder/bankIfscRepository.ts';
import { mandateEvents, ofMandate } from '../../infrastructure/mandate/mandateEvents.ts';
import { AccountFormView } from './AccountFormView.tsx';

/** The customer enters the account to be debited. Closes with it. */
export function AddUpdateBankDetailsScreen({ mandate, account, needs, authMode }: AccountFormArguments) {
  const { di, navigator } = useSarvoCore();
  const { close } = useEntry();
  const { trackScreen } = useTracking(mandateEvents, ofMandate(mandate));
  const { track } = useTracking(mandateEvents);
  const form = useOwnBloc(() => new AccountForm(bankIfscRepository(di), account));
  const state = useBloc(form);
  // Yields nothing until the state makes a complete account. The same value serves as the switch
  // for onDone below, so the form can't be closed with a half-filled account.
  const entered = accountOf(state);
  const { bank, holderName, accountNumber, repeatedNumber, ifsc } = state;
  useUnsaved(useIsChanged([bank, holderName, accountNumber, repeatedNumber, ifsc]));
  useOnOpened(() => trackScreen('bank_account_details'));
  useOnTurnedBack(() => track('screenLeft', { button: 'cross', screen: 'bank_account_details' }));

  const chooseBank = async () => {
    track('bankSearched');
    // The search is told to look for eMandate banks when an Aadhaar bank is needed or EMANDATE was
    // already chosen. Coming back without a bank leaves the form as it was.
    const bank = await navigator.pushTyped(FinderScreens.BankIfscSearchResultScreen, {
      arguments: { eMandate: needs === 'aadhaarBank' || authMode === 'EMANDATE' },
    });
    if (bank) form.chooseBank(bank);
  };
  const findBranch = async () => {
    // The branch search needs the code and name of a bank, so without one there is nothing to
    // open.
    if (!state.bank) return;
    track('ifscSearched');
    const { code: bankCode, name: bankName } = state.bank;
    const branch = await navigator.pushTyped(FinderScreens.SearchIFSCCodeScreen, {
      arguments: { bankCode, bankName },
    });
    if (branch) form.chooseBranch(branch);
  };
  return (
    <AccountFormView
      state={state}
      isNew={!account}
      needs={needs}
      onBankTapped={() => void chooseBank()}
      onEntered={(entries) => form.enter(entries)}
      onIfscEntered={(ifsc) => {
        // A full IFSC has 11 characters, as in TARB0000002, so typing one sends a single event at
        // its end. The form gets each entry, whole or not.
        if (ifsc.length === 11) track('ifscEntered');
        if (ifsc === '') track('ifscDeleted');
        void form.enterIfsc(ifsc);
      }}
      onFindBranch={state.bank && (() => void findBranch())}
      onDone={entered && (() => close(entered))}
    />
  );
}
