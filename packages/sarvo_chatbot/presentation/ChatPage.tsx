import { useRef, useState } from 'react';
import { WebView } from 'react-native-webview';
import { useOnOpened } from 'sarvo_core';
import { isOnHost } from 'sarvo_shared_core';
import { guardDevices, isForWholePage, usePageFailures } from 'sarvo_ui_components';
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
  const [isKept, setIsKept] = useState(!isAnew);
  const { failure, onFailure } = usePageFailures(view, 'chatbot_screen');
  useOnOpened(() => {
    if (isAnew) view.current?.clearCache(true);
  });
  if (failure) return failure;
  return (
    <WebView<object>
      ref={view}
      source={{ uri: url }}
      onLoad={() => {
        // Another view may have to go on with the conversation.
        setIsKept(true);
        onLoaded();
      }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => {
        const stays = /^(about|data|blob):/i.test(request.url) || isOnHost(new URL(request.url), [hostname]);
        if (stays || !isForWholePage(request)) return true;
        onLink(request.url);
        return false;
      }}
      injectedJavaScriptBeforeContentLoaded={`${isKept ? '' : forget}${guardDevices([hostname])}`}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly={false}
      mediaCapturePermissionGrantType="grantIfSameHostElseDeny"
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      setSupportMultipleWindows={false}
      nestedScrollEnabled
      {...onFailure}
      style={{ flex: 1 }}
      testID="__chatPage__"
    />
  );
}
