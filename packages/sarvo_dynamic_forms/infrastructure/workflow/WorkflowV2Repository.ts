/*
 * Runs multi-step workflows against the V2 API and turns every outcome into a Result with a
 * WorkflowFailure on the error side. named() binds a workflow type and gives back run, continue
 * and update. The last two share #sendStep, which refuses anonymous users, splits the request into
 * place and body, and adds the refusals both have in common. Requests go through the one
 * WorkflowCalls instance, which is handed the reader for the reply and a table from HTTP status to
 * failure.
 */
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
import type { FormFlowRequest, WorkflowPlace } from '../../domain/workflow/FormFlowRequest.ts';
import type { IWorkflowV2Repository } from '../../domain/workflow/IWorkflowV2Repository.ts';
import type { Workflow } from '../../domain/workflow/Workflow.ts';
import { WorkflowFailure } from '../../domain/workflow/WorkflowFailure.ts';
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
  readonly os: KubOs;
}

interface Step {
  readonly workflowType: string;
  readonly phaseIdentification: string | undefined;
  readonly body: SaveFormRequestV2;
}

/**
 * Continue and update differ in the reply they bring, so R is left open and the matching reader is
 * passed beside the sender.
 */
type SendStep<R> = (step: Step, options: CallOptions) => Promise<RawReply<R>>;

export class WorkflowV2Repository implements IWorkflowV2Repository {
  readonly #services: Services;
  readonly #calls: WorkflowCalls;

  constructor(services: Services) {
    this.#services = services;
    this.#calls = new WorkflowCalls(services);
  }

  named(workflowType: string): Workflow {
    const { api } = this.#services;
    return {
      runWorkflow: (initData) =>
        this.#calls.send(
          async () => {
            // Starting has no place yet, so it goes to #calls.send directly and not through
            // #sendStep with its anonymous check.
            const call = { workflowType, body: toInitRequest(initData) };
            return api.v2MultiworkflowWorkflowTypeRunPut(call, { headers: await this.#headers() });
          },
          toStartWorkflowResponse,
          {
            204: WorkflowFailure.noNextStep,
            412: WorkflowFailure.initFailed,
            429: ({ headers }) => WorkflowFailure.retryAfter(toSeconds(headers['retry-after'])),
          },
        ),
      continueWorkflow: (request) =>
        this.#sendStep(
          api.v2MultiworkflowWorkflowTypeContinuePatch,
          workflowType,
          request,
          toStartWorkflowResponse,
          // What was refused without a word is sent once more, as the customer entered it.
          { 204: WorkflowFailure.noNextStep, 400: WorkflowFailure.unexpected },
        ),
      updateFlow: (request) =>
        this.#sendStep(
          api.v2MultiworkflowWorkflowTypeUpdatePatch,
          workflowType,
          request,
          toWorkflowResponseUpdate,
          { 404: WorkflowFailure.stateNotFound },
        ),
    };
  }

  getFlowData(workflowType: string): Promise<Result<readonly FlowData[], WorkflowFailure>> {
    return this.#calls.attempt(async () => {
      const { api } = this.#services;
      // A reply without instances counts as an empty list, not as a failure.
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
    workflowType: string,
    { place, ...body }: FormFlowRequest,
    read: (reply: R, place: WorkflowPlace) => T,
    meanings: Meanings,
  ): Promise<Result<T, WorkflowFailure>> {
    // Decided before anything is sent: an anonymous user gets the failure and no request leaves.
    if (await this.#services.currentUser.isCurrentUserAnonymous()) return err(WorkflowFailure.anonymous());
    const { phaseIdentification, flowIdentification } = place;
    // The headers are gathered inside the closure, so each run of it asks for them anew. The phase
    // travels beside the body, the flow as a header.
    const call = async () =>
      send({ workflowType, phaseIdentification, body }, { headers: await this.#headers(flowIdentification) });
    // The caller's meanings are spread last, so an entry of theirs for 409 or 422 would replace
    // the one given here.
    const refusals: Meanings = {
      409: WorkflowFailure.differentPhase,
      422: ({ body: reply }) =>
        WorkflowFailure.validationsError(WorkflowValidationErrorResponse.fromJson(reply)),
      ...meanings,
    };
    return this.#calls.send(call, read, refusals, place);
  }

  async #headers(flow?: string): Promise<Readonly<Record<string, string>>> {
    const device = await this.#calls.deviceHeaders();
    const { os } = this.#services;
    // Without a flow the header is left out altogether, since spreading false adds nothing.
    // deviceOs comes last and wins over a device header of the same name.
    return { ...device, ...(flow !== undefined && { 'X-Flow-Identification': flow }), deviceOs: os };
  }
}

/**
 * Takes whole seconds only: "120" gives 120 and "0" gives 0, while a date, "1.5" or a missing
 * header gives undefined.
 */
const toSeconds = (text: string | undefined) => (text && /^\d+$/.test(text) ? Number(text) : undefined);
