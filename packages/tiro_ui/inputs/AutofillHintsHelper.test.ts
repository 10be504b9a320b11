/*
 * Asks for the e-mail hint with the flag on and off, and expects one hint or undefined, not an
 * empty list.
 */
import { SarvoCore, ServiceLocator } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { expect, test } from 'vitest';
import { AutofillHintsHelper } from './AutofillHintsHelper.ts';

test.each([
  [true, ['email']],
  [false, undefined],
])('with the flag %s, an e-mail field offers %j', (isEnabled, hints) => {
  const di = new ServiceLocator();
  // Any other key reads as off, so the name of the flag is checked too.
  const flags = { isEnabledCached: (key: string) => isEnabled && key === 'us_61320_fields_autofill_hints' };
  di.registerSingleton(IFeatureFlagRepository, flags as IFeatureFlagRepository);
  SarvoCore.newInstance(di, []);
  expect(AutofillHintsHelper.getEmailHints()).toEqual(hints);
});
