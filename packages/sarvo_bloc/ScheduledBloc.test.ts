import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Handlers } from './Bloc.ts';
import { ScheduledBloc } from './ScheduledBloc.ts';
import { type CaseOf, union } from './union.ts';

const Poll = union('Poll', { refreshed: () => ({}) });

class PollBloc extends ScheduledBloc<CaseOf<typeof Poll>, number> {
  protected readonly handlers: Handlers<CaseOf<typeof Poll>> = {
    refreshed: () => {
      this.emit(this.state + 1);
      this.addScheduled(Poll.refreshed(), 1000);
    },
  };
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('polls until it is closed', async () => {
  const bloc = new PollBloc(0);
  bloc.add(Poll.refreshed());
  await vi.advanceTimersByTimeAsync(2500);
  expect(bloc.state).toBe(3);

  bloc.close();
  await vi.advanceTimersByTimeAsync(5000);
  expect(bloc.state).toBe(3);
  expect(vi.getTimerCount()).toBe(0);
});
