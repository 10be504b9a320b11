/*
 * Puts the steps of a loan application in order, from the choice of an offer to the signing. Steps
 * can opt out through isNeeded, so alternatives such as noOffers and offerMenu stand side by side.
 * The order matters: newContract writes down what loanOffer and disbursement have collected, so it
 * has to come after them. Asides such as rejected and inactive stand outside the order and are
 * named by a step's next or by the detour.
 */
import type { Flow } from '../Flow.ts';
import type { Journey } from '../Journey.ts';
import { accountVerification } from './accountVerification.ts';
import { additionalDocuments } from './additionalDocuments.ts';
import { applicationForm } from './applicationForm.ts';
import { approved } from './approved.ts';
import { cardOffer } from './cardOffer.ts';
import { confirmAction, otherLoan } from './confirmAction.ts';
import { decision } from './decision.ts';
import { disbursement } from './disbursement.ts';
import { cancelled, completion, inactive, rejected } from './endings.ts';
import { income } from './income.ts';
import { legalConsent } from './legalConsent.ts';
import { loanOffer } from './loanOffer.ts';
import { isUnsigned, newContract } from './newContract.ts';
import { fallbackOffer, noOffers, offerMenu } from './offerMenu.ts';
import { scoringConsent } from './scoringConsent.ts';
import { signing } from './signing.ts';
import { posSelection, posWaiting } from './visit.ts';
import { welcome } from './welcome.ts';

const aMonth = 30 * 24 * 60 * 60;

/**
 * Compares a key only when both sides have it, so a start that names no product or offer does not
 * interrupt a running application.
 */
const wantsAnother = ({ initData, wanted }: Flow) =>
  ['productType', 'offerId'].some((key) => wanted[key] && initData[key] && wanted[key] !== initData[key]);

/** From the offer to the money. */
export const loanUnified: Journey = {
  name: 'loan-unified',
  steps: [
    noOffers,
    offerMenu,
    fallbackOffer,
    income,
    welcome,
    loanOffer,
    cardOffer,
    legalConsent,
    applicationForm,
    additionalDocuments,
    scoringConsent,
    decision,
    posSelection,
    posWaiting,
    accountVerification,
    approved,
    disbursement,
    newContract,
    signing,
  ],
  profile: applicationForm,
  asides: [completion, confirmAction, otherLoan, rejected, cancelled, inactive],
  isClosed: (_flow, last) => last !== undefined && isUnsigned(last),
  detour(flow) {
    // Inactivity goes first: after more than 30 days in one step the application ends, even for a
    // customer who wants another loan.
    if (flow.secondsInStep > aMonth) return inactive;
    return wantsAnother(flow) ? confirmAction : undefined;
  },
};
