import { useEffect, useState } from 'react';
import { useDependency } from 'sarvo_core';
import { ICurrentUserRepository } from 'sarvo_shared_core';

/** The customer's own, by which they know that the payment is theirs. */
export function usePhoneNumber(): string {
  const users = useDependency(ICurrentUserRepository);
  const [phoneNumber, setPhoneNumber] = useState('');
  useEffect(() => {
    void users.getCurrentUser().then((user) => setPhoneNumber(user?.phoneNumber ?? ''));
  }, [users]);
  return phoneNumber;
}
