import { token, useSarvoCore } from 'sarvo_core';

/** Hears that the customer is typing, so that the app does not lock meanwhile. */
export interface IActivityReport {
  activityOccured(): void;
}
export const IActivityReport = token<IActivityReport>('IActivityReport');

/** Wraps a field's change callback: the activity is reported first. */
export function useReported<T>(onChanged: ((value: T) => void) | undefined): (value: T) => void {
  const { di } = useSarvoCore();
  return (value) => {
    di.getIfRegistered(IActivityReport)?.activityOccured();
    onChanged?.(value);
  };
}
