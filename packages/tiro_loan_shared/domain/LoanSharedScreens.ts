/*
 * Declares which screens a step can open, what each is given and what it closes with. The two
 * helpers fix the module name and the `StepResult`, so the card screens are interchangeable for a
 * caller as far as types go, and so are the selfie screens. `SelfieInstruction` stands apart: it
 * takes no arguments and closes with a boolean.
 */
import { type ScreenArguments, screenType } from 'sarvo_core';
import type { InnovatricsIdCardArguments, InnovatricsSelfieArguments } from 'tiro_domain';
import type { DirectFlowData } from './DirectFlowData.ts';
import type { IdCard } from './idCard/IdCard.ts';
import type { StepResult } from './StepResult.ts';
import type { Selfie } from './selfie/Selfie.ts';

export interface SelfieArguments extends ScreenArguments {
  /**
   * The form's own element, not a copy of its values.
   */
  readonly element: Selfie;
  readonly way?: InnovatricsSelfieArguments['way'];
  /**
   * `undefined` is allowed explicitly, so a screen can hand on its own optional `flow` as it is.
   */
  readonly flow?: DirectFlowData | undefined;
}

export interface IdCardArguments extends ScreenArguments {
  readonly element: IdCard;
  /**
   * Typed by the arguments in `tiro_domain`, so both accept the same values.
   */
  readonly way?: InnovatricsIdCardArguments['way'];
  /** The customer has read how to photograph a card. */
  readonly isIntroduced?: boolean;
  readonly flow?: DirectFlowData | undefined;
}

const selfieScreen = (name: string) => screenType<SelfieArguments, StepResult>('TiroLoanShared', name);
const cardScreen = (name: string) => screenType<IdCardArguments, StepResult>('TiroLoanShared', name);

/** Screens that steps of applications and signatures open. */
export const LoanSharedScreens = {
  IdCardC17Screen: cardScreen('IdCardC17Screen'),
  IdCardDetailScreen: cardScreen('IdCardDetailScreen'),
  IdCardInstruction: cardScreen('IdCardInstruction'),
  IdCardScan: cardScreen('IdCardScan'),
  IdCardVnScreen: cardScreen('IdCardVnScreen'),
  /** Gives `true` when the customer is ready. */
  SelfieInstruction: screenType<undefined, boolean>('TiroLoanShared', 'SelfieInstruction'),
  ManualSelfieScreen: selfieScreen('ManualSelfieScreen'),
  SelfieScreen: selfieScreen('SelfieScreen'),
  SelfieUnifiedScreen: selfieScreen('SelfieUnifiedScreen'),
  SelfieV2Screen: selfieScreen('SelfieV2Screen'),
};
