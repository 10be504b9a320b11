import { useEffect, useState } from 'react';
import { useDependency } from 'sarvo_core';
import { ICurrentUserRepository } from 'sarvo_shared_core';

/** The number of the customer who applies. Others have to be different. */
export function useOwnPhone(): string | undefined {
  const users = useDependency(ICurrentUserRepository);
  const [phone, setPhone] = useState<string>();
  useEffect(() => void users.getCurrentUser().then((user) => setPhone(user?.phoneNumber)), [users]);
  return phone;
}
