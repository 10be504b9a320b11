/*
 * Has a card customer agree to the papers and then sign with a one-time code. The two steps hold
 * the customer back differently: the first complains until there is consent, the second names
 * itself as the next step until the code is right. `verdict` is what entering, showing and leaving
 * the second step have in common.
 */
import { cardPapers } from '../../selfcare/origination/contractPapers.ts';
import { flag, text } from '../Field.ts';
import type { Flow } from '../Flow.ts';
import { needs, type Step } from '../Journey.ts';
import { loanOf, loanTypeOf } from './contract.ts';

const isCard = (flow: Flow) => loanOf(flow)?.card !== undefined;

const consent = flag(null);

/** Card contracts are read and signed within the form. */
export const readCardContract: Step = {
  id: 'cardContract',
  isNeeded: isCard,
  element: (flow) => ({
    '@name': 'loanSignatureSignDocuments',
    id: 'cardContract',
    applicationCode: flow.initData.ApplicationCode,
    loanType: loanTypeOf(flow),
    showConsent: true,
    consent,
    documents: Object.keys(cardPapers).map((kind) => ({
      '@name': 'loanSignatureDocument',
      id: kind,
      idDocument: `${flow.initData.ApplicationCode}-${kind}`,
      format: 'document',
    })),
  }),
  check: needs(consent, 'Vui lòng đồng ý với hợp đồng', 'Please agree to the contract'),
};

const code = text();

/**
 * Undefined means that nothing has been typed, which is not the same as a wrong code.
 */
const verdict = ({ get, judgeCode }: Flow) => {
  const typed = get(code);
  return typed ? judgeCode(typed) : undefined;
};

/**
 * A right code has no error to show, just like one that hasn't been typed.
 */
const errors = { wrong: 'Invalid', expired: 'Expired', right: undefined };

/** Whoever sends no code gets a new one. */
export const signCardContract: Step = {
  id: 'cardCode',
  isNeeded: isCard,
  onEnter(flow) {
    // On the first visit nothing is typed, so a code goes out. A wrong one brings the customer
    // here again, and another is sent; after "expired" none is sent from here.
    if (verdict(flow) !== 'expired') flow.sendCode('contractSignature');
  },
  element: (flow) => {
    const judged = verdict(flow);
    return {
      '@name': 'loanSignatureSignOtp',
      id: 'cardCode',
      otpPhoneNumber: flow.customer.phoneNumber,
      otpError: judged && errors[judged],
      otpVerifyCode: code,
      regenerate: flag(null),
    };
  },
  // Undefined lets the journey go on to its next needed step. Returning the current step enters it
  // anew, which runs `onEnter` again.
  next: (flow) => (verdict(flow) === 'right' ? undefined : flow.step),
};
