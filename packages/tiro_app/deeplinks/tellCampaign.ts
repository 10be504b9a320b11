/*
 * Puts the `utmLinkRequest` of a link to the user profile API, unchanged.
 */
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';
import { UserV2Api } from 'selfcareapi/userProfiles';
import type { DeeplinkModel } from './DeeplinkModel.ts';

/** Tells the back-end which campaign brought the customer. Never fails. */
export async function tellCampaign(di: ServiceLocator, { utmLinkRequest }: DeeplinkModel): Promise<void> {
  // The API is looked up inside the callback, so `attempt` covers a failing lookup as well as a
  // failing request.
  await attempt(() => di.get(UserV2Api).v2UserProfilesUtmLinksPut({ body: utmLinkRequest }), {
    unexpected: undefined,
    logger: di.get(Logger),
    message: 'Unexpected platform error in utm capture repository',
  });
}
