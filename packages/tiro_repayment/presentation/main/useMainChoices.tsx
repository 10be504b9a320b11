/*
 * Turns taps and typing on the repayment screen into tracked events and bloc events. Where a
 * choice needs a sheet or a dialog, the handler awaits its result and sends the bloc an event only
 * once there is something to apply. Nothing chosen is kept here: handlers read the bloc's state
 * when they run, so they see the current choice and not that of an earlier render. The focus node
 * is shared with the amount field, which loses focus before a sheet or dialog opens.
 */
import type { Decimal } from 'decimal.js';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { type FocusNode, showSarvoBottomSheet } from 'sarvo_ui';
import type { RepaymentContract } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { type RepaymentMainBloc, RepaymentMainEvent } from '../../application/main/RepaymentMainBloc.ts';
import {
  amountRulesOf,
  canBeChosen,
  type RepaymentAmountOptionType,
} from '../../domain/amounts/amountRules.ts';
import { contractNumberOf } from '../../domain/contracts/contractNumberOf.ts';
import { RepaymentScreens } from '../../domain/screens.ts';
import { repaymentEvents } from '../../infrastructure/repaymentEvents.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { type VoucherChange, VoucherSheet } from '../vouchers/VoucherSheet.tsx';
import { tooSmallText } from '../widgets/amountTexts.ts';
import { ContractSheet } from './ContractSheet.tsx';
import { type ChosenMethod, MethodSheet } from './MethodSheet.tsx';
import { showMainDialog } from './mainDialogs.ts';

/**
 * The custom amount is missing because its event depends on the kind of contract and is put
 * together in selectOption.
 */
const optionEvents = {
  celDueAmount: 'repaymentOwnMainClickCelDueAmount',
  relMinimumDueAmount: 'repaymentOwnMainClickRelMinimumDueAmount',
  relTotalDueAmount: 'repaymentOwnMainClickRelTotalDueAmount',
} as const;

/** What the customer can choose on the single screen, and in the sheets that it opens. */
export function useMainChoices(bloc: RepaymentMainBloc, focusNode: FocusNode) {
  const { navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroRepayment);
  const canPromise = useFeatureFlag('us_51927_repayment_promise_to_pay_entry_point_main_screen');
  const { track } = useTracking(repaymentEvents);
  // Gives the part of an event name that differs by contract: 'cel' becomes Cel, anything else
  // Rel.
  const kindOf = ({ contractType }: RepaymentContract) => (contractType === 'cel' ? 'Cel' : 'Rel');

  const chooseContract = async (isPayableOnly: boolean) => {
    // Takes the focus from the amount field before the sheet comes up.
    focusNode.unfocus();
    const chosen = await showSarvoBottomSheet<RepaymentContract>(navigator, () => (
      <ContractSheet bloc={bloc} isPayableOnly={isPayableOnly} />
    ));
    // Closing the sheet without a choice leaves the contract as it is and tracks nothing.
    if (!chosen) return;
    track(`repaymentOwnMainClickMyLoan${kindOf(chosen)}`);
    bloc.add(RepaymentMainEvent.updateContract(chosen));
  };

  const selectOption = async (contract: RepaymentContract, option: RepaymentAmountOptionType) => {
    // The const assertion keeps the literal type, here one of two names, which track can check
    // against the known events.
    const custom = `repaymentOwnMainClick${kindOf(contract)}CustomAmount` as const;
    track(option === 'customAmount' ? custom : optionEvents[option]);
    const rules = amountRulesOf(contract);
    // An option that the rules allow goes straight to the bloc; the rest of the method deals with
    // a refused one.
    if (canBeChosen(rules, option)) {
      bloc.add(RepaymentMainEvent.selectAmountOption(option));
      return;
    }
    focusNode.unfocus();
    const dialog = contract.contractType === 'cel' ? 'tooSmallForLoan' : 'tooSmallForAccount';
    // The dialog has no title of its own, so the text made from the contract's rules is passed
    // along.
    const isRead = await showMainDialog(navigator, track, dialog, tooSmallText(l10n, rules));
    // The field keeps what the customer has typed; so must the amount.
    if (bloc.state.selectedAmountOption !== rules.preselected) {
      // A refused option falls back to the preselected one. The state is read after the dialog has
      // closed, and if the preselected option is still selected no event is sent.
      bloc.add(RepaymentMainEvent.selectAmountOption(rules.preselected));
    }
    // The field is focused only if the customer has answered and the fallback is the one that is
    // typed in. If the dialog was taken away, the focus stays off.
    if (isRead && rules.preselected === 'customAmount') focusNode.requestFocus();
  };

  const changeMethod = async () => {
    track('repaymentOwnMainClickPaymentMethodChange');
    // The tap is tracked even when there are no methods to offer, but then no sheet opens.
    if (bloc.paymentMethods.length === 0) return;
    focusNode.unfocus();
    const { selectedPaymentMethod: method, selectedBank: bank } = bloc.state;
    const chosen = await showSarvoBottomSheet<ChosenMethod>(navigator, () => (
      <MethodSheet offered={bloc.paymentMethods} method={method} bank={bank} />
    ));
    // Method and bank travel together in one event, so the bank of an earlier method is not left
    // beside a new one.
    if (chosen) bloc.add(RepaymentMainEvent.setPaymentMethod(chosen.method, chosen.bank));
  };

  const promiseToPay = (contract: RepaymentContract) =>
    void navigator.pushTyped(RepaymentScreens.RepaymentPtpEligibilityCheckingScreen, {
      arguments: { contractNumber: contractNumberOf(contract) },
    });

  const changeVoucher = async () => {
    focusNode.unfocus();
    const change = await showSarvoBottomSheet<VoucherChange>(navigator, () => (
      <VoucherSheet applied={bloc.state.selectedVoucher} />
    ));
    // The test is on the change, not on its voucher: a closed sheet changes nothing, while a
    // change without a voucher is still sent on.
    if (change) bloc.add(RepaymentMainEvent.selectVoucher(change.voucher));
  };

  return {
    choosePayable: () => void chooseContract(true),
    onChangeContract: () => {
      track('repaymentOwnMainClickMyLoanChange');
      void chooseContract(false);
    },
    onPromiseToPay: canPromise ? promiseToPay : undefined,
    // Tapping the option that is already selected does nothing, so it is neither tracked nor sent
    // again.
    onSelectOption: (option: RepaymentAmountOptionType) => {
      const { selectedContract, selectedAmountOption } = bloc.state;
      if (selectedContract && option !== selectedAmountOption) void selectOption(selectedContract, option);
    },
    // An emptied field gives undefined, which is not tracked but still reaches the bloc, so that
    // the old amount does not linger. A typed zero is a Decimal and is tracked like any other
    // amount.
    onTyped: (amount: Decimal | undefined) => {
      const { selectedContract } = bloc.state;
      if (amount && selectedContract) track(`repaymentOwnMainEnter${kindOf(selectedContract)}CustomAmount`);
      bloc.add(RepaymentMainEvent.setAmount(amount));
    },
    onChangeMethod: () => void changeMethod(),
    onChangeVoucher: () => void changeVoucher(),
    onDeleteVoucher: () => bloc.add(RepaymentMainEvent.selectVoucher(undefined)),
  };
}
