/*
 * Pushes a screen with the provider's page and waits until it closes with an answer.
 */
import { providers } from '../../domain/payment/providers.ts';
import { RepaymentScreens } from '../../domain/screens.ts';
import type { HandOver } from './HandOver.ts';

/** Opens a provider's page inside the app. */
export const openProviderPage: HandOver = async (
  { navigator },
  { method, openingToken: url, returnAddress },
) => {
  const analyticsScreenName = providers[method].pageName ?? '';
  const page = { method, url, returnAddress, analyticsScreenName };
  const answer = await navigator.pushTyped(RepaymentScreens.ProviderPageScreen, { arguments: page });
  // Closing without an answer, as the back button does, becomes `left`, so the caller gets a
  // definite value.
  return answer ?? { says: 'left' };
};
