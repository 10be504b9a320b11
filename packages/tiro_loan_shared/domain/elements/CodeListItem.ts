import { boolean, child, element, integer, optional, text } from 'dynamic_forms';
import { LocalizedText } from './LocalizedText.ts';

/** What of a list can only be chosen so often. */
class ConditionableElement extends element('', {
  isFamily: optional(boolean),
  maxCount: optional(integer),
}) {}

export class CodeListItem extends element(
  'codeListItem',
  { code: text, text: child(LocalizedText) },
  ConditionableElement,
) {}
