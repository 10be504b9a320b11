/*
 * Gathers the elements of the completed application for the form, with the views that draw them.
 * An element that gets a view must be paired with it by `renderer` here.
 */
import { renderer } from 'dynamic_forms/rendering';
import { LoanSignatureApplicationCompleted } from '../../domain/completion/ApplicationCompleted.ts';
import {
  LoanSignatureDisbursement,
  LoanSignatureInstantOffer,
  LoanSignatureInstantOffers,
  LoanSignatureNextSteps,
  LoanSignatureRepaymentOptions,
} from '../../domain/completion/afterSigning.ts';
import {
  LoanSignatureClientZone,
  LoanSignatureDrawdownRequest,
  LoanSignatureWithdrawal,
} from '../../domain/completion/carriedElements.ts';
import { ApplicationCompletedView } from './ApplicationCompletedView.tsx';
import { DisbursementView } from './DisbursementView.tsx';
import { InstantOffersView } from './InstantOffersView.tsx';
import { NextStepsView } from './NextStepsView.tsx';
import { RepaymentOptionsView } from './RepaymentOptionsView.tsx';

/**
 * The classes listed bare have no view of their own in this list. A single
 * `LoanSignatureInstantOffer`, for one, is drawn by `InstantOffersView` as a card within its list.
 */
export const completionElements = [
  LoanSignatureClientZone,
  LoanSignatureDrawdownRequest,
  LoanSignatureInstantOffer,
  LoanSignatureWithdrawal,
  renderer(LoanSignatureApplicationCompleted, ApplicationCompletedView),
  renderer(LoanSignatureDisbursement, DisbursementView),
  renderer(LoanSignatureInstantOffers, InstantOffersView),
  renderer(LoanSignatureNextSteps, NextStepsView),
  renderer(LoanSignatureRepaymentOptions, RepaymentOptionsView),
];
