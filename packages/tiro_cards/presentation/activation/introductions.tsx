/*
 * Holds what the introduction before an activation says, one entry for each way to activate: a
 * first card, a renewed one and a virtual one. The entries carry keys of texts, not the texts, so
 * the language is chosen when they are shown. Each note is an icon name, a heading and a text, in
 * the order in which the customer does the steps. The notes have to match what the screens after
 * them ask for: a renewed card needs its expiry date too, and a virtual one only the code. The
 * check against Introduction catches a wrong shape while the literal types and the three names are
 * kept.
 */
import { Mascot } from 'sarvo_ui_components';
import type { Introduction } from '../introduction/CardIntroduction.tsx';

/**
 * One element for all three entries. That works because a React element is only a description and
 * can be shown in several places.
 */
const image = <Mascot pose="4star_card" size={104} />;

/** How each kind of card is activated. */
export const introductions = {
  first: {
    appBarTitle: 'tiroCardsCardActivationIntroTitle',
    image,
    title: 'tiroCardsCardActivationIntroActivateYourCcNow',
    text: 'tiroCardsCardActivationIntroHaveYourQz',
    steps: {
      title: 'tiroCardsCardActivationIntroHowDoI',
      notes: [
        [
          'card',
          'tiroCardsCardActivationIntroEnterYourCardLast4Digits',
          'tiroCardsCardActivationIntroYouCanLocate',
        ],
        ['code', 'tiroCardsCardActivationIntroVerifyYourOtp', 'tiroCardsCardActivationIntroYouWillBeSentSms'],
        [
          'pin',
          'tiroCardsCardActivationIntroSetYourCardPin',
          'tiroCardsCardActivationIntroYourSecurityIsOurPriority',
        ],
      ],
    },
    button: 'tiroCardsCardActivationIntroButtonContinue',
  },
  renewed: {
    appBarTitle: 'tiroCardsCardActivationIntroRenewScreenTitle',
    image,
    title: 'tiroCardsCardActivationIntroRenewTitle',
    text: 'tiroCardsCardActivationIntroRenewHaveYourQz',
    steps: {
      title: 'tiroCardsCardActivationIntroRenewMakeSure',
      subtitle: 'tiroCardsCardActivationIntroRenewYourCardCanBe',
      notes: [
        [
          'card',
          'tiroCardsCardActivationIntroRenewEnterYourCard',
          'tiroCardsCardActivationIntroRenewYouCanLocateYourCard',
        ],
        [
          'expiry',
          'tiroCardsCardActivationIntroRenewEnterYourCardExpiration',
          'tiroCardsCardActivationIntroRenewYouCanLocateExpiration',
        ],
        [
          'code',
          'tiroCardsCardActivationIntroRenewVerifyYourOtp',
          'tiroCardsCardActivationIntroRenewYouWillBeSentAnSms',
        ],
        [
          'pin',
          'tiroCardsCardActivationIntroRenewSetYourCardPin',
          'tiroCardsCardActivationIntroRenewYourSecurityIsOurPriority',
        ],
      ],
    },
    button: 'tiroCardsCardActivationIntroRenewButtonContinue',
  },
  virtual: {
    appBarTitle: 'tiroCardsCardActivateVccIntroScreenTitle',
    image,
    title: 'tiroCardsCardActivateVccIntroContentTitle',
    text: 'tiroCardsCardActivateVccIntroContent',
    steps: {
      title: 'tiroCardsCardActivateVccIntroHowToActivate',
      notes: [
        ['code', 'tiroCardsCardActivateVccIntroVerifyOtp', 'tiroCardsCardActivateVccIntroYouWillBeSentSms'],
      ],
    },
    button: 'tiroCardsCardActivationIntroButtonContinue',
  },
} as const satisfies Record<string, Introduction>;
