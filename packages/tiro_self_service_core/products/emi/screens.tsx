// What loads with the first screen about a Pellor card.
import type { ContractDetailRouteArgs, ContractsRouteArgs } from 'tiro_domain';
import { ContractDocumentScreen } from '../../documents/ContractDocumentScreen.tsx';
import { ContractsScreen } from '../../documents/ContractsScreen.tsx';
import type { ContractsDetailRouteArgs } from '../../domain/screens.ts';
import { EarlierPellorScreen } from './account/EarlierPellorScreen.tsx';
import { PellorScreen } from './account/PellorScreen.tsx';
import { PellorFacts } from './PellorFacts.tsx';
import { PellorInstalmentsScreen, PellorTransactionScreen } from './plan/PellorPlanScreen.tsx';
import { PlanDocumentsScreen } from './plan/PlanDocumentsScreen.tsx';
import { planDocuments } from './plan/planDocuments.ts';
import { PellorHistoryScreen } from './transactions/PellorHistoryScreen.tsx';

/**
 * The route's arguments arrive as one object, but the screen wants them in a single `contract`
 * prop, hence the wrapper.
 */
export const accountScreen = (contract: ContractDetailRouteArgs) => <PellorScreen contract={contract} />;
export const earlierAccountScreen = (contract: ContractDetailRouteArgs) => (
  <EarlierPellorScreen contract={contract} />
);
/**
 * Needs no wrapper: the route's arguments already have the shape of the component's props, here
 * just the account number.
 */
export const historyScreen = PellorHistoryScreen;
export const transactionScreen = PellorTransactionScreen;
export const instalmentsScreen = PellorInstalmentsScreen;

/**
 * Takes only the account number from the arguments and sets the contract type itself, so this
 * route shows an EMI contract whatever else was passed.
 */
export const contractsScreen = ({ accountNumber }: ContractsRouteArgs) => (
  <ContractsScreen
    product="emi"
    contract={{ accountNumber, contractType: 'emi' }}
    details={<PellorFacts accountNumber={accountNumber} />}
    testID="__pellorContractualDocumentsContractsScreen__"
    appBarTestID="__pellorContractsScreenAppBar__"
  />
);
/**
 * The test ID stands after the spread and so wins over one of the same name in the arguments,
 * whereas `product` stands before it and would give way.
 */
export const documentScreen = (shown: ContractsDetailRouteArgs) => (
  <ContractDocumentScreen product="emi" {...shown} appBarTestID="__pellorContractsScreenAppBar__" />
);
export const planContractsScreen = PlanDocumentsScreen;
/**
 * Differs from `documentScreen` by its source, `planDocuments`, and by test IDs of its own. Both
 * IDs follow the spread, so the arguments can't replace them.
 */
export const planDocumentScreen = (shown: ContractsDetailRouteArgs) => (
  <ContractDocumentScreen
    product="emi"
    documents={planDocuments}
    {...shown}
    testID="__pellorDetailContractsDetailScreen__"
    appBarTestID="__pellorDetailContractsDetailScreenAppBar__"
  />
);
