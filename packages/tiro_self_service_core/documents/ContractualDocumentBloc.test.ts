/*
 * Drives the bloc through its events with a stubbed repository and fake timers, so that minutes of
 * polling pass at once. Each test hands `open` just the repository calls it needs, adds events,
 * moves the clock on and then looks at the state. The e-mail test listens to transitions instead,
 * because the outcome is replaced by `idle` straight away.
 */
import { PdfDocument } from 'kub_pdf';
import { err, ok } from 'neverthrow';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ContractualDocumentBloc, ContractualDocumentEvent } from './ContractualDocumentBloc.ts';
import { DocumentsFailure } from './DocumentsFailure.ts';
import type { DocumentsRepository } from './documentsRepository.ts';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

const contract = { type: 'GTC', dmsId: '7', revision: 1, fileName: 'gtc.pdf' };

/**
 * Without a `user`, `getUser` answers with an error, which stands for nobody being signed in. An
 * empty object is a signed-in user without an address.
 */
function open(repository: Partial<DocumentsRepository>, user?: { readonly email?: string }) {
  const getUser = async () => (user ? ok(user) : err({}));
  return new ContractualDocumentBloc({
    documents: repository as DocumentsRepository,
    users: { getUser } as never,
    contractNumber: '42',
    loanCode: 'L1',
  });
}

test('documents that are still being made are asked for again, for the same loan', async () => {
  const getContractualDocuments = vi
    .fn<DocumentsRepository['getContractualDocuments']>()
    .mockResolvedValueOnce(err(DocumentsFailure.waitingForDocuments()))
    .mockResolvedValue(ok([contract, { type: 'ADA' }]));
  const bloc = open({ getContractualDocuments });
  bloc.add(ContractualDocumentEvent.getDocuments());
  // The second request is due 10,000 ms after the first reply: 9,900 ms falls just before it, and
  // the 200 ms below lead just past it.
  await vi.advanceTimersByTimeAsync(9_900);
  expect(bloc.state.getAllContractsStatus).toBe('waiting');
  await vi.advanceTimersByTimeAsync(200);
  // The `ADA` entry has no `dmsId`, so the bloc drops it from the list.
  expect(bloc.state).toMatchObject({ getAllContractsStatus: 'loaded', documents: [contract] });
  expect(getContractualDocuments.mock.calls).toEqual([
    ['42', 'L1'],
    ['42', 'L1'],
  ]);
});

test('a document that never comes fails in the end, and may be asked for again', async () => {
  const document = PdfDocument.fromBytes([1]);
  const downloadContractualDocument = vi
    .fn<DocumentsRepository['downloadContractualDocument']>()
    .mockResolvedValue(err(DocumentsFailure.noContent()));
  const bloc = open({ downloadContractualDocument });
  bloc.add(ContractualDocumentEvent.showContractDetail(contract));
  // Requests go out every 5 s from 0 s on, so the 81st, whose failure is final, falls at 400 s:
  // still loading at 399 s, failed at 401 s.
  await vi.advanceTimersByTimeAsync(399_000);
  expect(bloc.state.showContractDetailStatus).toBe('loading');
  await vi.advanceTimersByTimeAsync(2_000);
  expect(bloc.state.showContractDetailStatus).toBe('error');

  downloadContractualDocument
    .mockResolvedValueOnce(err(DocumentsFailure.noContent()))
    .mockResolvedValue(ok(document));
  bloc.add(ContractualDocumentEvent.showContractDetail(contract));
  await vi.advanceTimersByTimeAsync(5_000);
  expect(bloc.state).toMatchObject({ showContractDetailStatus: 'loaded', pdf: document });
});

test.each([
  ['sent', { email: 'lan@example.com' }, ok(), 1],
  ['error', { email: 'lan@example.com' }, err(DocumentsFailure.unexpected()), 1],
  ['noAddress', {}, err(DocumentsFailure.unexpected()), 1],
  ['error', undefined, ok(), 0],
])('an e-mail is asked for once, and only by who is signed in: %s', async (end, user, reply, calls) => {
  const sendEmailWithContract = vi.fn(async () => reply);
  const bloc = open({ sendEmailWithContract }, user);
  const told: string[] = [];
  bloc.transitions.subscribe(({ next }) => told.push(next.sendEmailStatus));
  bloc.add(ContractualDocumentEvent.sendEmail(contract));
  // Added while the first is pending, so it must cause neither a second call nor further
  // transitions.
  bloc.add(ContractualDocumentEvent.sendEmail(contract));
  await vi.advanceTimersByTimeAsync(0);
  expect(told).toEqual(['sending', end, 'idle']);
  expect(sendEmailWithContract).toHaveBeenCalledTimes(calls);
});
