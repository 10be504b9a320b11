/*
 * Holds the screens on which the way to a video call ends, all drawn by one shared component. Each
 * screen only picks its texts, and where it needs them a picture and notes. The shared component
 * sets the buttons: home alone, or the chat first and home second. Two screens follow from what
 * the card's limitation says, one from a failed request for it, and two from calls that were not
 * held.
 */
import type { ComponentProps, ReactNode } from 'react';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { Mascot } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { useChat } from '../actions/useChat.ts';
import { CardNotes, type CardText } from '../introduction/CardNotes.tsx';
import { CardResultScreen } from '../results/CardResultScreen.tsx';

interface ResultProps {
  readonly appBarTitle: CardText;
  readonly title: CardText;
  readonly subtitle: CardText;
  /**
   * Without one, the mascot with one star stands here.
   */
  readonly picture?: ReactNode;
  readonly notes?: ComponentProps<typeof CardNotes>;
  /** Offers the chat, and hears that the customer goes there. */
  readonly onChat?: () => void;
}

/** What the way to a video call has led to. Only its buttons lead on. */
function Result({ appBarTitle, title, subtitle, picture, notes, onChat }: ResultProps) {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroCards);
  const chat = useChat();
  const home = l10n.tiroCardsKycSuccessBackToHomepage;
  const goHome = () => void navigator.toMainScreen();
  // The listener hears of it first, so the press is tracked before the chat takes over.
  const goToChat = () => {
    onChat?.();
    chat.open();
  };
  // `onChat` decides the buttons. Without it, the main button goes home and the second has no
  // text. With it, the main button opens the chat and home moves to the second. Going back does
  // nothing, which keeps the customer from returning to a call that is over.
  return (
    <CardResultScreen
      appBarTitle={l10n[appBarTitle]}
      customImage={picture ?? <Mascot pose="1star" size={136} />}
      title={l10n[title]}
      subtitle={l10n[subtitle]}
      primaryButtonText={onChat ? chat.text : home}
      onPrimaryButtonPressed={onChat ? goToChat : goHome}
      secondaryButtonText={onChat && home}
      onSecondaryButtonPressed={goHome}
      onBack={() => {}}
    >
      {notes && <CardNotes {...notes} />}
    </CardResultScreen>
  );
}

/**
 * Follows the waiting screen when the limitation reads `fullyKYC`. It is the one screen with a
 * picture of its own.
 */
export const KycSuccessResultScreen = () => (
  <Result
    appBarTitle="tiroCardsKycSuccessScreenTitle"
    picture={<Mascot pose="4star_card" size={136} />}
    title="tiroCardsKycSuccessCongratulations"
    subtitle="tiroCardsKycSuccessYouCanNow"
    notes={{
      title: 'tiroCardsKycSuccessImportantInformation',
      notes: [
        ['online', 'tiroCardsKycSuccessInternationalTransactions', 'tiroCardsKycSuccessYouCanNowUse'],
        ['spending', 'tiroCardsKycSuccessNoMonthly', 'tiroCardsKycSuccessYouCanNowTransactMore'],
      ],
    }}
  />
);

/**
 * Follows the waiting screen when the request worked but `fullyKYC` is not set. Its notes prepare
 * the customer for another call.
 */
export const KycUndecidedResultScreen = () => (
  <Result
    appBarTitle="tiroCardsKycUndecidedScreenTitle"
    title="tiroCardsKycUndecidedOops"
    subtitle="tiroCardsKycUndecidedRequestForAnotherVideoCalls"
    notes={{
      title: 'tiroCardsKycUndecidedImportantThingsToPrepare',
      notes: [
        ['idCard', 'tiroCardsKycUndecidedPrepareYourNationalId', 'tiroCardsKycUndecidedPleaseEnsure'],
        ['connection', 'tiroCardsKycUndecidedHaveAGoodInternetConnection', 'tiroCardsKycUndecidedMakeSure'],
      ],
    }}
  />
);

/**
 * Follows the guideline screen when the call ended as 'nobodyThere'.
 */
export const KycAgentBusyScreen = () => (
  <Result
    appBarTitle="tiroCardsKycAgentBusyScreenTitle"
    title="tiroCardsKycAgentBusyTitle"
    subtitle="tiroCardsKycAgentBusySubtitle"
  />
);

/**
 * Follows the guideline screen for any end that is neither 'held' nor 'nobodyThere', such as a tab
 * the browser didn't open.
 */
export const KycErrorScreen = () => (
  <Result
    appBarTitle="tiroCardsKycErrorScreenTitle"
    title="tiroCardsKycErrorTitle"
    subtitle="tiroCardsKycErrorSubtitle"
  />
);

/** The call was held, but nobody knows yet what it has led to. */
export function KycCommonErrorScreen({ contractNumber }: { readonly contractNumber: string }) {
  // The contract number is here for tracking alone; nothing on the page shows it.
  const { track } = useTracking(cardEvents, { cd_contract_number: contractNumber });
  return (
    <Result
      appBarTitle="tiroCardsKycCommonErrorScreenTitle"
      title="tiroCardsKycCommonErrorTitle"
      subtitle="tiroCardsKycCommonErrorSubtitle"
      onChat={() => track('creditCardCir17ErrorEncounteredChatWithUs')}
    />
  );
}
