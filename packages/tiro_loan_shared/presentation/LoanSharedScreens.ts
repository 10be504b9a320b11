import { type ScreenArguments, screenType } from 'sarvo_core';
import type { InnovatricsIdCardArguments, InnovatricsSelfieArguments } from 'tiro_domain';
import type { LoanJourney } from '../application/LoanJourney.ts';
import type { DirectFlowData } from '../domain/DirectFlowData.ts';
import type { IdCard } from '../domain/idCard/IdCard.ts';
import type { StepResult } from '../domain/StepResult.ts';
import type { Selfie } from '../domain/selfie/Selfie.ts';

export interface SelfieArguments extends ScreenArguments {
  readonly journey: LoanJourney;
  readonly element: Selfie;
  readonly way?: InnovatricsSelfieArguments['way'];
  readonly flow?: DirectFlowData | undefined;
}

export interface IdCardArguments extends ScreenArguments {
  readonly journey: LoanJourney;
  readonly element: IdCard;
  readonly way?: InnovatricsIdCardArguments['way'];
  /** Whether its pictures are too old, so that new ones take their place. The back-end may still be looking. */
  readonly isOutdated: () => Promise<boolean>;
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
