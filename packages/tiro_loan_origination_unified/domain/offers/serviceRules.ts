import type { VasProduct, VasType } from './VasProduct.ts';

interface Answers {
  /** The customer agrees to the services. */
  readonly vasTerms: boolean;
  readonly ciQuestionsAnswer: boolean | undefined;
}

type Services = readonly VasProduct[];

const ofType = (services: Services, ...types: readonly VasType[]): Services =>
  services.filter(({ type }) => type !== undefined && types.includes(type));

const isSelected = (service: VasProduct) => service.isSelected;

/** Whoever takes services agrees to them, and says how healthy they are where that counts. */
export function hasAnswered(services: Services, { vasTerms, ciQuestionsAnswer }: Answers): boolean {
  if (!services.some(isSelected)) return true;
  return vasTerms && (ciQuestionsAnswer !== undefined || !ofType(services, 'ci').some(isSelected));
}

export type ServiceQuestion =
  | { readonly about: 'notEligible' }
  | { readonly about: 'protectionPlan' }
  | { readonly about: 'healthPackage'; readonly service: VasProduct }
  /** `isSecured`: the customer takes another one already. */
  | { readonly about: 'smallerService'; readonly service: VasProduct; readonly isSecured: boolean };

/** What the customer hears before the offer can be confirmed with these services. */
export function questionAbout(
  services: Services,
  { ciQuestionsAnswer }: Answers,
): ServiceQuestion | undefined {
  const isUnselected = (service: VasProduct) => !service.isSelected;
  if (ciQuestionsAnswer === false && ofType(services, 'ci').some(isSelected)) return { about: 'notEligible' };
  const healthPackage = ofType(services, 'ha').find(isUnselected);
  if (healthPackage) return { about: 'healthPackage', service: healthPackage };
  const bundles = ofType(services, 'norvik');
  if (bundles.some(isUnselected)) {
    const service = services.find(({ id }) => id !== undefined && id === bundles[0]?.fallbackVasId);
    if (!service || !isUnselected(service)) return undefined;
    return { about: 'smallerService', service, isSecured: services.some(isSelected) };
  }
  const plans = ofType(services, 'bppp', 'extracare');
  return plans.length > 0 && plans.every(isUnselected) ? { about: 'protectionPlan' } : undefined;
}
