import { content } from '../model/declarations.ts';
import { element } from '../model/element.ts';
import { FormElement } from '../model/FormElement.ts';

/** A plain form: one element below the other. */
export class Form extends element('form', { children: content(FormElement) }) {}
export class FormGroup extends element('formGroup', { children: content(FormElement) }) {}
