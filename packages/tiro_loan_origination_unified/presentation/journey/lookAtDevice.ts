import type { ServiceLocator } from 'sarvo_core';
import { IDeviceScoring } from '../../domain/IDeviceScoring.ts';

/** Markets without such a service don't look. */
export function lookAtDevice(di: ServiceLocator, eventCode: string): void {
  if (!di.isRegistered(IDeviceScoring)) return;
  const scoring = di.get(IDeviceScoring);
  scoring.collectIovation();
  scoring.process(eventCode);
}
