/*
 * Wires the lock into the app: it registers the lock's status and the AppLock that works with it,
 * offers the two screens, and adds a developer tool for late navigation. The screens are loaded by
 * dynamic import, and since the lock may have to appear offline, the lock screen is prepared once
 * someone is authorised. The draft, the status and AppLock are each one object shared through the
 * locator, so what one user of them changes, the others see.
 */
import { LocalAuthentication } from 'kub_platform';
import { filter } from 'rxjs';
import { IIdentityRepository } from 'sarvo_auth';
import { ChildPackage, fetchAhead, SarvoCore, type ServiceLocator, screenRoute } from 'sarvo_core';
import { DevToolsItemsToken, IAppLock } from 'sarvo_shared';
import { ICurrentUserRepository, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { AuthScreens } from 'tiro_auth';
import { AppLock } from './application/AppLock.ts';
import { LockStatusBloc, LockStatusBlocToken } from './application/LockStatusBloc.ts';
import { systemClock } from './domain/Clock.ts';
import { LockDraft } from './domain/LockDraft.ts';
import type { SarvoLockSettings } from './domain/SarvoLockSettings.ts';
import { watchPresence } from './infrastructure/presence';
import { LockFrame } from './presentation/LockFrame.tsx';

/** Locks the app when the customer leaves it alone, and lets them in again. */
export class SarvoLock extends ChildPackage {
  readonly name = 'SarvoLock';
  readonly #settings: SarvoLockSettings;

  constructor(settings: SarvoLockSettings) {
    super();
    this.#settings = settings;
  }

  /** They are found among those of the sign-in package. */
  override get hasScreensOf() {
    return ['TiroAuth'];
  }

  /**
   * Both screens come from one module, so preparing LockScreen also brings the code of the other.
   */
  override get routes() {
    return [
      screenRoute(
        AuthScreens.LockScreen,
        { routeName: 'lock_screen', bussinesRouteName: 'unlock_screen' },
        async () => (await import('./presentation/LockScreen.tsx')).LockScreen,
      ),
      screenRoute(
        AuthScreens.ConfirmUserDisablingScreen,
        { routeName: 'confirm_user_disabling', bussinesRouteName: 'confirm_user_disabling' },
        async () => (await import('./presentation/LockScreen.tsx')).ConfirmUserDisablingScreen,
      ),
    ];
  }

  registerDependencies(locator: ServiceLocator): void {
    // One mutable object for everyone who asks for it. AppLock gets the same one, and after an
    // unlock its password is empty again.
    locator.registerSingleton(LockDraft, { password: '' });
    locator.registerLazySingleton(
      LockStatusBlocToken,
      () =>
        new LockStatusBloc({
          currentUser: locator.get(ICurrentUserRepository),
          identity: locator.get(IIdentityRepository),
          logger: locator.get(Logger),
        }),
    );
    // AppLock and watchPresence are given the same clock, so their times come from one source and
    // can be compared.
    locator.registerLazySingletonCallback(
      IAppLock,
      () =>
        new AppLock({
          settings: this.#settings,
          status: locator.get(LockStatusBlocToken),
          flags: locator.get(IFeatureFlagRepository),
          identity: locator.get(IIdentityRepository),
          navigator: SarvoCore.I.navigator,
          clock: systemClock,
          draft: locator.get(LockDraft),
          presence: watchPresence(systemClock),
          Frame: LockFrame,
        }),
      () => {
        const { userIdStream, authorizedStream } = locator.get(IIdentityRepository);
        // Runs whenever the stream gives no user id, so that what is to be forgotten does not
        // outlast the user.
        userIdStream.pipe(filter((id) => id === undefined)).subscribe(() => LocalAuthentication.forget());
        LocalAuthentication.keepEarlier(locator.get(ICurrentUserRepository).userId());
        // The app may lock without a connection.
        authorizedStream
          .pipe(filter(Boolean))
          .subscribe(() => fetchAhead(() => SarvoCore.I.navigator.prepare(AuthScreens.LockScreen)));
      },
    );
    locator.get(DevToolsItemsToken).appendAll([
      {
        title: 'Late navigation test',
        // Time enough to let the app lock: the screen closes after it is unlocked.
        onTap: () => {
          const { navigator } = SarvoCore.I;
          // 120,000 ms are two minutes. navigateSafe holds the pop back for as long as the app is
          // locked, so it does not act on the lock screen.
          setTimeout(() => void locator.get(IAppLock).navigateSafe(() => navigator.pop(true)), 120_000);
        },
      },
    ]);
  }
}
