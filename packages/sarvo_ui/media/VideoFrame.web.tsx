import { useEffect, useEffectEvent, useRef } from 'react';
import type { VideoFrameProps } from './VideoFrameProps.ts';

export function VideoFrame({ address, allowsFullScreen, onTouched }: VideoFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const onLeft = useEffectEvent(() => {
    if (document.activeElement === frame.current) onTouched?.();
  });
  useEffect(() => {
    // Some browsers name the frame as the one that has the focus only afterwards.
    const onBlur = () => void setTimeout(onLeft);
    window.addEventListener('blur', onBlur);
    return () => window.removeEventListener('blur', onBlur);
  }, []);
  return (
    <iframe
      ref={frame}
      title="Video"
      src={address}
      allow={`autoplay; encrypted-media; picture-in-picture${allowsFullScreen ? '; fullscreen' : ''}`}
      // The player refuses pages that don't say who they are.
      referrerPolicy="strict-origin-when-cross-origin"
      style={{ flex: 1, border: 0 }}
    />
  );
}
