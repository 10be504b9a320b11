/*
 * Holds the steps in which an application ends. The three failures differ in their error type,
 * which is also their id, and each leads on to completion, the one step marked as an end.
 */
import { flag } from '../Field.ts';
import type { Step } from '../Journey.ts';

export const completion: Step = {
  id: 'completion',
  isEnd: true,
  element: { '@name': 'completion', id: 'completion' },
};

/** The customer is told, and confirms. */
const failure = (errorType: string): Step => ({
  id: errorType,
  element: { '@name': 'error', id: errorType, errorType, terminate: flag() },
  next: () => completion,
});

export const rejected = failure('rejection');
export const cancelled = failure('cancellation');
export const inactive = failure('inactivity');
