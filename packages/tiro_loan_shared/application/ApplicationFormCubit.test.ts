/*
 * Checks the order of steps in ApplicationFormCubit and how the customer leaves them.
 */
import { expect, test } from 'vitest';
import type { CompletedElement } from '../domain/elements/CompletedElement.ts';
import { ApplicationFormCubit } from './ApplicationFormCubit.ts';

test('the customer is led through what is missing, forwards and back out of it', () => {
  const part = (id: string, isCompleted = false) => ({ id, isCompleted }) as CompletedElement;
  const parts = [part('done', true), part('purpose'), part('contacts')];
  const flow = new ApplicationFormCubit(parts);
  const current = () => flow.state.steps[flow.state.position];
  // Each step is read before the move: the position goes 0, 1, 0, and the last step back empties
  // the steps, so none is current.
  const seen = [true, false, false].map((isForward) => {
    const step = current();
    flow.processNextStep(isForward);
    return step;
  });
  expect(seen).toEqual(['purpose', 'contacts', 'purpose']);
  expect([current(), flow.state.isLeft]).toEqual([undefined, true]);
});
