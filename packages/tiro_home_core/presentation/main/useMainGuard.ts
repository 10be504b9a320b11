/*
 * Watches the account's status and opens screens over the main one for what has to be changed. The
 * watching starts once the user proves not to be a guest, and from then on a changed status leads
 * to the screens.
 */
import { useEffect } from 'react';
import { type AccountStatus, IIdentityRepository } from 'sarvo_auth';
import { isEqual, useBlocListener } from 'sarvo_bloc';
import { type SarvoNavigator, useDependency, useNavigator, useOwnBloc } from 'sarvo_core';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { AuthScreens } from 'tiro_auth';
import { Screens } from 'tiro_domain';
import { MainGuardCubit } from '../../application/main/MainGuardCubit.ts';

/** Leads to what the customer has to change first. */
export function useMainGuard(): void {
  const navigator = useNavigator();
  const identity = useDependency(IIdentityRepository);
  const guard = useOwnBloc(() => new MainGuardCubit(identity));
  // A status equal to the one before opens nothing, or the same screens would pile up.
  useBlocListener(guard, (previous, next) => {
    if (!isEqual(previous, next)) openChanges(navigator, next);
  });
  const currentUser = useDependency(ICurrentUserRepository);
  useEffect(() => {
    // Guests have nothing to change.
    void currentUser.isCurrentUserAnonymous().then((isGuest) => (isGuest ? undefined : guard.init()));
  }, [currentUser, guard]);
}

function openChanges(
  navigator: SarvoNavigator,
  { mustChangeSecondIdentifier, mustChangePassword }: AccountStatus,
): void {
  // Both can hold at once. The password's screen is then pushed second and lies on top, so the
  // customer meets it first and the other one after it.
  if (mustChangeSecondIdentifier) void navigator.pushTyped(AuthScreens.ChangeSecondIdNonVindarScreen);
  if (mustChangePassword) {
    void navigator.pushTyped(Screens.ChangePasswordSetPasswordScreen, { arguments: { canGoBack: false } });
  }
}
