import { type ScreenArguments, screensOf, screenType } from 'sarvo_core';
import type { Filter } from 'sarvo_shared_core';
import type { AppForceUpdateScreenArguments } from 'sarvo_ui_components';

export interface FilterScreenArguments extends ScreenArguments {
  readonly filters: readonly Filter[];
}

const shared = screensOf('SarvoSharedProd');

/** Screens that belong to no product. */
export const SharedScreens = {
  AppForceUpdateScreen: shared<AppForceUpdateScreenArguments>('AppForceUpdateScreen'),
  /** Closes with the filters as the customer applied them, or with nothing. */
  FilterScreen: shared<FilterScreenArguments | undefined, readonly Filter[]>('FilterScreen'),

  DevToolsScreen: shared('DevToolsScreen'),
  FeatureFlagsScreen: shared('FeatureFlagsScreen'),
  GpsScreen: screenType('TiroConfig', 'GpsScreen'),
  HttpInspectorScreen: shared('HttpInspectorScreen'),
  LogConsoleScreen: shared('LogConsoleScreen'),
  ProxySettingScreen: shared('ProxySettingScreen'),
  ThemeModeScreen: shared('ThemeModeScreen'),
};
