import type { SarvoCore } from 'sarvo_core';
import { OtpScreenArguments, OtpScreenType } from 'sarvo_otp';
import { ICurrentUserRepository } from 'sarvo_shared_core';

type Arguments = Parameters<typeof OtpScreenArguments>;

/** Has the customer type a one-time code. Gives the token that proves it, and nothing where they turn back. */
export async function askForCode(
  { di, navigator }: SarvoCore,
  purpose: Arguments[1],
  options?: Arguments[2],
): Promise<string | undefined> {
  const user = await di.get(ICurrentUserRepository).getCurrentUser();
  return navigator.pushTyped(OtpScreenType, {
    arguments: OtpScreenArguments(user?.phoneNumber ?? '', purpose, options),
  });
}
