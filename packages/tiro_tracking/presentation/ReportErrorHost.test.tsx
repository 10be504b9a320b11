/*
 * Renders the report screen with a diagnostics repository whose first send fails, and presses the
 * button twice. It shows that a failure leaves the customer on the screen with a working button,
 * and that success leads home.
 */
import { screen } from '@testing-library/react';
import { err, ok } from 'neverthrow';
import { Messages } from 'sarvo_l10n';
import { Failure, WebPages } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { expect, test, vi } from 'vitest';
import { IDiagnosticsRepository } from '../domain/IDiagnosticsRepository.ts';
import { ReportErrorHost } from './ReportErrorHost.tsx';

test('the customer goes home once the report has arrived, and can try again until then', async () => {
  await Messages.setLocale('en_VN');
  // The queued error answers the first call alone; later calls fall back to success.
  const sendLogs = vi
    .fn<IDiagnosticsRepository['sendLogs']>(async () => ok())
    .mockResolvedValueOnce(err(Failure('unexpected')));
  const navigator = await openScreen(<ReportErrorHost />, {
    register: (locator) => {
      locator.registerSingleton(IDiagnosticsRepository, { getLogs: async () => ok({} as never), sendLogs });
      locator.registerSingleton(WebPages, {} as WebPages);
    },
  });
  // The navigator exists only once the screen is open, so the spy comes after it.
  const goHome = vi.spyOn(navigator, 'toMainScreen').mockResolvedValue(undefined);
  await tap(screen.getByRole('button', { name: 'Submit report' }));
  expect(goHome).not.toHaveBeenCalled();
  await tap(screen.getByRole('button', { name: 'Submit report' }));
  // Two sends but one way home: the failed attempt did not navigate.
  expect([sendLogs.mock.calls.length, goHome.mock.calls.length]).toEqual([2, 1]);
});
