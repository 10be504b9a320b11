/*
 * Closes the consent with thanks and an optional copy by email. The typed address lives in the
 * screen's state, and `finish` submits it through a `Submission`, whose loading state drives the
 * button. Success closes the screen; failure keeps it open with the address still there, so the
 * customer can press again or empty the field and go on without a copy.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Submission, useBloc } from 'sarvo_bloc';
import { useBackGuard, useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IAppLock } from 'sarvo_shared';
import { validateEmailAddress } from 'sarvo_shared_core';
import { InputText, MainHeading, SectionDivider, SectionHeading, spacing, useMistyped } from 'sarvo_ui';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import { InfoScreen, Mascot, useErrorTracking } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { eServiceRepository } from '../../infrastructure/consent/eServiceRepository.ts';
import { signatureEvents } from '../../infrastructure/signatureEvents.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { tellFailure } from './tellFailure.ts';

/** Thanks the customer for their consent, and sends them a copy if they want one. */
export function EServiceCompletedScreen() {
  const { di, navigator } = useSarvoCore();
  const { track } = useTracking(signatureEvents);
  const { close } = useEntry();
  const l10n = useL10n(L10nTiroLoanSignature);
  const { inputIsInvalid } = useL10n(L10nSarvoUi);
  const [email, setEmail] = useState('');
  // An empty address counts as sent without asking the back-end. For any other, an error of the
  // repository becomes false.
  const sending = useOwnBloc(
    () =>
      new Submission(
        async (address: string) => address === '' || (await eServiceRepository(di).sendEmail(address)).isOk(),
      ),
  );
  const isSending = useBloc(sending, ({ isLoading }) => isLoading);
  // The consent is already given at this point, so the way back leads to the main screen and not
  // to the signature.
  useBackGuard(() => {
    void navigator.toMainScreen();
    return false;
  });
  const failure = useErrorTracking('e_service_completed');
  // Remembers that an attempt has failed, so that the next press is tracked as a reload. First
  // press fails: a failure view is tracked. Second press: a reload is tracked before the address
  // is sent again.
  const [hasFailed, setHasFailed] = useState(false);
  const finish = async () => {
    track('loanOriginationEserviceCompletedContinueClick');
    if (hasFailed) failure.trackReload();
    const isSent = await sending.submit(email);
    // Closes without a value, as the opener only waits for the screen to end.
    if (isSent) void di.get(IAppLock).navigateSafe(() => close());
    // Compared with false on purpose: an undefined outcome is no failure, so it must not raise the
    // failure notice.
    if (isSent !== false) return;
    setHasFailed(true);
    failure.trackView();
    void tellFailure(navigator);
  };
  // Judged apart from the empty field, which the button allows by its own condition. `mai.do@`
  // therefore disables the button, while an empty field leaves it enabled.
  const isRight = validateEmailAddress(email).isOk();
  // The error waits for more than a wrong value: the hook also hears about focus, so that
  // customers aren't corrected while they still type.
  const { isMistyped, onFocusChanged } = useMistyped({ value: email, isRight });
  return (
    <InfoScreen
      appBarTitle={l10n.eServiceCompleted}
      leading="goBack"
      primaryButtonText={l10n.continueWord}
      onPrimaryButtonPressed={email === '' || isRight ? () => void finish() : undefined}
      primaryButtonKey="__continueButton__"
      isPrimaryButtonLoading={isSending}
    >
      <View style={{ alignItems: 'center', paddingTop: spacing.m }}>
        <Mascot pose="5star" size={100} />
      </View>
      <MainHeading title={l10n.eServiceThankYou} subtitle={l10n.eServiceYouHaveSigned} />
      <SectionDivider />
      <SectionHeading title={l10n.eServiceDocumentReception} subtitle={l10n.eServiceEnterYourEmail} />
      <InputText
        label={l10n.eServiceEmail}
        keyboardType="email-address"
        autofillHints={['email']}
        isError={isMistyped}
        helpText={isMistyped ? inputIsInvalid(l10n.eServiceEmail) : ''}
        onChanged={setEmail}
        onFocusChanged={onFocusChanged}
        testID="__emailInput__"
      />
    </InfoScreen>
  );
}
