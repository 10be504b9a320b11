import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import type { MandateAccount } from '../../domain/mandate/Mandate.ts';
import { FilledForm } from './FilledForm.ts';

test('a form that was signed while the app was closed counts, but only for its own account', async () => {
  const logger = recordingLogger();
  const services = { storage: new ReactiveInMemoryStorageProvider(logger), logger };
  const form = (accountNumber: string, ifsc = 'TARB0000001') =>
    new FilledForm(services, '6500', { accountNumber, branch: { ifsc } } as MandateAccount);
  expect(await form('50100220060').isThere()).toBe(false);
  await form('50100220060').remember();
  expect(await form('50100220060').isThere()).toBe(true);
  expect(await form('50100220061').isThere()).toBe(false);
  expect(await form('50100220060', 'TARB0000002').isThere()).toBe(false);
});
