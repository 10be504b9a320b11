import type { ElementClass } from '../model/FormElement.ts';
import { Form, FormGroup } from './Form.ts';
import { Validation } from './Validation.ts';

/** What any form may consist of. */
export const standardElements: readonly ElementClass[] = [Form, FormGroup, Validation];
