/*
 * Lets the customer choose how the loan is paid out and keeps that choice in a DisbursementCubit
 * until it is confirmed. A bank account is checked on other screens when the element has a
 * bankValidation; otherwise the account or card is typed and verified through the cubit. The
 * handlers that take a new type, bank, number or checked account first drop what the back-end
 * refused, since a remaining error blocks the confirm button. Confirming writes the choice to the
 * form element, marks its values for a full save and then leaves the step.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { View } from 'react-native';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  FooterButton,
  InputDropdown,
  MainHeading,
  mayLeaveAll,
  showNetworkIssueDialog,
  showSarvoToast,
  useIsChanged,
  useUnsaved,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { bankValidationRepository, checkAccount } from 'tiro_bank_validation/parts';
import { leaveStep, useElementErrors, useJourney } from 'tiro_loan_shared/forms';
import { canDisburse, DisbursementCubit, isAccount } from '../../application/DisbursementCubit.ts';
import { type DisbursementMethod, disbursementTypes } from '../../domain/disbursement/DisbursementMethod.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { useContinueLater } from '../steps/useContinueLater.ts';
import { AccountFields } from './AccountFields.tsx';
import { CheckedAccountFields } from './CheckedAccountFields.tsx';
import { MomoComponent } from './MomoComponent.tsx';

/** The step in which the customer says where the money goes. */
export function DisbursementMethodView(props: ElementProps<DisbursementMethod>) {
  const { element, dispatch } = props;
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { di, navigator } = useSarvoCore();
  const tracking = loanTracking(di);
  const continueLater = useContinueLater();
  const { forms, validationErrors } = useJourney();
  const errors = useElementErrors(element);
  // The cubit starts from the element. From then on the inputs change the cubit only, and confirm
  // is what copies the result back to the form.
  const cubit = useOwnBloc(() => new DisbursementCubit(bankValidationRepository(di), element));
  const state = useBloc(cubit);
  const { selectedType, bank, account } = state;
  // These are the customer's own entries. The account found by verifying is left out, as it
  // follows from them.
  useUnsaved(useIsChanged([selectedType, bank, state.accountNumber, state.cardNumber]));

  useOnOpened(() => tracking.trackScreen('disbursement_method'));
  // Comparing with the previous state shows each message once, when its flag turns on, and not at
  // every later change of state. An unknown number gets no toast because the number input tells
  // it. The network dialog is given verify to run the same request again.
  useBlocListener(cubit, (previous, { isError, isUnknown, isNetworkError }) => {
    if (isError && !previous.isError && !isUnknown) showSarvoToast({ isSuccess: false });
    if (isNetworkError && !previous.isNetworkError)
      void showNetworkIssueDialog(navigator, () => void cubit.verify());
  });

  /** What the back-end refused is no longer there. */
  const forgetErrors = () => validationErrors.removeErrorsFromStream(element.id);
  // Only a bank account can go through the check. For a card this is undefined even when the
  // element has a bankValidation, so AccountFields is shown instead.
  const check = selectedType === 'bankAccount' ? element.bankValidation : undefined;
  const showAccount = async ({ mode = 'perfios', applicationCode }: NonNullable<typeof check>) => {
    const { contractCode } = element;
    // Read before the other screens open: an account that is already there means the customer is
    // replacing it.
    const isAnother = account !== undefined;
    const checked = await checkAccount(navigator, { mode, applicationCode, contractCode, isAnother });
    // Leaving those screens without a result keeps the former account and its refusals.
    if (!checked) return;
    forgetErrors();
    cubit.takeChecked(checked);
  };
  const confirm = () => {
    tracking.track('loanOriginationDisbursementMethodClick');
    // For a type without an account the target is empty, so each field read from it below is
    // undefined. After a change from bankAccount to momo, the bank, holder and number stored
    // earlier are thus wiped and not sent along with the wallet. Where bank and account share a
    // key, the account's value wins.
    const target = isAccount(selectedType) ? { ...bank, ...account } : {};
    // One event carries the type with its details, so the form does not pass through a state with
    // the new type and the old account. The typed card number is not among the changes: a card is
    // stored by its truncatedPan, issuer and reference number.
    dispatch(
      FormElementEvent.changeMultipleValues([
        changeOf(element, 'selectedType', selectedType),
        changeOf(element, 'bankName', target.bankName),
        changeOf(element, 'bankCode', target.bankCode),
        changeOf(element, 'accountHolderName', target.holderName),
        changeOf(element, 'accountNumber', selectedType === 'bankAccount' ? state.accountNumber : undefined),
        changeOf(element, 'truncatedPan', target.truncatedPan),
        changeOf(element, 'cardIssuerName', target.cardIssuerName),
        changeOf(element, 'cardReferenceNumber', target.cardReferenceNumber),
        changeOf(element, 'bankBranchSyncCode', target.bankBranchSyncCode),
      ]),
    );
    // Another tab may have sent other details since: these go out whole, so that the money goes where the customer reads.
    forms.doubtValues(forms.getPropertiesForSave(false).filter(({ id }) => id === element.id));
    // This comes last, after the values are in the form and marked for saving.
    leaveStep(props);
  };
  const goBack = async () => {
    // The step is left only if the customer agrees to give up unsaved changes. The choice then
    // stays out of the form, since confirm has not run.
    if (await mayLeaveAll(navigator)) leaveStep(props, true);
  };
  // A single refusal on this element keeps the button off, even when the cubit's state could be
  // paid out.
  const isReady = canDisburse(state) && Object.keys(errors).length === 0;
  return (
    <SarvoScaffold
      appBar={
        <SarvoAppBar
          title={l10n.loanDisbursement}
          onGoBack={() => void goBack()}
          moreActionsMenuItems={continueLater}
        />
      }
      body={
        <StickyFooterShadow
          content={
            <View>
              <MainHeading title={l10n.loanDisbursement} subtitle={l10n.disbursementDescription} />
              <InputDropdown
                testID="__disbursementType__"
                label={l10n.disbursementMethod}
                items={disbursementTypes.map((type) => ({ value: type, child: l10n[type] }))}
                value={selectedType}
                onChanged={(type) => {
                  // Without this an old refusal would keep isReady false whatever the customer
                  // chose next.
                  forgetErrors();
                  // A change between account and card also changes the key of AccountFields, so
                  // its inputs mount anew and drop the text typed for the other type.
                  cubit.chooseType(type);
                }}
                isError={errors.selectedType !== undefined}
                helpText={errors.selectedType ?? ''}
              />
              {check && (
                <CheckedAccountFields {...{ state, errors }} onCheck={() => void showAccount(check)} />
              )}
              {isAccount(selectedType) && !check && (
                <AccountFields
                  key={selectedType}
                  type={selectedType}
                  state={state}
                  errors={errors}
                  onBankSelected={(chosen) => {
                    // The refusal was for the former bank or number, so it goes before the new one
                    // is taken.
                    forgetErrors();
                    cubit.chooseBank(chosen);
                  }}
                  onNumberChanged={(number) => {
                    forgetErrors();
                    // The type tells the cubit which of the two numbers, account or card, was
                    // typed.
                    cubit.setNumber(selectedType, number);
                  }}
                  onVerify={() => void cubit.verify()}
                />
              )}
              {selectedType === 'momo' && <MomoComponent phoneNumber={element.phoneNumber} />}
            </View>
          }
          footer={<FooterButton text={l10n.confirm} onPressed={isReady ? confirm : undefined} />}
        />
      }
    />
  );
}
