/*
 * Types into each of the three wrapped inputs and checks the order in which activity and text are
 * heard, then asks for the e-mail hint with its flag on and off. The fields get their container
 * through CoreProvider, the hint helper through SarvoCore.newInstance, since it is no component.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { CoreProvider, SarvoCore, ServiceLocator } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { expect, test } from 'vitest';
import { AutofillHintsHelper } from './AutofillHintsHelper.ts';
import { IActivityReport } from './IActivityReport.ts';
import { TiroInputText } from './TiroInputText.tsx';
import { TiroInputTextCurrency } from './TiroInputTextCurrency.tsx';
import { TiroSecureInputText } from './TiroSecureInputText.tsx';

test.each<[string, (onChanged: (text: string) => void) => ReactNode, string]>([
  ['a text', (onChanged) => <TiroInputText label="x" onChanged={onChanged} />, '1234'],
  ['a password', (onChanged) => <TiroSecureInputText label="x" onChanged={onChanged} />, '1234'],
  [
    'an amount',
    (onChanged) => <TiroInputTextCurrency label="x" currency="vnd" onChanged={onChanged} />,
    '1234',
  ],
  ['a text that nobody waits for', () => <TiroInputText label="x" />, ''],
])('typing %s is reported before it is told', (_, draw, told) => {
  // Both callbacks write into one list, so it holds their order as well as their number.
  const heard: string[] = [];
  const di = new ServiceLocator();
  di.registerSingleton(IActivityReport, { activityOccured: () => heard.push('activity') });
  const core = new SarvoCore(di, { packages: [], routes: [] });
  render(<CoreProvider value={core}>{draw((text) => heard.push(text))}</CoreProvider>);
  fireEvent.change(screen.getByLabelText('x'), { target: { value: '1234' } });
  // Without an onChanged, told is '' and filter(Boolean) drops it: ['activity', ''] becomes
  // ['activity'].
  expect(heard).toEqual(['activity', told].filter(Boolean));
});

test.each([
  [true, ['email']],
  [false, undefined],
])('with the flag %s, an e-mail field offers %j', (isEnabled, hints) => {
  const di = new ServiceLocator();
  // Only this one key can be on, so a helper that asked for another would offer nothing.
  const flags = { isEnabledCached: (key: string) => isEnabled && key === 'us_61320_fields_autofill_hints' };
  di.registerSingleton(IFeatureFlagRepository, flags as IFeatureFlagRepository);
  SarvoCore.newInstance(di, { packages: [], routes: [] });
  expect(AutofillHintsHelper.getEmailHints()).toEqual(hints);
});
