import type { KubOs } from 'kub_platform';
import { err, type Result } from 'neverthrow';
import type { CallOptions, RawReply } from 'sarvo_api';
import type { ICurrentUserRepository } from 'sarvo_shared_core';
import {
  type SaveFormRequestV2,
  type WorkflowV2Api,
  WorkflowValidationErrorResponse,
} from 'selfcareapi/workflow';
import type { FlowData } from '../../domain/workflow/FlowData.ts';
import type { FormPropertyValue } from '../../domain/workflow/FormPropertyValue.ts';
import type { IValidationErrorsRepository } from '../../domain/workflow/IValidationErrorsRepository.ts';
import type { IWorkflowV2Repository } from '../../domain/workflow/IWorkflowV2Repository.ts';
import type { StartWorkflowResponse } from '../../domain/workflow/StartWorkflowResponse.ts';
import { WorkflowFailure } from '../../domain/workflow/WorkflowFailure.ts';
import type { WorkflowResponseUpdate } from '../../domain/workflow/WorkflowResponseUpdate.ts';
import { type Meanings, WorkflowCalls, type WorkflowServices } from './WorkflowCalls.ts';
import {
  toFlowData,
  toInitRequest,
  toStartWorkflowResponse,
  toWorkflowResponseUpdate,
} from './workflowModels.ts';

interface Services extends WorkflowServices {
  readonly api: WorkflowV2Api;
  readonly currentUser: Pick<ICurrentUserRepository, 'isCurrentUserAnonymous'>;
  readonly validationErrors: IValidationErrorsRepository;
  readonly os: KubOs;
}

interface Step {
  readonly workflowType: string;
  readonly body: SaveFormRequestV2;
}

type SendStep<R> = (
  step: Step & { readonly phaseIdentification: string | undefined },
  options: CallOptions,
) => Promise<RawReply<R>>;

export class WorkflowV2Repository implements IWorkflowV2Repository {
  readonly #services: Services;
  readonly #calls: WorkflowCalls;

  constructor(services: Services) {
    this.#services = services;
    this.#calls = new WorkflowCalls(services);
  }

  runWorkflow(
    workflowType: string,
    initData: Readonly<Record<string, string>>,
  ): Promise<Result<StartWorkflowResponse, WorkflowFailure>> {
    const { api, identification } = this.#services;
    const run = async () => {
      await identification.removeFlowIdentification();
      const call = { workflowType, body: toInitRequest(initData) };
      return api.v2MultiworkflowWorkflowTypeRunPut(call, { headers: await this.#headers() });
    };
    return this.#calls.send(run, toStartWorkflowResponse, {
      204: WorkflowFailure.noNextStep,
      412: WorkflowFailure.initFailed,
      429: ({ headers }) => WorkflowFailure.retryAfter(toSeconds(headers['retry-after'])),
    });
  }

  continueWorkflow(
    workflowType: string,
    formId: string,
    values: readonly FormPropertyValue[],
  ): Promise<Result<StartWorkflowResponse, WorkflowFailure>> {
    return this.#sendStep(
      this.#services.api.v2MultiworkflowWorkflowTypeContinuePatch,
      { workflowType, body: { formId, values } },
      toStartWorkflowResponse,
      { 204: WorkflowFailure.noNextStep },
    );
  }

  updateFlow(
    workflowType: string,
    formId: string,
    values: readonly FormPropertyValue[],
    elementId?: string,
  ): Promise<Result<WorkflowResponseUpdate, WorkflowFailure>> {
    const { api, validationErrors } = this.#services;
    const result = this.#sendStep(
      api.v2MultiworkflowWorkflowTypeUpdatePatch,
      { workflowType, body: { formId, values } },
      toWorkflowResponseUpdate,
      { 404: WorkflowFailure.stateNotFound },
    );
    return result.then((it) => it.andTee(() => validationErrors.removeErrorsFromStream(elementId)));
  }

  getFlowData(workflowType: string): Promise<Result<readonly FlowData[], WorkflowFailure>> {
    return this.#calls.attempt(async () => {
      const { api } = this.#services;
      const { instances = [] } = await api.v2MultiworkflowWorkflowTypeFlowInstancesGet({ workflowType });
      return instances.map(toFlowData);
    });
  }

  resetWorkflow(workflowType: string): Promise<Result<void, WorkflowFailure>> {
    const { api } = this.#services;
    return this.#calls.attempt(() => api.v2MultiworkflowWorkflowTypeStateResetPost({ workflowType }));
  }

  async #sendStep<R, T>(
    send: SendStep<R>,
    step: Step,
    read: (reply: R) => T,
    meanings: Meanings,
  ): Promise<Result<T, WorkflowFailure>> {
    const { currentUser, phases, identification } = this.#services;
    if (await currentUser.isCurrentUserAnonymous()) {
      phases.triedUnauthorizedCall();
      return err(WorkflowFailure.unexpected());
    }
    const sendFromHere = async () => {
      const phaseIdentification = await identification.getWorkflowPhaseIdentification();
      return send({ ...step, phaseIdentification }, { headers: await this.#headers() });
    };
    return this.#calls.send(sendFromHere, read, {
      409: this.#calls.differentPhase,
      422: ({ body }) => WorkflowFailure.validationsError(WorkflowValidationErrorResponse.fromJson(body)),
      ...meanings,
    });
  }

  async #headers(): Promise<Readonly<Record<string, string>>> {
    const { identification, os } = this.#services;
    const flow = await identification.getFlowIdentification();
    const device = await this.#calls.deviceHeaders();
    return { ...device, ...(flow !== undefined && { 'X-Flow-Identification': flow }), deviceOs: os };
  }
}

const toSeconds = (text: string | undefined) => (text && /^\d+$/.test(text) ? Number(text) : undefined);
