import { type PackageScreen, UnknownScreenType } from 'sarvo_core';
import type { Open } from './DeeplinkContext.ts';

/**
 * Browsers do without some screens where the lender has no page that stands in for a firm's SDK. Who follows a link to
 * one reads where else it is.
 */
export const whereThere =
  (screen: PackageScreen, isOnPhones: boolean, open: Open): Open =>
  (context) => {
    const { navigator } = context.core;
    if (navigator.hasScreen(screen)) return open(context);
    return navigator.pushTyped(UnknownScreenType, { arguments: { isOnPhones } });
  };
