import { LocalAuthentication } from 'kub_platform';
import { useCallback, useEffect, useState } from 'react';
import { IUserBiometricRepository } from 'sarvo_auth';
import { useDependency, useSarvoCore } from 'sarvo_core';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { offerBiometricUnlock } from 'tiro_auth/parts';

/** Whether the customer unlocks the app by fingerprint or face. Turning it on takes one of them. */
export function useBiometricUnlock() {
  const core = useSarvoCore();
  const repository = useDependency(IUserBiometricRepository);
  const currentUser = useDependency(ICurrentUserRepository);
  const [isOn, setIsOn] = useState(false);
  const read = useCallback(async () => {
    const isWanted = (await repository.getCurrentUserBiometricEnabled()).unwrapOr(false);
    // Who wants it may have turned it on elsewhere.
    const enrolled = await LocalAuthentication.getEnrolledBiometrics((await currentUser.userId()) ?? '');
    setIsOn(isWanted === true && enrolled.length > 0);
  }, [repository, currentUser]);
  useEffect(() => void read(), [read]);

  const turn = async (wanted: boolean) => {
    setIsOn(wanted);
    if (wanted) await offerBiometricUnlock(core);
    else await repository.setCurrentUserBiometricEnabled(false);
    await read();
  };
  return { isOn, change: (wanted: boolean) => void turn(wanted) };
}
