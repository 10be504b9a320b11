/*
 * Checks that the redirect home waits for a notice that is still open. The test component opens
 * the notice and only then renders the redirect, so the notice lies on top when the redirect
 * starts; tapping its button lets the navigation through.
 */
import { screen } from '@testing-library/react';
import { useState } from 'react';
import { SarvoNavigator, useNavigator, useOnOpened } from 'sarvo_core';
import { PendingActionsBlocToken } from 'sarvo_shared';
import { showNotice } from 'sarvo_ui';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { ProductChanges, ProductChangesToken } from 'tiro_domain';
import { expect, test, vi } from 'vitest';
import { CompletionRedirect } from './CompletionRedirect.tsx';

/** Completed in another tab, while this one sent something. */
function Application() {
  const navigator = useNavigator();
  const [isCompleted, setIsCompleted] = useState(false);
  useOnOpened(() => {
    // Not awaited, because the redirect has to mount while the notice is still open.
    void showNotice(navigator, { title: 'What you sent was not taken', button: 'Got it' });
    setIsCompleted(true);
  });
  return isCompleted && <CompletionRedirect />;
}

test('who is told that their application has moved on reads that before home opens', async () => {
  // The spy stands in for the real navigation, so the calls can be counted without opening a main
  // screen.
  const home = vi.spyOn(SarvoNavigator.prototype, 'toMainScreen').mockResolvedValue(undefined);
  await openScreen(<Application />, {
    register: (locator) => {
      locator.registerSingleton(PendingActionsBlocToken, { add: vi.fn() } as never);
      locator.registerSingleton(ProductChangesToken, new ProductChanges());
    },
  });
  expect(home).not.toHaveBeenCalled();
  await tap(screen.getByRole('button', { name: 'Got it' }));
  expect(home).toHaveBeenCalledOnce();
});
