import { screen } from '@testing-library/react';
import { ok } from 'neverthrow';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test, vi } from 'vitest';
import { StatementDocumentScreen } from './StatementDocumentScreen.tsx';

const shareFile = vi.hoisted(() => vi.fn(() => new Promise(() => {})));
vi.mock('kub_platform', async (load) => ({
  ...(await load<typeof import('kub_platform')>()),
  shareFile,
}));

test("a bill's document is shared once, and analytics hear of it also where the customer stays in the other program", async () => {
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
  const share = screen.getByRole('button', { name: 'Chia sẻ' });
  await tap(share);
  await tap(share);
  await vi.waitFor(() => expect(JSON.stringify(sent)).toContain('"download"'));
  expect(shareFile).toHaveBeenCalledTimes(1);
});
