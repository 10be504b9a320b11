/*
 * Drives the screen through a refused permission, the way to the settings, two returns to the app
 * and a picture that fails, and watches whether the camera is on the page. The camera, the failure
 * dialog, the app's state and the permission service are faked, while the cubit and the view are
 * the real ones.
 */
import { act, screen } from '@testing-library/react';
import { IPermissionsService, type PermissionStatus } from 'kub_platform';
import { useEffect, useImperativeHandle } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { expect, test, vi } from 'vitest';
import { CameraPreviewScreen } from './CameraPreviewScreen.tsx';
import type { CameraProps } from './CameraProps.ts';

const takePicture = vi.hoisted(() => vi.fn(async () => 'blob:form'));
vi.mock('./Camera', () => ({
  Camera({ ref, onReady }: CameraProps) {
    useImperativeHandle(ref, () => ({ takePicture }));
    // Ready at once, or the capture button would have nothing to call.
    useEffect(onReady, []);
    return <div role="img" aria-label="What the camera sees" />;
  },
}));
/** The customer goes to the settings. */
vi.mock('./showCameraFailure.ts', () => ({ showCameraFailure: async () => true }));

const seen = () => screen.queryByLabelText('What the camera sees') !== null;

test('the camera opens again with each return to the app, also from the settings where it was allowed', async () => {
  const hearers = new Set<(state: AppStateStatus) => void>();
  vi.spyOn(AppState, 'addEventListener').mockImplementation((_, hear) => {
    hearers.add(hear as (state: AppStateStatus) => void);
    return { remove: () => hearers.delete(hear as (state: AppStateStatus) => void) };
  });
  const go = (state: AppStateStatus) => act(async () => hearers.forEach((hear) => void hear(state)));
  // The first answer is for the opening, the second for the return from the settings.
  const answers: PermissionStatus[] = ['denied', 'granted'];
  const permissions: Partial<IPermissionsService> = { request: async () => answers.shift() ?? 'denied' };
  const documentArgs = { title: 'Form', faceNames: ['Form'] };
  await openScreen(<CameraPreviewScreen cameraType="document" documentArgs={documentArgs} />, {
    register: (di) => di.registerSingleton(IPermissionsService, permissions as IPermissionsService),
  });
  // The refusal doesn't close the screen, since the faked dialog answers true.
  expect(seen()).toBe(false);
  for (const _ of ['from the settings', 'from another app']) {
    await go('background');
    expect(seen()).toBe(false);
    await go('active');
    expect(seen()).toBe(true);
  }
  // A picture that failed is taken by another press.
  takePicture.mockRejectedValueOnce(new Error('No memory'));
  await tap(screen.getByTestId('camera_capture_button'));
  // A failed take puts no picture into the cubit, so the camera stays.
  expect(seen()).toBe(true);
  await tap(screen.getByTestId('camera_capture_button'));
  // Now the picture has taken the camera's place and waits to be confirmed.
  expect(seen()).toBe(false);
  screen.getByTestId('camera_confirm_button');
});
