import { toLocal } from 'sarvo_shared_core/DateTime';
import { CardContractControllerApi, type CardInfoDto } from 'selfcareapi/cardContracts';
import { provesRecipient } from '../../codes/oneTimeCodes.ts';
import { fullNameOf } from '../../customers/Customer.ts';
import { sendMessage } from '../../messaging/messageStream.ts';
import { now, type World } from '../../World.ts';
import { type Caller, customer } from '../Caller.ts';
import { findAccount } from '../contracts/creditAccounts.ts';
import { serveApi } from '../serveApi.ts';
import { currency, onDay } from '../values.ts';
import { allCards, type Card, cardsOf, createCard, findCard, limitTypes } from './Card.ts';
import { delivery } from './delivery.ts';
import { type Proven, points } from './points.ts';

/** What the codes of the card service say. */
const codes = {
  done: 0,
  wrongToken: 1,
  contractNotActive: 73,
  noSuchCard: 74,
  notToActivate: 75,
  notToBlock: 76,
  notToUnblock: 82,
  notToReplace: 98,
  isOn: 96,
  isOff: 97,
  wrongDigits: 109,
  wrongExpiry: 110,
} as const;
type Code = keyof typeof codes;

const say = (code: Code) => ({ stringCode: code, code: codes[code] });
const give = <T>(data: T) => ({ ...say('done'), data });

interface Key {
  readonly contractNumber: string | number;
  readonly pcid: string | number;
}

const find = (caller: Caller, { contractNumber, pcid }: Key) =>
  cardsOf(caller.world, findAccount(caller, 'creditCard', contractNumber)).find(
    (it) => it.pcid === String(pcid),
  );

/** Changes a card, unless a test wishes another answer. */
function change<T>(caller: Caller, key: Key, work: (card: Card) => T) {
  const code = caller.world.selfcare.cardCodes.shift();
  if (code !== undefined) return { stringCode: String(code), code };
  const card = find(caller, key);
  return card ? work(card) : say('noSuchCard');
}

const isProven: Proven = (caller, token, recipient) => {
  const { phoneNumber } = customer(caller);
  return recipient === phoneNumber && provesRecipient(caller.world, token ?? null, phoneNumber);
};

/** Cards change a moment after the answer. Whoever shows them is told then. */
function tell(caller: Caller, notificationType: string): void {
  const { cuid } = customer(caller);
  setTimeout(() => sendMessage(caller.world, { data: { notificationType } }, cuid), 1000).unref();
}

/** "08/29" as its last day: "2029-08-31". */
function lastDayOf(validTo: string): string {
  const [month, year] = validTo.split('/').map(Number);
  return new Date(Date.UTC(2000 + (year ?? 0), month ?? 0, 0)).toISOString().slice(0, 10);
}

function toInfo(caller: Caller, card: Card): CardInfoDto {
  const validTo = lastDayOf(card.validTo);
  const actions = {
    CardActivation: card.status === 'INACTIVE' || card.isRenewed,
    CardReplacement: !card.isReplaced && ['ACTIVE', 'BLOCKED'].includes(card.status),
    CardRenewSamePan: card.isRenewed,
    CardUnblockKYCLimitation: card.status === 'ACTIVE' && !card.isFullyKnown,
  };
  return {
    cardNumber: `${card.number.slice(0, 4)}********${card.number.slice(-4)}`,
    cardEmbossName: fullNameOf(customer(caller))
      .normalize('NFD')
      .replace(/\p{M}/gu, '')
      .replaceAll('đ', 'd')
      .replaceAll('Đ', 'D')
      .toUpperCase(),
    cardTypeId: card.typeId,
    cardTypeDescr: card.isVirtual ? 'Virtual card' : 'Credit card',
    cardStatus: card.status,
    cardChipStatus: card.status === 'RENEWED' ? 'EXPIRED' : card.status,
    pcid: card.pcid,
    ecommerceAllowed: card.ecommerce === 'ON',
    fullyKYC: card.isFullyKnown,
    validTo,
    blockTypes: card.blocks,
    maxAttempts: card.isLocked,
    onlinePurchaseAllowed: card.ecommerce === 'ON',
    isVirtualCard: card.isVirtual,
    ecommerceChip: card.ecommerce,
    plastics: card.isVirtual ? [] : [{ status: card.status, validTo }],
    allowedActions: Object.entries(actions).flatMap(([name, isAllowed]) => (isAllowed ? [name] : [])),
  };
}

const dayOf = (world: World) => toLocal(onDay(world, 0)).toPlainDate().toString();

/** What the customer has set for today. */
const limitOfToday = (world: World, card: Card, type: string) =>
  card.limits.findLast(
    (it) => it.type === type && it.validFrom <= dayOf(world) && dayOf(world) <= it.validTo,
  );

export const cardRoutes = serveApi(CardContractControllerApi, {
  getCardsV2: ({ contractNumber }, caller) =>
    give(
      cardsOf(caller.world, findAccount(caller, 'creditCard', contractNumber)).map((it) =>
        toInfo(caller, it),
      ),
    ),

  activateCard: ({ body, ...key }, caller) =>
    change(caller, key, (card) => {
      if (!isProven(caller, body.signedToken, body.recipient)) return say('wrongToken');
      if (card.isLocked || !(card.status === 'INACTIVE' || card.isRenewed)) return say('notToActivate');
      Object.assign(card, { status: 'ACTIVE', isRenewed: false, delivery: undefined });
      tell(caller, 'financial.CardStatusChanged');
      return say('done');
    }),
  validateCardData: ({ body: { lastFourDigitsOfCardNumber, validTo }, ...key }, caller) =>
    change(caller, key, (card) => {
      if (!card.number.endsWith(lastFourDigitsOfCardNumber ?? ' ')) return say('wrongDigits');
      return say(validTo === card.validTo ? 'done' : 'wrongExpiry');
    }),
  storeMaxAttempts(key, caller) {
    const card = find(caller, key);
    if (!card) return say('noSuchCard');
    card.isLocked = true;
    return say('done');
  },
  replaceCard: ({ body, ...key }, caller) =>
    change(caller, key, (card) => {
      if (!isProven(caller, body.signedToken, body.recipient)) return say('wrongToken');
      if (card.isReplaced || !['ACTIVE', 'BLOCKED'].includes(card.status)) return say('notToReplace');
      card.isReplaced = true;
      if (body.cancelOriginalCard) card.status = 'CANCELLED';
      const cards = cardsOf(caller.world, findAccount(caller, 'creditCard', key.contractNumber));
      const pcid = String(Math.max(...cards.map((it) => Number(it.pcid))) + 1);
      const successor = createCard(pcid, {
        lastDigits: String(1000 + (Number(pcid) % 9000)),
        status: 'INACTIVE',
        delivery: '70',
      });
      cards.push(successor);
      tell(caller, 'financial.CardStatusChanged');
      return give({ newPcid: pcid, truncatePan: `****${successor.number.slice(-4)}` });
    }),
  blockCard: (key, caller) =>
    change(caller, key, (card) => {
      if (card.status !== 'ACTIVE') return say('notToBlock');
      Object.assign(card, { status: 'BLOCKED', blocks: ['CUSTOMER'] });
      tell(caller, 'financial.CardBlockChanged');
      return say('done');
    }),
  unblockCard: ({ body, ...key }, caller) =>
    change(caller, key, (card) => {
      if (!isProven(caller, body.signedToken, body.recipient)) return say('wrongToken');
      if (card.status !== 'BLOCKED' || card.blocks.join() !== 'CUSTOMER') return say('notToUnblock');
      Object.assign(card, { status: 'ACTIVE', blocks: [] });
      tell(caller, 'financial.CardBlockChanged');
      return say('done');
    }),
  toggleCardEcommerce: ({ body: { action, signedToken, recipient }, ...key }, caller) =>
    change(caller, key, (card) => {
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
    const card = find(caller, key);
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
    findAccount(caller, 'creditCard', contractNumber);
    return say('done');
  },

  retrieveKYCWorkingHours(_, caller) {
    const { world } = caller;
    world.selfcare.cardsOnCall = allCards(caller);
    return give({
      readyToStartCall: !world.selfcare.isClosedForCalls,
      requestedTime: new Date(now(world)).toISOString(),
      businessWorkingHoursStart: '08:00',
      businessWorkingHoursEnd: '20:00',
    });
  },
  retrieveKycLimitations(key, caller) {
    const card = find(caller, key);
    if (!card) return say('noSuchCard');
    return give({
      fullyKYC: card.isFullyKnown,
      cardStatus: card.status,
      readyToUnblockKYC: !card.isFullyKnown,
    });
  },

  retrieveCardSpendingLimits({ cardId }, caller) {
    const card = findCard(caller, cardId);
    if (!card) return say('noSuchCard');
    return give(
      Object.entries(limitTypes).map(([limitTypeId, { usual, highest }], index) => {
        const active = limitOfToday(caller.world, card, limitTypeId);
        return {
          limitId: index + 1,
          limitTypeId,
          limitTypeSubject: 'CARD',
          direction: 'DEBIT',
          periodLimitType: 'DAY',
          cardPcid: card.pcid,
          defaultValue: usual,
          activeValue: active?.value ?? usual,
          maximumValue: highest,
          currency,
          isSettingLimit: !!active,
          ...(active && { activeLimit: { id: index + 1, currentValue: active.value, ...active } }),
        };
      }),
    );
  },
  addCardSpendingLimit({ cardId, body }, caller) {
    const card = findCard(caller, cardId);
    if (!card) return say('noSuchCard');
    const { limitTypeId = '', value = -1, validFrom = '', validTo = '', validationToken, recipient } = body;
    const type = Object.entries(limitTypes).find(([name]) => name === limitTypeId)?.[1];
    const active = limitOfToday(caller.world, card, limitTypeId);
    const today = dayOf(caller.world);
    // What holds today is changed from tomorrow on.
    const canStart = active ? validFrom > today : validFrom >= today;
    if (!type || value < 0 || value > type.highest || validTo < validFrom || !canStart) {
      return { stringCode: 'badRequest', code: 400 };
    }
    const isRaised = value > (active?.value ?? type.usual);
    if (isRaised && !isProven(caller, validationToken, recipient)) {
      return { stringCode: 'unauthorized', code: 401 };
    }
    card.limits.push({ type: limitTypeId, value, validFrom, validTo });
    return give({
      limitTypeId,
      value,
      activeValue: value,
      maximumValue: type.highest,
      validFrom,
      validTo,
    });
  },

  ...points(isProven),
});
