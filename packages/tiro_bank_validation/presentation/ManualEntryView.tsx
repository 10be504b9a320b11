/*
 * Renders the form in which customers type the holder's name, the account number and the IFSC. The
 * entered values belong to the caller: they come in through `state`, and each edit goes back
 * through `onEntered` with the name of its field. `ManualEntryView` chooses the frame and the
 * headings, `Fields` lays out the inputs, and `CheckedInput` switches between a hint and an error.
 * Once the account is accepted, placeholder tiles replace the whole form, footer included.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  digitFormatter,
  FooterButton,
  InputText,
  MainHeading,
  spacing,
  straightApostrophes,
  useMistyped,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { IfscInput } from 'tiro_direct_debit/finder';
import { isAccountNumber, isHolderName, type ManualEntryState } from '../application/ManualEntryForm.ts';
import type { ManualEntryArguments } from '../domain/screens.ts';
import { L10nTiroBankValidation } from '../l10n/L10nTiroBankValidation.ts';
import { LoadingView } from './LoadingView.tsx';
import { drawn } from './pictures.ts';

/**
 * Sent along with each edit, so that one callback can serve three inputs.
 */
export type EnteredField = 'holderName' | 'accountNumber' | 'ifsc';

interface ManualEntryViewProps extends Pick<ManualEntryArguments, 'isAddBankDetails'> {
  readonly state: ManualEntryState;
  /**
   * While true, the inputs are disabled, the branch finder gets no handler and the button shows
   * that work is going on.
   */
  readonly isLoading: boolean;
  /** The bank has confirmed the account. */
  readonly isAccepted: boolean;
  readonly onEntered: (field: EnteredField, text: string) => void;
  readonly onFindBranch: () => void;
  /**
   * It may be undefined but not left out, so the caller has to decide at each render whether there
   * is a way on. The footer button gets it as it is.
   */
  readonly onContinue: (() => void) | undefined;
  /** In place of leaving the screen. */
  readonly onClose: (() => void) | undefined;
}

/**
 * The three props taken out here concern the frame. The rest travels on as `form`, whose type in
 * `Fields` leaves out exactly these three. `isAddBankDetails` chooses between a plain heading for
 * a new account and an alert picture with a request for missing data.
 */
export function ManualEntryView({ isAddBankDetails, isAccepted, onClose, ...form }: ManualEntryViewProps) {
  const l10n = useL10n(L10nTiroBankValidation);
  return (
    <SarvoScaffold
      testID="__bankValidationManualEntryScreen__"
      appBar={
        <SarvoAppBar
          title={isAddBankDetails ? l10n.addBankDetails : l10n.manualEntryErrorTitle}
          leading="close"
          onClose={onClose}
        />
      }
      body={
        isAccepted ? (
          <LoadingView />
        ) : (
          <StickyFooterShadow
            content={
              <>
                {isAddBankDetails ? (
                  <MainHeading title={l10n.addBankDetailsTitle} subtitle={l10n.addBankDetailsSubtitle} />
                ) : (
                  <>
                    <View style={styles.image}>{drawn('error_alert', 75)}</View>
                    <MainHeading
                      title={l10n.manualEntryMissingData}
                      subtitle={l10n.manualEntryEnterMissingData}
                    />
                  </>
                )}
                <Fields {...form} />
              </>
            }
            footer={
              <FooterButton
                text={l10n.bankValidationContinue.toUpperCase()}
                onPressed={form.onContinue}
                isLoading={form.isLoading}
                testID="__manualEntryContinueButton__"
              />
            }
          />
        )
      }
    />
  );
}

/**
 * All inputs are locked together while loading, so the customer can't change the values that are
 * being worked on.
 */
function Fields(form: Omit<ManualEntryViewProps, 'isAddBankDetails' | 'isAccepted' | 'onClose'>) {
  // Length limits and formatters restrict what can be typed: 50 characters for the name, 20 for
  // the number. `isHolderName` and `isAccountNumber` then judge the result. The account type is
  // fixed to savings and reports no edits, which is why `EnteredField` has no name for it.
  const { state, isLoading, onEntered, onFindBranch } = form;
  const l10n = useL10n(L10nTiroBankValidation);
  return (
    <>
      <CheckedInput
        label={l10n.accountHolderName}
        value={state.holderName}
        isRight={isHolderName}
        note={l10n.accoutNameOnlyText}
        error={l10n.invalidAccountHolderNameError}
        enabled={!isLoading}
        maxLength={50}
        inputFormatters={[straightApostrophes]}
        onChanged={(text) => onEntered('holderName', text)}
        testID="__accountHolderName__"
      />
      <CheckedInput
        label={l10n.accountNumber}
        value={state.accountNumber}
        isRight={isAccountNumber}
        note={l10n.onlySavingsAccText}
        error={l10n.invalidAccountNumberError}
        enabled={!isLoading}
        maxLength={20}
        inputFormatters={[digitFormatter]}
        keyboardType="number-pad"
        onChanged={(text) => onEntered('accountNumber', text)}
        testID="__accountNumber__"
      />
      <InputText isReadOnly enabled={false} label={l10n.accountType} initValue={l10n.savings} />
      <IfscInput
        entry={state}
        error={l10n.invalidIfscCodeError}
        enabled={!isLoading}
        onChanged={(text) => onEntered('ifsc', text)}
        onFind={isLoading ? undefined : onFindBranch}
      />
    </>
  );
}

/**
 * Leaves out the props that `CheckedInput` works out itself, so that callers can't pass them by
 * mistake.
 */
interface CheckedInputProps
  extends Omit<ComponentProps<typeof InputText>, 'initValue' | 'isError' | 'helpText'> {
  readonly value: string;
  readonly isRight: (text: string) => boolean;
  /**
   * Shown below the input until the text counts as mistyped. Then `error` takes its place.
   */
  readonly note: string;
  readonly error: string;
}

/**
 * `input` is spread first, so the props written after it win, even over a `showCounter` or
 * `onFocusChanged` from the caller.
 */
function CheckedInput({ value, isRight, note, error, ...input }: CheckedInputProps) {
  // The text is judged anew at each render, but that alone shows no error. The hook also hears of
  // focus changes, and its `isMistyped` decides.
  const { isMistyped, onFocusChanged } = useMistyped({ value, isRight: isRight(value) });
  return (
    <InputText
      {...input}
      initValue={value}
      showCounter={false}
      isError={isMistyped}
      helpText={isMistyped ? error : note}
      onFocusChanged={onFocusChanged}
    />
  );
}

const styles = StyleSheet.create({ image: { alignItems: 'center', paddingTop: spacing.m } });
