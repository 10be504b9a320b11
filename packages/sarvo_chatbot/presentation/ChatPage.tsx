import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import { useOnOpened } from 'sarvo_core';
import { isOnHost } from 'sarvo_shared_core';
import { guardDevices, isForWholePage, PageError } from 'sarvo_ui_components';
import type { ChatPageProps } from './ChatPageProps.ts';

/** Before the page's own scripts, once for each web view: that is as long as `sessionStorage` lives. */
const forget = `if (!sessionStorage.getItem('isAnew')) {
  localStorage.clear();
  sessionStorage.setItem('isAnew', 'true');
}`;

/** Only the chat's own page may use camera and microphone. */
export function ChatPage({ url, isAnew, onLoaded, onLink }: ChatPageProps) {
  const { hostname } = new URL(url);
  const view = useRef<WebView<object>>(null);
  useOnOpened(() => {
    if (isAnew) view.current?.clearCache(true);
  });
  return (
    <WebView<object>
      ref={view}
      source={{ uri: url }}
      onLoad={onLoaded}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => {
        const stays = /^(about|data|blob):/i.test(request.url) || isOnHost(new URL(request.url), [hostname]);
        if (stays || !isForWholePage(request)) return true;
        onLink(request.url);
        return false;
      }}
      injectedJavaScriptBeforeContentLoaded={`${isAnew ? forget : ''}${guardDevices([hostname])}`}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly={false}
      mediaCapturePermissionGrantType="grantIfSameHostElseDeny"
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      setSupportMultipleWindows={false}
      nestedScrollEnabled
      renderError={() => <PageError view={view} screenName="chatbot_screen" />}
      style={{ flex: 1 }}
      testID="__chatPage__"
    />
  );
}
