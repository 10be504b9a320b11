/*
 * Checks the last four digits of a card while they are typed, without a button. Each change runs
 * judge, which waits for four digits, compares them with the number the card came with, and passes
 * the outcome through guess. Right digits lead on to the activation, wrong ones to a notice and an
 * empty field. The controller holds the text and the ref judged holds what was last looked at;
 * clear resets both together.
 */
import { err, ok } from 'neverthrow';
import { useRef } from 'react';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { Failure } from 'sarvo_shared_core';
import { showNotice, useController } from 'sarvo_ui';
import { useTracking } from 'tiro_tracking';
import { type CardArguments, CardsScreens } from '../../domain/screens.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { callCustomerService } from '../actions/callCustomerService.ts';
import { showCardFailure } from '../actions/showCardFailure.ts';
import { CardDataField } from './CardDataField.tsx';
import { CardDataView } from './CardDataView.tsx';
import { lastDigits } from './lastDigits.ts';
import { useActivation } from './useActivation.ts';
import { useCardGuess } from './useCardGuess.ts';

/** The last digit that is typed activates the card, if they are all right. */
export function CardsActivationScreen(screenArguments: CardArguments) {
  const { contractNumber, card } = screenArguments;
  const core = useSarvoCore();
  const { navigator } = core;
  const { close } = useEntry();
  const l10n = useL10n(L10nTiroCards);
  const { track } = useTracking(cardEvents, { cd_contract_number: contractNumber });
  const { trackScreen } = useTracking(cardEvents);
  // Used for digits that aren't right, and handed to useActivation as well.
  const trackError = () => track('creditCardActivationEnterLastDigitsViewEnterLastDigitsError');
  const { activate, isLoading } = useActivation(screenArguments, trackError);
  const { guess } = useCardGuess(screenArguments, CardsScreens.CardsActivationMaxAttemptScreen);
  const digits = useController(undefined);
  // A ref, because judge has to see the newest value at once and a change of it needs no new
  // render.
  const judged = useRef('');

  const judge = async (typed: string) => {
    // An edit that leaves the text as it was is no further guess.
    if (typed === judged.current) return;
    // Shorter texts are remembered too. So 4059, then 405, then 4059 again is judged twice, while
    // 4059 followed by 4059 is judged once.
    judged.current = typed;
    if (typed.length < 4) return;
    // Compared here, with no request. With a number that ends in 4059, typing 4059 gives ok(true)
    // and 4058 gives ok(false). A number that doesn't end in four digits can't be compared, which
    // is an error and not a wrong guess.
    const result = await guess(async () =>
      /\d{4}$/.test(card.cardNumber) ? ok(card.cardNumber.endsWith(typed)) : err(Failure('unexpected')),
    );
    // Without a result nothing is shown, tracked or cleared.
    if (!result) return;
    // The digits stay, and judged with them: the text has to change before it is judged again.
    if (result.isErr()) return showCardFailure(navigator, result.error, 'activate');
    // If judged kept the old digits, typing the same four again would be passed over as no change.
    const clear = () => {
      digits.text = '';
      judged.current = '';
    };
    if (result.value === 'right') {
      clear();
      trackScreen('credit_card_activation_enter_otp');
      return activate();
    }
    // Counts each result that isn't 'right', though only 'wrong' gets the notice below.
    trackError();
    if (result.value === 'wrong') {
      // Waits until the notice is closed, then empties the field for the next guess.
      await showNotice(navigator, {
        title: l10n.tiroCards4DigitsIncorrectTitle,
        button: l10n.tiroCardsGotIt,
        testID: '__wrongDigits__',
      });
      clear();
    }
  };
  return (
    <CardDataView
      appBarTitle={l10n.tiroCardsActivationTitle}
      title={l10n.tiroCardsActivation4DigitsHint}
      card={card}
      digitsField={
        <CardDataField
          controller={digits}
          label={l10n.tiroCardsActivation4DigitsHint}
          maxLength={4}
          formatter={lastDigits}
          autoFocus
          onChanged={judge}
          testID="__lastDigitsField__"
        />
      }
      service={{
        question: l10n.tiroCardsActivation4DigitsNotGetCard,
        button: l10n.tiroCardsCallCustomerService,
        onCall: () => {
          track('creditCardActivationEnterLast4DigitsCallCustomerServiceClick');
          callCustomerService(core);
        },
      }}
      isLoading={isLoading}
      onGoBack={() => {
        // Tracked before the entry is closed.
        track('creditCardActivationEnterLast4DigitsGoBackClick');
        close();
      }}
    />
  );
}
