/*
 * Asks the user repository when the component mounts or the repository instance changes, and keeps
 * the answer in state, so the first draw returns undefined and a later one the number.
 */
import { useEffect, useState } from 'react';
import { useDependency } from 'sarvo_core';
import { ICurrentUserRepository } from '../domain/user/ICurrentUserRepository.ts';

/** The customer's own. None until it is known. */
export function usePhoneNumber(): string | undefined {
  const users = useDependency(ICurrentUserRepository);
  const [phoneNumber, setPhoneNumber] = useState<string>();
  useEffect(() => void users.getCurrentUser().then((user) => setPhoneNumber(user?.phoneNumber)), [users]);
  return phoneNumber;
}
