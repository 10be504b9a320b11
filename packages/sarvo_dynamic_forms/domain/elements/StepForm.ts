import {
  boolean,
  children,
  element,
  FormElement,
  optionalChild,
  settable,
  text,
  ValidationFormElement,
  withDefault,
} from 'dynamic_forms';
import { ErrorMessage } from './ErrorMessage.ts';

/** One step of a workflow. */
export class StepForm extends element(
  'stepForm',
  {
    apiSaveUrl: text,
    backStepId: text,
    child: optionalChild(FormElement),
    completed: settable(boolean),
    contractNumber: text,
    defaultAppBar: withDefault(boolean, true),
    defaultNextId: text,
    dialogs: children(FormElement),
    errors: children(ErrorMessage),
    goBackEvent: settable(boolean),
    loanType: settable(text),
    submit: boolean,
    title: text,
    trackingKey: text,
  },
  ValidationFormElement,
) {}
