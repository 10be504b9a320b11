import { WorkflowAddress } from 'sarvo_dynamic_forms/workflowAddress';

/** For developers: the application with any workflow, at any address. */
export const LoanUnifiedDemoScreen = () => <WorkflowAddress title="Loan Unified Demo" isV2Flow />;
