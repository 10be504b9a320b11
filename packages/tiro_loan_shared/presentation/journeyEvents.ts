import type { FormElementEvent, ValueChange } from 'dynamic_forms';

interface JourneyEvents<C, S> {
  readonly changeValue: (change: ValueChange) => C;
  readonly continueToNextStep: (options: {
    readonly onlyChangedValues: boolean;
    readonly stayLoaded: boolean;
  }) => S;
}

/** What a journey hears of its form. What else a form tells is for others. */
export function journeyEvents<C, S>(
  event: FormElementEvent,
  { changeValue, continueToNextStep }: JourneyEvents<C, S>,
): readonly (C | S)[] {
  if (event.case === 'continue') return [continueToNextStep(event)];
  if (event.case === 'changeValue') return [changeValue(event)];
  return event.case === 'changeMultipleValues' ? event.changes.map((change) => changeValue(change)) : [];
}
