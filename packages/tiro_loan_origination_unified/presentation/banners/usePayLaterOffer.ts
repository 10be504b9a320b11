/*
 * Builds the pay-later offer in the app itself, as a list that is empty while the feature flag is
 * off or no pay-later address is configured.
 */
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { picture, registerPictures } from 'sarvo_ui';
import { hosts } from 'tiro_config';
import type { LoanOfferModel } from 'tiro_domain';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

const image = 'assets/offer_card/BNPL_VN.png';
// The same path is the key here and the offer's assetImage, so both must stay equal for the
// picture to be found.
registerPictures('tiro_loan_origination_unified_core', { [image]: picture('bag') });

/** An offer that this market always has. */
export function usePayLaterOffer(): readonly LoanOfferModel[] {
  const { bnplBannerTitle, bnplBannerDescription } = useL10n(L10nTiroLoanOriginationUnified);
  // The hook stands first in the condition so that it runs on every render; after the || it would
  // be skipped whenever the flag no longer mattered.
  if (!useFeatureFlag('f_83595_show_bnpl_offer_on_my_loans') || !hosts.payLaterUrl) return [];
  return [
    {
      id: 'bnpl',
      journeyStartPoint: 'BNPL_OFFER_HARDCODED_BANNER',
      amount: 10_000_000,
      subtitleBanner: bnplBannerTitle,
      productDescription: bnplBannerDescription,
      assetImage: image,
      isIncomeOccupationRequired: false,
      minimumIncomeAmount: 0,
      workflowPath: '',
      imageUrl: '',
      offerImageUrl: '',
      productTitle: '',
      productType: '',
      subtitleAmount: '',
      actionStatement: '',
      offerId: '',
      chips: [],
      descriptions: [],
      steps: [],
      occupationItems: [],
    },
  ];
}
