import type { Result } from 'neverthrow';
import type {
  FormPropertyValue,
  ISignatureWorkflowV3Repository,
  IWorkflowV2Repository,
  LoanSignatureStorage,
  StartWorkflowResponse,
  WorkflowAddressStorage,
  WorkflowFailure,
} from 'sarvo_dynamic_forms/workflow';
import type { LoanSignatureScreenArguments } from 'tiro_domain';
import type { LoanSharedFormManager } from 'tiro_loan_shared/forms';

interface Services {
  readonly forms: Pick<LoanSharedFormManager, 'formType'>;
  readonly signing: Pick<ISignatureWorkflowV3Repository, 'runWorkflow' | 'continueWorkflow'>;
  readonly workflows: Pick<IWorkflowV2Repository, 'runWorkflow' | 'continueWorkflow'>;
  readonly addresses: Pick<WorkflowAddressStorage, 'getFormType' | 'getInitData'>;
  readonly storage: Pick<LoanSignatureStorage, 'setIsNewWorkflow'>;
}

type Step = Promise<Result<StartWorkflowResponse, WorkflowFailure>>;

const formType = 'loan-signature';

/** The signature's workflow: one of its own where the application is known, else the general one. */
export class SignatureWorkflow {
  readonly #services: Services;
  readonly #start: LoanSignatureScreenArguments;

  constructor(services: Services, start: LoanSignatureScreenArguments) {
    this.#services = services;
    this.#start = start;
  }

  async run(): Step {
    const { forms, signing, workflows, addresses, storage } = this.#services;
    const { applicationCode, productType } = this.#start;
    // Steps that save by themselves ask for it.
    await storage.setIsNewWorkflow(this.#isNew);
    const product = productType !== undefined && { ProductType: productType };
    if (applicationCode !== undefined) {
      forms.formType = formType;
      return signing.runWorkflow({ ApplicationCode: applicationCode, ...product });
    }
    forms.formType = (await addresses.getFormType()) || formType;
    return workflows.runWorkflow(forms.formType, product || (await addresses.getInitData()));
  }

  goOn(formId: string, values: readonly FormPropertyValue[]): Step {
    const { forms, signing, workflows } = this.#services;
    return this.#isNew
      ? signing.continueWorkflow(formId, values)
      : workflows.continueWorkflow(forms.formType, formId, values);
  }

  get #isNew(): boolean {
    return this.#start.applicationCode !== undefined;
  }
}
