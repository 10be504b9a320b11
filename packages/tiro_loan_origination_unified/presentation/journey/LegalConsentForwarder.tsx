import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { useEntry, useOnOpened, useSarvoCore } from 'sarvo_core';
import { GlobalTrackingProperties } from 'sarvo_shared_core';
import { Screens } from 'tiro_domain';
import { WaitingPage } from 'tiro_loan_shared/forms';
import type { LegalConsent } from '../../domain/elements/LegalConsent.ts';

/** Asks for the consent on a screen of its own. Without it, the application is left as it is. */
export function LegalConsentForwarder({ element, dispatch }: ElementProps<LegalConsent>) {
  const { di, navigator } = useSarvoCore();
  const { close } = useEntry();
  useOnOpened(async (isThere) => {
    const productCode = di.get(GlobalTrackingProperties).journeyType;
    const isGiven = await navigator.pushTyped(Screens.LegalConsentScreen, {
      arguments: { eventCode: 'ON_JOURNEY', requestType: 'firstBOD', productCode },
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
