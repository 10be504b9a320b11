import { useReducer } from 'react';
import { WebView } from 'react-native-webview';
import type { VideoFrameProps } from './VideoFrameProps.ts';

export function VideoFrame({ address, allowsFullScreen, onTouched }: VideoFrameProps) {
  // Phones end a page's process while the app is away, and Android's view can load nothing after that.
  const [turn, startAnew] = useReducer((count: number) => count + 1, 0);
  return (
    <WebView<object>
      key={turn}
      // The player refuses pages that don't say who they are.
      source={{ uri: address, headers: { Referer: new URL(address).origin } }}
      allowsFullscreenVideo={allowsFullScreen}
      allowsInlineMediaPlayback
      mediaCapturePermissionGrantType="deny"
      mediaPlaybackRequiresUserAction={false}
      onContentProcessDidTerminate={startAnew}
      onRenderProcessGone={startAnew}
      onTouchStart={onTouched}
      style={{ flex: 1 }}
    />
  );
}
