import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import { usePageFailures } from 'sarvo_ui_components';
import type { HtmlDocumentProps } from './HtmlDocumentProps.ts';

/** A page of the back-end's. It runs no scripts and leads nowhere. */
export function HtmlDocument({ html }: HtmlDocumentProps) {
  const view = useRef<WebView<object>>(null);
  const { failure, onFailure } = usePageFailures(view, 'voucher_page');
  if (failure) return failure;
  return (
    <WebView<object>
      ref={view}
      source={{ html }}
      // A link that the list doesn't have would open in the phone's browser.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => url.startsWith('about:')}
      javaScriptEnabled={false}
      {...onFailure}
    />
  );
}
