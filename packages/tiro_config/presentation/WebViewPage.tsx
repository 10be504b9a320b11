/*
 * Hands all its props on as the screen's single arguments prop.
 */
import { type WebViewArguments, WebViewScreen } from 'sarvo_ui_components';

export const WebViewPage = (shown: WebViewArguments) => <WebViewScreen arguments={shown} />;
