import { child, element, text } from 'dynamic_forms';
import { MultiWorkFlowForm } from './MultiWorkFlowForm.ts';

/** What a workflow's reply wraps its form in. */
export class DynamicForm extends element('dynamicForm', {
  form: child(MultiWorkFlowForm),
  formType: text,
}) {}
