/*
 * Declares the screens of the loan application as typed keys, each made from the same module name
 * and a screen name of its own. The argument interfaces state what whoever opens a screen has to
 * hand over, and `LoanScreens` ties them to their screens through the type arguments of
 * `screenType`.
 */
import type { ElementProps } from 'dynamic_forms/rendering';
import { type EntryHandle, type ScreenArguments, screenType } from 'sarvo_core';
import type { LoanOfferModel } from 'tiro_domain';
import type { LoanJourney } from 'tiro_loan_shared/forms';
import type { PosWaiting } from './elements/PosWaiting.ts';
import type { VasProduct } from './offers/VasProduct.ts';

export interface VasDetailArguments extends ScreenArguments {
  readonly journey: LoanJourney;
  readonly service: VasProduct;
}

export interface OfferArguments extends ScreenArguments {
  readonly offer: LoanOfferModel;
}

/**
 * The screen does not decide what follows: whoever opens it passes that in along with the offer.
 */
export interface ProductDisplayScreenArguments extends OfferArguments {
  /** The customer wants the offer. Gets the screen, to close or replace it. */
  readonly onContinue: (display: EntryHandle) => void;
}

/**
 * Joins the props for rendering the waiting element with the journey that it belongs to.
 */
export interface PosWaitingArguments extends ScreenArguments, ElementProps<PosWaiting> {
  readonly journey: LoanJourney;
}

/**
 * Serves the screens without typed arguments; the others call `screenType` themselves to name
 * their argument type.
 */
const screen = (name: string) => screenType('TiroLoanOriginationUnified', name);

/** Screens that only the application opens. */
export const LoanScreens = {
  LoanUnifiedDemoScreen: screen('LoanUnifiedDemoScreen'),
  BnplOfferWebView: screen('BnplOfferWebView'),
  CallHelpDeskScreen: screen('CallHelpDeskScreen'),
  CancellationScreen: screen('CancellationScreen'),
  CompletionRedirect: screen('CompletionRedirect'),
  /** Asks for what an offer depends on. */
  IncomeOccupationRtdmScreen: screenType<OfferArguments>(
    'TiroLoanOriginationUnified',
    'IncomeOccupationRtdmScreen',
  ),
  PosWaitingScreen: screenType<PosWaitingArguments>('TiroLoanOriginationUnified', 'PosWaitingScreen'),
  ProductDisplayScreen: screenType<ProductDisplayScreenArguments>(
    'TiroLoanOriginationUnified',
    'ProductDisplayScreen',
  ),
  RejectionScreen: screen('RejectionScreen'),
  UloReportErrorScreen: screen('UloReportErrorScreen'),
  VasDetailScreen: screenType<VasDetailArguments, boolean>('TiroLoanOriginationUnified', 'VasDetailScreen'),
};
