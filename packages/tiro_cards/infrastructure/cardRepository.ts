import { err } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import type { CodeProof } from 'sarvo_otp';
import { Failure, Logger } from 'sarvo_shared_core';
import { CardContractControllerApi } from 'selfcareapi/cardContracts';
import { cardCodes } from '../domain/CardFailure.ts';
import { isCardId } from '../domain/CardInfo.ts';
import type { NewLimit, SetLimit } from '../domain/SpendingLimit.ts';
import { cardAnswers, unexpectedError } from './cardAnswers.ts';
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
export function cardRepository(di: ServiceLocator) {
  const api = di.get(CardContractControllerApi);
  const logger = di.get(Logger);
  const { done, doneOnce, read, readOnce } = cardAnswers(logger);

  const noSuchCard = () => {
    logger.wtf(unexpectedError, new TypeError('The card has an identifier that is no number'));
    return err(Failure('unexpected'));
  };

  const toggleEcommerce = (
    card: CardKey,
    body: Partial<CodeProof> & { readonly action: string; readonly type?: string },
  ) => doneOnce(cardCodes.ecommerce, () => api.toggleCardEcommerce({ ...card, body }));

  return {
    getCards: (contractNumber: string) =>
      read(
        cardCodes.common,
        () => api.getCardsV2({ contractNumber }),
        (cards) => cards.map(toCard),
      ),

    activateCard(card: CardKey, proof: CodeProof) {
      const body = { ...proof, type: 'CardActivation' };
      return doneOnce(cardCodes.actions, () => api.activateCard({ ...card, body }));
    },
    /** Compares what the customer has typed off the card. */
    validateCardData: (card: CardKey, typed: { lastFourDigitsOfCardNumber: string; validTo: string }) =>
      done(cardCodes.validation, () => api.validateCardData({ ...card, body: typed })),
    /** Nobody may guess the card's digits any more. */
    storeMaxAttempts: (card: CardKey) =>
      done(cardCodes.card, () => api.storeMaxAttempts({ ...card, body: { action: 'CardActivation' } })),

    blockCard: (card: CardKey) => doneOnce(cardCodes.actions, () => api.blockCard({ ...card, body: {} })),
    unblockCard(card: CardKey, proof: CodeProof) {
      const body = { ...proof, type: 'CardUnblock' };
      return doneOnce(cardCodes.actions, () => api.unblockCard({ ...card, body }));
    },
    turnOnEcommerce: (card: CardKey, proof: CodeProof) =>
      toggleEcommerce(card, { ...proof, action: 'CardOnEcommerce', type: 'CardOnEcommerce' }),
    turnOffEcommerce: (card: CardKey, recipient: string) =>
      toggleEcommerce(card, { recipient, action: 'CardOffEcommerce' }),

    /** Orders another card in place of this one, or a plastic card for a virtual one, which costs nothing. */
    replaceCard(
      card: CardKey,
      proof: CodeProof,
      order: { readonly cancelOriginalCard: boolean; readonly suppressFee: boolean },
    ) {
      const body = { ...order, ...proof, type: 'CardReplacement' };
      return doneOnce(cardCodes.actions, () => api.replaceCard({ ...card, body }));
    },
    /** The lender's programme of rewards goes by the kind of card. */
    changeIncentives: (contractNumber: string) =>
      done(cardCodes.common, () => api.changeIncentivePrograms({ contractNumber, body: {} })),

    getDelivery(card: CardKey) {
      const ask = async () => {
        const { code = Number.NaN, data = {} } = await api.retrieveDeliveryTrackingDetails(card);
        if (code in cardCodes.common) return { code };
        // Whatever else it says, nothing is known yet of the card's way.
        return { code: 0, data: code === 0 ? data : {} };
      };
      return read(cardCodes.common, ask, toDelivery);
    },
    /** In one line. New cards are sent there. */
    getDeliveryAddress: () => read(cardCodes.common, () => api.getDeliveryAddress(), toPostalAddress),

    /** Whether a card can be used abroad, and whether a video call would allow it. */
    getKycLimitation: (card: CardKey) =>
      read(
        cardCodes.common,
        () => api.retrieveKycLimitations(card),
        (limitation) => limitation,
      ),
    /** Whether somebody takes video calls now. */
    isAgentReady: () =>
      read(
        cardCodes.common,
        () => api.retrieveKYCWorkingHours(),
        ({ readyToStartCall = false }) => readyToStartCall,
      ),

    getSpendingLimits: async (pcid: string) =>
      isCardId(pcid)
        ? read(cardCodes.common, () => api.retrieveCardSpendingLimits({ cardId: pcid }), toSpendingLimits)
        : noSuchCard(),
    /** Only a raised limit needs a proof. Gives the limit as the back-end has noted it. */
    async addSpendingLimit(pcid: string, { type, value, startsOn, endsOn }: NewLimit, proof?: CodeProof) {
      if (!isCardId(pcid)) return noSuchCard();
      const body = {
        limitTypeId: type,
        value,
        validFrom: String(startsOn),
        validTo: String(endsOn),
        recipient: proof?.recipient,
        validationToken: proof?.signedToken,
      };
      return readOnce(
        cardCodes.common,
        () => api.addCardSpendingLimit({ cardId: pcid, body }),
        (added): SetLimit => ({
          type,
          value: Number(added.value ?? 0),
          startsOn: toDay(added.validFrom),
          endsOn: toDay(added.validTo),
        }),
      );
    },
  };
}

export type CardRepository = ReturnType<typeof cardRepository>;
