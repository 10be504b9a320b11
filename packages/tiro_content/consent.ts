export { type LegalConsent, legalConsentRepository } from './infrastructure/legalConsentRepository.ts';
