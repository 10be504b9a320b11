/*
 * Runs one of the device-risk SDK's two collections and uploads the finding for a reference
 * number. Both public methods go through #collect, which checks the build and the flag, has #ask
 * run the SDK, makes sure that the customer is still the same, and then lets #upload send the
 * finding. Failures of the SDK and of the upload come back as a CredolabFailure in the Result.
 */
import { KubPlatform } from 'kub_platform';
import { err, type Result } from 'neverthrow';
import type { WorkflowPhaseIdentificationStorage } from 'sarvo_dynamic_forms/workflow';
import { attempt, byStatus } from 'sarvo_http';
import type { ICurrentUserRepository, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import type { KubCredolabApi } from 'selfcareapi/datascore';
import { CredolabFailure } from '../domain/failures.ts';
import type { ICredolab } from '../domain/ICredolab.ts';
import type { IScoringDevice } from '../domain/IScoringDevice.ts';

interface CredolabServices {
  /** Not every build has it. */
  readonly sdk: ICredolab | null;
  readonly device: Pick<IScoringDevice, 'askForPermissions'>;
  readonly api: KubCredolabApi;
  /** What is known of applications under way. None before the first one. */
  readonly getFlow: () =>
    | Pick<WorkflowPhaseIdentificationStorage, 'getFlowIdentification' | 'getFlowStage'>
    | undefined;
  readonly currentUser: Pick<ICurrentUserRepository, 'isInsider' | 'userId'>;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  readonly logger: Logger;
}

/**
 * Goes to the back-end as it is written here, and also decides whether a flow stage is sent along.
 */
type Method = 'dataset' | 'iOvation';
type Reference = Promise<Result<string, CredolabFailure>>;

/** What the device-risk SDK finds. The back-end takes it and gives a reference number. */
export class CredolabRepository {
  readonly #services: CredolabServices;

  constructor(services: CredolabServices) {
    this.#services = services;
  }

  executeCredolab(): Reference {
    return this.#collect('dataset', async (sdk) => {
      // Asked before the SDK runs, so that an answer can already count for this collection. The
      // answer isn't looked at: execute() runs after a refusal too.
      await this.#services.device.askForPermissions(['android.permission.READ_CALENDAR']);
      return sdk.execute();
    });
  }

  /** `flowId`: of the application that it is for; of the last one where it is left out. */
  executeIovation(flowId?: string): Reference {
    return this.#collect('iOvation', (sdk) => sdk.iovation(), flowId);
  }

  async #collect(
    method: Method,
    collect: (sdk: ICredolab) => Promise<string | null>,
    flowId?: string,
  ): Reference {
    const { sdk, currentUser, flags, logger } = this.#services;
    // Comes before anything else, so without the SDK or the flag nobody is asked for a permission
    // and nothing is collected.
    if (sdk === null || !flags.isEnabledCached('f36229_run_credolab')) return err(CredolabFailure.notFound());
    const unexpected = CredolabFailure.unexpected();
    // Has to be read before collecting, which may take long enough for another customer to log in.
    // The check after it compares against this id.
    const customer = await currentUser.userId();
    const found = await this.#ask(() => collect(sdk));
    // It would go out as that of whoever is here now, who has allowed nothing.
    if (found === null || (await currentUser.userId()) !== customer) return err(unexpected);
    return attempt(() => this.#upload(method, found, flowId), {
      unexpected,
      onHttpError: byStatus({ 500: CredolabFailure.internalServerError() }, unexpected),
      logger,
      message: 'Unexpected error in biometrics uploadCredolab',
    });
  }

  /**
   * Brings both ways in which the SDK can fail, a null and a rejection, down to null, and logs
   * them differently. A permission request that rejects ends here too, as it is part of `collect`.
   */
  async #ask(collect: () => Promise<string | null>): Promise<string | null> {
    const { logger } = this.#services;
    try {
      const found = await collect();
      if (found === null) logger.e('SDK return null');
      return found;
    } catch (error) {
      const { code = '', message = '' } = error as { readonly code?: string; readonly message?: string };
      logger.e(`Error SDK: ${code} ${message}`);
      return null;
    }
  }

  async #upload(method: Method, data: string, ofFlow: string | undefined): Promise<string> {
    const { api, getFlow, currentUser } = this.#services;
    const flow = getFlow();
    // The caller's id wins, then the one remembered for the current application. Before any
    // application there is no flow, and the id is empty.
    const flowId = ofFlow ?? (await flow?.getFlowIdentification()) ?? '';
    // The application id is the last 12 digits of the time in milliseconds: 1767225600000 gives
    // "767225600000".
    const { referenceNumber } = await api.uploadRequest({
      xTest: await currentUser.isInsider(),
      applicationId: String(Date.now()).slice(-12),
      platform: KubPlatform.os,
      flowId,
      method,
      flowStage: (method === 'iOvation' && (await flow?.getFlowStage(flowId))) || '',
      sdkFile: {
        name: 'credoData.json',
        content: new TextEncoder().encode(JSON.stringify({ data })),
      },
    });
    // An answer without a reference number counts as a failed upload. Thrown within attempt, it
    // reaches the caller as a failure and not as an empty reference.
    if (!referenceNumber) throw new Error('The back-end has not taken the data');
    return referenceNumber;
  }
}
