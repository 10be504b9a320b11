/*
 * Sends an account to be validated and turns the reply into either a completed account or a
 * notice. The submission carries out the request, `useBloc` makes its progress visible as
 * `isLoading`, and `validate` waits for the outcome.
 */
import { Submission, useBloc } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { showNotice } from 'sarvo_ui';
import type { AccountCheck, CheckedAccount } from '../domain/AccountCheck.ts';
import { isNotKnown } from '../domain/accountValidation.ts';
import { bankValidationRepository } from '../infrastructure/bankValidationRepository.ts';
import { L10nTiroBankValidation } from '../l10n/L10nTiroBankValidation.ts';

/**
 * Asks the bank whose account it is. Gives it with the holder's name, or nothing once the customer has read why.
 * `onAsked` hears of each question once, however often the button is pressed.
 */
export function useAccountValidation(
  { contractCode }: AccountCheck,
  onAsked: (account: CheckedAccount) => void = () => {},
) {
  const { di, navigator } = useSarvoCore();
  const validation = useOwnBloc(
    () =>
      new Submission(async (account: CheckedAccount) => {
        // Called inside the submission, because `validate` itself runs at each press.
        onAsked(account);
        const { bank, accountNumber } = account;
        return bankValidationRepository(di).validateBankAccount({
          contractCode,
          bankCode: bank.bankCode,
          accountNumber,
        });
      }),
  );
  const { isLoading } = useBloc(validation);
  const validate = async (account: CheckedAccount): Promise<CheckedAccount | undefined> => {
    // There may be no reply at all. Then no notice appears and the caller gets undefined, just as
    // after a failure.
    const reply = await validation.submit(account);
    if (reply?.isErr()) {
      const { retryTxt, accountNotKnown, bankValidationCancel } = L10nTiroBankValidation;
      // Not awaited, so `validate` resolves without waiting for the notice to be closed.
      void showNotice(navigator, {
        title: isNotKnown(reply.error) ? accountNotKnown : retryTxt,
        button: bankValidationCancel,
        buttonTestID: '__VerifyBankPopupButton__',
      });
    }
    // `||` and not `??`: an empty name in the reply also leaves the name that the account came
    // with.
    return reply?.isOk()
      ? { ...account, holderName: reply.value.holderName || account.holderName }
      : undefined;
  };
  return { isLoading, validate };
}
