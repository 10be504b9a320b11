/*
 * Checks how CardCapture leads through the sides of a card, gives up, holds off the app lock and
 * chooses between the vendor's camera and the app's own. The helper open() installs a fake of the
 * vendor's native module, registers stubs and shows the component as a second screen, so that
 * there is one to go back to. Tests for the app's own camera hold back the permission, remove the
 * fake and only then give the answer, because the module has to be gone before capturing goes on.
 */
import { act, screen } from '@testing-library/react';
import { IImageProcessor, IPermissionsService, type PermissionStatus } from 'kub_platform';
import { NativeModules } from 'react-native';
import { ILocalizationRepository } from 'sarvo_localizations';
import { IAppLock } from 'sarvo_shared';
import { settled } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { afterEach, expect, test, vi } from 'vitest';
import { CardCapture } from './CardCapture.tsx';

/**
 * Only a cast: a member that a test leaves out is undefined when the component asks for it.
 */
const stub = <T,>(part: Partial<T>) => part as T;

// NativeModules is shared by the tests of this file, so the fake has to go even when a test fails.
afterEach(() => {
  delete NativeModules.flutter_innovatrics;
});

/**
 * Granted, unless a test queues another answer for the next call. Such an answer has to be queued
 * before open(), which starts the first capture.
 */
const getStatus = vi.fn(async (): Promise<PermissionStatus> => 'granted');

/** The vendor's camera gives these pictures in turn, and nothing to who leaves it without one. */
async function open(...pictures: (string | undefined)[]) {
  // Counts who keeps the app from locking: holdOpen adds one, and the function it returns takes it
  // off again.
  let holders = 0;
  const startDocumentCapture = vi.fn(async () => {
    // The hold has to be in place before the vendor's camera starts, and there may be only one.
    expect(holders).toBe(1);
    // Takes the pictures off the list, so a call after the last one gives null, as for a customer
    // who leaves.
    const documentPhotoUri = pictures.shift();
    return documentPhotoUri ? { documentPhotoUri } : null;
  });
  NativeModules.flutter_innovatrics = { startDocumentCapture, isInitialized: async () => true };
  const holdOpen = () => {
    holders++;
    return () => void holders--;
  };
  const onTaken = vi.fn();
  const onGivenUp = vi.fn();
  const capture = <CardCapture sides={['front', 'back']} onTaken={onTaken} onGivenUp={onGivenUp} />;
  const navigator = await openScreen(capture, {
    isSecond: true,
    register: (di) => {
      di.registerSingleton(IAppLock, stub<IAppLock>({ holdOpen }));
      // Whatever is resized comes out as blob:small, which tells it from a picture handed on as it
      // was.
      di.registerSingleton(IImageProcessor, stub<IImageProcessor>({ resizeImage: async () => 'blob:small' }));
      di.registerSingleton(IPermissionsService, stub<IPermissionsService>({ getStatus }));
      di.registerSingleton(
        ILocalizationRepository,
        stub<ILocalizationRepository>({ loadSelectedLocale: async () => null }),
      );
    },
  });
  return { navigator, onTaken, onGivenUp, startDocumentCapture, holders: () => holders };
}

const usePhoto = async () => tap(await screen.findByTestId('__idCardPreviewConfirmButton__'));

test('whoever leaves the camera without the back side sees the front again, and can go on from there', async () => {
  const { onTaken, startDocumentCapture } = await open('blob:front', undefined, 'blob:back');
  await usePhoto();
  await screen.findByLabelText('Mặt trước');
  // One call for the front and one for the back that gave nothing. The front is shown again from
  // the picture already kept, without a third call; that one follows the next confirmation and
  // brings blob:back.
  expect(startDocumentCapture).toHaveBeenCalledTimes(2);
  await usePhoto();
  await screen.findByLabelText('Mặt sau');
  await usePhoto();
  expect(onTaken).toHaveBeenCalledExactlyOnceWith(['blob:front', 'blob:back']);
});

test('whoever takes no picture at all is led back', async () => {
  const { onGivenUp } = await open(undefined);
  await vi.waitFor(() => expect(onGivenUp).toHaveBeenCalledOnce());
});

test('who is asked whether the card is complete sees the whole picture', async () => {
  await open('blob:front');
  // The label is on the frame, and the picture is its first child. With contain the whole card is
  // visible, where cover could cut off its edges.
  const [picture] = (await screen.findByLabelText('Mặt trước')).children;
  expect(picture && getComputedStyle(picture).backgroundSize).toBe('contain');
});

test('the app can lock again while the customer looks at a picture', async () => {
  const { holders } = await open('blob:front');
  await screen.findByLabelText('Mặt trước');
  // The hold ends with the camera, not with the whole capture.
  expect(holders()).toBe(0);
});

test('whoever leaves their phone with the app’s own camera open has it locked', async () => {
  const answer = Promise.withResolvers<PermissionStatus>();
  // Keeps the capture waiting for the permission until the test resolves it.
  getStatus.mockReturnValueOnce(answer.promise);
  const { navigator, holders } = await open();
  // Without the module, the capture turns to the app's own camera, which is a screen pushed on the
  // navigator.
  delete NativeModules.flutter_innovatrics;
  // A promise that never settles stands for a camera that stays open.
  const openCamera = vi.spyOn(navigator, 'pushTyped').mockReturnValue(new Promise(() => {}));
  answer.resolve('granted');
  await vi.waitFor(() => expect(openCamera).toHaveBeenCalledOnce());
  expect(holders()).toBe(0);
});

test('pictures of the app’s own camera are small enough for a poor network', async () => {
  const answer = Promise.withResolvers<PermissionStatus>();
  getStatus.mockReturnValueOnce(answer.promise);
  const { navigator, onTaken } = await open();
  delete NativeModules.flutter_innovatrics;
  // The large picture comes back for both sides, and onTaken has to get the small one twice.
  vi.spyOn(navigator, 'pushTyped').mockResolvedValue(['blob:large']);
  answer.resolve('granted');
  await usePhoto();
  await usePhoto();
  expect(onTaken).toHaveBeenCalledExactlyOnceWith(['blob:small', 'blob:small']);
});

test('no camera follows who has left before they allow it', async () => {
  const answer = Promise.withResolvers<PermissionStatus>();
  getStatus.mockReturnValueOnce(answer.promise);
  const { navigator, startDocumentCapture } = await open('blob:front');
  // The screen closes while the permission is still being asked for, so the answer finds nobody
  // there.
  act(() => navigator.pop());
  answer.resolve('granted');
  // Pending work gets its turn first; otherwise the check would pass before a late camera could
  // start.
  await settled();
  expect(startDocumentCapture).not.toHaveBeenCalled();
});
