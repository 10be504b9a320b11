/*
 * Connects a SelfieCubit to the services it needs and shows the page for its current step. The
 * cubit decides which step comes next; the buttons here track the press and then call begin, take
 * or confirm. The screen also reports when the preview was seen and when the customer turned back
 * from it, and the entry closes through the cubit's finish.
 */
import { IPermissionsService } from 'kub_platform';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useBloc } from 'sarvo_bloc';
import { deletePicture, keepPicture } from 'sarvo_camera/parts';
import { useEntry, useOnTurnedBack, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IAppLock } from 'sarvo_shared';
import { IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import type { InnovatricsSelfieArguments } from 'tiro_domain';
import { SelfieCubit } from '../../application/selfie/SelfieCubit.ts';
import { selfieAttempts } from '../../infrastructure/CaptureAttempts.ts';
import { livenessCamera } from '../../infrastructure/cameras/livenessCamera.ts';
import { VendorCamera } from '../../infrastructure/cameras/VendorCamera.ts';
import { selfieRepository } from '../../infrastructure/selfie/selfieRepository.ts';
import { trackSelfie } from '../../infrastructure/trackCapture.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';
import { allowCamera } from '../shared/allowCamera.ts';
import { CameraAccessDenied } from '../shared/CameraAccessDenied.tsx';
import { OpeningCamera } from '../shared/OpeningCamera.tsx';
import { SelfieInstruction } from './SelfieInstruction.tsx';
import { SelfiePreview } from './SelfiePreview.tsx';
import { tellSelfieProblem } from './tellSelfieProblem.ts';

/** Takes a selfie of the living customer and brings it to the back-end. */
export function InnovatricsSelfieScreen(journey: InnovatricsSelfieArguments) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const { close, lease } = useEntry();
  const l10n = useL10n(L10nTiroInnovatrics);
  const selfie = useOwnBloc(() => {
    const flags = di.get(IFeatureFlagRepository);
    // Chosen before the cubit is built, because holdLockOpen below asks for its class: only a
    // VendorCamera holds the app lock open, and for another camera an empty function is given
    // back.
    const camera = livenessCamera(core, journey);
    return new SelfieCubit(journey, {
      camera,
      repository: selfieRepository(di),
      attempts: selfieAttempts(di),
      flags,
      logger: di.get(Logger),
      allowCamera: () => allowCamera(di.get(IPermissionsService), flags),
      // The app's own cameras lock like its other screens.
      holdLockOpen: () => (camera instanceof VendorCamera ? lease(di.get(IAppLock).holdOpen()) : () => {}),
      keepPicture,
      deletePicture,
      // Resolves to whether the customer wants to try again.
      tell: (problem) => tellSelfieProblem(navigator, problem),
      finish: close,
    });
  });
  const state = useBloc(selfie);
  const { step } = state;
  // Lets the preview count as seen once for this screen. A retake can take isSeen from true to
  // false and back to true, which runs the effect again, and the ref stops the second report. It
  // is a ref because a change needs no new render.
  const isTracked = useRef(false);
  const trackPreview = useEffectEvent(() => {
    if (!isTracked.current) trackSelfie(di, 'previewView');
    isTracked.current = true;
  });
  const isPreview = step === 'preview';
  // The older ways have a page of their own behind the camera, which counts as seen from the start.
  const isSeen = isPreview || (journey.way !== undefined && step !== 'instruction');
  // Runs when isSeen changes, not at each step: with a way set it is already true from the first
  // step after the instruction, so moving on to the preview doesn't run it again.
  useEffect(() => {
    if (isSeen) trackPreview();
  }, [isSeen]);
  // Reports only an exit from the preview. The instruction page reports its own, so doing it here
  // for that step too would count it twice.
  useOnTurnedBack(() => {
    if (isPreview) trackSelfie(di, 'previewExit');
  });

  // Each step returns its page, so a new step in SelfieState needs a case here, or the screen
  // would show nothing for it.
  switch (step) {
    case 'instruction':
      return (
        <SelfieInstruction
          countryCode={journey.countryCode}
          onContinue={() => {
            trackSelfie(di, 'instructionClick');
            void selfie.begin();
          }}
        />
      );
    case 'capture':
      return <OpeningCamera title={l10n.selfieInstruction} />;
    // Allowing the camera leads straight to take, as a retake does, and not back through begin.
    case 'cameraAccessDenied':
      return <CameraAccessDenied onAllowed={() => void selfie.take()} />;
    case 'preview':
      return (
        <SelfiePreview
          state={state}
          countryCode={journey.countryCode}
          onConfirm={() => {
            trackSelfie(di, 'previewConfirm');
            void selfie.confirm();
          }}
          onRetake={() => {
            trackSelfie(di, 'previewRetake');
            void selfie.take();
          }}
        />
      );
  }
}
