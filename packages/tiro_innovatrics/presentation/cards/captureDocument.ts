import { IImageProcessor, IPermissionsService } from 'kub_platform';
import { err, ok, type Result } from 'neverthrow';
import { CameraScreens } from 'sarvo_camera';
import { shrink } from 'sarvo_camera/parts';
import type { SarvoCore } from 'sarvo_core';
import { IAppLock } from 'sarvo_shared';
import { IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { vendorCamera } from '../../infrastructure/cameras/livenessCamera.ts';
import type { VendorCamera } from '../../infrastructure/cameras/VendorCamera.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';
import { allowCamera } from '../shared/allowCamera.ts';

export type CardSide = 'front' | 'back';

/** `refusedForGood`: only the settings can change that, as `CameraAccessDenied` says. */
export type CaptureProblem = 'refused' | 'refusedForGood' | 'failed';

/**
 * The customer photographs one side of a document. Gives where the picture lies, which is the caller's to use
 * and to delete, or nothing when they left without one.
 */
export async function captureDocument(
  core: SarvoCore,
  side: CardSide,
  isWanted: () => boolean,
): Promise<Result<string | undefined, CaptureProblem>> {
  const { di } = core;
  const access = await allowCamera(di.get(IPermissionsService), di.get(IFeatureFlagRepository));
  // The browser's question stays when the customer goes elsewhere in the app.
  if (!isWanted()) return ok(undefined);
  if (access !== 'granted') return err(access);
  const vendor = vendorCamera(core);
  // For the vendor's camera, the customer leaves the app. The app's own is one of its screens, and locks like them.
  const lockAgain = vendor && di.get(IAppLock).holdOpen();
  try {
    return ok(await takePicture(core, side, vendor));
  } catch (error) {
    di.get(Logger).e('The document could not be photographed', error);
    return err('failed');
  } finally {
    lockAgain?.();
  }
}

async function takePicture(
  { di, navigator }: SarvoCore,
  side: CardSide,
  vendor: VendorCamera | undefined,
): Promise<string | undefined> {
  const { [side]: face, idCardVn: title } = L10nTiroInnovatrics;
  if (vendor) {
    const isCropped = di.get(IFeatureFlagRepository).isEnabledCached('us_77408_crop_green_frame_document');
    return vendor.takeDocument(face, isCropped);
  }
  const [picture] =
    (await navigator.pushTyped(CameraScreens.CameraPreviewScreen, {
      arguments: {
        cameraType: 'document',
        returnOnCapture: true,
        documentArgs: { title, faceNames: [face] },
      },
    })) ?? [];
  return picture && shrink(picture, (it) => di.get(IImageProcessor).resizeImage(it));
}
