import { element, settable, text } from 'dynamic_forms';

export class StringValueHolder extends element('stringValueHolder', { value: settable(text) }) {}
