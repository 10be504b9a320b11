/*
 * Has the customer type the last digits and the expiry date of a renewed card, and lets the lender
 * compare them. The button starts judge, which refuses data that isn't whole, then hands the
 * request to guess, and reads from the result whether to show a notice or to activate the card.
 * Both controllers live here and are emptied once an answer is clear, but kept when the check
 * itself failed.
 */
import { err, ok } from 'neverthrow';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, showNotice, useController } from 'sarvo_ui';
import { DateTextInputFormatter } from 'sarvo_ui_components';
import { type CardArguments, CardsScreens } from '../../domain/screens.ts';
import { cardRepository } from '../../infrastructure/cardRepository.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { callCustomerService } from '../actions/callCustomerService.ts';
import { showCardNotice } from '../actions/showCardFailure.ts';
import { CardDataField } from './CardDataField.tsx';
import { CardDataView } from './CardDataView.tsx';
import { lastDigits } from './lastDigits.ts';
import { useActivation } from './useActivation.ts';
import { useCardGuess } from './useCardGuess.ts';

/**
 * Made once for the module, as it depends on nothing in the screen.
 */
const expiryFormatter = new DateTextInputFormatter('MM/yy');

/** What is printed on a new card with the old number: the back-end knows when it expires. */
export function CardsActivationRenewScreen(screenArguments: CardArguments) {
  const { contractNumber, card } = screenArguments;
  const core = useSarvoCore();
  const { di, navigator } = core;
  const l10n = useL10n(L10nTiroCards);
  const { activate, isLoading } = useActivation(screenArguments);
  // Names the screen for a customer who has no guesses left. isJudging turns the button into a
  // loading one, while isLoading from the activation covers the content.
  const { guess, isLoading: isJudging } = useCardGuess(
    screenArguments,
    CardsScreens.CardsActivationMaxAttemptRenewScreen,
  );
  const digits = useController(undefined);
  const expiry = useController(undefined);

  // Reads both texts once, at the press, so that what is checked for length is also what is sent.
  const judge = async () => {
    const typed = { lastFourDigitsOfCardNumber: digits.text, validTo: expiry.text };
    // Returns before guess is called, so data that isn't whole is neither sent nor taken for a
    // guess. 4059 with 12/27 passes, with 4 and 5 characters; 4059 with 12/ doesn't.
    if (typed.lastFourDigitsOfCardNumber.length < 4 || typed.validTo.length < 5) {
      return showCardNotice(navigator, l10n.tiroCardsCardRenewActivationPleaseEnterLast4);
    }
    // Tells three outcomes apart: ok(true) for a match, ok(false) for data the lender turned down,
    // and an error when nothing could be found out. Only the case 'unexpected' is such an error;
    // other failures count as a wrong guess.
    const result = await guess(async () => {
      const answer = await cardRepository(di).validateCardData({ contractNumber, pcid: card.pcid }, typed);
      if (answer.isOk()) return ok(true);
      return answer.error.case === 'unexpected' ? err(answer.error) : ok(false);
    });
    // Without a result there is nothing to tell the customer here, and the fields stay as they
    // are.
    if (!result) return;
    const clear = () => {
      digits.text = '';
      expiry.text = '';
    };
    if (result.isErr()) {
      // The fields aren't cleared here, since nobody said the data was wrong: the customer can
      // press the button again without typing.
      await showNotice(navigator, {
        text: l10n.tiroCardsCardRenewActivationWeCannotVerify,
        button: l10n.tiroCardsCardRenewActivationTryAgain,
        testID: '__cardValidationPopup__',
        buttonTestID: '__cardValidationConfirmButton__',
      });
    } else if (result.value === 'wrong') {
      // Cleared only after the notice is closed, so the customer can still see behind it what was
      // typed.
      await showCardNotice(navigator, l10n.tiroCardsCardRenewActivationLast4DigitsIncorrect);
      clear();
    } else if (result.value === 'right') {
      // Emptied before the activation starts, so the fields are empty however it ends.
      clear();
      await activate();
    }
  };
  return (
    <CardDataView
      appBarTitle={l10n.tiroCardsCardRenewActivationScreenTitle}
      title={l10n.tiroCardsCardRenewActivationEnterTheLast4}
      card={card}
      digitsField={
        <CardDataField
          controller={digits}
          label={l10n.tiroCardsCardActivationIntroRenewEnterYourCard}
          maxLength={4}
          formatter={lastDigits}
          autoFocus
          testID="__lastDigitsField__"
        />
      }
      expiry={{
        label: l10n.tiroCardsCardRenewActivationExpirationDate,
        field: (
          <CardDataField
            controller={expiry}
            label={l10n.tiroCardsCardRenewActivationExpirationDate}
            hintText={l10n.tiroCardsCardRenewActivationMmYy}
            maxLength={5}
            formatter={expiryFormatter}
            testID="__expiryField__"
          />
        ),
      }}
      service={{
        question: l10n.tiroCardsCardRenewActivationHaventGottenCard,
        button: l10n.tiroCardsCallCustomerService,
        onCall: () => callCustomerService(core),
      }}
      footer={
        <FooterButton
          text={l10n.tiroCardsCardActivationIntroButtonContinue}
          onPressed={judge}
          isLoading={isJudging}
          testID="__continueButton__"
        />
      }
      isLoading={isLoading}
    />
  );
}
