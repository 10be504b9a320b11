import { AuthBlocToken, AuthEvent } from 'sarvo_auth';
import { type SarvoCore, useSarvoCore } from 'sarvo_core';
import { clearLegalLogData, RegistrationLegalLogData } from '../../domain/RegistrationLegalLogData.ts';
import type { LogoutScreenArguments } from '../../domain/screens.ts';
import { LogoutIndicationScreen } from './LogoutIndicationScreen.tsx';

/** Signs the customer out, and deletes the account when that is the reason. */
export function LogoutScreen({ reason }: LogoutScreenArguments) {
  const core = useSarvoCore();
  return (
    <LogoutIndicationScreen isDeleting={reason === 'userDisabling'} onShown={() => signOut(core, reason)} />
  );
}

function signOut({ di }: SarvoCore, reason: LogoutScreenArguments['reason']): void {
  di.get(AuthBlocToken).add(AuthEvent.logout(reason, false));
  clearLegalLogData(di.get(RegistrationLegalLogData));
}
