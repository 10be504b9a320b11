/*
 * Plays the hand-over from one camera object, which took selfies, to a second one that photographs
 * a card.
 */
import { settled } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { VendorCamera, type VendorPlugin } from './VendorCamera.ts';

test('after a selfie screen has released the SDK, a card can be photographed', async () => {
  let isReady = false;
  // The change comes late, so right after release the SDK still says that it is ready. A camera
  // that didn't wait for the release could start a capture that answers null.
  const later = async (change: boolean) => {
    await settled();
    isReady = change;
    return true;
  };
  const plugin: Partial<VendorPlugin> = {
    isInitialized: async () => isReady,
    initialize: () => later(true),
    deinitialize: () => later(false),
    startDocumentCapture: async () => (isReady ? { documentPhotoUri: 'blob:card' } : null),
  };
  const newCamera = () => new VendorCamera(plugin as VendorPlugin, { loadSelectedLocale: async () => null });
  const selfies = newCamera();
  expect(await selfies.prepare()).toBe(true);
  selfies.release();
  expect(await newCamera().takeDocument('Mặt trước', false)).toBe('blob:card');
});
