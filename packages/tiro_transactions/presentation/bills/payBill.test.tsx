import { act, screen } from '@testing-library/react';
import { type SarvoCore, useSarvoCore } from 'sarvo_core';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { openScreen } from 'sarvo_ui_components/testing';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test } from 'vitest';
import { payBill } from './payBill.ts';

test('who taps twice on a bill is asked once whether to go to Payoo', async () => {
  let core: SarvoCore | undefined;
  function Bills() {
    core = useSarvoCore();
    return null;
  }
  await openScreen(<Bills />, {
    register(locator) {
      recordTracking(locator);
      locator.registerSingleton(BegunStoreToken, testBegunStore());
    },
  });
  for (let tap = 0; tap < 2; tap++) if (core) void payBill(core, 'DIEN');
  await screen.findByTestId('__PayooConsentScreen_AgreeButton__');
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(screen.getAllByTestId('__PayooConsentScreen_AgreeButton__')).toHaveLength(1);
});
