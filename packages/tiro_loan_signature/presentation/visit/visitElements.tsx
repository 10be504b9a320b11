import { type ElementProps, renderer } from 'dynamic_forms/rendering';
import { LoanSignaturePosCheck } from '../../domain/visit/Visit.ts';
import { VisitInformation } from './VisitInformation.tsx';

const visitOf = ({ posName, posAddress, posTime }: LoanSignaturePosCheck) => ({
  posName,
  posAddress,
  posTime,
});

export const visitElements = [
  renderer(LoanSignaturePosCheck, ({ element }: ElementProps<LoanSignaturePosCheck>) => (
    <VisitInformation {...visitOf(element)} hasMenu />
  )),
];
