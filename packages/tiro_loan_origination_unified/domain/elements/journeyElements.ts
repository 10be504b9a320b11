import {
  boolean,
  children,
  element,
  FormElement,
  integer,
  oneOf,
  optional,
  optionalChild,
  settable,
  text,
} from 'dynamic_forms';
import { LocalizedText, UpdateableBase } from 'tiro_loan_shared/forms';

/** A page of whatever the back-end puts there. */
export class GeneralForm extends element('generalForm', {
  components: children(FormElement),
  text: optional(text),
  title: text,
}) {}

/** An application is under way, and the customer asks for another. */
export class ConfirmAction extends element('confirmAction', {
  currentProductName: text,
  localizedCurrentProductName: optionalChild(LocalizedText),
  terminateWorkflow: settable(boolean),
}) {}

/** The end of an application that led somewhere. */
export class Completion extends element('completion', {}) {}

export class WorkflowInitItem extends element('workflowInitItem', { key: text, value: text }) {}

/** The journey goes on as another one. */
export class WorkflowRedirection extends element('workflowRedirection', {
  initItems: children(WorkflowInitItem),
  workflowPath: text,
  workflowVersion: oneOf('WorkflowVersion', ['v1', 'v2']),
}) {}

/** How far a demonstration has come: others read it. */
export class DemoProgressBar extends element(
  'demoProgressBar',
  { title: text, valuePercent: integer },
  UpdateableBase,
) {}

/** The back-end is not ready yet. */
export class SoftUpdate extends element('softUpdate', {}) {}

/** A person at the lender takes the application from here. */
export class TeleSalesCallUs extends element('teleSalesCallUs', {}) {}

/** Read by the steps that verify who the customer is. */
export class KycVerification extends element('kycVerification', {
  applicationCode: text,
  enableOnlineKycOption: boolean,
  isOnlineKycDone: settable(boolean),
  kycDocumentId: settable(optional(text)),
}) {}
