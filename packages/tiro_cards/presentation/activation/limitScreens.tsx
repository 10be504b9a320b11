/*
 * Makes the screens on which an activation ends for good. They share one layout and differ only in
 * their texts, so limitScreen takes the keys and gives back a component that looks them up in the
 * current language.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { callCustomerService } from '../actions/callCustomerService.ts';
import type { CardText } from '../introduction/CardNotes.tsx';
import { CardResultScreen } from '../results/CardResultScreen.tsx';

/**
 * Keys of texts, all four required, so a new screen can't leave one out.
 */
type Texts = Readonly<Record<'appBarTitle' | 'title' | 'subtitle' | 'callButton', CardText>>;

/** Nobody can activate the card in the app any more: only customer service helps. */
const limitScreen = ({ appBarTitle, title, subtitle, callButton }: Texts) =>
  function ActivationLimitScreen() {
    // Hooks may be used here, as the inner function is the component and limitScreen itself isn't.
    const core = useSarvoCore();
    const l10n = useL10n(L10nTiroCards);
    return (
      <CardResultScreen
        appBarTitle={l10n[appBarTitle]}
        image="star1"
        title={l10n[title]}
        subtitle={l10n[subtitle]}
        primaryButtonText={l10n.tiroCardsGotIt}
        secondaryButtonText={l10n[callButton]}
        onSecondaryButtonPressed={() => callCustomerService(core)}
      />
    );
  };

/**
 * Made once, when the module loads. Made during a render, it would be a new component each time
 * and lose its state.
 */
export const CardsActivationMaxAttemptScreen = limitScreen({
  appBarTitle: 'tiroCardsMaxAttemptTitle',
  title: 'tiroCardsMaxAttemptHintTitle',
  subtitle: 'tiroCardsMaxAttemptHintContent',
  callButton: 'tiroCardsContactCustomerService',
});

export const CardsActivationNotAllowedScreen = limitScreen({
  appBarTitle: 'tiroCardsActivationNotAllowedTitle',
  title: 'tiroCardsActivationNotAllowedMessage',
  subtitle: 'tiroCardsActivationNotAllowedDescription',
  callButton: 'tiroCardsContactCustomerService',
});

/**
 * For a renewed card: its activation screen names this one for useCardGuess.
 */
export const CardsActivationMaxAttemptRenewScreen = limitScreen({
  appBarTitle: 'tiroCardsCardRenewActivationReachedMaxAttemptScreenTitle',
  title: 'tiroCardsCardRenewActivationReachedMaxAttemptTitle',
  subtitle: 'tiroCardsCardRenewActivationReachedMaxAttemptContent',
  callButton: 'tiroCardsCallCustomerService',
});

/**
 * Shares its subtitle and button with the one above; the headings differ.
 */
export const CardsActivationMaxAttemptCallServiceScreen = limitScreen({
  appBarTitle: 'tiroCardsCallCustomerService',
  title: 'tiroCardsCardRenewCallCustomerServiceToActivate',
  subtitle: 'tiroCardsCardRenewActivationReachedMaxAttemptContent',
  callButton: 'tiroCardsCallCustomerService',
});
