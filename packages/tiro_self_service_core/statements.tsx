// What loads with the first screen about a statement or a bill.
import { SarvoCore } from 'sarvo_core';
import type { ContractsRouteArgs } from 'tiro_domain';
import type { BillRouteArgs, StatementRouteArgs } from './domain/screens.ts';
import { billsOf } from './infrastructure/statements/billsOf.ts';
import { statementsOf } from './infrastructure/statements/statementsOf.ts';
import { type ProductWith, products } from './presentation/products/products.ts';
import { BillScreen } from './presentation/statements/BillScreen.tsx';
import { BillsScreen } from './presentation/statements/BillsScreen.tsx';
import { billLabel } from './presentation/statements/billTexts.ts';
import { StatementDocumentScreen } from './presentation/statements/StatementDocumentScreen.tsx';
import { StatementsScreen, statementLabel } from './presentation/statements/StatementsScreen.tsx';

/**
 * Gives the draw functions for one product's statements. The type lets in only products that have
 * statements, and the route's arguments supply the account.
 */
export const statementScreens = (product: ProductWith<'statements'>) => ({
  list: ({ accountNumber }: ContractsRouteArgs) => (
    <StatementsScreen product={product} accountNumber={accountNumber} />
  ),
  // Expects the whole statement in the arguments, not an id: its label is the title, and the same
  // object is what gets downloaded.
  document: ({ accountNumber, statement }: StatementRouteArgs) => (
    <StatementDocumentScreen
      title={statementLabel(statement)}
      accountNumber={accountNumber}
      product={product}
      download={() =>
        statementsOf(SarvoCore.I.di, products[product].calls, accountNumber).download(statement)
      }
    />
  ),
});

/**
 * The same for products with bills, with a detail screen between the list and the document. Both
 * `document` functions draw the same component and differ in the label and in the source of the
 * download.
 */
export const billScreens = (product: ProductWith<'bills'>) => ({
  list: ({ accountNumber }: ContractsRouteArgs) => (
    <BillsScreen product={product} accountNumber={accountNumber} />
  ),
  // The route's arguments are spread first, so `product` from here wins over a field of that name.
  detail: (shown: BillRouteArgs) => <BillScreen {...shown} product={product} />,
  // The source is looked up inside `download`, so drawing the screen does not yet ask `billsOf`
  // for anything.
  document: ({ accountNumber, bill }: BillRouteArgs) => (
    <StatementDocumentScreen
      title={billLabel(bill)}
      accountNumber={accountNumber}
      product={product}
      download={() => billsOf(SarvoCore.I.di, products[product].calls, accountNumber).download(bill)}
    />
  ),
});
