/*
 * Works in two steps: the first call fixes the screen, the second pushes it with a contract
 * number, marked as coming from a deep link.
 */
import type { SarvoCore, ScreenType } from 'sarvo_core';
import type { ContractDetailRouteArgs } from 'tiro_domain';

export type DetailScreen = ScreenType<ContractDetailRouteArgs, void>;

/** Opens a product's own screen, from its card. */
export const openDetail =
  (screen: DetailScreen) =>
  ({ navigator }: SarvoCore, contractNumber: string): void =>
    void navigator.pushTyped(screen, { arguments: { contractNumber, fromDeepLink: true } });
