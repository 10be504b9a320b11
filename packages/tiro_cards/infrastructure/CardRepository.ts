import { err, type Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { Unanswered } from 'sarvo_http';
import type { CodeProof } from 'sarvo_otp';
import { Failure, type Logger } from 'sarvo_shared_core';
import type { CardContractControllerApi } from 'selfcareapi/cardContracts';
import { type CardFailure, cardCodes } from '../domain/CardFailure.ts';
import type { NewLimit, SetLimit } from '../domain/SpendingLimit.ts';
import { cardAnswers } from './cardAnswers.ts';
import { toCard } from './toCard.ts';
import { toDelivery } from './toDelivery.ts';
import { toPostalAddress } from './toPostalAddress.ts';
import { toDay, toSpendingLimits } from './toSpendingLimits.ts';

/** Which card, of which contract. */
export interface CardKey {
  readonly contractNumber: string;
  readonly pcid: string;
}

/** The cards of a contract, and what customers do with them. */
export class CardRepository {
  readonly #api: CardContractControllerApi;
  readonly #answers: ReturnType<typeof cardAnswers>;

  constructor(api: CardContractControllerApi, logger: Logger) {
    this.#api = api;
    this.#answers = cardAnswers(logger);
  }

  getCards(contractNumber: string) {
    return this.#answers.read(
      cardCodes.common,
      () => this.#api.getCardsV2({ contractNumber }),
      (cards) => cards.map(toCard),
    );
  }

  activateCard(card: CardKey, proof: CodeProof) {
    const body = { ...proof, type: 'CardActivation' };
    return this.#answers.done(cardCodes.actions, () => this.#api.activateCard({ ...card, body }));
  }

  /** Compares what the customer has typed off the card. */
  validateCardData(card: CardKey, typed: { lastFourDigitsOfCardNumber: string; validTo: string }) {
    return this.#answers.done(cardCodes.validation, () =>
      this.#api.validateCardData({ ...card, body: typed }),
    );
  }

  /** Nobody may guess the card's digits any more. */
  storeMaxAttempts(card: CardKey) {
    const body = { action: 'CardActivation' };
    return this.#answers.done(cardCodes.card, () => this.#api.storeMaxAttempts({ ...card, body }));
  }

  blockCard(card: CardKey) {
    return this.#answers.done(cardCodes.actions, () => this.#api.blockCard({ ...card, body: {} }));
  }

  unblockCard(card: CardKey, proof: CodeProof) {
    const body = { ...proof, type: 'CardUnblock' };
    return this.#answers.done(cardCodes.actions, () => this.#api.unblockCard({ ...card, body }));
  }

  turnOnEcommerce(card: CardKey, proof: CodeProof) {
    return this.#toggleEcommerce(card, { ...proof, action: 'CardOnEcommerce', type: 'CardOnEcommerce' });
  }

  turnOffEcommerce(card: CardKey, recipient: string) {
    return this.#toggleEcommerce(card, { recipient, action: 'CardOffEcommerce' });
  }

  /** Orders another card in place of this one, or a plastic card for a virtual one, which costs nothing. */
  replaceCard(
    card: CardKey,
    proof: CodeProof,
    order: { readonly cancelOriginalCard: boolean; readonly suppressFee: boolean },
  ) {
    const body = { ...order, ...proof, type: 'CardReplacement' };
    return this.#answers.doneOnce(cardCodes.actions, () => this.#api.replaceCard({ ...card, body }));
  }

  /** The lender's programme of rewards goes by the kind of card. */
  changeIncentives(contractNumber: string) {
    return this.#answers.done(cardCodes.common, () =>
      this.#api.changeIncentivePrograms({ contractNumber, body: {} }),
    );
  }

  getDelivery(card: CardKey) {
    const ask = async () => {
      const { code = Number.NaN, data = {} } = await this.#api.retrieveDeliveryTrackingDetails(card);
      if (code in cardCodes.common) return { code };
      // Whatever else it says, nothing is known yet of the card's way.
      return { code: 0, data: code === 0 ? data : {} };
    };
    return this.#answers.read(cardCodes.common, ask, toDelivery);
  }

  /** In one line. New cards are sent there. */
  getDeliveryAddress() {
    return this.#answers.read(cardCodes.common, () => this.#api.getDeliveryAddress(), toPostalAddress);
  }

  /** Whether a card can be used abroad, and whether a video call would allow it. */
  getKycLimitation(card: CardKey) {
    return this.#answers.read(
      cardCodes.common,
      () => this.#api.retrieveKycLimitations(card),
      (limitation) => limitation,
    );
  }

  /** Whether somebody takes video calls now. */
  isAgentReady() {
    return this.#answers.read(
      cardCodes.common,
      () => this.#api.retrieveKYCWorkingHours(),
      ({ readyToStartCall = false }) => readyToStartCall,
    );
  }

  getSpendingLimits(pcid: string) {
    if (!isCardId(pcid)) return noSuchCard;
    return this.#answers.read(
      cardCodes.common,
      () => this.#api.retrieveCardSpendingLimits({ cardId: pcid }),
      toSpendingLimits,
    );
  }

  /** Only a raised limit needs a proof. Gives the limit as the back-end has noted it. */
  addSpendingLimit(
    pcid: string,
    wished: NewLimit,
    proof?: CodeProof,
  ): Promise<Result<SetLimit, CardFailure | Unanswered>> {
    if (!isCardId(pcid)) return noSuchCard;
    const { type, value, startsOn, endsOn } = wished;
    const body = {
      limitTypeId: type,
      value,
      validFrom: String(startsOn),
      validTo: String(endsOn),
      recipient: proof?.recipient,
      validationToken: proof?.signedToken,
    };
    return this.#answers.readOnce(
      cardCodes.common,
      () => this.#api.addCardSpendingLimit({ cardId: pcid, body }),
      (added): SetLimit => ({
        type,
        value: Number(added.value ?? 0),
        startsOn: toDay(added.validFrom),
        endsOn: toDay(added.validTo),
      }),
    );
  }

  #toggleEcommerce(
    card: CardKey,
    body: Partial<CodeProof> & { readonly action: string; readonly type?: string },
  ) {
    return this.#answers.done(cardCodes.ecommerce, () => this.#api.toggleCardEcommerce({ ...card, body }));
  }
}

export const CardRepositoryToken = token<CardRepository>('CardRepository');

/** Limits know a card by its number alone. */
const isCardId = (pcid: string) => /^\d+$/.test(pcid);
const noSuchCard = Promise.resolve(err(Failure('unexpected')));
