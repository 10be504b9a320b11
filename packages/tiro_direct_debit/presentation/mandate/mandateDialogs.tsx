import type { SarvoNavigator } from 'sarvo_core';
import { capitalizeFirstLetter } from 'sarvo_shared_core';
import { PrimaryButton, showQuestion, showSarvoOverlay, TertiaryButton, UnorderedList } from 'sarvo_ui';
import { L10nTiroDirectDebit as texts } from '../../l10n/L10nTiroDirectDebit.ts';

/** Whether the customer has what Aadhaar needs; nothing where they didn't answer. */
export const askForAadhaar = (navigator: SarvoNavigator): Promise<boolean | undefined> =>
  showSarvoOverlay<boolean>(
    navigator,
    ({ close }) => (
      <PrimaryButton
        text={capitalizeFirstLetter(texts.continueWord)}
        onPressed={() => close(true)}
        testID="__aadhaar_tnc_button_continue__"
      />
    ),
    {
      title: texts.pleaseMakeSure,
      body: <UnorderedList items={[texts.aadhaarNumberShouldBeLinked, texts.aadhaarOtpMessage]} />,
      dismissible: false,
      tertiaryButtonBuilder: ({ close }) => (
        <TertiaryButton
          text={capitalizeFirstLetter(texts.cancelWord)}
          onPressed={() => close(false)}
          testID="__aadhaar_tnc_button_cancel__"
        />
      ),
    },
  );

interface Failed {
  /** The account's holder. */
  readonly name: string;
  /** How often it has failed by now. */
  readonly count: number;
  readonly mayTryAadhaar: boolean;
}

/**
 * What to do after the bank has not agreed: the more often, the more different. The names are those of analytics. Gives
 * nothing where a link or the end of the session took the advice away.
 */
export async function adviseAfterFailure(navigator: SarvoNavigator, { name, count, mayTryAadhaar }: Failed) {
  const isForAadhaar = count === 3 && mayTryAadhaar;
  const again = isForAadhaar ? 'setup_ddm_aadhar' : 'try_again';
  const goesOn = await showQuestion(navigator, {
    text: adviceFor(name, count, isForAadhaar),
    button: isForAadhaar ? texts.setupDdmUsingAdhaar : texts.tryAgain,
    otherButton: texts.willTryLater,
    dismissible: false,
    testID: '__mandateFailed__',
    buttonTestID: '__button_try_again__',
    otherButtonTestID: '__button_will_try_later__',
  });
  return goesOn === undefined ? undefined : goesOn ? again : 'try_later';
}

function adviceFor(name: string, count: number, isForAadhaar: boolean): string {
  if (isForAadhaar) return texts.directDebitThreeTimesFailureMessage(name);
  return count < 3
    ? texts.directDebitServiceUnsuccessfulMessage(name)
    : texts.directDebitSetupFailedErrorMessage;
}
