import { renderer } from 'dynamic_forms/rendering';
import type { LoanElement } from 'tiro_loan_shared';
import {
  BankAccountDetails,
  BankListItem,
  BankValidation,
  DisbursementMethod,
} from '../../domain/disbursement/DisbursementMethod.ts';
import { DisbursementMethodView } from './DisbursementMethodView.tsx';

/** The step in which the customer says where the money goes, and what else forms tell of banks. */
export const disbursementElements: readonly LoanElement[] = [
  BankAccountDetails,
  BankListItem,
  BankValidation,
  renderer(DisbursementMethod, DisbursementMethodView),
];
