import { useSarvoCore } from 'sarvo_core';
import { IDeviceScoring } from 'tiro_domain';
import { useJourney } from 'tiro_loan_shared/forms';

/** Gives what has the device looked at for this application. Markets without such a service don't look. */
export function useDeviceScoring(): (eventCode: string) => void {
  const { di } = useSarvoCore();
  const journey = useJourney();
  return (eventCode) => void di.getIfRegistered(IDeviceScoring)?.look(eventCode, journey.flowIdentification);
}
