/*
 * Pretends to read photographed identity cards: the pictures are stored but never looked at, and
 * what is "read" comes from the customer's account. readCard is the centre: it settles whose card
 * it is, keeps the pictures, and then either applies the problem a test has set up or answers with
 * the card's content. A customer without a name gets one on the first card that is read, and this
 * is written to the account itself, so later cards and other routes see the same person. The
 * pending problem lives in the world's state and is used up card by card.
 */
import { randomUUID } from 'node:crypto';
import type { FormFile } from 'sarvo_api';
import { parseDateTime } from 'sarvo_shared_core/DateTime';
import { fullNameOf, genderOf } from '../../customers/Customer.ts';
import type { Account } from '../../identity/IdentityState.ts';
import { refusal } from '../../replies.ts';
import { number, oneOf, optional, type Shaped } from '../../shapes.ts';
import { now } from '../../World.ts';
import { type Caller, customer } from '../Caller.ts';
import type { SelfcareState } from '../SelfcareState.ts';

/** What is wrong with the next cards that customers photograph; nothing when left out. */
export const cardShape = {
  problem: optional(oneOf(['unreadable', 'wrongDocument', 'expired'])),
  /** How many cards it hits; all unless given. */
  times: optional(number),
};
export type CardProblem = Shaped<typeof cardShape>;

/** Where every test customer is registered. */
export const home = {
  region: { code: '79', value: 'Thành phố Hồ Chí Minh' },
  district: { code: '760', value: 'Quận 1' },
  town: { code: '26743', value: 'Phường Bến Thành' },
};

/** Of the customer, or of whoever is about to sign in. */
function ownerOf(caller: Caller) {
  // A Map keeps the order of insertion, so findLast gives the journey begun most recently among
  // those that have an account.
  const journeys = [...caller.world.identity.journeys.values()];
  return caller.account ?? journeys.findLast(({ account }) => account)?.account ?? customer(caller);
}

/** Whoever has registered just now is known by their card from here on. */
function meet(owner: Account): void {
  // The last name is the sign that a customer is known. It is set below, so this runs once for
  // each account and the made-up data never replaces a known name.
  if (owner.lastName) return;
  const { dateOfBirth = '1995-02-15', ...ids } = owner.secondIds;
  // Twelve digits, as the document type in biometricRoutes demands: birth year 1995 and a phone
  // number ending in 123456 give 079195123456.
  const idCard = `0791${dateOfBirth.slice(2, 4)}${owner.phoneNumber.slice(-6)}`;
  const name = { firstName: 'Vy', middleName: 'Hạ', lastName: 'Ngô' };
  // The customer's own ids are spread last, so a number they registered with wins over the made-up
  // one.
  Object.assign(owner, { ...name, secondIds: { idCard, dateOfBirth, ...ids } });
  owner.profile.gender = genderOf(idCard);
}

function contentOf(caller: Caller, yearsLeft: number) {
  const owner = ownerOf(caller);
  // Must run before the ids are read below, or a new customer's first card would come back without
  // a number.
  meet(owner);
  const { idCard = '', dateOfBirth } = owner.secondIds;
  // The year is the world's, not the computer's. Issue and expiry are ten years apart: in a world
  // at 2030, yearsLeft 7 gives 2027 and 2037, and -1 gives 2019 and 2029.
  const year = new Date(now(caller.world)).getFullYear();
  return {
    ...home,
    idNumber: idCard,
    fullName: fullNameOf(owner),
    gender: genderOf(idCard),
    dateOfBirth: dateOfBirth ? parseDateTime(dateOfBirth) : undefined,
    dateOfIssue: parseDateTime(`${year + yearsLeft - 10}-05-10`),
    dateOfExpiration: parseDateTime(`${year + yearsLeft}-05-10`),
    houseNumber: '12',
  };
}

interface CardPictures {
  readonly flowStage: string;
  readonly frontSide: FormFile;
  readonly backSide: FormFile;
}

type SinglePicture = Pick<CardPictures, 'flowStage'> & { readonly file: FormFile };

/**
 * The one picture is stored as both sides, so a later request for either finds it.
 */
export const readPicture = ({ flowStage, file }: SinglePicture, caller: Caller) =>
  readCard({ flowStage, frontSide: file, backSide: file }, caller);

/** What the back-end reads from the pictures of a card. */
export async function readCard({ flowStage, frontSide, backSide }: CardPictures, sender: Caller) {
  // Whoever is about to sign in may do so from another customer's lock screen.
  const caller = flowStage === 'REGISTRATION' ? { ...sender, account: undefined } : sender;
  const { cards } = caller.world.selfcare;
  const imageId = randomUUID();
  // Done before any refusal, so the imageId sent with an unreadable card already leads to its
  // pictures.
  for (const [side, { content }] of Object.entries({ front: frontSide, back: backSide }))
    cards.pictures.set(`${imageId} ${side}`, new Uint8Array(await (content as Blob).arrayBuffer()));
  // Each call uses up one of the problem's times, so it may be called only once for a card.
  switch (takeProblem(cards)) {
    case 'unreadable':
      throw refusal(422, {
        imageId,
        status: 'UNREADABLE',
        statusCode: 404,
        statusMessage: 'Ảnh mặt sau bị mờ, vui lòng chụp lại',
      });
    case 'wrongDocument':
      throw refusal(422, {
        status: 'WRONG_DOCUMENT',
        statusCode: 400,
        statusMessage: 'Đây không phải căn cước công dân',
      });
    // An expired card is an answer, not a refusal: it was read, so its content goes along and a
    // new customer gets their name. The two refusals above leave the account untouched.
    case 'expired':
      return {
        ...contentOf(caller, -1),
        imageId,
        status: 'EXPIRED',
        statusCode: 405,
        statusMessage: 'Căn cước của bạn đã hết hạn',
      };
    default:
      return { ...contentOf(caller, 7), imageId, status: 'OK', statusCode: 200, statusMessage: 'OK' };
  }
}

function takeProblem(cards: SelfcareState['cards']): CardProblem['problem'] {
  if (!cards.next) return undefined;
  const { problem, times } = cards.next;
  // With times 2, the first card leaves 1 and the second clears the problem. Without times it
  // stays until something else changes it.
  if (times !== undefined) cards.next = times > 1 ? { problem, times: times - 1 } : undefined;
  return problem;
}
