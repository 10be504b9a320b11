// What loads with the first screen about a statement or a bill.
import { SarvoCore } from 'sarvo_core';
import type { ContractsRouteArgs } from 'tiro_domain';
import type { BillRouteArgs, StatementRouteArgs } from '../domain/screens.ts';
import { type ProductWith, products } from '../products/products.ts';
import { BillScreen } from './BillScreen.tsx';
import { BillsScreen } from './BillsScreen.tsx';
import { billsOf } from './billsOf.ts';
import { billLabel } from './billTexts.ts';
import { StatementDocumentScreen } from './StatementDocumentScreen.tsx';
import { StatementsScreen, statementLabel, statementsName } from './StatementsScreen.tsx';
import { statementsOf } from './statementsOf.ts';

/**
 * Binds a product to its statement screens, which then need just their route arguments. The
 * account number comes with every route, the chosen statement with the document alone.
 */
export const statementScreens = (product: ProductWith<'statements'>) => ({
  list: ({ accountNumber }: ContractsRouteArgs) => (
    <StatementsScreen product={product} accountNumber={accountNumber} />
  ),
  // The repository is made when download runs, not when the screen is drawn. Product 'emi' gives
  // the test ID __pellorStatementDetailScreen__, since statementsName renames it.
  document: ({ accountNumber, statement }: StatementRouteArgs) => (
    <StatementDocumentScreen
      title={statementLabel(statement)}
      accountNumber={accountNumber}
      product={product}
      download={() =>
        statementsOf(SarvoCore.I.di, products[product].calls, accountNumber).download(statement)
      }
      screenName={products[product].statements.documentName}
      testID={`__${statementsName(product)}StatementDetailScreen__`}
    />
  ),
});

/**
 * The counterpart for bills, with a detail screen between list and document. Test IDs here use the
 * product as it is, without statementsName.
 */
export const billScreens = (product: ProductWith<'bills'>) => ({
  list: ({ accountNumber }: ContractsRouteArgs) => (
    <BillsScreen product={product} accountNumber={accountNumber} />
  ),
  // The product comes after the spread, so the bound one wins over anything in the arguments.
  detail: (shown: BillRouteArgs) => <BillScreen {...shown} product={product} />,
  // Shares its screen with statements; isOfBill makes it tell of the download as sharing begins,
  // and the title is the bill's month.
  document: ({ accountNumber, bill }: BillRouteArgs) => (
    <StatementDocumentScreen
      title={billLabel(bill)}
      accountNumber={accountNumber}
      product={product}
      isOfBill
      download={() => billsOf(SarvoCore.I.di, products[product].calls, accountNumber).download(bill)}
      screenName={products[product].bills.documentName}
      testID={`__${product}BillAndStatementDetailDocumentScreen__`}
    />
  ),
});
