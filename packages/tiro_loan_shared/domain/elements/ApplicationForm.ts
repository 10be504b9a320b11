import { boolean, children, element } from 'dynamic_forms';
import { CompletedElement } from './CompletedElement.ts';
import { HealthPackageNominee } from './HealthPackageNominee.ts';

/** All that the customer tells before the lender decides. */
export class ApplicationForm extends element('applicationForm', {
  components: children(CompletedElement),
  expiredOffer: boolean,
  isExistingUser: boolean,
}) {
  /** The parts that the customer is asked for. */
  get sections(): readonly CompletedElement[] {
    return this.components.filter((it) => it.isVisible && !(it instanceof HealthPackageNominee));
  }
}
