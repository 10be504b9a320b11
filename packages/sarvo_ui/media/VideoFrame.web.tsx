import type { VideoFrameProps } from './VideoFrameProps.ts';

export function VideoFrame({ address, allowsFullScreen }: VideoFrameProps) {
  return (
    <iframe
      title="Video"
      src={address}
      allow={`autoplay; encrypted-media; picture-in-picture${allowsFullScreen ? '; fullscreen' : ''}`}
      // The player refuses pages that don't say who they are.
      referrerPolicy="strict-origin-when-cross-origin"
      style={{ flex: 1, border: 0 }}
    />
  );
}
