import type { NavigatorEntry, SarvoNavigator } from 'sarvo_core';
import { type ContractDetailRouteArgs, type ContractsRouteArgs, Screens } from 'tiro_domain';

const openedWith = ({ content }: NavigatorEntry): Partial<ContractsRouteArgs & ContractDetailRouteArgs> =>
  content.routeArguments?.arguments ?? {};

/**
 * Closes what is open about a card's account, down to the account's own page. Where a link has led past that page, it
 * opens now, above whatever the customer was doing before.
 */
export function backToAccount(navigator: SarvoNavigator, accountNumber: string): void {
  const { CreditCardDetailScreen } = Screens;
  const { stack } = navigator;
  const first = stack.entries.findLastIndex((it) => openedWith(it).accountNumber !== accountNumber);
  const below = stack.entries[first];
  const isAccount =
    below?.content.routeArguments?.route.type === CreditCardDetailScreen.screen &&
    openedWith(below).contractNumber === accountNumber;
  for (const entry of stack.entries.slice(first + 1).toReversed()) stack.pop(entry);
  if (!isAccount) {
    const contract = { contractNumber: accountNumber, fromDeepLink: true };
    void navigator.pushTyped(CreditCardDetailScreen, { arguments: contract });
  }
}
