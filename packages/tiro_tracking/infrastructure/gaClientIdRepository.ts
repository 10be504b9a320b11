/*
 * Reads the analytics client id of this installation and reports it to the back-end along with the
 * device id. Both calls log their errors instead of rejecting. The reader is a parameter, so that
 * a test can replace it.
 */
import { IPlatformService } from 'kub_platform';
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';
import { UserV2Api } from 'selfcareapi/userProfiles';
import { getGaClientId } from './getGaClientId.ts';

/** By what web analytics knows this installation. Nothing of it may keep a customer's session from starting. */
export const gaClientIdRepository = (di: ServiceLocator, read = getGaClientId) => ({
  async getGaClientId(): Promise<string | undefined> {
    try {
      // The await is needed: without it a rejected read would leave the try block uncaught.
      return await read();
    } catch (error) {
      di.get(Logger).i('Update clientId on unsupported platform', error);
      return undefined;
    }
  },
  /** Tells the back-end. */
  updateGaClientId: (gaClientId: string): Promise<unknown> =>
    attempt(
      async () => {
        // Looked up and read inside the attempt, so that a missing device id call is handled like
        // a failed request.
        const deviceId = await di.get(IPlatformService).getDeviceId();
        await di.get(UserV2Api).v2UserProfilesGaClientIdPut({ body: { gaClientId, deviceId } });
      },
      {
        unexpected: undefined,
        logger: di.get(Logger),
        message: 'Unexpected error in profile properties repository',
      },
    ),
});

export type GaClientIdRepository = ReturnType<typeof gaClientIdRepository>;
