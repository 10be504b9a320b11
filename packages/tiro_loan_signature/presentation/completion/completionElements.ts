import { renderer } from 'dynamic_forms/rendering';
import { LoanSignatureApplicationCompleted } from '../../domain/completion/ApplicationCompleted.ts';
import {
  LoanSignatureClientZone,
  LoanSignatureDrawdownRequest,
  LoanSignatureWithdrawal,
} from '../../domain/completion/carriedElements.ts';
import { ApplicationCompletedView } from './ApplicationCompletedView.tsx';

export const completionElements = [
  LoanSignatureClientZone,
  LoanSignatureDrawdownRequest,
  LoanSignatureWithdrawal,
  renderer(LoanSignatureApplicationCompleted, ApplicationCompletedView),
];
