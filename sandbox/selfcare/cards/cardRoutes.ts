/*
 * Implements the card endpoints on the cards that cardsOf keeps in the world. Handlers that change
 * a card's state mostly do so in a callback given to changeCard, and answer with say for a named
 * outcome or give for data. Within a callback the checks come before the first change, so a
 * refused call leaves the card as it was. Replacement and activation belong together: the first
 * links a card to its successor, the second cancels the old card.
 */
import { CardContractControllerApi } from 'selfcareapi/cardContracts';
import { now } from '../../World.ts';
import { customer } from '../Caller.ts';
import { findAccount } from '../contracts/creditAccounts.ts';
import { serveApi } from '../serveApi.ts';
import { allCards, cardsOf, createCard } from './Card.ts';
import { cardInfo } from './cardInfo.ts';
import { cardOf, changeCard, give, isProven, say, tell } from './cardService.ts';
import { delivery } from './delivery.ts';
import { limits } from './limits.ts';
import { points } from './points.ts';

export const cardRoutes = serveApi(CardContractControllerApi, {
  getCardsV2: ({ contractNumber }, caller) =>
    give(
      cardsOf(caller.world, findAccount(caller, 'creditCard', contractNumber)).map((it) =>
        cardInfo(caller, it),
      ),
    ),

  activateCard: ({ body, ...key }, caller) =>
    changeCard(caller, key, (card) => {
      if (!isProven(caller, body.signedToken, body.recipient)) return say('wrongToken');
      // Two kinds of card can be activated: an inactive one, and a renewed one that keeps its
      // number and may be active already. A locked card is refused in either case.
      if (card.isLocked || !(card.status === 'INACTIVE' || card.isRenewed)) return say('notToActivate');
      Object.assign(card, { status: 'ACTIVE', isRenewed: false, delivery: undefined });
      // Looks through all the caller's cards for the one that names this card as its successor.
      // Without this the old card would stay usable beside the new one.
      const replaced = allCards(caller).find(({ successor }) => successor === card.pcid);
      if (replaced) replaced.status = 'CANCELLED';
      tell(caller, 'financial.CardStatusChanged');
      return say('done');
    }),
  validateCardData: ({ body: { lastFourDigitsOfCardNumber, validTo }, ...key }, caller) =>
    changeCard(caller, key, (card) => {
      // Missing digits become a space, which no card number ends with, so they count as wrong. An
      // empty string would match every number.
      if (!card.number.endsWith(lastFourDigitsOfCardNumber ?? ' ')) return say('wrongDigits');
      // Compared as text in the card's own form, "08/29", not as the full date that cardInfo
      // gives.
      return say(validTo === card.validTo ? 'done' : 'wrongExpiry');
    }),
  storeMaxAttempts(key, caller) {
    const card = cardOf(caller, key);
    if (!card) return say('noSuchCard');
    // From now on activateCard refuses the card, and cardInfo reports it as maxAttempts.
    card.isLocked = true;
    return say('done');
  },
  replaceCard: ({ body, ...key }, caller) =>
    changeCard(caller, key, (card) => {
      if (!isProven(caller, body.signedToken, body.recipient)) return say('wrongToken');
      // A card can be replaced once: the successor set below blocks a second order.
      if (card.successor || !['ACTIVE', 'BLOCKED'].includes(card.status)) return say('notToReplace');
      // Without this wish the old card keeps its status until the new one is activated.
      if (body.cancelOriginalCard) card.status = 'CANCELLED';
      const cards = cardsOf(caller.world, findAccount(caller, 'creditCard', key.contractNumber));
      // One above the highest pcid of the account, so it is new there: 12345678 and 12345679 give
      // 12345680. The last digits are then 1000 + 12345680 % 9000 = 7680; the sum stays between
      // 1000 and 9999, so there are always four.
      const pcid = String(Math.max(...cards.map((it) => Number(it.pcid))) + 1);
      const successor = createCard(pcid, {
        lastDigits: String(1000 + (Number(pcid) % 9000)),
        status: 'INACTIVE',
        delivery: '70',
      });
      // cardsOf returns the stored array itself, so the push is what adds the card to the account.
      cards.push(successor);
      card.successor = pcid;
      tell(caller, 'financial.CardStatusChanged');
      return give({ newPcid: pcid, truncatePan: `****${successor.number.slice(-4)}` });
    }),
  blockCard: (key, caller) =>
    changeCard(caller, key, (card) => {
      if (card.status !== 'ACTIVE') return say('notToBlock');
      Object.assign(card, { status: 'BLOCKED', blocks: ['CUSTOMER'] });
      tell(caller, 'financial.CardBlockChanged');
      return say('done');
    }),
  unblockCard: ({ body, ...key }, caller) =>
    changeCard(caller, key, (card) => {
      if (!isProven(caller, body.signedToken, body.recipient)) return say('wrongToken');
      // The customer can lift only their own block. Joining compares the whole list, so any
      // further block beside 'CUSTOMER' makes this fail.
      if (card.status !== 'BLOCKED' || card.blocks.join() !== 'CUSTOMER') return say('notToUnblock');
      Object.assign(card, { status: 'ACTIVE', blocks: [] });
      tell(caller, 'financial.CardBlockChanged');
      return say('done');
    }),
  toggleCardEcommerce: ({ body: { action, signedToken, recipient }, ...key }, caller) =>
    changeCard(caller, key, (card) => {
      // Switching off needs no token; switching on does. Only the exact states 'OFF' and 'ON'
      // count as done already, so an 'ALERT_ON' card can still be switched either way.
      if (action === 'CardOffEcommerce') {
        if (card.ecommerce === 'OFF') return say('isOff');
        card.ecommerce = 'OFF';
        return say('done');
      }
      if (!isProven(caller, signedToken, recipient)) return say('wrongToken');
      if (card.ecommerce === 'ON') return say('isOn');
      card.ecommerce = 'ON';
      return say('done');
    }),

  retrieveDeliveryTrackingDetails(key, caller) {
    const card = cardOf(caller, key);
    // A card with no delivery under way gets the same answer as an unknown card. Activation clears
    // the delivery, so tracking ends there.
    return card?.delivery ? give(delivery(caller, card.delivery)) : say('noSuchCard');
  },
  getDeliveryAddress(_, caller) {
    const { phoneNumber, email } = customer(caller);
    return give({
      phoneNumber: { number: phoneNumber, phoneType: 'PRIMARY' },
      ...(email && { emailAddress: { value: email, type: 'PRIMARY' } }),
      postalAddress: {
        addressType: 'CONTACT',
        houseNumber: '12',
        street: 'Lê Lợi',
        townName: 'Phường Bến Nghé',
        districtName: 'Quận 1',
        regionName: 'TP. Hồ Chí Minh',
        countryName: 'Việt Nam',
      },
    });
  },
  changeIncentivePrograms: ({ contractNumber }, caller) => {
    // Called only for the lookup; the result is dropped and nothing is stored.
    findAccount(caller, 'creditCard', contractNumber);
    return say('done');
  },

  retrieveKYCWorkingHours(_, caller) {
    const { world } = caller;
    // Asking for the hours also notes whose cards the coming call is about. They are the stored
    // objects, not copies, and the next caller's cards take their place.
    world.selfcare.cardsOnCall = allCards(caller);
    return give({
      readyToStartCall: !world.selfcare.isClosedForCalls,
      requestedTime: new Date(now(world)).toISOString(),
      businessWorkingHoursStart: '08:00',
      businessWorkingHoursEnd: '20:00',
    });
  },
  retrieveKycLimitations(key, caller) {
    const card = cardOf(caller, key);
    if (!card) return say('noSuchCard');
    return give({
      fullyKYC: card.isFullyKnown,
      cardStatus: card.status,
      readyToUnblockKYC: !card.isFullyKnown,
    });
  },

  ...limits,
  ...points,
});
