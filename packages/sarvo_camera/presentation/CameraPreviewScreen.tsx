/*
 * Ties the permission, the camera and the cubit's pictures together. The camera is mounted only
 * while it is allowed, the app is in front and the current face has no picture. A capture goes
 * through the cubit, whose new state replaces the camera with the picture; confirming it leads to
 * the next missing face or, after the last, closes the screen with all pictures.
 */
import { IPermissionsService, OrientationService } from 'kub_platform';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useBloc } from 'sarvo_bloc';
import { useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { Logger, SarvoTrackingServiceToken } from 'sarvo_shared_core';
import { PicturesCubit } from '../application/PicturesCubit.ts';
import type { CameraFailure } from '../domain/CameraType.ts';
import type { CameraPreviewArguments } from '../domain/screens.ts';
import { deletePicture } from '../infrastructure/pictures';
import { Camera } from './Camera';
import { CameraPreviewView } from './CameraPreviewView.tsx';
import type { CameraHandle } from './CameraProps.ts';
import { showCameraFailure } from './showCameraFailure.ts';
import { useIsInFront } from './useIsInFront.ts';

/** The customer photographs a document, face by face, or themselves. */
export function CameraPreviewScreen(screen: CameraPreviewArguments) {
  const { di, navigator } = useSarvoCore();
  const { close, lease } = useEntry();
  const { cameraType } = screen;
  const document = screen.cameraType === 'document' ? screen.documentArgs : undefined;
  const camera = useRef<CameraHandle>(null);
  const isInFront = useIsInFront();
  const [isAllowed, setIsAllowed] = useState(false);
  const [isReady, setIsReady] = useState(false);
  // One place for each face of a document, and a single one for a selfie. With close as finish,
  // the last confirmation hands the pictures to the caller.
  const cubit = useOwnBloc(
    () => new PicturesCubit(document?.faceNames.length ?? 1, { deletePicture, finish: close }),
  );
  const { pictures, index } = useBloc(cubit);
  const picture = pictures[index];

  const isLive = isAllowed && isInFront && picture === undefined;
  // Each newly mounted camera has to report for itself. If isReady stayed true, the button would
  // work before the next camera is open.
  useEffect(() => {
    if (!isLive) setIsReady(false);
  }, [isLive]);

  // True from the dialog keeps the screen open, as for a customer who goes to the settings;
  // otherwise it closes.
  const tell = async (failure: CameraFailure) => {
    if (!(await showCameraFailure(navigator, failure, cameraType))) close();
  };
  // A ref, as it must hold at once, not only from the next render on.
  const isAsking = useRef(false);
  const open = useEffectEvent(async () => {
    // The system's question itself sends the app to the background and back.
    if (isAsking.current) return;
    isAsking.current = true;
    if ((await di.get(IPermissionsService).request('camera')) === 'granted') setIsAllowed(true);
    else await tell('permissionNotGranted');
    isAsking.current = false;
  });
  // Also after each return: it may have been allowed in the settings.
  useEffect(() => {
    if (isInFront && !isAllowed) void open();
  }, [isInFront, isAllowed]);
  useEffect(() => {
    void OrientationService.unlock();
    lease(() => void OrientationService.lockPortrait());
  }, [lease]);

  const capture = async () => {
    const { current } = camera;
    // There is no handle while the camera is off the page, so a late tap ends here.
    if (!current) return;
    try {
      await cubit.take(() => current.takePicture());
    } catch (error) {
      di.get(Logger).e('unexpected camera error when taking picture: ', error);
      // They can press again, unless they have left meanwhile.
      return void (cubit.isClosed || (await showCameraFailure(navigator, 'unexpected', cameraType)));
    }
    // The picture counts as confirmed without being looked at. If the take gave none, confirm does
    // nothing.
    if (screen.returnOnCapture) cubit.confirm();
  };
  const confirm = () => {
    // Labels go with the faces by position: index 1 takes the second. A face without a label is
    // confirmed untracked.
    const label = document?.confirmLabels?.[index];
    const category = 'loan_personal_info_document';
    if (label) di.get(SarvoTrackingServiceToken).trackClickEvent({ category, label });
    cubit.confirm();
  };
  return (
    <CameraPreviewView
      document={document && { title: document.title, face: document.faceNames[index] ?? '' }}
      picture={picture}
      camera={
        isLive && (
          <Camera
            ref={camera}
            type={cameraType}
            onReady={() => setIsReady(true)}
            onFailed={(failure) => void tell(failure)}
          />
        )
      }
      onCapture={isReady ? () => void capture() : undefined}
      onRetake={() => void cubit.retake()}
      onConfirm={confirm}
    />
  );
}
