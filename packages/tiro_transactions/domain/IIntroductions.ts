/*
 * Lets callers ask whether a purchase's introduction was seen, and note that it was, whatever
 * keeps the mark.
 */
import { token } from 'sarvo_core';
import type { Purchase } from './Purchase.ts';

/** Which introductions the customer has seen. */
export interface IIntroductions {
  isVisited(purchase: Purchase): Promise<boolean>;
  visit(purchase: Purchase): Promise<void>;
}
export const IIntroductions = token<IIntroductions>('IIntroductions');
