/*
 * Checks the way from a failed token refresh to a successful one: nothing is dispatched after the
 * failure, and the retry button brings the value change followed by the continue event.
 */
import { screen } from '@testing-library/react';
import { err, ok } from 'neverthrow';
import { AuthFailure, IIdentityRepository } from 'sarvo_auth';
import { Messages } from 'sarvo_l10n';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { expect, test, vi } from 'vitest';
import { RefreshUserAccessToken } from '../../domain/elements/RefreshUserAccessToken.ts';
import { RefreshUserAccessTokenView } from './RefreshUserAccessTokenView.tsx';

test('the application goes on once there is a new token, and not before', async () => {
  // The button is looked up by its English text, so the locale is set before anything is drawn.
  await Messages.setLocale('en_VN');
  const refreshToken = vi.fn<IIdentityRepository['refreshToken']>(async () => ok(undefined));
  // Used up by the first call; the retry then gets the successful default.
  refreshToken.mockResolvedValueOnce(err(AuthFailure.unexpected()));
  const dispatch = vi.fn();
  const view = <RefreshUserAccessTokenView element={new RefreshUserAccessToken()} dispatch={dispatch} />;
  await openScreen(view, {
    register: (locator) =>
      locator.registerSingleton(IIdentityRepository, {
        refreshToken,
      } as Partial<IIdentityRepository> as IIdentityRepository),
  });
  expect(dispatch).not.toHaveBeenCalled();
  await tap(screen.getByRole('button', { name: 'Try Again' }));
  // Extra properties of the events are ignored, but the number and order of the calls must match.
  expect(dispatch.mock.calls).toMatchObject([
    [{ case: 'changeValue', propertyName: 'tokenRefreshed', value: true }],
    [{ case: 'continue', onlyChangedValues: false, stayLoaded: true }],
  ]);
});
