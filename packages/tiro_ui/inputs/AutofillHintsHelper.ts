import { KubPlatform } from 'kub_platform';
import { get } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import type { AutofillHint } from 'sarvo_ui';

function ifEnabled(hint: AutofillHint): readonly AutofillHint[] | undefined {
  const isEnabled =
    KubPlatform.isMobileOS && get(IFeatureFlagRepository).isEnabledCached('us_61320_fields_autofill_hints');
  return isEnabled ? [hint] : undefined;
}

/** What the inputs for personal details offer the phone to fill in, if the market lets it. */
export const AutofillHintsHelper = {
  getEmailHints: () => ifEnabled('email'),
  getFirstNameHints: () => ifEnabled('givenName'),
  getMiddleNameHints: () => ifEnabled('middleName'),
  getLastNameHints: () => ifEnabled('familyName'),
};
