import { element } from 'dynamic_forms';
import { CompletedElement } from 'tiro_loan_shared/forms';

/** The customer allows that data of the device is used to judge the application. */
export class LegalConsent extends element('legalConsent', {}, CompletedElement) {}
