/*
 * Sends the changed values of a form through the workflow or the signing repository and tells the
 * form manager how it went: a success confirms the values, a failure puts them in doubt.
 */
import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type {
  ISignatureWorkflowV3Repository,
  IWorkflowV2Repository,
  LoanSignatureStorage,
  WorkflowFailure,
  WorkflowResponseUpdate,
} from 'sarvo_dynamic_forms/workflow';
import type { LoanSharedFormManager } from './LoanSharedFormManager.ts';

interface Services {
  readonly forms: LoanSharedFormManager;
  readonly workflows: Pick<IWorkflowV2Repository, 'updateFlow'>;
  readonly signing: Pick<ISignatureWorkflowV3Repository, 'updateFlow'>;
  readonly signature: Pick<LoanSignatureStorage, 'isNewWorkflow'>;
}

/** Saves what the customer changed and stays in the step, whichever journey the form belongs to. */
export class FormUpdates {
  readonly #services: Services;

  constructor(services: Services) {
    this.#services = services;
  }

  /** What was wrong with the element before is forgotten. */
  async save(elementId?: string): Promise<Result<WorkflowResponseUpdate, WorkflowFailure>> {
    const { forms, workflows, signing, signature } = this.#services;
    const { formType } = forms;
    // isNewWorkflow is asked for signature forms alone. It is awaited before the values are read,
    // so they include what was typed during that wait.
    const isSigned = formType === 'loan-signature' && (await signature.isNewWorkflow());
    const values = forms.getPropertiesForSave(true);
    const reply = isSigned
      ? await signing.updateFlow(forms.getFormId(), values)
      : await workflows.updateFlow(formType, forms.getFormId(), values, elementId);
    // Takes the same `values` that were sent, not the form's current ones, since the customer may
    // have typed more meanwhile. The reply itself is returned unchanged.
    return reply.andTee(() => forms.confirmSuccessUpdate(values)).orTee(() => forms.doubtValues(values));
  }
}
export const FormUpdatesToken = token<FormUpdates>('FormUpdates');
