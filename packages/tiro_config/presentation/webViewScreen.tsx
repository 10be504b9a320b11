/*
 * Builds the web view screen from untyped arguments; the cast checks nothing at run time.
 */
import type { ScreenBuilder } from 'sarvo_core';
import { type WebViewArguments, WebViewScreen } from 'sarvo_ui_components';

export const webViewScreen: ScreenBuilder = (screenArguments) => (
  <WebViewScreen arguments={screenArguments as WebViewArguments} />
);
