import { WebView } from 'react-native-webview';
import type { HtmlDocumentProps } from './HtmlDocumentProps.ts';

/** A page of the back-end's. It runs no scripts and leads nowhere. */
export function HtmlDocument({ html }: HtmlDocumentProps) {
  return <WebView<object> source={{ html }} originWhitelist={['about:*']} javaScriptEnabled={false} />;
}
