import { type ScreenArguments, screensOf, screenType } from 'sarvo_core';
import type { PersonalInfoUpdatedResponse, UserPersonalInfo } from './UserPersonalInfo.ts';

export type Name = 'first' | 'middle' | 'last';

export interface PersonaInfoArguments extends ScreenArguments {
  readonly personalInfo: UserPersonalInfo;
}

export interface FullNameArguments extends PersonaInfoArguments {
  /** In which order the parts are asked for. */
  readonly nameOrder: readonly Name[];
}

export interface DisableUserScreenArguments extends ScreenArguments {
  /** Nobody is signed in. */
  readonly isAnonymous: boolean;
}

const personal = screensOf('TiroPersonalCore');

/** All about the customer's own data. Those that edit something close with what became of it. */
export const PersonalScreens = {
  PersonalDetailsScreenV2: screenType('TiroPersonalDetails', 'PersonalDetailsScreenV2'),
  FullNameEditScreen: personal<FullNameArguments, PersonalInfoUpdatedResponse>('FullNameEditScreen'),
  GenderEditScreen: personal<PersonaInfoArguments, PersonalInfoUpdatedResponse>('GenderEditScreen'),
  EmailAddressEditScreen: personal<PersonaInfoArguments, string>('EmailAddressEditScreen'),
  DisableUserScreen: personal<DisableUserScreenArguments>('DisableUserScreen'),
  ChangeLanguageScreen: personal('ChangeLanguageScreen'),
  LangaugeSelectionScreen: personal('LangaugeSelectionScreen'),
  PreferredCommunicationScreen: personal('PreferredCommunicationScreen'),
  DisableUserSuccessScreen: personal('DisableUserSuccessScreen'),
};
