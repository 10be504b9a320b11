/*
 * Carries out a change of a card, from the proof it needs to the message about its end. run
 * submits the wish as an order; the order gets its proof from prove, then sends through
 * changeCard, which receives the repository call as a callback. The end comes back to run, which
 * tracks it and shows a failure, a toast or the result screen. The tables at the top are keyed by
 * the kind of change, so a new kind needs an entry in events and in the confirmations as well as a
 * branch in send.
 */
import { err } from 'neverthrow';
import { useSarvoCore } from 'sarvo_core';
import { askForCode, type CodeProof, type OtpRequestType } from 'sarvo_otp';
import { useOrder } from 'sarvo_shared/once';
import { Failure, ICurrentUserRepository } from 'sarvo_shared_core';
import { showToast } from 'sarvo_ui';
import { MarketSettings } from 'tiro_config';
import { useTracking } from 'tiro_tracking';
import { type CardChange, changeCard } from '../../application/changeCard.ts';
import type { CardInfo } from '../../domain/CardInfo.ts';
import { CardsScreens } from '../../domain/screens.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { type CardKey, cardRepository } from '../../infrastructure/cardRepository.ts';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';
import { changesOf } from '../actions/changesOf.ts';
import { showCardFailure, showCardNotice } from '../actions/showCardFailure.ts';
import { inGroups } from '../cards/shownNumber.ts';
import { confirmations } from './confirmChange.ts';

/**
 * Success comes first and error second; run takes them apart by position.
 */
const events = {
  block: ['creditCardManageCardViewBlockCardSuccess', 'creditCardManageCardViewBlockCardError'],
  unblock: ['creditCardManageCardViewUnblockCardSuccess', 'creditCardManageCardViewUnblockCardError'],
  turnOnEcommerce: ['creditCardManageCardViewEnableEcomSuccess', 'creditCardManageCardViewEnableEcomError'],
  turnOffEcommerce: [
    'creditCardManageCardViewDisableEcomSuccess',
    'creditCardManageCardViewDisableEcomError',
  ],
} as const satisfies Record<CardChange, unknown>;

/** What makes a card usable wants a one-time code. */
const purposes: Partial<Record<CardChange, OtpRequestType>> = {
  unblock: 'cardUnblock',
  turnOnEcommerce: 'cardOnEcommerce',
};

interface WishedChange {
  readonly card: CardInfo;
  readonly change: CardChange;
}

/** Changes a card as its holder wishes, and tells what came of it. */
export function useCardChange(contractNumber: string) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const { track } = useTracking(cardEvents, { cd_contract_number: contractNumber });

  // Blocking needs no proof, unblocking and turning on pass the whole proof along, and turning off
  // uses only its recipient.
  const send = async (key: CardKey, change: CardChange, proof: CodeProof) => {
    const repository = cardRepository(di);
    if (change === 'block') return repository.blockCard(key);
    if (change === 'unblock') return repository.unblockCard(key, proof);
    if (change === 'turnOnEcommerce') return repository.turnOnEcommerce(key, proof);
    // Without a recipient no request goes out, and the order gets an 'unexpected' failure instead.
    return proof.recipient ? repository.turnOffEcommerce(key, proof.recipient) : err(Failure('unexpected'));
  };
  const { submit, isSending } = useOrder({
    kind: 'card change',
    subject: contractNumber,
    mayRepeat: true,
    // Index 1 is the title of the confirmation, so the order goes by the same words the customer
    // agreed to, followed by the card's number as inGroups shows it.
    name: ({ card, change }: WishedChange) =>
      `${texts[confirmations[change][1]]}: ${inGroups(card.cardNumber)}`,
    // One card's end is not told by another's.
    parts: ({ card }) => [card.pcid],
    details: ({ card, change }) => ({ contractNumber, pcid: card.pcid, change }),
    async prove({ change }): Promise<CodeProof | undefined> {
      // unblock and turnOnEcommerce have a purpose and ask for a code. block and turnOffEcommerce
      // have none and take the customer's phone number as recipient, with no signed token.
      const purpose = purposes[change];
      if (purpose) return askForCode(core, purpose);
      const customer = await di.get(ICurrentUserRepository).getCurrentUser();
      return { signedToken: '', recipient: customer?.phoneNumber ?? '' };
    },
    send: ({ card, change }, proof) =>
      changeCard(changesOf(di, contractNumber), card, change, () =>
        send({ contractNumber, pcid: card.pcid }, change, proof),
      ),
  });

  const run = async (card: CardInfo, change: CardChange): Promise<void> => {
    const end = await submit({ card, change });
    const [success, error] = events[change];
    if (end.is === 'refused') {
      track(error);
      // This failure has its own text, which names the first hotline of the market; the others
      // share the general failure message.
      if (end.failure.case === 'notSupportEcommerceTransaction') {
        const [hotline] = di.get(MarketSettings).contact.hotlines;
        await showCardNotice(navigator, texts.tiroCardsECommerceNotSupported(hotline));
      } else await showCardFailure(navigator, end.failure, change);
    }
    // An end that is neither refused nor done passes without a message or an event.
    if (end.is !== 'done') return;
    track(success);
    // Blocking and unblocking stay on this screen with a toast, while both ecommerce changes open
    // a result screen.
    if (change === 'block' || change === 'unblock') {
      showToast(change === 'block' ? texts.tiroCardsTempLock : texts.tiroCardsUnlocked);
    } else {
      void navigator.pushTyped(CardsScreens.ECommerceSuccessfullyResultScreen, {
        arguments: { isTurnedOff: change === 'turnOffEcommerce' },
      });
    }
  };
  return { run, isLoading: isSending };
}
