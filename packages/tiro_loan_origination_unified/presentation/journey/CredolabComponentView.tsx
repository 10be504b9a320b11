import { type ElementProps, FormElementView } from 'dynamic_forms/rendering';
import { useEffect, useEffectEvent } from 'react';
import { useEntry, useSarvoCore } from 'sarvo_core';
import type { CredolabComponent } from '../../domain/elements/CredolabComponent.ts';
import { IDeviceScoring } from '../../domain/IDeviceScoring.ts';
import { WaitingPage } from '../WaitingPage.tsx';

/** The openings of the application in which the device is known already. */
const known = new WeakSet<object>();

/** Draws the step that it holds. The device is looked at once for each opening of the application. */
export function CredolabComponentView({ element }: ElementProps<CredolabComponent>) {
  const { di } = useSarvoCore();
  const { entry } = useEntry();
  const collect = useEffectEvent(() => {
    // Markets without such a service don't look.
    if (known.has(entry) || !di.isRegistered(IDeviceScoring)) return;
    known.add(entry);
    const scoring = di.get(IDeviceScoring);
    scoring.collectIovation();
    scoring.process(element.eventCode);
  });
  useEffect(() => collect(), []);
  return element.child ? <FormElementView element={element.child} /> : <WaitingPage />;
}
