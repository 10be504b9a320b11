import type { Result } from 'neverthrow';
import { attempt } from 'sarvo_http';
import type { IFeatureFlagRepository } from 'sarvo_shared_core';
import type {
  QZDLoanSignatureApi,
  QZDLoanSignatureV3WorkflowApi,
  QZDLoanSignatureV4WorkflowApi,
} from 'selfcareapi/loanSignatureWorkflow';
import type { FormFlowRequest } from '../../domain/workflow/FormFlowRequest.ts';
import type { ISignatureWorkflowV3Repository } from '../../domain/workflow/ISignatureWorkflowV3Repository.ts';
import type { StartWorkflowResponse } from '../../domain/workflow/StartWorkflowResponse.ts';
import { WorkflowFailure } from '../../domain/workflow/WorkflowFailure.ts';
import type { WorkflowResponseUpdate } from '../../domain/workflow/WorkflowResponseUpdate.ts';
import { WorkflowCalls, type WorkflowServices } from './WorkflowCalls.ts';
import { toInitRequest, toStartWorkflowResponse, toWorkflowResponseUpdate } from './workflowModels.ts';

interface Services extends WorkflowServices {
  readonly states: QZDLoanSignatureApi;
  readonly v3: QZDLoanSignatureV3WorkflowApi;
  readonly v4: QZDLoanSignatureV4WorkflowApi;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
}

export class SignatureWorkflowV3Repository implements ISignatureWorkflowV3Repository {
  readonly #services: Services;
  readonly #calls: WorkflowCalls;
  #isNotificationBlocked = false;

  constructor(services: Services) {
    this.#services = services;
    this.#calls = new WorkflowCalls(services);
  }

  get isNotificationBlocked(): boolean {
    return this.#isNotificationBlocked;
  }

  unblockNotification(): void {
    this.#isNotificationBlocked = false;
  }

  runWorkflow(
    initData: Readonly<Record<string, string>>,
  ): Promise<Result<StartWorkflowResponse, WorkflowFailure>> {
    const run = async () =>
      this.#api.run({ body: toInitRequest(initData) }, { headers: await this.#calls.deviceHeaders() });
    return this.#calls.send(run, toStartWorkflowResponse, { 204: WorkflowFailure.noNextStep });
  }

  continueWorkflow(request: FormFlowRequest): Promise<Result<StartWorkflowResponse, WorkflowFailure>> {
    const next = async () => this.#api.next(toStep(request), { headers: await this.#calls.deviceHeaders() });
    const meanings = { 204: WorkflowFailure.noNextStep, 409: WorkflowFailure.differentPhase };
    return this.#calls.send(next, toStartWorkflowResponse, meanings, request.place);
  }

  updateFlow(request: FormFlowRequest): Promise<Result<WorkflowResponseUpdate, WorkflowFailure>> {
    const save = async () => this.#api.save(toStep(request), { headers: await this.#calls.deviceHeaders() });
    const meanings = { 404: WorkflowFailure.stateNotFound, 409: WorkflowFailure.differentPhase };
    return this.#calls.send(save, toWorkflowResponseUpdate, meanings, request.place);
  }

  async getCheck(currentStateId: string, flowIdentification?: string): Promise<boolean | undefined> {
    if (currentStateId === '') return undefined;
    this.#isNotificationBlocked = true;
    const state = await this.#currentState(flowIdentification);
    // The back-end and its forms differ in how they write the step.
    this.#isNotificationBlocked = state !== '' && state.toLowerCase() !== currentStateId.toLowerCase();
    if (this.#isNotificationBlocked) {
      this.#services.logger.i(`Pooling of sign state move screen from : ${currentStateId} to ${state}`);
    }
    return state === '' ? undefined : this.#isNotificationBlocked;
  }

  /** Empty where it can't be told. */
  async #currentState(xFlowIdentification: string | undefined): Promise<string> {
    const { states, logger } = this.#services;
    const call = async () => (await states.statesWorkflowView({ xFlowIdentification })).replaceAll('"', '');
    const message = 'Unexpected error in LoanSignatureRepository.statesWorkflowView';
    return (await attempt(call, { unexpected: undefined, logger, message })).unwrapOr('');
  }

  /** The flag is read at each call: it may change between two steps. */
  get #api() {
    const { v3, v4, flags } = this.#services;
    return flags.isEnabledCached('us_80230_signature_with_state_machine')
      ? { run: v4.v4LoanSignatureRun, next: v4.v4LoanSignatureContinue, save: v4.v4LoanSignatureUpdate }
      : {
          run: v3.v3WorkflowLoanSignatureRun,
          next: v3.v3WorkflowLoanSignatureContinue,
          save: v3.v3WorkflowLoanSignatureUpdate,
        };
  }
}

const toStep = ({ place, ...body }: FormFlowRequest) => ({
  phaseIdentification: place.phaseIdentification,
  flowIdentification: place.flowIdentification ?? '',
  body,
});
