import { useSarvoCore } from 'sarvo_core';
import { EventTrackingService, SarvoTrackingService } from 'sarvo_shared_core';
import { useJourney } from 'tiro_loan_shared/forms';
import { LoanScreens } from '../../domain/LoanScreens.ts';
import type { VasProduct } from '../../domain/offers/VasProduct.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { vasKinds } from './vasKinds.ts';

const unnamedClick = { category: 'loan_origination_product_calculator', label: '' };

/** Opens what there is to know about a service. Gives whether the customer wants it, and nothing if they went back. */
export function useServiceDetails() {
  const { di, navigator } = useSarvoCore();
  const journey = useJourney();
  return (service: VasProduct): Promise<boolean | undefined> => {
    const event = service.type && vasKinds[service.type].detailEvent;
    if (event) loanTracking(di).track(event);
    // Marketing has no name for the others.
    else new SarvoTrackingService(di.get(EventTrackingService)).trackClickEvent(unnamedClick);
    return navigator.pushTyped(LoanScreens.VasDetailScreen, { arguments: { journey, service } });
  };
}
