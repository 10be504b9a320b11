/*
 * Drives a DocumentReader over plain strings, with a mocked fetch and fake timers. The helper
 * opens the reader and returns settle, which lets pending replies arrive, and show, which settles
 * and then reports the current PDF as seen to its end. The tests take these steps in the order a
 * customer would and check the state in between: consent, going back, failure, waiting and late
 * replies.
 */
import { PdfDocument } from 'kub_pdf';
import { err, ok } from 'neverthrow';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ContractDocumentFailure } from '../domain/signing/ContractDocument.ts';
import { DocumentReader } from './DocumentReader.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const documents = ['terms', 'contract', 'schedule'];

async function openReader(names = documents) {
  // Every call makes a new PdfDocument, so identity tells a kept document from one fetched again.
  const fetch = vi.fn<ConstructorParameters<typeof DocumentReader<string>>[0]>(async (name) =>
    ok(PdfDocument.fromBytes([1], name)),
  );
  const reader = new DocumentReader<string>(fetch);
  reader.open(names);
  const settle = () => vi.advanceTimersByTimeAsync(0);
  const show = async () => {
    await settle();
    if (reader.state.pdf) reader.show(reader.state.pdf);
  };
  return { reader, fetch, settle, show };
}

test('nobody agrees before they have seen every document', async () => {
  const { reader, show, settle } = await openReader();
  for (const name of documents) {
    reader.next(); // It is not there yet.
    reader.agree(true);
    expect(reader.state).toMatchObject({ isShown: false, isAgreed: false });
    await show();
    expect(reader.state.pdf?.name).toBe(name);
    // Though seen, this is not the last document, so the consent is ignored: at index 0 of 3, 0 +
    // 1 is not 3.
    if (name !== 'schedule') reader.agree(true);
    expect(reader.state.isAgreed).toBe(false);
    if (name !== 'schedule') reader.next();
    await settle();
    if (name !== 'schedule') expect(reader.state.isShown).toBe(false);
  }
  reader.agree(true);
  expect(reader.state).toMatchObject({ index: 2, isAgreed: true });
});

test('who looks back finds the same documents, and their consent', async () => {
  const { reader, fetch, show } = await openReader(['terms', 'contract']);
  await show();
  reader.next();
  await show();
  reader.agree(true);
  const agreedTo = reader.state.pdf;
  reader.previous();
  await show();
  reader.next();
  // No settle is needed here: a document read before comes from the reader's own map within the
  // same call, and is still known as shown.
  expect(reader.state).toMatchObject({ isAgreed: true, isShown: true });
  expect(reader.state.pdf).toBe(agreedTo);
  expect(fetch).toHaveBeenCalledTimes(2);

  reader.open(['terms', 'new contract']);
  expect(reader.state).toMatchObject({ index: 0, isAgreed: false });
});

test('a document that failed to load, or can’t be read, is not agreed to; the customer can ask for it again', async () => {
  const { reader, fetch, show, settle } = await openReader(['terms', 'contract']);
  await show();
  fetch.mockResolvedValueOnce(err(ContractDocumentFailure.unexpected()));
  reader.next();
  await settle();
  expect(reader.state).toMatchObject({ isError: true, pdf: undefined, isShown: false });
  reader.retry();
  await settle();
  const broken = reader.state.pdf;
  // Refusing also drops the document from those already read; otherwise the retry would bring back
  // the same unreadable one without a fetch.
  if (broken) reader.refuse(broken);
  reader.agree(true);
  expect(reader.state).toMatchObject({ isError: true, isAgreed: false });
  reader.retry();
  await show();
  expect(reader.state).toMatchObject({ isError: false, isShown: true, index: 1 });
});

test('a document that is still being made comes by itself, or is given up after 80 more tries', async () => {
  const { reader, fetch, settle } = await openReader([]);
  fetch.mockResolvedValue(err(ContractDocumentFailure.notReady()));
  reader.open(['contract']);
  // The first fetch comes at once and 79 more follow at 5-second intervals, which makes 80. Number
  // 81 is the last, as it exceeds the limit of 80 retries.
  await vi.advanceTimersByTimeAsync(79 * 5_000);
  expect([reader.state.isError, fetch.mock.calls.length]).toEqual([false, 80]);
  await vi.advanceTimersByTimeAsync(5_000);
  expect([reader.state.isError, fetch.mock.calls.length]).toEqual([true, 81]);
  fetch.mockResolvedValueOnce(err(ContractDocumentFailure.notReady()));
  fetch.mockResolvedValue(ok(PdfDocument.fromBytes([1], 'contract')));
  reader.retry();
  await settle();
  await vi.advanceTimersByTimeAsync(5_000);
  expect(reader.state.pdf?.name).toBe('contract');
});

test('a reply that comes late is not taken for the document that was asked for after it', async () => {
  const { reader, fetch, show, settle } = await openReader(['terms', 'contract']);
  await show();
  let arrive = () => {};
  fetch.mockImplementationOnce(
    (name) =>
      new Promise((resolve) => {
        arrive = () => resolve(ok(PdfDocument.fromBytes([1], name)));
      }),
  );
  reader.next();
  reader.previous();
  // By now the reader stands at 'terms' again. Were this reply accepted, the contract would be
  // filed and shown under that name.
  arrive();
  await settle();
  expect(reader.state).toMatchObject({ index: 0, pdf: { name: 'terms' } });
});
