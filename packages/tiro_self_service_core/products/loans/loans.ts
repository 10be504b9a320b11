/*
 * Describes the two kinds of loan, `cash` and `mobile`, as records of one shape, `ProductRecord`.
 * They share the financial card, the document screens and the API calls, and differ in flags,
 * titles, target screens and analytics names. Functions that need the product are made here by
 * calling a factory such as `repay` or `openLoanDetail` with it, and get the contract later.
 */
import type { SarvoCore, ServiceLocator } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { SelfServiceScreens } from '../../domain/screens.ts';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import type { LoanContractOverviewItem } from '../../overview/ContractOverview.ts';
import type { LoanProduct } from '../FinancialCardState.ts';
import type { ProductRecord } from '../ProductRecord.ts';
import { financialCard } from './financialCard.ts';
import { loanLabel } from './loanLabel.ts';
import { openLoanDetail } from './openLoanDetail.ts';
import { productCard } from './productCard.ts';
import { repayLoan } from './repayLoan.ts';

const documents = {
  detail: SelfServiceScreens.LoanContractsDetailScreen,
  listName: 'loan_contractual_documents',
  detailName: 'your_pos_loan_document_detail',
};

/**
 * `satisfies` checks the record against its type while `as const` keeps the literal values.
 * `testKeys`, `repay` and `calls` are used before they appear; that works because function
 * declarations are hoisted, and would throw on import if they were arrow functions in a `const`.
 */
export const cash = {
  flag: 'tiro.user.home.financial.cashloan',
  signedFlag: 'us_16050_cashloan_signed_state',
  place: 3,
  // A function, so that the text is looked up when it is shown and not once on import.
  title: () => L10nTiroSelfService.personalLoan,
  picture: 'cash',
  testKeys: testKeys('__cashLoanOverviewTile__'),
  financialCard,
  productCard: productCard('personalLoan'),
  open: openLoanDetail('cash', Screens.CashDetailScreen),
  repay: repay('cash', 'Acl/Xcl loan'),
  links: { detail: Screens.CashDetailScreen },
  analytics: {
    type: 'CashLoan',
    card: 'cashloancard',
    dashboard: 'cel_dashboard',
    documents: 'your_cash_document',
  },
  calls,
  documents,
} as const satisfies ProductRecord<'cash'>;

/** A loan for goods, bought in a shop. */
export const mobile = {
  flag: 'tiro.user.home.financial.posloan',
  signedFlag: 'us_22677_posloan_signed_state',
  place: 4,
  title: loanLabel,
  picture: 'television',
  testKeys: testKeys('__posLoanOverviewTile__'),
  financialCard,
  productCard: productCard('productLoan'),
  open: openLoanDetail('mobile', SelfServiceScreens.PosLoanDetailScreenNew),
  repay: repay('mobile', 'Pos loan'),
  links: { detail: SelfServiceScreens.PosLoanDetailScreenNew },
  analytics: {
    type: 'PosLoan',
    card: 'posloancard',
    dashboard: 'cel_dashboard',
    documents: 'your_pos_document',
  },
  calls,
  documents,
} as const satisfies ProductRecord<'mobile'>;

function testKeys(card: string) {
  // Two keys carry the contract number to tell several cards apart: contract 12 gives
  // `__12CelCardRepayment__`. The rest are the same for all contracts.
  return (contractNumber: string) => ({
    card,
    repay: `__${contractNumber}CelCardRepayment__`,
    contactUs: `__${contractNumber}CelCardContactUs__`,
    HeaderImage__: '__celHeaderImage__',
    Graph_: '__celGraph_',
    Data__: '__celData__',
  });
}

/** `purpose` tells the gateway what the payment is for. */
function repay(product: LoanProduct, purpose: string) {
  return (core: SarvoCore, contract: LoanContractOverviewItem): void => {
    const { contractInfo, dueDate, dueAmount, productImageUrl } = contract;
    const { contractNumber, contractStatus } = contractInfo;
    // The product fills both `contractType` and `loanType`.
    const loan = { contractNumber, contractStatus, contractType: product, loanType: product };
    // Goes along for `mobile` alone; for `cash` the spread of `false` below adds no fields.
    const goods = { productName: loanLabel(contract), productImageUrl };
    repayLoan(core, {
      contract: { ...loan, dueDate, dueAmount: dueAmount.value, ...(product === 'mobile' && goods) },
      currency: dueAmount.currency,
      purpose,
    });
  };
}

/**
 * Importing here puts off loading `loanCalls.ts` and its API clients until the calls are first
 * wanted.
 */
async function calls(locator: ServiceLocator) {
  return (await import('./loanCalls.ts')).loanCalls(locator);
}
