/*
 * Lists the routes of statements and bills as plain data, with a loader for each screen. The
 * loaders are made per product by `statements` and `bills`, and import `statements.tsx` only when
 * one of them is called. So reading this table, for instance while routes are registered, does not
 * pull in the screens themselves.
 */
import type { BillProduct } from './infrastructure/statements/billSources.ts';
import type { StatementProduct } from './infrastructure/statements/statementSources.ts';

/**
 * Must stay a function: a bare `import()` here would start loading as soon as this module is
 * evaluated.
 */
const load = () => import('./statements.tsx');
/**
 * Each loader waits for the shared module, then takes one draw function made for this product.
 */
const statements = (product: StatementProduct) => ({
  list: async () => (await load()).statementScreens(product).list,
  document: async () => (await load()).statementScreens(product).document,
});
/**
 * Bills have one level more than statements: the list, the detail of a bill, and its document.
 */
const bills = (product: BillProduct) => ({
  list: async () => (await load()).billScreens(product).list,
  detail: async () => (await load()).billScreens(product).detail,
  document: async () => (await load()).billScreens(product).document,
});

/**
 * Credit cards have both kinds, so their two sets of loaders must not be mixed up in the table
 * below.
 */
const cardStatements = statements('creditCard');
const bnplStatements = statements('bnpl');
const cardBills = bills('creditCard');
const vastroBills = bills('vastro');

/** The screens of monthly statements and bills: name, address, and what draws them. */
export const statementRoutes = [
  ['CreditCardStatementsScreen', 'CreditCardStatementsScreen', cardStatements.list],
  ['CreditCardStatementsDetailScreen', 'CreditCardStatementsDetailScreen', cardStatements.document],
  ['BnplStatementsScreen', 'BnplStatementsScreen', bnplStatements.list],
  ['BnplStatementsDetailScreen', 'BnplStatementsDetailScreen', bnplStatements.document],
  ['CreditCardBillAndStatementsScreen', 'credit_card_bill_and_statements', cardBills.list],
  ['CreditCardBillAndStatementsDetailScreen', 'credit_card_bill_and_statements_detail', cardBills.detail],
  [
    'CreditCardBillAndStatementsDetailDocumentScreen',
    'credit_card_bill_and_statements_detail_document',
    cardBills.document,
  ],
  ['VastroBillAndStatementsScreen', 'vastro_bill_and_statements', vastroBills.list],
  ['VastroBillAndStatementsDetailScreen', 'vastro_bill_and_statements_detail', vastroBills.detail],
  [
    'VastroBillAndStatementsDetailDocumentScreen',
    'vastro_bill_and_statements_detail_document',
    vastroBills.document,
  ],
] as const;
