import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import type { OpenCalls } from '../products/ProductCalls.ts';
import { ContractualDocumentBloc } from './ContractualDocumentBloc.ts';
import { documentsRepository } from './documentsRepository.ts';

interface DocumentOwner {
  readonly calls: OpenCalls<'documents'>;
  readonly contractNumber: string;
  /** One loan of an account that holds several. */
  readonly loanCode?: string | undefined;
}

/** The documents of one contract, for one screen. */
export function openDocuments(
  locator: ServiceLocator,
  { calls, ...contract }: DocumentOwner,
): ContractualDocumentBloc {
  return new ContractualDocumentBloc({
    documents: documentsRepository(locator, calls),
    users: locator.get(ICurrentUserRepository),
    ...contract,
  });
}
