/*
 * Leads from an offer to the screen it opens. openOffer finds the target for the offer's start
 * point and runs the matching function from the targets table, which goes either straight to a
 * destination or to the product page first. That page gets apply as its onContinue, which closes
 * the page or replaces it, so going back from the application does not return there.
 */
import type { EntryHandle, NavigatorEntry, SarvoCore } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { navigateToRegistration } from 'tiro_auth';
import { type LoanOfferModel, type LoanWizardArguments, Screens } from 'tiro_domain';
import { type OfferTarget, startPointOf } from '../../domain/banners/journeyStartPoints.ts';
import { LoanScreens } from '../../domain/LoanScreens.ts';

/** What the application starts with. */
function journeyOf({ workflowPath, ...offer }: LoanOfferModel): LoanWizardArguments {
  // The template is named by the offer's id, while offerId travels separately. The amount goes as
  // text, so 10000000 becomes "10000000".
  const parameters = {
    offerId: offer.offerId,
    journeyStartPoint: offer.journeyStartPoint,
    maxAmount: String(offer.amount),
    productType: offer.productType,
    templateId: offer.id,
  };
  // An empty path is passed as undefined, so the wizard gets no path rather than an empty one.
  return { parameters, workflowPath: workflowPath || undefined, fromPendingAction: false };
}

/** The application takes the place of the screen that presented the offer. */
export const startJourney = ({ navigator }: SarvoCore, offer: LoanOfferModel, entry: NavigatorEntry) =>
  navigator.pushReplacementTyped(Screens.GetLoanWizard, { arguments: journeyOf(offer), entry });

/** The customer has read about the offer and wants it. */
function apply(core: SarvoCore, offer: LoanOfferModel, { entry, close }: EntryHandle): void {
  // Of the three ways on, this one opens nothing new; the other two pass the entry so that the
  // page itself is replaced.
  if (offer.journeyStartPoint === 'BE_APPL_CREATION') close();
  else if (offer.journeyStartPoint === 'TSA_APPL_CREATION')
    void core.navigator.pushReplacementTyped(LoanScreens.CallHelpDeskScreen, { entry });
  else void startJourney(core, offer, entry);
}

/**
 * openOffer ignores the result, so a target may return a promise or nothing.
 */
type Open = (core: SarvoCore, offer: LoanOfferModel) => unknown;

/**
 * The offer is captured when the page opens, while display is the page's handle, which arrives
 * only when the customer continues.
 */
const openProductDisplay: Open = (core, offer) =>
  core.navigator.pushTyped(LoanScreens.ProductDisplayScreen, {
    arguments: { offer, onContinue: (display) => apply(core, offer, display) },
  });

const openJourney: Open = ({ navigator }, offer) =>
  navigator.pushTyped(Screens.GetLoanWizard, { arguments: journeyOf(offer) });

/**
 * The record covers every OfferTarget, so a new target does not compile until it has a way to
 * open.
 */
const targets: Readonly<Record<OfferTarget, Open>> = {
  productDisplay: openProductDisplay,
  // An offer that requires income and occupation goes to the screen for them instead of the
  // product page.
  income: (core, offer) =>
    offer.isIncomeOccupationRequired
      ? core.navigator.pushTyped(LoanScreens.IncomeOccupationRtdmScreen, { arguments: { offer } })
      : openProductDisplay(core, offer),
  signUp: navigateToRegistration,
  // The flag is read when the offer is pressed, not when this table is built.
  prospect: (core, offer) =>
    core.di.get(IFeatureFlagRepository).isEnabledCached('us_77242_show_product_description_banner')
      ? openProductDisplay(core, offer)
      : openJourney(core, offer),
  bnplPage: ({ navigator }) => navigator.pushTyped(LoanScreens.BnplOfferWebView),
  // Unlike openJourney, this passes no parameters, so neither the offer's id nor its amount
  // reaches the wizard.
  introduction: ({ navigator }, { workflowPath }) =>
    navigator.pushTyped(Screens.GetLoanWizard, {
      arguments: { workflowPath: workflowPath || undefined, fromPendingAction: false },
    }),
};

/** Opens what an offer leads to; nothing for one that this version of the app does not know. */
export function openOffer(core: SarvoCore, offer: LoanOfferModel): void {
  const point = startPointOf(offer.journeyStartPoint);
  if (point) targets[point.target](core, offer);
}
