/*
 * Pairs the check element with its view for the form's renderer.
 */
import { renderer } from 'dynamic_forms/rendering';
import { LoanSignatureCheck } from '../../domain/check/LoanSignatureCheck.ts';
import { LoanSignatureCheckView } from './LoanSignatureCheckView.tsx';

export const checkElements = [renderer(LoanSignatureCheck, LoanSignatureCheckView)];
