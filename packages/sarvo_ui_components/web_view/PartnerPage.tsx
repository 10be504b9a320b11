import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import { guardDevices } from './guardDevices.ts';
import { PageError } from './PageError.tsx';
import type { PartnerPageProps } from './PartnerPageProps.ts';
import { staysInside } from './staysInside.ts';

/**
 * The page of another firm that serves the customer and sends them back with an answer. The address that it sends
 * them to is read, and never opened.
 */
export function PartnerPage<T>({ url, ownHosts, usesCamera = false, read, onAnswer }: PartnerPageProps<T>) {
  const view = useRef<WebView<object>>(null);
  return (
    <WebView<object>
      ref={view}
      source={{ uri: url }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => {
        const answer = read(request.url);
        if (answer !== undefined) onAnswer(answer);
        return answer === undefined && staysInside(request.url, request.isTopFrame ? ownHosts : undefined);
      }}
      cacheEnabled={false}
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      mediaCapturePermissionGrantType={usesCamera ? 'prompt' : 'deny'}
      injectedJavaScriptBeforeContentLoaded={guardDevices(usesCamera ? [new URL(url).hostname] : [])}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly={false}
      nestedScrollEnabled
      renderError={() => <PageError view={view} screenName="partner_page" />}
      testID="__partnerPage__"
    />
  );
}
