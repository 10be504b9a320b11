// What loads with the first screen about a Lumar credit line.
import type { ContractDetailRouteArgs, ContractsRouteArgs } from 'tiro_domain';
import { ContractDocumentScreen } from '../../documents/ContractDocumentScreen.tsx';
import { ContractsScreen } from '../../documents/ContractsScreen.tsx';
import { DocumentListScreen } from '../../documents/DocumentListScreen.tsx';
import type { ContractsDetailRouteArgs } from '../../domain/screens.ts';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { LumarScreen } from './account/LumarScreen.tsx';
import { LumarBillsScreen } from './bills/LumarBillsScreen.tsx';
import { ConfirmationScreen } from './drawdown/ConfirmationScreen.tsx';
import { DrawdownScreen } from './drawdown/DrawdownScreen.tsx';
import { SummaryScreen } from './drawdown/SummaryScreen.tsx';
import { LumarFacts } from './LumarFacts.tsx';
import { LumarAuthorizationsScreen, LumarHistoryScreen } from './transactions/LumarHistoryScreen.tsx';

/**
 * The route's arguments are themselves the contract, and LumarScreen takes that as one prop, so
 * they have to be wrapped here.
 */
export const accountScreen = (contract: ContractDetailRouteArgs) => <LumarScreen contract={contract} />;
/**
 * From here to summaryScreen the components are passed on as they are, with the route's arguments
 * as their props.
 */
export const historyScreen = LumarHistoryScreen;
export const authorizationsScreen = LumarAuthorizationsScreen;
export const billsScreen = LumarBillsScreen;
export const drawdownScreen = DrawdownScreen;
export const confirmationScreen = ConfirmationScreen;
export const summaryScreen = SummaryScreen;

/**
 * The documents page is shared between products. The route brings just the account number; product
 * and contract type are fixed here, and the facts about the credit line are put in as its details.
 */
export const contractsScreen = ({ accountNumber }: ContractsRouteArgs) => (
  <ContractsScreen
    product="lumar"
    contract={{ accountNumber, contractType: 'lumar' }}
    details={<LumarFacts accountNumber={accountNumber} />}
    testID="__contractualDocumentsContractsScreen__"
    appBarTestID="__lumarContractsScreenAppBar__"
  />
);
/**
 * The title is handed over as an entry of L10nTiroSelfService and not as translated text, since no
 * translation hook is called here. The app bar has the same test ID as on the newer page, so a
 * test cannot tell the two apart by it.
 */
export const documentListScreen = ({ accountNumber }: ContractsRouteArgs) => (
  <DocumentListScreen
    product="lumar"
    title={L10nTiroSelfService.lumarLoanDocuments}
    contractNumber={accountNumber}
    appBarTestID="__lumarContractsScreenAppBar__"
  />
);
/**
 * The spread comes last, so an argument named product would replace the one set here.
 */
export const documentScreen = (shown: ContractsDetailRouteArgs) => (
  <ContractDocumentScreen product="lumar" {...shown} />
);
