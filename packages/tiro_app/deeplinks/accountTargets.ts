/*
 * Opens the screens for cards, repayment, QR payments and bills from a link. Cards and repayment
 * first compare the page on top with their destination, so that following the same link again
 * doesn't stack a second copy.
 */
import { openRepayment, repaymentRouteName, Screens } from 'tiro_domain';
import type { DeeplinkContext, Open } from './DeeplinkContext.ts';
import { NavigationHistoryToken } from './NavigationHistory.ts';

const isOnTop = ({ core }: DeeplinkContext, routeName: string) =>
  core.di.get(NavigationHistoryToken).top === routeName;

/** That screen waits for the customer's cards and then opens what the link names. */
export const cards: Open = (context) => {
  const deeplink = context.link.text;
  // The check names the destination, not the waiting screen pushed below, because the destination
  // is what the customer ends up on.
  const isOpen = isOnTop(context, deeplink.includes('manage_card') ? 'cards/management' : 'loyalty/overview');
  if (!isOpen)
    void context.core.navigator.pushTyped(Screens.CardDeeplinkWaitingScreen, { arguments: { deeplink } });
};

export const repaymentContracts: Open = (context) => {
  if (!isOnTop(context, repaymentRouteName(context.core))) void openRepayment(context.core);
};

/**
 * Without a query there is nothing to pay yet, so the screen gets no arguments.
 */
export const qrPayment: Open = ({ core, link: { address } }) =>
  core.navigator.pushTyped(
    Screens.QrTransactionEntrypoint,
    address?.search ? { arguments: { deepLink: address } } : {},
  );

export const bill =
  (serviceId: string): Open =>
  ({ core }) =>
    core.navigator.pushTyped(Screens.EbillTransactionEntrypoint, { arguments: { serviceId } });
