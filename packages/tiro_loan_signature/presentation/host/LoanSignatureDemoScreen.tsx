import { WorkflowAddress } from 'sarvo_dynamic_forms/workflowAddress';
import { Screens } from 'tiro_domain';

/** For developers: the signature with any workflow, at any address. */
export const LoanSignatureDemoScreen = () => (
  <WorkflowAddress
    title="Loan Signature Demo"
    workflow="loan-signature"
    journey={Screens.LoanSignatureScreen}
  />
);
