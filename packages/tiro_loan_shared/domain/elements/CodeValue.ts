import { element, settable, text } from 'dynamic_forms';

/** Something that the back-end knows by a code, such as a district. */
export class CodeValue extends element('codeValue', { code: settable(text), value: settable(text) }) {}
