import { WebView } from 'react-native-webview';
import type { VideoFrameProps } from './VideoFrameProps.ts';

export function VideoFrame({ address, allowsFullScreen }: VideoFrameProps) {
  return (
    <WebView<object>
      // The player refuses pages that don't say who they are.
      source={{ uri: address, headers: { Referer: new URL(address).origin } }}
      allowsFullscreenVideo={allowsFullScreen}
      allowsInlineMediaPlayback
      mediaCapturePermissionGrantType="deny"
      mediaPlaybackRequiresUserAction={false}
      style={{ flex: 1 }}
    />
  );
}
