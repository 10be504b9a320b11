/*
 * Makes the handles by which two of the sample's screens are routed.
 */
import { screensOf } from 'sarvo_core';

const screen = screensOf('TiroGolden');

export const GoldenScreens = {
  GoldenFooListScreen: screen('GoldenFooListScreen'),
  GoldenDynamicFormsScreen: screen('GoldenDynamicFormsScreen'),
};
