import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import { guardDevices } from './guardDevices.ts';
import type { PartnerPageProps } from './PartnerPageProps.ts';
import { isForWholePage, staysInside } from './staysInside.ts';
import { usePageFailures } from './usePageFailures.tsx';

/**
 * The page of another firm that serves the customer and sends them back with an answer. The address that it sends
 * them to is read, and never opened.
 */
export function PartnerPage<T>({ url, ownHosts, usesCamera = false, read, onAnswer }: PartnerPageProps<T>) {
  const view = useRef<WebView<object>>(null);
  const { failure, isIncognito, onFailure } = usePageFailures(view, 'partner_page', true);
  if (failure) return failure;
  return (
    <WebView<object>
      ref={view}
      source={{ uri: url }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => {
        const answer = read(request.url);
        if (answer !== undefined) onAnswer(answer);
        const hosts = isForWholePage(request) ? ownHosts : undefined;
        return answer === undefined && staysInside(request.url, hosts);
      }}
      cacheEnabled={false}
      // Who signs in at a bank or wallet there must not leave it open to the next customer.
      incognito={isIncognito}
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      mediaCapturePermissionGrantType={usesCamera ? 'prompt' : 'deny'}
      injectedJavaScriptBeforeContentLoaded={guardDevices(usesCamera ? [new URL(url).hostname] : [])}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly={false}
      setSupportMultipleWindows={false}
      nestedScrollEnabled
      {...onFailure}
      testID="__partnerPage__"
    />
  );
}
