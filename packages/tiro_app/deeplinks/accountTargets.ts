import { Screens } from 'tiro_domain';
import { NavigationHistoryToken } from '../shell/NavigationHistory.ts';
import type { LinkContext, Open } from './LinkContext.ts';

const isOnTop = ({ core }: LinkContext, routeName: string) =>
  core.di.get(NavigationHistoryToken).top === routeName;

/** That screen waits for the customer's cards and then opens what the link names. */
export const cards: Open = (context) => {
  const deeplink = context.link.text;
  const isOpen = isOnTop(context, deeplink.includes('manage_card') ? 'cards/management' : 'loyalty/overview');
  if (!isOpen)
    void context.core.navigator.pushTyped(Screens.CardDeeplinkWaitingScreen, { arguments: { deeplink } });
};

export const repaymentContracts: Open = (context) => {
  const { navigator } = context.core;
  if (context.isOn('us_81850_new_repayment')) {
    if (isOnTop(context, 'repayment_main_screen')) return;
    void navigator.pushTyped(Screens.RepaymentMainScreen, { arguments: { viewType: 'contractList' } });
  } else if (!isOnTop(context, 'repayment_contract_list_screen')) {
    void navigator.pushFromPackage({ package: 'TiroRepayment', screen: 'RepaymentContractListScreen' });
  }
};

export const qrPayment: Open = ({ core, link: { uri } }) =>
  core.navigator.pushTyped(
    Screens.QrTransactionEntrypoint,
    uri?.search ? { arguments: { deepLink: uri } } : {},
  );

export const bill =
  (serviceId: string): Open =>
  ({ core }) =>
    core.navigator.pushTyped(Screens.EbillTransactionEntrypoint, { arguments: { serviceId } });

export const paymentLink: Open = ({ core, link: { uri } }) =>
  uri && core.navigator.pushTyped(Screens.PaymentDeepLinkEntryPointScreen, { arguments: { deepLink: uri } });
