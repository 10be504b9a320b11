/*
 * Checks that the device is looked at once for an opened screen, even when the view is mounted
 * twice in it.
 */
import { openScreen } from 'sarvo_ui_components/testing';
import { IDeviceScoring } from 'tiro_domain';
import { JourneyFrame } from 'tiro_loan_shared/forms';
import { testJourney } from 'tiro_loan_shared/testing';
import { expect, test, vi } from 'vitest';
import { CredolabComponent } from '../../domain/elements/CredolabComponent.ts';
import { CredolabComponentView } from './CredolabComponentView.tsx';

test('the device is looked at once, however often the application is drawn anew', async () => {
  const scoring = { look: vi.fn() };
  // Different keys make React mount separate instances, so state kept inside the component could
  // not prevent a second look. Both share one screen entry.
  const view = (key: string) => (
    <CredolabComponentView key={key} element={new CredolabComponent()} dispatch={() => {}} />
  );
  const register = {
    register: (locator) => locator.registerSingleton(IDeviceScoring, scoring),
  } as Parameters<typeof openScreen>[1];
  await openScreen(
    <JourneyFrame journey={testJourney()}>
      {view('one')}
      {view('next')}
    </JourneyFrame>,
    register,
  );
  expect(scoring.look.mock.calls).toEqual([['', undefined]]);
});
