/*
 * Gathers the keys by which packages open each other's screens without importing them. A key pairs
 * the owning package's name with the screen's name, and its type parameters give the arguments
 * and, where there is a second one, the result that the screen closes with. The argument and
 * result types are imported as types only, so they vanish at runtime and this module loads just
 * sarvo_core and the linked screens. Those are spread in first, so a key of the same name further
 * down would replace the linked one.
 */
import { screensOf, screenType } from 'sarvo_core';
import type { AddressSearchArguments, FoundPlace } from '../identity/AddressModel.ts';
import type { IdCardResult, InnovatricsIdCardArguments } from '../identity/IdCardResult.ts';
import type { InnovatricsSelfieArguments, SelfieResult } from '../identity/selfie.ts';
import type { DataScoreArguments } from './consentArguments.ts';
import type {
  CardsListManagementRouteArgs,
  ContractDetailRouteArgs,
  ContractsRouteArgs,
  DirectDebitDetailsRouteArguments,
  LoanContractsRouteArgs,
  PdfFullScreenArgument,
} from './contractArguments.ts';
import type { LoanWizardArguments, MainScreenArguments } from './homeArguments.ts';
import type { OfferDeeplinkArguments } from './linkArguments.ts';
import { linkedScreens } from './linkedScreens.ts';

/**
 * Fixes the package name once, so the keys made with it need only the screen's name and its types.
 * Both strings are plain text that the compiler can't check against the owning package, so a
 * screen renamed there has to be renamed here too. Where the argument type includes undefined, as
 * for MainScreen, the screen can be opened without arguments; ReferralCodeScreen takes none at all
 * and gives back a string.
 */
const selfService = screensOf('TiroSelfService');

/** Screens that other packages open, each with the type of its arguments. */
export const Screens = {
  ...linkedScreens,
  MakeAPaymentScreen: screenType('TiroTransactions', 'MakeAPaymentScreen'),

  AboutUsScreen: screenType('TiroContent', 'AboutUsScreen'),
  ChatbotScreen: screenType('SarvoChatbot', 'ChatbotScreen'),
  ContactUsScreen: screenType('TiroContent', 'ContactUsScreen'),
  DocumentsMenuScreen: screenType('TiroContent', 'DocumentsMenuScreen'),
  PromotionsScreen: screenType('TiroContent', 'PromotionsScreen'),

  MainScreen: screenType<MainScreenArguments | undefined>('TiroHome', 'MainScreen'),

  LegalConsentScreen: screenType<DataScoreArguments, boolean>('TiroDatascore', 'LegalConsentScreen'),

  AddressSearch: screenType<AddressSearchArguments, FoundPlace>('TiroInnovatrics', 'AddressSearch'),
  /** Closes with nothing when the customer left without a card. */
  IdCardScreen: screenType<InnovatricsIdCardArguments, IdCardResult>('TiroInnovatrics', 'IdCardScreen'),
  /** Closes with nothing when no selfie could be taken. */
  InnovatricsSelfieScreen: screenType<InnovatricsSelfieArguments, SelfieResult>(
    'TiroInnovatrics',
    'InnovatricsSelfieScreen',
  ),

  GetLoanWizard: screenType<LoanWizardArguments | undefined>('TiroLoanOrigination', 'GetLoanWizard'),
  OfferDeeplinkScreen: screenType<OfferDeeplinkArguments>(
    'TiroLoanOriginationUnified',
    'OfferDeeplinkScreen',
  ),
  /** Gives the code once it is found to be an employee's. */
  ReferralCodeScreen: screenType<undefined, string>('TiroLoanOriginationUnified', 'ReferralCodeScreen'),

  CardsManagementScreen: screenType<CardsListManagementRouteArgs>('TiroCards', 'CardsManagementScreen'),

  DirectDebitDetailScreen: screenType<DirectDebitDetailsRouteArguments>(
    'TiroDirectDebit',
    'DirectDebitDetailScreen',
  ),

  ContractHistoryScreen: screenType('TiroSelfService', 'ContractHistoryScreen'),
  /** Closes with true once the customer has agreed. */
  PdfFullScreen: selfService<PdfFullScreenArgument, boolean>('PdfFullScreen'),

  CashDetailScreen: selfService<ContractDetailRouteArgs>('CashDetailScreen'),
  LoanContractsScreen: selfService<LoanContractsRouteArgs>('LoanContractsScreen'),

  CreditCardDetailScreen: selfService<ContractDetailRouteArgs>('CreditCardDetailScreen'),
  CreditCardStatementsScreen: selfService<ContractsRouteArgs>('CreditCardStatementsScreen'),

  BnplTransactionsHistoryScreen: selfService<ContractsRouteArgs>('BnplTransactionsHistoryScreen'),

  LumarOverviewScreen: selfService<ContractDetailRouteArgs>('LumarOverviewScreen'),
  LumarContractsScreen: selfService<ContractsRouteArgs>('LumarContractsScreen'),
  LumarContractsScreenNew: selfService<ContractsRouteArgs>('LumarContractsScreenNew'),

  PellorContractsScreen: selfService<ContractsRouteArgs>('PellorContractsScreen'),
};
