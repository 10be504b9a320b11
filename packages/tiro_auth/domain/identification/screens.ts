import { type ScreenArguments, screensOf } from 'sarvo_core';
import type { AuthenticateAllowedNextSteps } from '../authenticationResponses.ts';
import type { AuthenticateVerificationScreenArguments } from '../screens.ts';

/** Whom the back-end did not recognise, by what, and what they may do about it. */
export interface SecondIdentifierCrossroadsScreenArguments extends AuthenticateVerificationScreenArguments {
  readonly allowedNextSteps: AuthenticateAllowedNextSteps;
}

export interface IdentifyVerificationScreenArguments extends ScreenArguments {
  readonly sessionId: string;
  readonly username: string;
  /** In seconds. */
  readonly initialWaitTime: number;
}

const auth = screensOf('TiroAuth');

/** Where someone is identified whom a second identifier was not enough for. */
export const IdentificationScreens = {
  SecondIdentifierCrossroadsScreen: auth<SecondIdentifierCrossroadsScreenArguments>(
    'SecondIdentifierCrossroadsScreen',
  ),
  IdentifyVerificationScreen: auth<IdentifyVerificationScreenArguments>('IdentifyVerificationScreen'),
  IdentifyManualDeduplicationScreeen: auth('IdentifyManualDeduplicationScreeen'),
  IdentifyErrorScreen: auth('IdentifyErrorScreen'),
};
