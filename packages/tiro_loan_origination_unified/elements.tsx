import { renderer } from 'dynamic_forms/rendering';
import { DirectDebit, ErrorMessage, JourneyError } from 'sarvo_dynamic_forms/forms';
import { workflowRenderers } from 'sarvo_dynamic_forms/rendering';
import type { LoanElement } from 'tiro_loan_shared';
import { AccountVerification, ApplicationForm, WaitingPage } from 'tiro_loan_shared/forms';
import { CredolabComponent } from './domain/elements/CredolabComponent.ts';
import {
  Completion,
  ConfirmAction,
  DemoProgressBar,
  GeneralForm,
  KycVerification,
  SoftUpdate,
  TeleSalesCallUs,
  WorkflowInitItem,
  WorkflowRedirection,
} from './domain/elements/journeyElements.ts';
import { LegalConsent } from './domain/elements/LegalConsent.ts';
import { PosWaiting } from './domain/elements/PosWaiting.ts';
import { RefreshUserAccessToken } from './domain/elements/RefreshUserAccessToken.ts';
import { IncomeForm } from './domain/income/incomeForm.ts';
import { OccupationSelectionItem } from './domain/income/occupation.ts';
import { ApplicationFormView } from './presentation/applicationForm/ApplicationFormView.tsx';
import { disbursementElements } from './presentation/disbursement/disbursementElements.ts';
import { IncomeFormView } from './presentation/income/IncomeFormView.tsx';
import { CallHelpDeskStep } from './presentation/journey/CallHelpDeskScreen.tsx';
import { CompletionRedirect } from './presentation/journey/CompletionRedirect.tsx';
import { ConfirmActionView } from './presentation/journey/ConfirmActionView.tsx';
import { CredolabComponentView } from './presentation/journey/CredolabComponentView.tsx';
import { GeneralFormView } from './presentation/journey/GeneralFormView.tsx';
import { LegalConsentForwarder } from './presentation/journey/LegalConsentForwarder.tsx';
import { LoanErrorView } from './presentation/journey/LoanErrorView.tsx';
import { RefreshUserAccessTokenView } from './presentation/journey/RefreshUserAccessTokenView.tsx';
import { ScoredVerificationView } from './presentation/journey/ScoredVerificationView.tsx';
import { WorkflowRedirectionView } from './presentation/journey/WorkflowRedirectionView.tsx';
import { offerMenuElements } from './presentation/offerMenu/offerMenuElements.ts';
import { offerElements } from './presentation/offers/offerElements.ts';
import { PosWaitingView } from './presentation/posWaiting/PosWaitingView.tsx';
import { profileElements } from './presentation/profile/profileElements.ts';
import { loanSteps } from './presentation/steps/loanSteps.ts';

/** The steps of the application, and what they hold. */
export const journeyElements: readonly LoanElement[] = [
  ...workflowRenderers,
  ...disbursementElements,
  ...offerElements,
  ...offerMenuElements,
  ...profileElements,
  ...loanSteps.map(({ element }) => element),
  DemoProgressBar,
  DirectDebit,
  ErrorMessage,
  KycVerification,
  OccupationSelectionItem,
  WorkflowInitItem,
  renderer(AccountVerification, ScoredVerificationView),
  renderer(ApplicationForm, ApplicationFormView),
  renderer(Completion, CompletionRedirect),
  renderer(ConfirmAction, ConfirmActionView),
  renderer(CredolabComponent, CredolabComponentView),
  renderer(GeneralForm, GeneralFormView),
  renderer(IncomeForm, IncomeFormView),
  renderer(JourneyError, LoanErrorView),
  renderer(LegalConsent, LegalConsentForwarder),
  renderer(PosWaiting, PosWaitingView),
  renderer(RefreshUserAccessToken, RefreshUserAccessTokenView),
  renderer(SoftUpdate, WaitingPage),
  renderer(TeleSalesCallUs, CallHelpDeskStep),
  renderer(WorkflowRedirection, WorkflowRedirectionView),
];
