/*
 * Describes how a step of the application opens its screen: what the screen is given, which routes
 * exist and how a typed handle for one is made. A screen gets the journey and the element to
 * complete, and gives back a step result.
 */
import { type ScreenArguments, type ScreenType, screenType } from 'sarvo_core';
import type { CompletedElement, DirectFlowData, LoanJourney, StepResult } from 'tiro_loan_shared/forms';

export interface StepArguments extends ScreenArguments {
  readonly journey: LoanJourney;
  readonly element: CompletedElement;
  /** What the back-end refused before, by property. */
  readonly errors: Readonly<Record<string, string>>;
  /**
   * May be left out or passed as undefined, so a screen has to cope without it.
   */
  readonly flow?: DirectFlowData | undefined;
}

/** The routes of the screens on which the customer completes a part of the application. */
export const stepRoutes = {
  CashoutScreen: { routeName: 'cashout', bussinesRouteName: 'repayment_cashout' },
  ContacReferenceDetailV2Screen: { routeName: 'contact_reference_v2' },
  ContactReferenceDetailScreen: { routeName: 'contact_reference' },
  EducationLevelScreen: {
    routeName: 'loan_origination_education_level',
    bussinesRouteName: 'loan_origination_education_level',
  },
  HousingTypeDetailScreen: { routeName: 'loan_origination_housing_info' },
  IncomeInformationDetail: { routeName: 'income_information_detail' },
  LoanPurposeDetailScreen: { routeName: 'loan_origination_loan_purpose' },
  MaritalStatusDetailScreen: { routeName: 'marital_status_detail' },
  OccupationInformationDetails: {
    routeName: 'occupation_detail',
    bussinesRouteName: 'loan_origination_occupation_details',
  },
  PersonalInformationDetailScreen: { routeName: 'loan_origination_personal_information' },
  RepaymentCashoutScreen: { routeName: 'repayment_cashout' },
  SecurityQuestionScreen: { routeName: 'security_question' },
  StatementChannelScreen: { routeName: 'statement_channel' },
} as const;

/**
 * Taken from the keys of the table, so adding or renaming a route changes this type with it.
 */
export type StepScreenName = keyof typeof stepRoutes;

/**
 * Takes a plain string, so the compiler doesn't check the name against the table above.
 */
export const stepScreenType = (name: string): ScreenType<StepArguments, StepResult> =>
  screenType('TiroLoanOriginationUnified', name);
