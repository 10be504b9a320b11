/*
 * Shows the browser's camera in a video element and takes pictures from it. An effect asks for the
 * stream, plays it and stops its tracks when the component goes or the type changes. The handle
 * behind ref draws the current frame on a canvas and gives the address of a JPEG blob, which stays
 * in memory until whoever took the picture revokes it.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { CameraFailure, CameraType } from '../domain/CameraType.ts';
import type { CameraProps } from './CameraProps.ts';

/** Small print must be readable. Asking for a width too would cut off the picture's sides. */
const lenses: Readonly<Record<CameraType, MediaTrackConstraints>> = {
  document: { facingMode: 'environment', height: { ideal: 2160 } },
  selfie: { facingMode: 'user', height: { ideal: 720 } },
};

const failures: Readonly<Record<string, CameraFailure>> = {
  NotAllowedError: 'permissionNotGranted',
  NotFoundError: 'cameraNotFound',
};

/** What the camera sees. The browser asks for it by itself. */
export function Camera({ ref, type, onReady, onFailed }: CameraProps) {
  const player = useRef<HTMLVideoElement>(null);
  const isMirror = type === 'selfie';
  useImperativeHandle(
    ref,
    () => ({
      takePicture: () => {
        // The width is 0 until the video has loaded its size, and a canvas made from that would be
        // empty.
        if (!player.current?.videoWidth) throw new Error('The camera is closed');
        return pictureOf(player.current, isMirror);
      },
    }),
    [isMirror],
  );
  const tellReady = useEffectEvent(onReady);
  const tellFailure = useEffectEvent((error: unknown) =>
    onFailed((error instanceof Error && failures[error.name]) || 'unexpected'),
  );
  useEffect(() => {
    let isOver = false;
    let stream: MediaStream | undefined;
    const close = () => {
      for (const track of stream?.getTracks() ?? []) track.stop();
    };
    const open = async () => {
      stream = await navigator.mediaDevices.getUserMedia({ video: lenses[type] });
      // The cleanup may have run while the browser was still asking. It had no stream to stop
      // then, so that is done here.
      if (isOver || !player.current) return close();
      player.current.srcObject = stream;
      await player.current.play();
      if (!isOver) tellReady();
    };
    open().catch((error) => {
      if (!isOver) tellFailure(error);
    });
    return () => {
      isOver = true;
      close();
    };
  }, [type]);
  return (
    <video
      ref={player}
      muted
      playsInline
      aria-hidden
      style={{
        width: '100%',
        height: '100%',
        objectFit: 'cover',
        transform: isMirror ? 'scaleX(-1)' : undefined,
      }}
    />
  );
}

/** A selfie is as in a mirror, and the middle of an upright picture. */
async function pictureOf(video: HTMLVideoElement, isSelfie: boolean): Promise<string> {
  const { videoWidth: width, videoHeight: wholeHeight } = video;
  // A selfie of 720 by 1280 becomes 720 by 720, drawn at (720 - 1280) / 2 = -280, which keeps the
  // middle. A document keeps its whole height and is drawn at 0.
  const height = isSelfie ? Math.min(width, wholeHeight) : wholeHeight;
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const paper = canvas.getContext('2d');
  // Maps x to width - x, to match the mirrored preview. Without the shift by width, everything
  // would fall left of the canvas.
  if (isSelfie) paper?.setTransform(-1, 0, 0, 1, width, 0);
  paper?.drawImage(video, 0, (height - wholeHeight) / 2);
  const jpeg = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 1));
  if (jpeg === null) throw new Error('The picture is too large to encode');
  return URL.createObjectURL(jpeg);
}
