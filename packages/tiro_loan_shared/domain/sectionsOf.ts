import type { CompletedElement } from './elements/CompletedElement.ts';
import { HealthPackageNominee } from './elements/HealthPackageNominee.ts';
import { PanCard } from './idCard/IdCard.ts';

/** The parts of an application that the customer is asked for. */
export const sectionsOf = (parts: readonly CompletedElement[]): readonly CompletedElement[] =>
  parts.filter((it) => it.isVisible && !(it instanceof HealthPackageNominee || it instanceof PanCard));
