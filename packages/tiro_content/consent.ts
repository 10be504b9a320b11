export { documentsRepository } from './infrastructure/documentsRepository.ts';
export { legalConsentRepository } from './infrastructure/legalConsentRepository.ts';
export { DocumentConsent } from './presentation/documents/DocumentConsent.tsx';
