import { boolean, children, element } from 'dynamic_forms';
import { sectionsOf } from '../sectionsOf.ts';
import { CompletedElement } from './CompletedElement.ts';

/** All that the customer tells before the lender decides. */
export class ApplicationForm extends element('applicationForm', {
  components: children(CompletedElement),
  expiredOffer: boolean,
  isExistingUser: boolean,
}) {
  get sections(): readonly CompletedElement[] {
    return sectionsOf(this.components);
  }
}
