import { useState } from 'react';
import { useSarvoCore } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';

/** What customers tell who they are by. */
export type IdentifierField = 'phoneNumber' | 'username';

/** Stays the same while the screen is open. */
export function useIdentifierField(): IdentifierField {
  const flags = useSarvoCore().di.get(IFeatureFlagRepository);
  const [field] = useState<IdentifierField>(() =>
    flags.isEnabledCached('f_81457_support_processes_without_username') ? 'phoneNumber' : 'username',
  );
  return field;
}
