/*
 * Looks for a portrait while the selfie camera is ready, and closes the entry with the picture, or
 * with nothing after a failure. A picture comes either from the search or from the shutter, which
 * aborts the search first; both hand it to the cubit, whose finish closes the entry. Leaving the
 * front removes the camera and ends the search, and the next ready camera starts another.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { inTurn } from 'sarvo_bloc';
import {
  Camera,
  type CameraHandle,
  deletePicture,
  FaceDetector,
  faceFinder,
  PicturesCubit,
  showCameraFailure,
  useIsInFront,
} from 'sarvo_camera/parts';
import { useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { FaceCaptureView } from './FaceCaptureView.tsx';
import { type FaceSeen, waitForPortrait } from './waitForPortrait.ts';

/** In milliseconds. Then the customer reads what is wrong, and can press the shutter. */
const patience = 6000;

/** Takes the picture by itself, once it shows one whole face. */
export function FaceCaptureScreen() {
  const { di, navigator } = useSarvoCore();
  const { close } = useEntry();
  const isInFront = useIsInFront();
  const camera = useRef<CameraHandle>(null);
  const search = useRef<AbortController>(undefined);
  const [isReady, setIsReady] = useState(false);
  const [seen, setSeen] = useState<FaceSeen>();
  const [isLate, setIsLate] = useState(false);
  const selfie = useOwnBloc(
    () => new PicturesCubit(1, { deletePicture, finish: ([picture]) => close(picture) }),
  );

  // A camera takes one picture at a time.
  const [oneByOne] = useState(inTurn);
  // The search and the shutter share this queue. The camera is looked up only inside the queued
  // step, since it may have closed by the time its turn comes.
  const takePicture = () =>
    oneByOne(async () => {
      if (!camera.current) throw new Error('The camera is closed');
      return camera.current.takePicture();
    });
  const finish = async (take: () => Promise<string>) => {
    await selfie.take(take);
    selfie.confirm();
  };
  const tell = async (failure: Parameters<typeof showCameraFailure>[1]) => {
    await showCameraFailure(navigator, failure, 'selfie');
    close();
  };
  const fail = (error: unknown) => {
    di.get(Logger).e('unexpected camera error when taking picture', error);
    return tell('unexpected');
  };

  // An effect event, so that the effect below depends on isReady alone. No portrait is not an
  // error: the search was aborted or can't tell faces, and the screen stays open for the shutter.
  const watch = useEffectEvent(async (signal: AbortSignal) => {
    const faces = new FaceDetector(faceFinder, di.get(Logger));
    const look = async (picture: string) => (await faces.problemIn(picture)) ?? 'portrait';
    try {
      const portrait = await waitForPortrait({ takePicture, look, deletePicture, onSeen: setSeen, signal });
      if (portrait !== undefined) await finish(async () => portrait);
    } catch (error) {
      // After an abort, a failing picture is only the end of a search nobody waits for, so it is
      // not shown.
      if (!signal.aborted) await fail(error);
    }
  });
  // Without this reset the next onReady would set true over true, and no new search would start.
  useEffect(() => {
    if (!isInFront) setIsReady(false);
  }, [isInFront]);
  useEffect(() => {
    if (!isReady) return;
    const begun = new AbortController();
    search.current = begun;
    void watch(begun.signal);
    // Nothing sets isLate back, so help that was once offered stays, also after a new search
    // begins.
    const timer = setTimeout(() => setIsLate(true), patience);
    return () => {
      begun.abort();
      clearTimeout(timer);
    };
  }, [isReady]);

  return (
    <FaceCaptureView
      camera={
        isInFront && (
          <Camera
            ref={camera}
            type="selfie"
            onReady={() => setIsReady(true)}
            onFailed={(failure) => void tell(failure)}
          />
        )
      }
      seen={seen}
      isLate={isLate}
      onCapture={() => {
        // Aborted before the new picture is asked for: waitForPortrait then deletes the one it is
        // still checking and doesn't hand it over.
        search.current?.abort();
        void finish(takePicture).catch(fail);
      }}
    />
  );
}
