import { act, fireEvent, screen } from '@testing-library/react';
import { ok } from 'neverthrow';
import { settled } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test, vi } from 'vitest';
import { StatementDocumentScreen } from './StatementDocumentScreen.tsx';

const shareFile = vi.hoisted(() => vi.fn(() => new Promise(() => {})));
vi.mock('kub_platform', async (load) => ({
  ...(await load<typeof import('kub_platform')>()),
  shareFile,
}));

async function openBill() {
  let sent: unknown;
  const navigator = await openScreen(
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
  shareFile.mockClear();
  return { navigator, sent, share: screen.getByRole('button', { name: 'Chia sẻ' }) };
}

test("a bill's document is shared once, and analytics hear of it also where the customer stays in the other program", async () => {
  const { share, sent } = await openBill();
  await tap(share);
  await tap(share);
  await vi.waitFor(() => expect(JSON.stringify(sent)).toContain('"download"'));
  expect(shareFile).toHaveBeenCalledTimes(1);
});

test('no other program opens with a document while the lock stands above its page', async () => {
  const { navigator, share } = await openBill();
  await act(async () => void navigator.showDialog(() => null));
  fireEvent.click(share);
  await act(() => settled());
  expect(shareFile).not.toHaveBeenCalled();
  await act(async () => navigator.pop());
  await vi.waitFor(() => expect(shareFile).toHaveBeenCalledTimes(1));
});
