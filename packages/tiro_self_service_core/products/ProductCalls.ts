import type { RawReply } from 'sarvo_api';
import type { ServiceLocator } from 'sarvo_core';
import type {
  BillDetailResponse,
  BillsAndStatementsResponse,
  ContractualDocumentListResponse,
  StatementListResponse,
} from 'selfcareapi/documents';
import type { BillingPeriod } from '../statements/Bill.ts';

/** What the back-end can be asked of a kind of product, beside what only the product's own screens ask. */
export interface ProductCalls {
  /** Answered with 200 once the back-end can tell of a contract. */
  readonly overview: (contractNumber: string) => Promise<RawReply<unknown>>;

  // Not every product has these:
  readonly documents: DocumentEndpoints;
  readonly statements: StatementEndpoints;
  readonly bills: BillEndpoints;
}

/** Those of one product. */
export type SomeCalls = Pick<ProductCalls, 'overview'> & Partial<ProductCalls>;

/** A product's calls, with these among them. They load when somebody asks. */
export type OpenCalls<F extends keyof ProductCalls> = (
  locator: ServiceLocator,
) => Promise<Pick<ProductCalls, F>>;

export interface DocumentReference {
  readonly contractNumber: string;
  readonly documentId: string;
  readonly documentRevision: number;
}

export interface DocumentEndpoints {
  list(contract: {
    readonly contractNumber: string;
    readonly loanCode: string;
  }): Promise<ContractualDocumentListResponse>;
  download(document: DocumentReference): Promise<ArrayLike<number>>;
  mail(document: DocumentReference): Promise<unknown>;
}

interface Account {
  readonly accountNumber: string;
}

export interface StatementEndpoints {
  list(account: Account): Promise<StatementListResponse>;
  download(statement: Account & BillingPeriod): Promise<ArrayLike<number>>;
}

export interface BillEndpoints {
  list(account: Account): Promise<RawReply<BillsAndStatementsResponse>>;
  detail(bill: Account & BillingPeriod): Promise<RawReply<BillDetailResponse>>;
  download(bill: Account & BillingPeriod): Promise<ArrayLike<number>>;
}
