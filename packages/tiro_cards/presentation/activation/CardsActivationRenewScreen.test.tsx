import { act, fireEvent, screen, within } from '@testing-library/react';
import { TabStorage, TestDisk } from 'kub_storage/testing';
import { err, ok } from 'neverthrow';
import { Messages } from 'sarvo_l10n';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { Failure } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { ProductChanges } from 'tiro_domain';
import { beforeAll, expect, test, vi } from 'vitest';
import { CardGuesses, CardGuessesToken } from '../../application/CardGuesses.ts';
import type { CardFailure } from '../../domain/CardFailure.ts';
import { type CardRepository, CardRepositoryToken } from '../../infrastructure/CardRepository.ts';
import { toCard } from '../../infrastructure/toCard.ts';
import { CardsActivationRenewScreen } from './CardsActivationRenewScreen.tsx';

beforeAll(() => Messages.setLocale('en_VN'));

const type = (testID: string, text: string) =>
  act(async () => void fireEvent.change(screen.getByTestId(testID), { target: { value: text } }));

const validate = vi.fn<CardRepository['validateCardData']>();

/** Gives what the customer reads when the lender answers so. */
async function send(answer: CardFailure['case']): Promise<string | null> {
  validate.mockResolvedValue(err(Failure(answer)));
  await tap(screen.getByTestId('__continueButton__'));
  const popup = screen.getByTestId('__cardValidationPopup__');
  const { textContent } = popup;
  await tap(within(popup).getByRole('button'));
  return textContent;
}

test('what the lender finds wrong is told apart from what he could not check, and only sent when it is whole', async () => {
  const repository = {
    validateCardData: validate,
    storeMaxAttempts: async () => ok(undefined),
  } as unknown as CardRepository;
  const logger = recordingLogger();
  await openScreen(<CardsActivationRenewScreen contractNumber="9" card={toCard({ pcid: '12' })} />, {
    register(locator) {
      locator.registerSingleton(CardRepositoryToken, repository);
      locator.registerSingleton(BegunStoreToken, testBegunStore());
      locator.registerSingleton(
        CardGuessesToken,
        new CardGuesses({
          storage: new TabStorage(new TestDisk(), logger),
          repository,
          changes: new ProductChanges(),
          logger,
        }),
      );
    },
  });
  await type('__lastDigitsField__', '5412 7500 0000 4059');
  await type('__expiryField__', '12/');
  expect(await send('unexpected')).toMatch(/^Please enter the last 4 digits/);
  expect(validate).not.toHaveBeenCalled();

  await type('__expiryField__', '1227');
  expect(await send('unexpected')).toMatch(/^We cannot verify/);
  expect(await send('invalidValidToToActivateCard')).toMatch(/^Oops/);
  expect(validate).toHaveBeenLastCalledWith(
    { contractNumber: '9', pcid: '12' },
    { lastFourDigitsOfCardNumber: '4059', validTo: '12/27' },
  );
  // What was wrong is typed anew.
  expect(await send('invalidValidToToActivateCard')).toMatch(/^Please enter the last 4 digits/);
});
