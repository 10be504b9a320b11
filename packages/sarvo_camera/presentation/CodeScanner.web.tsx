import { QRCamera, QRCanvas } from 'qr/dom.js';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { CodeScannerProps } from './CodeScannerProps.ts';

/** As sharp as a code with small squares needs. Asking for a width too would cut off its sides. */
const rearCamera: MediaStreamConstraints = { video: { facingMode: 'environment', height: { ideal: 1080 } } };

/** Reading a picture costs more than a cheap phone can do all the time. */
const pauseBetweenPictures = 1000;

export function CodeScanner({ onCode, onFailed }: CodeScannerProps) {
  const player = useRef<HTMLVideoElement>(null);
  const take = useEffectEvent(onCode);
  const fail = useEffectEvent(onFailed);
  useEffect(() => {
    const video = player.current;
    if (!video) return;
    return scan(
      video,
      (code) => take(code),
      () => fail(),
    );
  }, []);
  return (
    <video ref={player} muted aria-hidden style={{ width: '100%', height: '100%', objectFit: 'cover' }} />
  );
}

/** Returns a way to end it, also while the camera is still opening. */
function scan(video: HTMLVideoElement, onCode: (code: string) => void, onFailed: () => void): () => void {
  let isOver = false;
  let release = () => {};
  const begin = async () => {
    const camera = new QRCamera(video, await navigator.mediaDevices.getUserMedia(rearCamera));
    const reader = new QRCanvas();
    const timer = setInterval(async () => {
      const found = await camera.readFrame(reader, true);
      if (typeof found === 'string' && !isOver) onCode(found);
    }, pauseBetweenPictures);
    release = () => {
      clearInterval(timer);
      camera.stop();
    };
    if (isOver) release();
  };
  begin().catch(() => {
    if (!isOver) onFailed();
  });
  return () => {
    isOver = true;
    release();
  };
}
