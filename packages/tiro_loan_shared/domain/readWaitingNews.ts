import { isJsonObject, type JsonValue } from 'sarvo_http/json';
import { enumValueFromString } from 'sarvo_shared_core';
import { type WaitingType, waitingTypes } from './elements/WaitingForm.ts';

/** What the back-end says of a wait while the customer waits. Whatever is left out stays as it was. */
export interface WaitingNews {
  readonly isOver: boolean;
  readonly updateIntervalSecs?: number;
  readonly waitingType?: WaitingType;
  readonly title?: string;
  readonly text?: string;
}

/** Out of the elements that changed. Nothing if the wait is not among them. */
export function readWaitingNews(
  elements: readonly JsonValue[] = [],
  id: string | undefined,
): WaitingNews | undefined {
  const element = elements.filter(isJsonObject).findLast((it) => it.id === id);
  if (!element || id === undefined) return undefined;
  const { waitingActive, updateEnabled, updateIntervalSecs, title, text } = element;
  const waitingType = enumValueFromString(waitingTypes, String(element.waitingType).split('.').at(-1));
  return {
    isOver: waitingActive === false || updateEnabled === false,
    ...(typeof updateIntervalSecs === 'number' && { updateIntervalSecs }),
    ...(waitingType && { waitingType }),
    ...(typeof title === 'string' && { title }),
    ...(typeof text === 'string' && { text }),
  };
}
