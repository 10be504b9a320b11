import { KubPlatform } from 'kub_platform';
import type { SarvoCore } from 'sarvo_core';
import { WebPages } from 'sarvo_shared_core';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';

/** Opens the lender's page on how to earn points. */
export const openPointsTips = ({ di }: Pick<SarvoCore, 'di'>): void =>
  void KubPlatform.launchUrl(new URL(texts.tiroCardsLoyaltyEarnPointsTipsLink, di.get(WebPages).site).href);
