import { WebView } from 'react-native-webview';
import { isOnHost } from 'sarvo_shared_core';
import { guardDevices } from 'sarvo_ui_components';
import type { ChatPageProps } from './ChatPageProps.ts';

/** Before the page's own scripts, once for each web view: that is as long as `sessionStorage` lives. */
const forget = `if (!sessionStorage.getItem('isAnew')) {
  localStorage.clear();
  sessionStorage.setItem('isAnew', 'true');
}`;

/** Only the chat's own page may use camera and microphone. */
export function ChatPage({ url, isAnew, onLoaded, onLink }: ChatPageProps) {
  const { hostname } = new URL(url);
  return (
    <WebView<object>
      ref={(view) => {
        if (isAnew) view?.clearCache(true);
      }}
      source={{ uri: url }}
      onLoad={onLoaded}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => {
        const stays = /^(about|data|blob):/i.test(request.url) || isOnHost(new URL(request.url), [hostname]);
        if (!stays && request.isTopFrame) onLink(request.url);
        return stays || !request.isTopFrame;
      }}
      injectedJavaScriptBeforeContentLoaded={`${isAnew ? forget : ''}${guardDevices([hostname])}`}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly={false}
      mediaCapturePermissionGrantType="grantIfSameHostElseDeny"
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      setSupportMultipleWindows={false}
      nestedScrollEnabled
      style={{ flex: 1 }}
      testID="__chatPage__"
    />
  );
}
