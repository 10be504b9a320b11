import type { IKubVault } from 'kub_vault';
import { attempt } from 'sarvo_http';
import { Messages } from 'sarvo_l10n';
import { Failure, type ICurrentUserRepository, type Logger } from 'sarvo_shared_core';
import type { CardsSettings } from 'tiro_config';
import type { CardArguments } from '../../domain/screens.ts';
import type { StartVideoCall } from './VideoCall.ts';

/** `held`: an agent has seen the customer, and says later what came of it. */
type VideoCallEnd = 'held' | 'nobodyThere' | 'failed';

/** By the SDK's numbers. All others are failures. */
const ends: ReadonlyMap<number, VideoCallEnd> = new Map([
  [600, 'nobodyThere'],
  [601, 'held'],
  [602, 'held'],
]);

interface Services {
  readonly start: StartVideoCall;
  readonly settings: CardsSettings;
  readonly vault: IKubVault;
  readonly users: Pick<ICurrentUserRepository, 'isInsider'>;
  readonly logger: Logger;
}

/** Connects a card's holder with an agent of the lender. The lender's staff have a service to test. */
export async function holdVideoCall(
  { start, settings, vault, users, logger }: Services,
  { contractNumber, card }: Pick<CardArguments, 'contractNumber' | 'card'>,
): Promise<VideoCallEnd> {
  const call = async () => {
    const isInsider = await users.isInsider();
    const { baseUrl, authPath, callServerUrl } = settings.trueId[isInsider ? 'insider' : 'prod'];
    const config = {
      authDomain: baseUrl,
      authDomainPath: authPath,
      appId: vault.get(isInsider ? 'trueidAppIdDebug' : 'trueidAppIdProd') ?? '',
      appSecret: vault.get(isInsider ? 'trueidSecretKeyDebug' : 'trueidSecretKeyProd') ?? '',
      callServerBaseURL: callServerUrl,
    };
    const language = Messages.locale.slice(0, 2);
    const metaData = JSON.stringify({ customer_name: card.cardEmbossName, note: contractNumber });
    return start({ config, language, userId: contractNumber, metaData }, settings.videoCallPage);
  };
  const message = 'The video call could not be held';
  const result = await attempt(call, { unexpected: Failure('unexpected'), logger, message });
  return result.map((code) => ends.get(code)).unwrapOr(undefined) ?? 'failed';
}
