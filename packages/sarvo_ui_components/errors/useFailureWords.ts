import { useState } from 'react';
import { hasLostConnection } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';

interface FailureWords {
  readonly title: string;
  readonly subtitle: string;
}

/**
 * What a page says in place of what it could not get: `own` words, or those that suit any. Who has no network doesn't
 * read that it is the lender's fault.
 */
export function useFailureWords(own?: FailureWords): FailureWords {
  const { somethingWentWrong, itsUsTryAgain } = useL10n(L10nSarvoUiComponents);
  const { seemsOffline, checkYourInternet } = useL10n(L10nSarvoUi);
  const [isOffline] = useState(hasLostConnection);
  if (isOffline) return { title: seemsOffline, subtitle: checkYourInternet };
  return own ?? { title: somethingWentWrong, subtitle: itsUsTryAgain };
}
