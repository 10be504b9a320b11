/*
 * Opens WorkflowAddress with its defaults: not V2, with GetLoanWizard as the journey.
 */
import { WorkflowAddress } from './WorkflowAddress.tsx';

export const WorkflowAddressScreen = () => <WorkflowAddress title="Workflow Address" />;
