/*
 * Ties three signing elements to the views that draw them, in one list for the form to register.
 * LoanSignatureDocument is listed bare, as no view is paired with it.
 */
import { renderer } from 'dynamic_forms/rendering';
import {
  LoanSignatureDocument,
  LoanSignatureSign,
  LoanSignatureSignDocuments,
  LoanSignatureSignOtp,
} from '../../domain/signing/signingElements.ts';
import { SignDocumentsView } from './SignDocumentsView.tsx';
import { SignOtpView } from './SignOtpView.tsx';
import { SignView } from './SignView.tsx';

export const signingElements = [
  LoanSignatureDocument,
  renderer(LoanSignatureSign, SignView),
  renderer(LoanSignatureSignDocuments, SignDocumentsView),
  renderer(LoanSignatureSignOtp, SignOtpView),
];
