/*
 * Takes the agent code sheet through a malformed, a refused and an accepted code, against a stub
 * of the sales network API.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { Messages } from 'sarvo_l10n';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { SalesNetworkApi } from 'selfcareapi';
import { expect, test } from 'vitest';
import { askAgentCode } from './askAgentCode.tsx';

test('an agent who does not exist is refused, another one is handed on as typed', async () => {
  // The assertions look for English texts such as Confirm, so the locale is set first.
  await Messages.setLocale('en_VN');
  // The stub knows a single agent, 0042, and implements just the one call the sheet makes.
  const api = {
    v2SalesNetworkValidateAgentCodeSalesAgentCodeGet: async ({ salesAgentCode }) => ({
      userValid: salesAgentCode === '0042',
    }),
  } as Partial<SalesNetworkApi> as SalesNetworkApi;
  const navigator = await openScreen(null, {
    register: (locator) => {
      locator.registerSingleton(SalesNetworkApi, api);
    },
  });
  // The promise is kept rather than awaited, because it settles only when the sheet closes.
  let answer: Promise<string | undefined> | undefined;
  await act(async () => {
    answer = askAgentCode(navigator);
  });
  const confirm = screen.getByRole('button', { name: 'Confirm' });
  const enter = (code: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value: code } });

  // Too short and in capitals, so the button is disabled before any request.
  enter('SA1');
  expect(confirm.getAttribute('aria-disabled')).toBe('true');
  // Fits the pattern, so this one is refused by the stub.
  enter('sa1234');
  await tap(confirm);
  expect(screen.getByText('Agent Code is invalid')).toBeTruthy();
  enter('0042');
  await tap(confirm);
  // The leading zeros survive because the code stays text.
  expect(await answer).toBe('0042');
});
