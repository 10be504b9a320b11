import { screen } from '@testing-library/react';
import { Messages } from 'sarvo_l10n';
import { Logger, WebPages } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { expect, test, vi } from 'vitest';
import { IDiagnosticsRepository } from '../domain/IDiagnosticsRepository.ts';
import { ReportErrorHost } from './ReportErrorHost.tsx';

test('the customer goes home once the report has arrived, and can try again until then', async () => {
  await Messages.setLocale('en_VN');
  const log = vi.fn();
  const sendLogs = vi.fn(async () => {}).mockRejectedValueOnce(new Error('offline'));
  const navigator = await openScreen(<ReportErrorHost />, {
    register: (locator) => {
      locator.registerSingleton(Logger, { v: log, d: log, i: log, w: log, e: log, wtf: log });
      locator.registerSingleton(IDiagnosticsRepository, { getLogs: vi.fn(), sendLogs });
      locator.registerSingleton(WebPages, {} as WebPages);
    },
  });
  const goHome = vi.spyOn(navigator, 'toMainScreen').mockResolvedValue(undefined);
  await tap(screen.getByRole('button', { name: 'Submit report' }));
  expect(goHome).not.toHaveBeenCalled();
  await tap(screen.getByRole('button', { name: 'Submit report' }));
  expect([sendLogs.mock.calls.length, goHome.mock.calls.length]).toEqual([2, 1]);
});
