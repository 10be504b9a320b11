import { AuthBlocToken, AuthEvent } from 'sarvo_auth';
import { useDependency } from 'sarvo_core';
import type { LogoutScreenArguments } from '../../domain/screens.ts';
import { LogoutIndicationScreen } from './LogoutIndicationScreen.tsx';

/** Signs the customer out, and deletes the account when that is the reason. */
export function LogoutScreen({ reason }: LogoutScreenArguments) {
  const session = useDependency(AuthBlocToken);
  return (
    <LogoutIndicationScreen
      isDeleting={reason === 'userDisabling'}
      onShown={() => session.add(AuthEvent.logout(reason, false))}
    />
  );
}
