import { act, fireEvent, screen, within } from '@testing-library/react';
import { TabStorage, TestDisk } from 'kub_storage/testing';
import { Messages } from 'sarvo_l10n';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { CardContractControllerApi } from 'selfcareapi/cardContracts';
import { ProductChanges } from 'tiro_domain';
import { beforeAll, expect, test, vi } from 'vitest';
import { CardGuesses, CardGuessesToken } from '../../application/CardGuesses.ts';
import { cardRepository } from '../../infrastructure/cardRepository.ts';
import { toCard } from '../../infrastructure/toCard.ts';
import { CardsActivationRenewScreen } from './CardsActivationRenewScreen.tsx';

beforeAll(() => Messages.setLocale('en_VN'));

/**
 * Replaces the whole text of a field at once, as pasting into an empty one does. Async act lets
 * the updates that follow settle.
 */
const type = (testID: string, text: string) =>
  act(async () => void fireEvent.change(screen.getByTestId(testID), { target: { value: text } }));

const validateCardData = vi.fn<CardContractControllerApi['validateCardData']>();

/** The lender's codes. */
const unclear = 5000;
/**
 * Has to leave the repository as a case other than 'unexpected' to count as a wrong guess, while
 * 5000 has to arrive as 'unexpected'.
 */
const wrongExpiry = 110;

/** Gives what the customer reads when the lender answers so. */
async function send(code: number): Promise<string | null> {
  // Set before the tap, because the tap sends the request.
  validateCardData.mockResolvedValue({ code });
  await tap(screen.getByTestId('__continueButton__'));
  const popup = screen.getByTestId('__cardValidationPopup__');
  // Read while the popup still stands. The tap on its button lets the screen go on, which may
  // empty the fields.
  const { textContent } = popup;
  await tap(within(popup).getByRole('button'));
  return textContent;
}

test('what the lender finds wrong is told apart from what he could not check, and only sent when it is whole', async () => {
  const logger = recordingLogger();
  await openScreen(<CardsActivationRenewScreen contractNumber="9" card={toCard({ pcid: '12' })} />, {
    register(locator) {
      locator.registerSingleton(CardContractControllerApi, {
        validateCardData,
        storeMaxAttempts: async () => ({ code: 0 }),
      } as never);
      locator.registerSingleton(BegunStoreToken, testBegunStore());
      locator.registerSingleton(
        CardGuessesToken,
        new CardGuesses({
          storage: new TabStorage(new TestDisk(), logger),
          repository: cardRepository(locator),
          changes: new ProductChanges(),
          logger,
        }),
      );
    },
  });
  // The formatter keeps the last four of the sixteen digits, 4059, which the request below shows.
  await type('__lastDigitsField__', '5412 7500 0000 4059');
  // Three characters, where the screen asks for five.
  await type('__expiryField__', '12/');
  expect(await send(unclear)).toMatch(/^Please enter the last 4 digits/);
  // The answer was ready, yet nobody asked for it.
  expect(validateCardData).not.toHaveBeenCalled();

  // The formatter adds the slash: 1227 becomes 12/27, which is long enough.
  await type('__expiryField__', '1227');
  expect(await send(unclear)).toMatch(/^We cannot verify/);
  // Nothing is typed in between: a check that failed leaves both fields as they were.
  expect(await send(wrongExpiry)).toMatch(/^Oops/);
  expect(validateCardData).toHaveBeenLastCalledWith({
    contractNumber: '9',
    pcid: '12',
    body: { lastFourDigitsOfCardNumber: '4059', validTo: '12/27' },
  });
  // What was wrong is typed anew.
  expect(await send(wrongExpiry)).toMatch(/^Please enter the last 4 digits/);
});
