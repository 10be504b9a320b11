import { element, optional, optionalChild, text } from 'dynamic_forms';
import { LocalizedText } from './LocalizedText.ts';

/** One of the answers that the customer can choose from. What it stands for is a property of the type. */
export class SelectionItemBase extends element('', {
  code: optional(text),
  imageUrl: text,
  text: optionalChild(LocalizedText),
}) {}
