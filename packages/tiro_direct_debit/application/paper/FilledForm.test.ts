/*
 * Checks that a remembered form is found again by a new FilledForm over the same storage, and that
 * a change to the account number, the IFSC or the holder's name makes it count as missing.
 */
import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import type { MandateAccount } from '../../domain/mandate/Mandate.ts';
import { FilledForm } from './FilledForm.ts';

test('a form that was signed while the app was closed counts, but only for its own account', async () => {
  const logger = recordingLogger();
  const services = { storage: new ReactiveInMemoryStorageProvider(logger), logger };
  // Passing undefined brings the default back, so each later call differs in one part only.
  const form = (accountNumber = '50100220060', ifsc = 'TARB0000001', holderName = 'Asha Rao') =>
    new FilledForm(services, '6500', { accountNumber, holderName, branch: { ifsc } } as MandateAccount);
  expect(await form().isThere()).toBe(false);
  await form().remember();
  expect(await form().isThere()).toBe(true);
  expect(await form('50110220060').isThere()).toBe(false);
  expect(await form(undefined, 'TARB0000002').isThere()).toBe(false);
  expect(await form(undefined, undefined, 'Asha Devi Rao').isThere()).toBe(false);
});
