import { useSarvoCore } from 'sarvo_core';
import { useJourney } from 'tiro_loan_shared/forms';
import { LoanScreens } from '../../domain/LoanScreens.ts';
import type { VasProduct } from '../../domain/offers/VasProduct.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { vasKinds } from './vasKinds.ts';

/** Opens what there is to know about a service. Gives whether the customer wants it, and nothing if they went back. */
export function useServiceDetails() {
  const { di, navigator } = useSarvoCore();
  const journey = useJourney();
  return (service: VasProduct): Promise<boolean | undefined> => {
    const event = service.type && vasKinds[service.type].detailEvent;
    if (event) loanTracking(di).track(event);
    return navigator.pushTyped(LoanScreens.VasDetailScreen, { arguments: { journey, service } });
  };
}
