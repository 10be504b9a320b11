import { type ElementProps, FormElementView } from 'dynamic_forms/rendering';
import { useEntry, useOnOpened } from 'sarvo_core';
import { WaitingPage } from 'tiro_loan_shared/forms';
import type { CredolabComponent } from '../../domain/elements/CredolabComponent.ts';
import { useDeviceScoring } from './useDeviceScoring.ts';

/** The openings of the application in which the device is known already. */
const known = new WeakSet<object>();

/** Draws the step that it holds. The device is looked at once for each opening of the application. */
export function CredolabComponentView({ element }: ElementProps<CredolabComponent>) {
  const lookAtDevice = useDeviceScoring();
  const { entry } = useEntry();
  useOnOpened(() => {
    if (known.has(entry)) return;
    known.add(entry);
    lookAtDevice(element.eventCode);
  });
  return element.child ? <FormElementView element={element.child} isPage /> : <WaitingPage />;
}
