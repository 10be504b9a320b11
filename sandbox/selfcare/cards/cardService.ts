/*
 * Gives the card routes their shared answers and checks. A handler looks a card up by contract
 * number and pcid, does its work through changeCard, and answers with say or give, so that text
 * and number of a code stay paired. isProven ties a one-time code to the customer's own phone, and
 * tell sends a later notice to the customer's message stream.
 */
import { provesRecipient } from '../../codes/oneTimeCodes.ts';
import { sendMessage } from '../../messaging/messageStream.ts';
import { type Caller, customer } from '../Caller.ts';
import { findAccount } from '../contracts/creditAccounts.ts';
import { type Card, cardsOf } from './Card.ts';

/** What the codes of the card service say. */
const codes = {
  done: 0,
  wrongToken: 1,
  noSuchCard: 74,
  notToActivate: 75,
  notToBlock: 76,
  notToUnblock: 82,
  notToReplace: 98,
  isOn: 96,
  isOff: 97,
  wrongDigits: 109,
  wrongExpiry: 110,
  tooManyPoints: 86,
  oddPoints: 87,
  tooFewPoints: 88,
} as const;
type Code = keyof typeof codes;

export const say = (code: Code) => ({ stringCode: code, code: codes[code] });
export const give = <T>(data: T) => ({ ...say('done'), data });

interface Key {
  readonly contractNumber: string | number;
  readonly pcid: string | number;
}

export const cardOf = (caller: Caller, { contractNumber, pcid }: Key) =>
  cardsOf(caller.world, findAccount(caller, 'creditCard', contractNumber)).find(
    (it) => it.pcid === String(pcid),
  );

/** Changes a card, unless a test wishes another answer. */
export function changeCard<T>(caller: Caller, key: Key, work: (card: Card) => T) {
  // Takes the oldest planned code out of the queue, so it answers one call and is then gone. The
  // work isn't run, and the card isn't even looked up.
  const code = caller.world.selfcare.cardCodes.shift();
  if (code !== undefined) return { stringCode: String(code), code };
  const card = cardOf(caller, key);
  return card ? work(card) : say('noSuchCard');
}

export const isProven = (caller: Caller, token: string | undefined, recipient: string | undefined) => {
  const { phoneNumber } = customer(caller);
  // The recipient is compared first, so a foreign one returns false without the code being tried.
  return recipient === phoneNumber && provesRecipient(caller.world, token ?? null, phoneNumber);
};

/** Cards change a moment after the answer. Whoever shows them is told then. */
export function tell(caller: Caller, notificationType: string): void {
  const { cuid } = customer(caller);
  // unref keeps a waiting notice from holding the process open.
  setTimeout(() => sendMessage(caller.world, { data: { notificationType } }, cuid), 1000).unref();
}
