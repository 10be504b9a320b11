import { screen } from '@testing-library/react';
import { ok } from 'neverthrow';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test, vi } from 'vitest';
import { StatementDocumentScreen } from './StatementDocumentScreen.tsx';

vi.mock('kub_platform', async (load) => ({
  ...(await load<typeof import('kub_platform')>()),
  shareFile: () => new Promise(() => {}),
}));

test("analytics hear of who shares a bill's document, also where they stay in the other program", async () => {
  let sent: unknown;
  await openScreen(
    <StatementDocumentScreen
      title="May"
      accountNumber="7"
      product="creditCard"
      isOfBill
      download={async () => ok([1])}
      screenName="bill"
      testID="__bill__"
    />,
    {
      register(locator) {
        sent = recordTracking(locator);
      },
    },
  );
  await tap(screen.getByRole('button', { name: 'Chia sẻ' }));
  await vi.waitFor(() => expect(JSON.stringify(sent)).toContain('"download"'));
});
