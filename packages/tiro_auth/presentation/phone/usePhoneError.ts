/*
 * Turns the failure in the phone bloc's state into one line of text for the customer, or into
 * undefined while nothing has failed.
 */
import { useL10n } from 'sarvo_l10n';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import type { PhoneWithVerificationState } from '../../application/phone/PhoneWithVerificationBloc.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';

/** What stands under the phone number after it could not be sent. */
export function usePhoneError({
  failure,
}: Pick<PhoneWithVerificationState<unknown>, 'failure'>): string | undefined {
  const { errorOnOurSide } = useL10n(L10nTiroAuth);
  const { errorCheckInternetConnection } = useL10n(L10nSarvoUiComponents);
  // Both hooks stand above this return, since React needs the same hooks in the same order on each
  // render.
  if (!failure) return undefined;
  return failure.case === 'requestTimedOut' ? errorCheckInternetConnection : errorOnOurSide;
}
