import { type ElementProps, FormElementView, renderer } from 'dynamic_forms/rendering';
import { MultiWorkFlowForm, StepForm } from 'sarvo_dynamic_forms/forms';
import type { LoanElement } from 'tiro_loan_shared';
import {
  Completion,
  ConfirmAction,
  GeneralForm,
  KycVerification,
  SoftUpdate,
  WorkflowInitItem,
  WorkflowRedirection,
} from './domain/elements/journeyElements.ts';
import { CompletionRedirect } from './presentation/journey/CompletionRedirect.tsx';
import { ConfirmActionView } from './presentation/journey/ConfirmActionView.tsx';
import { GeneralFormView } from './presentation/journey/GeneralFormView.tsx';
import { WorkflowRedirectionView } from './presentation/journey/WorkflowRedirectionView.tsx';
import { WaitingPage } from './presentation/WaitingPage.tsx';

const CurrentStep = ({ element: { currentStep } }: ElementProps<MultiWorkFlowForm>) =>
  currentStep && <FormElementView element={currentStep} />;

/** The steps of the application, and what they hold. */
export const journeyElements: readonly LoanElement[] = [
  KycVerification,
  WorkflowInitItem,
  renderer(Completion, CompletionRedirect),
  renderer(ConfirmAction, ConfirmActionView),
  renderer(GeneralForm, GeneralFormView),
  renderer(MultiWorkFlowForm, CurrentStep),
  renderer(SoftUpdate, WaitingPage),
  renderer(StepForm, ({ element: { child } }) => child && <FormElementView element={child} />),
  renderer(WorkflowRedirection, WorkflowRedirectionView),
];
