import { WebView } from 'react-native-webview';
import type { HtmlDocumentProps } from './HtmlDocumentProps.ts';

/** A page of the back-end's. It runs no scripts and leads nowhere. */
export function HtmlDocument({ html }: HtmlDocumentProps) {
  return (
    <WebView<object>
      source={{ html }}
      // A link that the list doesn't have would open in the phone's browser.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => url.startsWith('about:')}
      javaScriptEnabled={false}
    />
  );
}
