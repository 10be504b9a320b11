import { WebView } from 'react-native-webview';
import { guardDevices, staysInside } from 'sarvo_ui_components';
import { readReturnPage } from '../../domain/payment/returnLinks.ts';
import type { ProviderPageProps } from './ProviderPageProps.ts';

/** The provider's page. The address that it sends the customer back to is read, and never opened. */
export function ProviderPage({ method, url, returnAddress, onAnswer }: ProviderPageProps) {
  return (
    <WebView<object>
      source={{ uri: url }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => {
        const answer = readReturnPage(method, request.url, returnAddress);
        if (answer) onAnswer(answer);
        return answer === undefined && staysInside(request.url);
      }}
      cacheEnabled={false}
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      mediaCapturePermissionGrantType="prompt"
      injectedJavaScriptBeforeContentLoaded={guardDevices([new URL(url).hostname])}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly={false}
      nestedScrollEnabled
      testID="__providerPage__"
    />
  );
}
