import type { NavigatorEntry, SarvoNavigator } from 'sarvo_core';
import { type InnovatricsSelfieArguments, Screens } from 'tiro_domain';
import { AuthScreens } from '../../domain/screens.ts';
import type { PhoneSession } from './usePhoneSteps.ts';

/** Gives the picture's id, or none when the customer left. `replaced` makes room for the camera. */
export async function takeSelfie(
  navigator: SarvoNavigator,
  sessionId: string,
  replaced?: NavigatorEntry,
): Promise<string | undefined> {
  const options = {
    arguments: {
      // The customer is in no loan journey: the service wants the fields and takes any text.
      flowInstanceId: 'flowInstanceId',
      flowStage: 'flowStage',
      countedFor: sessionId,
      countryCode: 'universal',
    } satisfies InnovatricsSelfieArguments,
  };
  const selfie = await (replaced
    ? navigator.pushReplacementTyped(Screens.InnovatricsSelfieScreen, { ...options, entry: replaced })
    : navigator.pushTyped(Screens.InnovatricsSelfieScreen, options));
  return selfie?.uuid;
}

/** Takes a selfie and has it compared with what the lender knows. Whoever takes none is where they were. */
export async function proveBySelfie(
  navigator: SarvoNavigator,
  session: PhoneSession,
  replaced?: NavigatorEntry,
): Promise<void> {
  const value = await takeSelfie(navigator, session.sessionId, replaced);
  if (value === undefined) return;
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
