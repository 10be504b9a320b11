/*
 * Checks what a task step dispatches once its own screens have ended. The table compares the
 * events for each result, and the last test lets the step vanish before its promise settles.
 */
import { act } from '@testing-library/react';
import { FormElementEvent } from 'dynamic_forms';
import { useState } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useSubscription } from 'sarvo_ui';
import { openScreen } from 'sarvo_ui_components/testing';
import { expect, test, vi } from 'vitest';
import { SignatureTask, type TaskResult } from './SignatureTask.tsx';

const done = FormElementEvent.changeValue({ elementId: 'check', propertyName: 'isDone', value: true });
const next = FormElementEvent.continue({ onlyChangedValues: false, stayLoaded: true });

// Each row ends with the expected calls, one inner list of arguments per call. Their order counts:
// the answer has to come before the event that continues.
test.each<[string, TaskResult, unknown[]]>([
  ['who has done it goes on', true, [[done], [next]]],
  ['where the back-end went on by itself, the next step is fetched', false, [[next]]],
  ['who leaves changes nothing', undefined, []],
])('%s', async (_, result, events) => {
  const dispatch = vi.fn();
  await openScreen(<SignatureTask dispatch={dispatch} open={async () => result} done={done} />);
  await act(async () => {});
  expect(dispatch.mock.calls).toEqual(events);
});

test('what ends after the next step is here does not submit that one', async () => {
  const dispatch = vi.fn();
  const { promise, resolve } = Promise.withResolvers<TaskResult>();
  const next = new BehaviorSubject(false);
  function Steps() {
    const [isNext, setIsNext] = useState(false);
    useSubscription(next, setIsNext);
    return !isNext && <SignatureTask dispatch={dispatch} open={() => promise} done={done} />;
  }
  await openScreen(<Steps />);
  // Takes the task away while its promise is still pending, so the result below arrives for a step
  // that is gone.
  act(() => next.next(true));
  await act(async () => resolve(true));
  expect(dispatch).not.toHaveBeenCalled();
});
