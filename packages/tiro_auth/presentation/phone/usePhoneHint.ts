import { ISimService } from 'kub_platform';
import { useBlocListener } from 'sarvo_bloc';
import { type SarvoCore, useSarvoCore } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import {
  type PhoneWithVerificationBloc,
  PhoneWithVerificationEvent,
} from '../../application/phone/PhoneWithVerificationBloc.ts';

/** Fills in the device's own number where the customer has none to begin with. */
export function usePhoneHint<R>(bloc: PhoneWithVerificationBloc<R>): void {
  const core = useSarvoCore();
  useBlocListener(bloc, (previous, next) => {
    if (!next.showPhoneHintDialog || previous.showPhoneHintDialog) return;
    void askDevice(core).then((hint) => {
      if (hint) bloc.add(PhoneWithVerificationEvent.setValue(hint));
    });
  });
}

/** Android offers the numbers of its SIM cards. */
async function askDevice({ di }: SarvoCore): Promise<string | undefined> {
  const isOffered = di.get(IFeatureFlagRepository).isEnabledCached('us_32148_phone_number_hint_dialog');
  return (isOffered && (await di.get(ISimService).getPhoneNumberFromGoogleApi())) || undefined;
}
