// What loads with the first screen about a Pellor card.
import type { ContractDetailRouteArgs, ContractsRouteArgs } from 'tiro_domain';
import { ContractDocumentScreen } from '../../documents/ContractDocumentScreen.tsx';
import { ContractsScreen } from '../../documents/ContractsScreen.tsx';
import { DocumentListScreen } from '../../documents/DocumentListScreen.tsx';
import type { ContractsDetailRouteArgs, EmiDetailRouteArguments } from '../../domain/screens.ts';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { EarlierPellorScreen } from './account/EarlierPellorScreen.tsx';
import { PellorScreen } from './account/PellorScreen.tsx';
import { PellorFacts } from './PellorFacts.tsx';
import { PellorInstalmentsScreen, PellorTransactionScreen } from './plan/PellorPlanScreen.tsx';
import { PellorHistoryScreen } from './transactions/PellorHistoryScreen.tsx';

export const accountScreen = (contract: ContractDetailRouteArgs) => <PellorScreen contract={contract} />;
export const earlierAccountScreen = (contract: ContractDetailRouteArgs) => (
  <EarlierPellorScreen contract={contract} />
);
export const historyScreen = PellorHistoryScreen;
export const transactionScreen = PellorTransactionScreen;
export const instalmentsScreen = PellorInstalmentsScreen;

export const contractsScreen = ({ accountNumber }: ContractsRouteArgs) => (
  <ContractsScreen
    product="emi"
    contract={{ accountNumber, contractType: 'emi' }}
    details={<PellorFacts accountNumber={accountNumber} />}
    testID="__pellorContractualDocumentsContractsScreen__"
    appBarTestID="__pellorContractsScreenAppBar__"
  />
);
export const documentScreen = (shown: ContractsDetailRouteArgs) => (
  <ContractDocumentScreen product="emi" {...shown} appBarTestID="__pellorContractsScreenAppBar__" />
);
export const planContractsScreen = ({ accountNumber, loanCode }: EmiDetailRouteArguments) => (
  <DocumentListScreen
    product="emi"
    title={L10nTiroSelfService.yourEmiLoanDocuments}
    contractNumber={accountNumber}
    loanCode={loanCode}
  />
);
