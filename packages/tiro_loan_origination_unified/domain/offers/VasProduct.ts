import {
  boolean,
  child,
  children,
  element,
  integer,
  oneOf,
  optional,
  optionalChild,
  settable,
  text,
} from 'dynamic_forms';
import { LocalizedText } from 'tiro_loan_shared/forms';

export const vasTypes = [
  'ppi',
  'ci',
  'hoco',
  'ppicc',
  'ha',
  'norvik',
  'norviklite',
  'bppp',
  'extracare',
] as const;
export type VasType = (typeof vasTypes)[number];

export class LabelValuePair extends element('labelValuePair', {
  label: child(LocalizedText),
  value: child(LocalizedText),
}) {}

export class VasBenefits extends element('vasBenefits', {
  caption: child(LocalizedText),
  items: children(LabelValuePair),
}) {}

/** A service that the customer can add to the loan, such as an insurance. */
export class VasProduct extends element('vasProduct', {
  /** Each month; for a health package, once. */
  amount: optional(integer),
  /** Another service of the offer, for whoever does without this one. */
  fallbackVasId: optional(text),
  isSelected: settable(boolean),
  type: oneOf('VasType', vasTypes),
  vasBenefits: optionalChild(VasBenefits),
}) {}
