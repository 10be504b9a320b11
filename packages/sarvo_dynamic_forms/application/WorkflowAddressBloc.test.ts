/*
 * Drives the bloc by its events against storage in memory, and checks what is saved and what the
 * back-end is asked to reset.
 */
import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { WorkflowAddressStorage } from '../infrastructure/workflow/WorkflowAddressStorage.ts';
import { WorkflowAddressBloc, WorkflowAddressEvent } from './WorkflowAddressBloc.ts';

test('a developer starts a workflow with data of his own, and another time from the beginning', async () => {
  const storage = new WorkflowAddressStorage(new ReactiveInMemoryStorageProvider(recordingLogger()));
  const reset = vi.fn(async () => {});
  const bloc = new WorkflowAddressBloc({ storage, reset, defaultBase: 'https://api.test/' });
  const reached = (flag: 'startFlow' | 'isReset') =>
    vi.waitFor(() => expect(bloc.state).toMatchObject({ [flag]: true, loading: false }));

  bloc.add(WorkflowAddressEvent.initEvent());
  // Only the first "=" of a line divides it, so "b=x=y" gives "x=y" for `b`; "nothing" has none
  // and is dropped.
  bloc.add(WorkflowAddressEvent.setInitData('a=1\nb=x=y\nnothing'));
  bloc.add(WorkflowAddressEvent.submit());
  await reached('startFlow');
  expect(await storage.getInitData()).toEqual({ a: '1', b: 'x=y' });

  bloc.add(WorkflowAddressEvent.resetState());
  await reached('isReset');
  // No form type was chosen, so the reset falls back to this one.
  expect(reset).toHaveBeenCalledExactlyOnceWith('LoanWorkFlow');
});
