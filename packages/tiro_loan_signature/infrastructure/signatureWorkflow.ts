import type {
  ISignatureWorkflowV3Repository,
  IWorkflowV2Repository,
  WorkflowAddressStorage,
} from 'sarvo_dynamic_forms/workflow';
import type { LoanSignatureScreenArguments } from 'tiro_domain';
import type { LoanJourney } from 'tiro_loan_shared/forms';

interface Services {
  readonly journey: Pick<LoanJourney, 'run'>;
  readonly signing: ISignatureWorkflowV3Repository;
  readonly workflows: Pick<IWorkflowV2Repository, 'named'>;
  readonly addresses: Pick<WorkflowAddressStorage, 'getFormType' | 'getInitData'>;
}

/** Starts the signature's workflow: one of its own where the application is known, else the general one. */
export function signatureWorkflow(services: Services, start: LoanSignatureScreenArguments) {
  const { journey, signing, workflows, addresses } = services;
  const { applicationCode, productType, initData } = start;
  const known = { ...initData, ...(productType !== undefined && { ProductType: productType }) };
  // What developers have stored is for their own page, which names nothing, not even an unknown application.
  const isDevelopers = Object.keys(start).length === 0;
  return async (): ReturnType<LoanJourney['run']> => {
    if (applicationCode !== undefined)
      return journey.run(signing, { ApplicationCode: applicationCode, ...known });
    const formType = (await addresses.getFormType()) || 'loan-signature';
    return journey.run(workflows.named(formType), isDevelopers ? await addresses.getInitData() : known);
  };
}
