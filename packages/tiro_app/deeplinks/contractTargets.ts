import type { ScreenType } from 'sarvo_core';
import { enumValueFromString } from 'sarvo_shared_core';
import {
  type ContractInfo,
  type ContractInfoFilter,
  type ContractType,
  type CreditCardTransactionHistoryRouteArguments,
  contractTypes,
  IContractRepository,
  Screens,
} from 'tiro_domain';
import { goHome } from '../shell/goHome.ts';
import type { LinkContext } from './LinkContext.ts';

const detailScreens = {
  emi: Screens.PellorDetailScreen,
  lumar: Screens.LumarOverviewScreen,
  mobile: Screens.PosLoanDetailScreenNew,
  cash: Screens.CashDetailScreen,
  creditCard: Screens.CreditCardDetailScreen,
  bnpl: Screens.BnplDetailScreen,
  vastro: Screens.VastroDetailScreen,
  payLater: undefined,
  unknown: undefined,
} satisfies Record<ContractType, unknown>;

type AccountScreen = ScreenType<CreditCardTransactionHistoryRouteArguments, void>;

/** What a link can ask for in place of the detail. */
const accountScreens: Partial<Record<ContractType, Partial<Record<string, AccountScreen>>>> = {
  creditCard: {
    transactions: Screens.CreditCardTransactionHistoryV3Screen,
    statements: Screens.CreditCardStatementsScreen,
    documents: Screens.CreditCardContractsScreen,
  },
  bnpl: {
    transactions: Screens.BnplTransactionsHistoryScreen,
    statements: Screens.BnplStatementsScreen,
    documents: Screens.BnplContractsScreen,
  },
  vastro: {
    transactions: Screens.VastroTransactionsHistoryScreen,
    statements: Screens.VastroBillAndStatementsScreen,
    documents: Screens.VastroContractsScreen,
  },
};

/** "/selfCare?contractType=bnpl&action=statements", "/selfCare?contractNumber=42", "/selfCare/lumar". */
export async function openSelfCare(context: LinkContext): Promise<void> {
  const { link } = context;
  const type = enumValueFromString(contractTypes, link.query('contractType'));
  const contractNumber = link.query('contractNumber');
  const lumar = link.parts.length === 5 ? await findOne(context, { contractType: 'lumar' }) : undefined;
  const named = contractNumber ? { contractNumber } : type && { contractType: type };
  openContract(context, lumar ?? (named && (await findOne(context, named))), link.query('action'));
}

/** "/loan_management/42" */
export async function openLoanManagement(context: LinkContext): Promise<void> {
  const { parts } = context.link;
  const contractNumber = parts[4];
  if (parts.length === 5) openContract(context, await findOne(context, { contractNumber }));
}

/** "/credit_card/dashboard/42", and the same with "transaction_history" and "statement". */
export function openCreditCard(context: LinkContext): void {
  const { core, link } = context;
  const { parts, text } = link;
  const number = parts[5];
  if (parts.length !== 6 || !number) return;
  if (text.includes('credit_card/dashboard')) {
    const screenArguments = { contractNumber: number, fromDeepLink: true };
    void core.navigator.pushTyped(Screens.CreditCardDetailScreen, { arguments: screenArguments });
  } else if (text.includes('credit_card/statement')) {
    openAccount(context, Screens.CreditCardStatementsScreen, number);
  } else if (text.includes('credit_card/transaction_history')) {
    openAccount(context, Screens.CreditCardTransactionHistoryV3Screen, number);
  }
}

/** "/contractualdocs/mobile/42" */
export function openContractualDocuments({ core, link, isOn }: LinkContext): void {
  const { navigator } = core;
  const [product, accountNumber = ''] = link.parts.slice(-2);
  if (link.parts.length < 5 || !isAccountNumber(accountNumber)) return;
  if (product === 'mobile' || product === 'cash') {
    const contractType = product === 'mobile' ? product : undefined;
    void navigator.pushTyped(Screens.LoanContractsScreen, {
      arguments: { accountNumber, contractType },
    });
  } else if (product === 'emi') {
    void navigator.pushTyped(Screens.PellorContractsScreen, { arguments: { accountNumber } });
  } else if (product === 'lumar') {
    const isNew = isOn('us_22678_lumar_details_and_documents');
    const screen = isNew ? Screens.LumarContractsScreenNew : Screens.LumarContractsScreen;
    void navigator.pushTyped(screen, { arguments: { accountNumber } });
  }
}

/** The customer's only contract that matches. */
async function findOne({ core }: LinkContext, filter: ContractInfoFilter): Promise<ContractInfo | undefined> {
  const contracts = await core.di.getIfRegistered(IContractRepository)?.getContractInfo(filter);
  return contracts?.length === 1 ? contracts[0] : undefined;
}

/** By the contract's own type: a link may name another. */
function openContract(context: LinkContext, contract: ContractInfo | undefined, action = ''): void {
  const { navigator } = context.core;
  const detail = contract && detailScreens[contract.contractType];
  if (!contract || !detail) {
    goHome(navigator, { tab: 'loans' });
    return;
  }
  const { contractType, contractNumber } = contract;
  const account = accountScreens[contractType]?.[action];
  if (account) openAccount(context, account, contractNumber);
  else void navigator.pushTyped(detail, { arguments: { contractNumber, fromDeepLink: true } });
}

function openAccount({ core }: LinkContext, screen: AccountScreen, accountNumber: string): void {
  if (!isAccountNumber(accountNumber)) return;
  void core.navigator.pushTyped(screen, { arguments: { accountNumber, startOnFlexible: false } });
}

const isAccountNumber = (text: string) => /^\d+$/.test(text);
