import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { useEntry, useNavigator, useOnOpened } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { useJourney, WaitingPage } from 'tiro_loan_shared/forms';
import type { LegalConsent } from '../../domain/elements/LegalConsent.ts';

/** Asks for the consent on a screen of its own. Without it, the application is left as it is. */
export function LegalConsentForwarder({ element, dispatch }: ElementProps<LegalConsent>) {
  const navigator = useNavigator();
  const { names } = useJourney();
  const { close } = useEntry();
  useOnOpened(async (isThere) => {
    const isGiven = await navigator.pushTyped(Screens.LegalConsentScreen, {
      arguments: { eventCode: 'ON_JOURNEY', requestType: 'firstBOD', productCode: names.journeyType },
    });
    // The application may have gone on to a step that asks for something else.
    if (!isThere()) return;
    if (isGiven !== true) {
      close();
      return;
    }
    dispatch(FormElementEvent.changeValue(changeOf(element, 'isCompleted', true)));
    dispatch(FormElementEvent.continue({ onlyChangedValues: true, stayLoaded: false }));
  });
  return <WaitingPage />;
}
