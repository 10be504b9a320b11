import type { ServiceLocator } from 'sarvo_core';
import { IDeviceScoring } from '../../domain/IDeviceScoring.ts';

/** Markets without such a service don't look. */
export function lookAtDevice(di: ServiceLocator, eventCode: string): void {
  void di.getIfRegistered(IDeviceScoring)?.look(eventCode);
}
