/*
 * Builds a new bloc for the documents of one contract, wiring its repository, logger and user
 * source from the locator. It sends no event itself, so loading is left to whoever opens it.
 */
import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { ContractualDocumentBloc } from '../../application/documents/ContractualDocumentBloc.ts';
import type { OpenCalls } from '../../infrastructure/calls/ProductCalls.ts';
import { DocumentsRepository } from '../../infrastructure/documents/DocumentsRepository.ts';

interface DocumentOwner {
  readonly calls: OpenCalls<'documents'>;
  readonly contractNumber: string;
  /** One loan of an account that holds several. */
  readonly loanCode?: string;
}

/** The documents of one contract, for one screen. */
export function openDocuments(
  locator: ServiceLocator,
  { calls, ...contract }: DocumentOwner,
): ContractualDocumentBloc {
  return new ContractualDocumentBloc({
    documents: new DocumentsRepository(() => calls(locator), locator.get(Logger)),
    users: locator.get(ICurrentUserRepository),
    ...contract,
  });
}
