import type { NavigatorEntry, SarvoNavigator } from 'sarvo_core';
import { AuthScreens } from '../../domain/screens.ts';

interface Known {
  readonly sessionId: string;
  /** None for someone who has no password yet. */
  readonly loginSessionId: string | undefined;
  readonly username: string;
}

/** Who is known types the password, or chooses their first one. `entry` makes room. */
export function openPasswordStep(
  navigator: SarvoNavigator,
  entry: NavigatorEntry,
  { sessionId, loginSessionId, username }: Known,
): void {
  if (loginSessionId === undefined) {
    const options = { arguments: { sessionId }, entry };
    void navigator.pushReplacementTyped(AuthScreens.RegistrationSetPasswordScreen, options);
  } else {
    const options = { arguments: { loginSessionId, username }, entry };
    void navigator.pushReplacementTyped(AuthScreens.LoginPinScreen, options);
  }
}
