/*
 * Draws the visit as an element of a form, with the menu on. Only the three visit fields are
 * handed over, not the element's other properties.
 */
import { type ElementProps, renderer } from 'dynamic_forms/rendering';
import { LoanSignaturePosCheck } from '../../domain/visit/Visit.ts';
import { VisitInformation } from './VisitInformation.tsx';

export const visitElements = [
  renderer(LoanSignaturePosCheck, ({ element }: ElementProps<LoanSignaturePosCheck>) => {
    const { posName, posAddress, posTime } = element;
    return <VisitInformation posName={posName} posAddress={posAddress} posTime={posTime} hasMenu />;
  }),
];
