/*
 * Names the package's screens once, for routes and navigation alike.
 */
import { screensOf } from 'sarvo_core';

const screen = screensOf('TiroDemo');

export const DemoScreens = {
  DemoScreen: screen('DemoScreen'),
  DeeplinkTestScreen: screen('DeeplinkTestScreen'),
  XTestScenarioScreen: screen('XTestScenarioScreen'),
};
