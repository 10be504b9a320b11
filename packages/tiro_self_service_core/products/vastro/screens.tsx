// What loads with the first screen about a Vastro credit line.
import type { ContractDetailRouteArgs, ContractsRouteArgs } from 'tiro_domain';
import { ContractDocumentScreen } from '../../documents/ContractDocumentScreen.tsx';
import { ContractsScreen } from '../../documents/ContractsScreen.tsx';
import type { ContractsDetailRouteArgs } from '../../domain/screens.ts';
import { VastroScreen } from './account/VastroScreen.tsx';
import { VastroHistoryScreen } from './transactions/VastroHistoryScreen.tsx';
import { VastroTransactionScreen } from './transactions/VastroTransactionScreen.tsx';
import { VastroFacts } from './VastroFacts.tsx';

/**
 * Wraps the route arguments into one contract prop, whereas the history and transaction screens
 * below take them directly as their props.
 */
export const accountScreen = (contract: ContractDetailRouteArgs) => <VastroScreen contract={contract} />;
export const historyScreen = VastroHistoryScreen;
export const transactionScreen = VastroTransactionScreen;
/**
 * Takes only the account number from the arguments and fixes the contract type itself. The same
 * number goes to the facts shown as details.
 */
export const contractsScreen = ({ accountNumber }: ContractsRouteArgs) => (
  <ContractsScreen
    product="vastro"
    contract={{ accountNumber, contractType: 'vastro' }}
    details={<VastroFacts accountNumber={accountNumber} />}
  />
);
/**
 * The arguments are spread after product, so a key of that name among them would win over the
 * fixed value.
 */
export const documentScreen = (shown: ContractsDetailRouteArgs) => (
  <ContractDocumentScreen product="vastro" {...shown} />
);
