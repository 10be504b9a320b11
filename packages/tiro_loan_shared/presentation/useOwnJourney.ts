import type { ElementClass } from 'dynamic_forms';
import { useState } from 'react';
import { useEntry, useSarvoCore } from 'sarvo_core';
import type { LoanJourney } from '../application/LoanJourney.ts';
import { OpenJourneysToken } from '../application/OpenJourneys.ts';
import { showNewLoan } from '../infrastructure/showNewLoan.ts';
import { registerLoanForms } from '../registerLoanForms.ts';

/** The journey that a screen leads: open as long as that is. `types`: what its forms can consist of. */
export function useOwnJourney(types: readonly ElementClass[]): LoanJourney {
  const { di } = useSarvoCore();
  const { lease } = useEntry();
  const [journey] = useState(() => {
    registerLoanForms(di);
    const journeys = di.get(OpenJourneysToken);
    const opened = journeys.open(types);
    lease(() => {
      journeys.close(opened);
      // Home has asked before that answer what there is to do.
      opened.answered.subscribe(() => showNewLoan(di));
    });
    return opened;
  });
  return journey;
}
