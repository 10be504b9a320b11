/*
 * Finds the text that names a document for the customer. The back-end's type code is looked up in
 * a table of text keys, and the key then picks the text from `L10nTiroSelfService`. Several codes
 * may share one text, as the two spellings of the consumer financing agreement do.
 */
import type { SelfServiceText } from '../cards/CardLook.ts';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import type { ContractualDocument } from './ContractualDocument.ts';

/** By the code of the back-end, which may put "ES_" before it. */
const labels: Readonly<Record<string, SelfServiceText>> = {
  APPLICATION_FORM: 'contractualDocumentsApplicationForm',
  CHEQUE_1ST_PAYMENT: 'contractualDocumentsChequeFirstPayment',
  CLIENT_DOCUMENTS_BARCODES: 'contractualDocumentsClientDocumentsBarcodes',
  CONSENT_TO_DP: 'contractualDocumentsConsentToDp',
  DELIVERY_ADVICE: 'contractualDocumentsDeliveryAdvice',
  DELIVERY_ADVICE_VAS: 'contractualDocumentsDeliveryAdviceVas',
  ENROLLMENT_APPLICATION: 'contractualDocumentsEnrollmentApplication',
  GTC: 'contractualDocumentsTermsAndConditions',
  KYC_SHEET: 'contractualDocumentsKycSheet',
  PROMISSORY_NOTE: 'contractualDocumentsPromissoryNote',
  SANCTIONAL_LETTER: 'contractualDocumentsSanctionalLetter',
  INS_CONSENT: 'contractualDocumentsInsConsent',
  INSURANCE_APPLICATION_FORM: 'contractualDocumentsInsuranceApplicationForm',
  INSURANCE_COVER_NOTE: 'contractualDocumentsInsuranceCoverNote',
  LIFE_INSURANCE_PREMIUM_RECEIPT: 'contractualDocumentsLifeInsurancePremiumReceipt',
  INSURANCE_CONTRACT: 'contractualDocumentsInsuranceContract',
  INSURANCE_POLICY: 'contractualDocumentsInsurancePolicy',
  DIRECT_DEBIT_MANDATE: 'contractualDocumentsAutoDebitArrangement',
  AMORTIZATION_SCHEDULE: 'contractualDocumentsAmortizationSchedule',
  LUMAR_APPLICATION_FORM: 'applicationForm',
  LUMAR_DRAWDOWN_REQUEST_FORM: 'drawdownReport',
  LUMAR_LOAN_SUMMARY: 'contractualDocumentsSanctionalLetter',
  CONSUMER_FINANCING_AGREE: 'contractualDocumentsLoanAgreement',
  CONSUMER_FINANCING_AGREEMENT: 'contractualDocumentsLoanAgreement',
  INSURANCE_ACK_RECEIPT: 'contractualDocumentsAcknowledgementReceipt',
  REPAYMENT_SCHEDULE: 'contractualDocumentsPaymentSchedule',
  DOCUMENTS_SUMMARY: 'contractualDocumentsDocumentsSummary',
  CERT_OF_COVER: 'contractualDocumentsCertificateOfCover',
  ADA: 'contractualDocumentsAda',
  VIRTUAL_LIMIT_AGREE: 'contractualDocumentsVastroAgreement',
  CREDIT_CARD_AGREE: 'contractualDocumentsCreditCardAgreement',
};

/** A type that has no text is shown as it stands. */
export function documentLabel({ type = '', fileName = '' }: ContractualDocument): string {
  // Only a leading "ES_" is cut off, and only once: "ES_GTC" and "GTC" both find the terms and
  // conditions. The rest must match a key exactly, including its capitals.
  const key = labels[type.replace(/^ES_/, '')];
  // An unknown code keeps its prefix, so "ES_OTHER" is shown as "ES_OTHER". The file name serves
  // only when the type is missing or empty, and with neither the label is an empty string.
  return key ? L10nTiroSelfService[key] : type || fileName;
}
