/*
 * Checks that the page for refused camera access looks at the permission again when the app
 * returns, and doesn't go on while a dialog covers it.
 */
import { act } from '@testing-library/react';
import { IPermissionsService, type PermissionStatus } from 'kub_platform';
import { openScreen } from 'sarvo_ui_components/testing';
import { expect, test, vi } from 'vitest';
import { CameraAccessDenied } from './CameraAccessDenied.tsx';

test('who has allowed the camera in the settings goes on, once they have read what came meanwhile', async () => {
  const getStatus = vi.fn(async (): Promise<PermissionStatus> => 'permanentlyDenied');
  const onAllowed = vi.fn();
  const navigator = await openScreen(<CameraAccessDenied onAllowed={onAllowed} />, {
    register: (di) => di.registerSingleton(IPermissionsService, { getStatus } as never),
  });
  // Plays the return from the settings. The async act lets the status promise settle before
  // anything is expected.
  const comeBack = () => act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  await comeBack();
  getStatus.mockResolvedValue('granted');
  act(() => void navigator.showDialog(() => null));
  await comeBack();
  expect(onAllowed).not.toHaveBeenCalled();
  // Closing the dialog is enough, without another return, and goes on exactly once.
  await act(async () => navigator.pop());
  expect(onAllowed).toHaveBeenCalledOnce();
});
