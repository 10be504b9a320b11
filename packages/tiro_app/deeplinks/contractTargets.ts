/*
 * Turns links about contracts into the matching screens: details, documents and direct debit.
 * Links to self care and loan management share `openContract`, which looks the contract up, lets
 * the product code open it and otherwise leads to the loans tab. Card and document links carry
 * enough to go straight to a screen, without a lookup. The code for products and for mandates
 * loads on demand, and each function copes with its absence by opening nothing.
 */
import { loadCode } from 'sarvo_core';
import { enumValueFromString } from 'sarvo_shared_core';
import {
  type ContractInfo,
  type ContractInfoFilter,
  type ContractType,
  contractTypes,
  IContractRepository,
  isAccountNumber,
  Screens,
} from 'tiro_domain';
import type { DeeplinkContext } from './DeeplinkContext.ts';
import { leadHome } from './leadHome.ts';

// The records of all products load with the first link to a contract.
const loadProducts = ({ core }: DeeplinkContext) =>
  loadCode(core.navigator, () => import('tiro_self_service_core/links'));

const loadMandates = ({ core }: DeeplinkContext) =>
  loadCode(core.navigator, () => import('tiro_direct_debit/parts'));

/** "/selfCare?contractType=bnpl&action=statements", "/selfCare?contractNumber=42", "/selfCare/lumar". */
export async function openSelfCare(context: DeeplinkContext): Promise<void> {
  const { link } = context;
  const type = enumValueFromString(contractTypes, link.query('contractType'));
  const contractNumber = link.query('contractNumber');
  // The number wins over the type. With neither, `named` is undefined, the search finds nothing
  // and the customer lands on the loans tab.
  const named = contractNumber ? { contractNumber } : type && { contractType: type };
  const find = async () => {
    const lumar = link.parts.length === 5 ? await findOne(context, { contractType: 'lumar' }) : undefined;
    return lumar ?? (named && findOne(context, named));
  };
  await openContract(context, find, link.query('action'));
}

/** "/loan_management/42" */
export async function openLoanManagement(context: DeeplinkContext): Promise<void> {
  const { parts } = context.link;
  const contractNumber = parts[4];
  // Any other number of parts opens nothing, not even the loans tab.
  if (parts.length === 5) await openContract(context, () => findOne(context, { contractNumber }));
}

/**
 * Each pair holds a piece of the link and the action passed on for it. The dashboard's action is
 * empty.
 */
const cardActions = [
  ['credit_card/dashboard', ''],
  ['credit_card/statement', 'statements'],
  ['credit_card/transaction_history', 'transactions'],
] as const;

/** "/credit_card/dashboard/42", and the same with "transaction_history" and "statement". */
export async function openCreditCard(context: DeeplinkContext): Promise<void> {
  const { parts, text } = context.link;
  const contractNumber = parts[5];
  const named = cardActions.find(([part]) => text.includes(part));
  if (parts.length !== 6 || !contractNumber || !named) return;
  const products = await loadProducts(context);
  products?.openLinkedContract(context.core, { contractType: 'creditCard', contractNumber }, named[1]);
}

/** "/contractualdocs/mobile/42" */
export function openContractualDocuments({ core, link, isOn }: DeeplinkContext): void {
  const { navigator } = core;
  const [product, accountNumber = ''] = link.parts.slice(-2);
  if (link.parts.length < 5 || !isAccountNumber(accountNumber)) return;
  if (product === 'mobile' || product === 'cash') {
    // Cash loans go to the same screen without a type.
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

const collectable: readonly ContractType[] = ['emi', 'lumar'];

/** For the first contract whose instalments the lender could collect, and doesn't yet. */
export async function setUpDirectDebit(context: DeeplinkContext): Promise<void> {
  const { core } = context;
  const mandates = await loadMandates(context);
  if (!mandates) return;
  // A missing repository and a failed request both come out as an empty list, which leads to the
  // loans tab.
  const found = await core.di.getIfRegistered(IContractRepository)?.getContractInfo({});
  for (const { contractType, contractNumber } of found?.unwrapOr([]) ?? []) {
    // The type is checked first, as it costs nothing; the question about the mandate is awaited
    // for each contract left, one after another. Only an explicit `false` rules a contract out.
    if (!contractType || !collectable.includes(contractType)) continue;
    // Where nobody can say, its screen tells so, and asks again.
    if (!contractNumber || (await mandates.offersDirectDebit(core.di, contractNumber)) === false) continue;
    return void core.navigator.pushTyped(Screens.DirectDebitDetailScreen, { arguments: { contractNumber } });
  }
  await leadHome(core, { tab: 'loans' });
}

/** The customer has answered their bank. They read what came of it. */
export async function answeredMandate(context: DeeplinkContext): Promise<void> {
  const { core } = context;
  // Undefined both when the code didn't load and when no begun contract was found. Either way the
  // customer stays where they are.
  const contractNumber = await (await loadMandates(context))?.findBegunContract(core.di);
  if (!contractNumber) return;
  void core.navigator.pushTyped(Screens.DirectDebitDetailScreen, { arguments: { contractNumber } });
}

/** The customer's only contract that matches. */
async function findOne(
  { core }: DeeplinkContext,
  filter: ContractInfoFilter,
): Promise<ContractInfo | undefined> {
  const found = await core.di.getIfRegistered(IContractRepository)?.getContractInfo(filter);
  const contracts = found?.unwrapOr([]) ?? [];
  // Two matches count as none: with two "bnpl" contracts a link that names just the type can't
  // tell which is meant, so `openContract` leads to the loans tab.
  return contracts.length === 1 ? contracts[0] : undefined;
}

/** By the contract's own type: a link may name another. */
async function openContract(
  context: DeeplinkContext,
  find: () => Promise<ContractInfo | undefined>,
  action?: string,
): Promise<void> {
  const { core } = context;
  const { stack } = core.navigator;
  // Remembered before the first wait, to be compared with the live `stack.page` at the end.
  // Reading it after the search would miss a page opened during it.
  const { page } = stack;
  const contract = await find();
  if (contract) {
    const products = await loadProducts(context);
    // Without the product code nothing more happens. If the code is there but doesn't open the
    // contract, the way leads on to the loans tab.
    if (!products || products.openLinkedContract(core, contract, action)) return;
  }
  // Whoever has opened something else meanwhile stays there.
  if (stack.page === page) await leadHome(core, { tab: 'loans' });
}
