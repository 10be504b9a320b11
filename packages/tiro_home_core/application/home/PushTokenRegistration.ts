/*
 * Each new customer and each new token starts one registration, which runs on by itself and is not
 * awaited. It finds the device's token, tells the attribution platform first, and then the
 * marketing platform if that is present and its flag is on. Whatever the trigger doesn't carry is
 * looked up or replaced by a placeholder.
 */
import { Subscription } from 'rxjs';
import type { IPushTokens } from 'sarvo_shared';
import type { CurrentUser, IAppsflyerService, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import type { SasCollector } from 'sas_collector';
import type { HomeEvents } from '../../domain/HomeEvents.ts';

interface RegistrationServices {
  readonly events: Pick<HomeEvents, 'customer'>;
  readonly tokens: IPushTokens;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  readonly logger: Logger;
  /** Apple's phones have a token of their own. */
  readonly isApple: boolean;
  readonly attribution: Pick<IAppsflyerService, 'updateServerUninstallToken'> | undefined;
  readonly marketing: Pick<SasCollector, 'registerForMobileMessages' | 'addAppEvent'> | undefined;
}

/** Tells the attribution and marketing platforms by which token they reach the customer's device. */
export class PushTokenRegistration {
  readonly #services: RegistrationServices;
  readonly #sources = new Subscription();

  constructor(services: RegistrationServices) {
    this.#services = services;
    const { events, tokens } = services;
    // A source that replays its current value calls #register right here, so #services has to be
    // set before.
    this.#sources.add(events.customer.subscribe((user) => void this.#register({ user })));
    this.#sources.add(tokens.tokenChanged.subscribe((token) => void this.#register({ token })));
  }

  close(): void {
    // Ends the listening; a registration already under way still runs to its end.
    this.#sources.unsubscribe();
  }

  async #register({ token, user }: { readonly token?: string; readonly user?: CurrentUser | undefined }) {
    const { tokens, flags, logger, isApple, attribution, marketing } = this.#services;
    // After a change of customer the token has to be asked for; a token change brings its own.
    const pushToken = token ?? (await tokens.getPushToken());
    const deviceToken = isApple ? await tokens.getApnsToken() : pushToken;
    // Stands before the checks below, so attribution hears of the token without marketing or its
    // flag.
    if (deviceToken) attribution?.updateServerUninstallToken(deviceToken);
    if (marketing === undefined || !flags.isEnabledCached('f_54179_sas_push_notifications')) return;
    if (!deviceToken) return logger.e('SAS messaging token is null.');
    logger.i('SAS messaging token attempting to register');
    const isRegistered = await marketing.registerForMobileMessages(deviceToken);
    // Sent even when the registration was refused. On Apple's phones this holds the push token,
    // not the one registered above.
    await marketing.addAppEvent('KUB_INIT_INFO', {
      KUB_pushToken: pushToken,
      KUB_userID: user?.id ?? 'UserIdIsEmpty',
    });
    if (!isRegistered) logger.e('SAS messaging token failed to register');
  }
}
