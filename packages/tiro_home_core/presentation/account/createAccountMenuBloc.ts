/*
 * Builds the bloc behind the account and settings menus and starts it.
 */
import { LocalAuthentication } from 'kub_platform';
import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository, IFeatureFlagRepository } from 'sarvo_shared_core';
import { AccountMenuBloc, AccountMenuEvent } from '../../application/account/AccountMenuBloc.ts';
import { HomeBlocToken } from '../../application/home/HomeBloc.ts';

export function createAccountMenuBloc(di: ServiceLocator): AccountMenuBloc {
  const bloc = new AccountMenuBloc(
    {
      currentUser: di.get(ICurrentUserRepository),
      flags: di.get(IFeatureFlagRepository),
      // Counts as available only if the device lists at least one kind of biometrics.
      canCheckBiometrics: async () => (await LocalAuthentication.getAvailableBiometrics()).length > 0,
    },
    di.get(HomeBlocToken).state.userProfileModel,
  );
  // Queued before the bloc is handed out, so screens needn't start the loading themselves.
  bloc.add(AccountMenuEvent.init());
  return bloc;
}
