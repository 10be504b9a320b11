/*
 * Builds the update screen for a route; the caller must pass matching arguments, as the cast
 * checks nothing.
 */
import type { ScreenBuilder } from 'sarvo_core';
import { AppForceUpdateScreen, type AppForceUpdateScreenArguments } from 'sarvo_ui_components';

export const appForceUpdateScreen: ScreenBuilder = (screenArguments) => (
  <AppForceUpdateScreen arguments={screenArguments as AppForceUpdateScreenArguments} />
);
