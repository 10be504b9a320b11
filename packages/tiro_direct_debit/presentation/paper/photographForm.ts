import { IFileRepository, IImageProcessor } from 'kub_platform';
import { CameraScreens } from 'sarvo_camera';
import { deletePicture, readPicture, shrink } from 'sarvo_camera/parts';
import type { SarvoCore } from 'sarvo_core';
import { IAppLock } from 'sarvo_shared';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';

export type UploadType = 'camera' | 'gallery';

/** Gives the picture as it is sent, in Base64, or nothing where the customer left without one. */
export async function photographForm(core: SarvoCore, from: UploadType): Promise<string | undefined> {
  const large = await (from === 'camera' ? takePicture(core) : pickPicture(core));
  if (!large) return undefined;
  const picture = await shrink(large, (it) => core.di.get(IImageProcessor).resizeImage(it));
  const content = await readPicture(picture).finally(() => deletePicture(picture));
  if (!isPicture(content)) throw new Error('Neither JPEG nor PNG, whatever its name says');
  return content;
}

/** By how such files begin, in Base64. */
const isPicture = (content: string) => /^(\/9j\/|iVBORw0KGgo)/.test(content);

async function takePicture({ navigator }: SarvoCore): Promise<string | undefined> {
  const [picture] =
    (await navigator.pushTyped(CameraScreens.CameraPreviewScreen, {
      arguments: {
        cameraType: 'document',
        documentArgs: {
          title: L10nTiroDirectDebit.scanMandate,
          faceNames: [L10nTiroDirectDebit.directDebitMandateForm],
          confirmLabels: ['_confirm_scan_mandate'],
        },
      },
    })) ?? [];
  return picture;
}

/** A copy: the customer's own stays as it is. */
async function pickPicture({ di }: SarvoCore): Promise<string | undefined> {
  // The system's dialog stands before the app, which would lock.
  const lockAgain = di.get(IAppLock).holdOpen();
  try {
    const picked = await di.get(IFileRepository).getLocalFile({
      allowedFileExtensions: ['png', 'jpeg', 'jpg'],
      allowedMimeTypes: ['image/png', 'image/jpeg'],
      invalidFileNameSymbols: ['/'],
    });
    if (picked.isErr()) throw new Error('No picture could be chosen');
    return picked.value?.path;
  } finally {
    lockAgain();
  }
}
