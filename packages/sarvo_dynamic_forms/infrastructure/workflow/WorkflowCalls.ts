import type { ILocationService, ImeiService, IPlatformService } from 'kub_platform';
import { err, ok, type Result } from 'neverthrow';
import type { RawReply } from 'sarvo_api';
import { attempt, type HttpError, isNetworkError } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { WorkflowPlace } from '../../domain/workflow/FormFlowRequest.ts';
import { WorkflowFailure } from '../../domain/workflow/WorkflowFailure.ts';

export interface WorkflowServices {
  readonly location: Pick<ILocationService, 'getLastKnownPosition'>;
  readonly imei: Pick<ImeiService, 'getImeis'>;
  readonly platform: Pick<IPlatformService, 'getDeviceId'>;
  readonly logger: Logger;
}

type Answer = Pick<RawReply<unknown>, 'headers' | 'body'>;

/**
 * What a status means that is no success. Others are `unexpected` where the same call may succeed later,
 * and else `unauthenticated`.
 */
export type Meanings = Readonly<Record<number, (answer: Answer) => WorkflowFailure>>;

const message = 'Unexpected error in workflow repository';

/** What the workflows of all generations have in common. */
export class WorkflowCalls {
  readonly #services: WorkflowServices;

  constructor(services: WorkflowServices) {
    this.#services = services;
  }

  /** Gives what the reply says, and where in the workflow that is: `from` there on, as far as it names no other. */
  async send<R, T>(
    call: () => Promise<RawReply<R>>,
    read: (reply: R, place: WorkflowPlace) => T,
    meanings: Meanings,
    from: WorkflowPlace = {},
  ): Promise<Result<T, WorkflowFailure>> {
    const exchange = async (): Promise<Result<T, WorkflowFailure>> => {
      const reply = await call();
      if (reply.status !== 200) return err(meanings[reply.status]?.(reply) ?? WorkflowFailure.unexpected());
      const { headers } = reply;
      const place = {
        phaseIdentification: headers['x-workflow-phase-identification'] ?? from.phaseIdentification,
        flowIdentification: headers['x-flow-identification'] ?? from.flowIdentification,
      };
      return ok(read(reply.read(), place));
    };
    const result = await this.attempt(exchange, (error) => toFailure(error, meanings));
    return result.andThen((it) => it);
  }

  attempt<T>(
    call: () => Promise<T>,
    onHttpError?: (error: HttpError) => WorkflowFailure,
  ): Promise<Result<T, WorkflowFailure>> {
    const { logger } = this.#services;
    return attempt(call, { unexpected: WorkflowFailure.unexpected(), onHttpError, logger, message });
  }

  /** What the workflow wants to know of the device, as far as it can be had. */
  async deviceHeaders(): Promise<Readonly<Record<string, string>>> {
    const { location, imei, platform } = this.#services;
    const position = await this.#ask('position', () => location.getLastKnownPosition());
    const imeis = await this.#ask('imei', () => imei.getImeis());
    return {
      ...(position && { latitude: String(position.latitude), longitude: String(position.longitude) }),
      ...(imeis && { imei: `[${imeis.join(', ')}]` }),
      deviceId: await platform.getDeviceId(),
    };
  }

  async #ask<T>(what: string, question: () => Promise<T>): Promise<T | undefined> {
    try {
      return await question();
    } catch (error) {
      this.#services.logger.e(`unable to get ${what}`, error);
      return undefined;
    }
  }
}

function toFailure(error: HttpError, meanings: Meanings): WorkflowFailure {
  if (isNetworkError(error)) return WorkflowFailure.networkIssue();
  const { response } = error;
  if (!response) return WorkflowFailure.unexpected();
  const { status } = response;
  const isPassing = status === 429 || status >= 500;
  const otherwise = isPassing ? WorkflowFailure.unexpected() : WorkflowFailure.unauthenticated();
  return meanings[status]?.(response) ?? otherwise;
}
