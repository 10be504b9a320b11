import { boolean, children, element, optional, settable, text } from 'dynamic_forms';
import { sectionsOf } from '../sectionsOf.ts';
import { CompletedElement } from './CompletedElement.ts';

/** The parts that are still missing, or wanted again, before the contract. */
export class AccountVerification extends element('accountVerification', {
  consentAgreed: settable(boolean),
  displayConsent: boolean,
  hideReferalCode: boolean,
  items: children(CompletedElement),
  referalCode: settable(optional(text)),
  reuploadDocuments: boolean,
}) {
  get sections(): readonly CompletedElement[] {
    return sectionsOf(this.items);
  }
}
