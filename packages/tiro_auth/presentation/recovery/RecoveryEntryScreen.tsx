/*
 * Runs the steps that the recovery journeys share: ask for an identifier, prepare a one-time code,
 * have it read and begin a session with its token. What differs between them comes in as a
 * RecoveryJourney, whose goOn picks the next screen. The kind of identifier decides how the code
 * is prepared and which step's texts are shown. A failure to prepare is told in a dialog here; a
 * failure to begin closes the code's screen first and is explained afterwards.
 */
import { ok, type Result } from 'neverthrow';
import {
  type NavigatorEntry,
  type SarvoCore,
  type ServiceLocator,
  useEntry,
  useSarvoCore,
  whenOnTop,
} from 'sarvo_core';
import { OtpScreenArguments } from 'sarvo_otp';
import { showOtpDialog } from 'sarvo_otp/screen';
import { useTracking } from 'tiro_tracking';
import type { OtpPrepareFailure } from '../../domain/recovery/OtpPrepareResponse.ts';
import type { RecoverySession } from '../../domain/recovery/RecoverySession.ts';
import { AuthScreens, type HelpScreenArguments } from '../../domain/screens.ts';
import type { UserVerificationFailure } from '../../domain/UserVerificationFailure.ts';
import { type AuthEvent, authEvents } from '../../infrastructure/authEvents.ts';
import { prepareOtpRepository } from '../../infrastructure/recovery/prepareOtpRepository.ts';
import { showAuthDialog } from '../dialogs/showAuthDialog.tsx';
import { withPhoneChange } from '../phoneChange/withPhoneChange.tsx';
import { explainVerificationFailure } from './explainVerificationFailure.ts';
import { IdentifierScreen, type IdentifierStep } from './IdentifierScreen.tsx';
import { proveByCode } from './proveByCode.tsx';
import { type IdentifierField, useIdentifierField } from './useIdentifierField.ts';

/** From where the next screen is opened. */
interface Way {
  readonly core: SarvoCore;
  /** Makes room for it. */
  readonly entry: NavigatorEntry;
  /**
   * Holds what was typed, so it is a phone number when that is the field asked for.
   */
  readonly username: string;
}

/** What the journey of a forgotten password and that of a locked account have of their own. */
export interface RecoveryJourney {
  readonly steps: Readonly<Record<IdentifierField, IdentifierStep>>;
  readonly forgottenTestID?: string;
  readonly codeFor: 'changePasswordTiro' | 'unblockAccountTiro';
  /** Sent when the code's screen has closed, for those who began with a user name. */
  readonly codeClosedEvent?: AuthEvent;
  /**
   * A failure has to come back as an err: proveByCode closes the code's screen with it, and leadOn
   * then explains it.
   */
  readonly begin: (
    di: ServiceLocator,
    token: string,
    username: string,
  ) => Promise<Result<RecoverySession, UserVerificationFailure>>;
  /**
   * Reached only for a session without a signupSessionId; leadOn takes the others to the
   * registration's password screen itself.
   */
  readonly goOn: (session: RecoverySession, way: Way) => void;
}

interface RecoveryEntryScreenProps {
  readonly journey: RecoveryJourney;
  readonly prefilledInfo: HelpScreenArguments['prefilledInfo'] | undefined;
}

/** Where a way back into an account begins: whose it is, and a one-time code. */
export function RecoveryEntryScreen({ journey, prefilledInfo }: RecoveryEntryScreenProps) {
  const core = useSarvoCore();
  const { track } = useTracking(authEvents);
  const { di, navigator } = core;
  const screen = useEntry();
  const field = useIdentifierField();
  const { codeFor, codeClosedEvent } = journey;

  /** Who tells a user name need not know the phone number: the back-end does. */
  const prepareCode = async (identifier: string): Promise<Result<OtpScreenArguments, OtpPrepareFailure>> => {
    // The phone number is itself the recipient, so no request is made and this branch gives no
    // error. A user name is instead exchanged for a session id, and the code is addressed to that
    // session.
    if (field === 'phoneNumber') return ok(OtpScreenArguments(identifier, codeFor));
    const prepared = await prepareOtpRepository(di).initOtpSession(codeFor, identifier);
    return prepared.map(({ sessionId, phoneNumber }) =>
      OtpScreenArguments(sessionId, codeFor, { recipientType: 'sessionId', phoneNumber }),
    );
  };

  const leadOn = async (username: string): Promise<void> => {
    const prepared = await prepareCode(username);
    // The customer may have turned back while the code was prepared. This stands ahead of the
    // error check, so that neither the code's screen nor a dialog appears over a screen they went
    // to meanwhile.
    if (!(await whenOnTop(navigator, screen.entry))) return;
    if (prepared.isErr()) {
      if (prepared.error.case === 'invalidUsername') await showAuthDialog(core, 'incorrect');
      else await showOtpDialog(navigator, 'unexpected');
      return;
    }
    // Waits until the code's screen is done. A failure here is the error that begin gave; without
    // one there is nothing to explain.
    const failure = await proveByCode(core, {
      identifier: username,
      codeScreen: withPhoneChange(prepared.value),
      begin: (token) => journey.begin(di, token, username),
      goOn: (session, { entry }) => {
        // begin was awaited in the meantime, so the code's screen may be gone from the stack.
        // Going on would then open a screen for a customer who has left.
        if (!navigator.stack.entries.includes(entry)) return;
        const { signupSessionId: sessionId } = session;
        // A signupSessionId outranks the journey's own choice: even from a locked account it leads
        // to setting a password for the registration.
        if (sessionId === undefined) return journey.goOn(session, { core, entry, username });
        const options = { arguments: { sessionId }, entry };
        void navigator.pushReplacementTyped(AuthScreens.RegistrationSetPasswordScreen, options);
      },
    });
    // Sent with or without a failure, and before the failure is explained, so it doesn't wait for
    // the dialog to be closed.
    if (field === 'username' && codeClosedEvent) track(codeClosedEvent);
    if (failure) await explainVerificationFailure(core, failure, 'userNotFound');
  };

  return (
    <IdentifierScreen
      step={journey.steps[field]}
      field={field}
      prefilledInfo={prefilledInfo}
      forgottenTestID={field === 'username' ? journey.forgottenTestID : undefined}
      onContinue={leadOn}
    />
  );
}
