import { type NavigatorEntry, type SarvoNavigator, type ScreenArguments, screenType } from 'sarvo_core';
import { AuthScreens } from '../../domain/screens.ts';
import type { PhoneSession } from './usePhoneSteps.ts';

interface InnovatricsSelfieArguments extends ScreenArguments {
  readonly cameraType: 'selfie';
  readonly requestType: 'uloSelfie';
  readonly flowInstanceId: string;
  readonly flowStage: string;
  readonly countryCode: 'universal';
}

const SelfieScreen = screenType<InnovatricsSelfieArguments, { readonly uuid: string }>(
  'TiroInnovatrics',
  'InnovatricsSelfieScreen',
);

const selfieArguments: InnovatricsSelfieArguments = {
  cameraType: 'selfie',
  requestType: 'uloSelfie',
  // The customer is in no loan journey: the service wants the fields and takes any text.
  flowInstanceId: 'flowInstanceId',
  flowStage: 'flowStage',
  countryCode: 'universal',
};

/** Gives the picture's id, or none when the customer left. `replaced` makes room for the camera. */
export async function takeSelfie(
  navigator: SarvoNavigator,
  replaced?: NavigatorEntry,
): Promise<string | undefined> {
  const options = { arguments: selfieArguments };
  const selfie = await (replaced
    ? navigator.pushReplacementTyped(SelfieScreen, { ...options, entry: replaced })
    : navigator.pushTyped(SelfieScreen, options));
  return selfie?.uuid;
}

/** Takes a selfie and has it compared with what the lender knows. */
export async function proveBySelfie(
  navigator: SarvoNavigator,
  session: PhoneSession,
  replaced?: NavigatorEntry,
): Promise<void> {
  const value = await takeSelfie(navigator, replaced);
  void navigator.pushTyped(AuthScreens.AuthenticateVerificationScreen, {
    arguments: {
      secondIdType: 'selfie',
      value,
      sessionId: session.sessionId,
      passwordLength: session.passwordLength,
      prefilledInfo: { username: session.phoneNumber },
      onRetry: () => void proveBySelfie(navigator, session),
    },
  });
}
